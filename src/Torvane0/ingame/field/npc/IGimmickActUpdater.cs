namespace Torvane0.Ingame;

/// <summary>What a computer-driven human does about the gimmicks that it walks past.</summary>
public interface IGimmickActUpdater
{
    /// <summary>It has found something to work.</summary>
    bool IsGimmickGrid { get; }

    /// <summary>It is at work, and <see cref="UpdateAction"/> runs in place of walking.</summary>
    bool IsUpdating { get; }

    bool IsActive { get; }

    void UpdateObserve(GridCell cell);

    void ArrivedGimmick();

    void UpdateAction();
}

/// <summary>Walks past everything.</summary>
public sealed class EmptyGimmickActUpdater : IGimmickActUpdater
{
    public bool IsGimmickGrid => false;
    public bool IsUpdating => false;
    public bool IsActive => false;

    public void UpdateObserve(GridCell cell) { }

    public void ArrivedGimmick() { }

    public void UpdateAction() { }
}
