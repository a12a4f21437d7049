namespace Torvane0.Common.Enum;

/// <summary>The scenes, each loaded by the name of its value.</summary>
public enum SceneType
{
    Loading,
    Outgame,
    Ingame,
    DataMigration,
    PhotonCheck,
    ResourceDL,
    Horror,
    Gacha,
    Run,
    Jump,
    End,
}
