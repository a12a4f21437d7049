namespace Torvane0.Ingame.Gimmick;

/// <summary>A statue that a tower floor wants broken. Its rubble still blocks the cell.</summary>
public abstract class BreakableStatue(string picture) : StageGimmick, ICompleteCountable
{
    private SpriteRenderer _on = null!;
    private SpriteRenderer _off = null!;

    public bool IsCompleted { get; private set; }

    /// <summary>Breaks it; true only the first time.</summary>
    public virtual bool Bursted()
    {
        if (IsCompleted)
            return false;

        IsCompleted = true;
        _on.SetActive(false);
        _off.SetActive(true);
        return true;
    }

    protected override Node Layout() => new("", _on = GimmickArt.Upright(picture), _off = GimmickArt.Upright(picture + "_broken").Hidden());
}
