namespace Torvane0.Database;

/// <summary>The loaded rows of one table, whatever their class.</summary>
public interface BaseMasterEntities
{
    /// <summary>A copy of the rows.</summary>
    List<MWEntityMaster> GetDatas();
}

/// <summary>The loaded rows of one table.</summary>
public sealed class BaseMasterEntities<T> : BaseMasterEntities where T : MWEntityMaster
{
    public List<T> Datas { get; init; } = [];

    public List<MWEntityMaster> GetDatas() => [.. Datas];
}
