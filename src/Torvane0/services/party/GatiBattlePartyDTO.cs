namespace Torvane0.Database.DTO;

/// <summary>A party as the screens and the match see it: three skins, and the monster and level that they make.</summary>
public sealed class GatiBattlePartyDTO
{
    public GatiBattlePartyDTO() { }

    public GatiBattlePartyDTO(List<SkinEntity> sourceSkins) => SourceSkins = sourceSkins;

    /// <summary>The skins in the looks that are shown.</summary>
    public List<SkinEntity> SourceSkins { get; set; } = [];

    public List<SkinEntity> SourceOriginalSkins { get; set; } = [];

    /// <summary>The player's rows of the base skins; copies of them in a sample party.</summary>
    public List<PlayerSkinEntity> SourcePlayerSkins { get; set; } = [];

    public BlueEntity BlueEntity { get; set; } = new(0);
    public GatiBlueDetailEntity GatiBlueDetailEntity { get; set; } = new();
    public GatiBlueSpeedEntity? GatiBlueSpeedEntity { get; set; }
    public string LevelText { get; set; } = "";
}
