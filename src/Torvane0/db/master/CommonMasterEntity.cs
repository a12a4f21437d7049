namespace Torvane0.Database;

/// <summary>A row of a master table.</summary>
public class CommonMasterEntity : MWEntityMaster
{
    [Column] public int id;
}
