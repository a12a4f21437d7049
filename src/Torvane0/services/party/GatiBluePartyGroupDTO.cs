namespace Torvane0.Database.DTO;

/// <summary>Which looks of three skins a monster asks for.</summary>
public enum GatiBattlePartyType
{
    Normal,
    AllOtherColor,
    AllEvolved,
}

/// <summary>The parties of the same three skins that make the same monster.</summary>
public sealed class GatiBluePartyGroupDTO(GatiBlueEntity entity)
{
    public int BlueId => GatiBlueEntity.BlueId;
    public GatiBlueEntity GatiBlueEntity { get; } = entity;
    public List<GatiBluePartyDTO> PartyList { get; } = [];

    public GatiBattlePartyType PartyType { get; } = entity.SourceSkinIds.GetSkinIdTypeFlagsArray().Aggregate((a, b) => a & b) switch
    {
        SkinIdTypeFlags.Evolve => GatiBattlePartyType.AllEvolved,
        SkinIdTypeFlags.OtherColor => GatiBattlePartyType.AllOtherColor,
        _ => GatiBattlePartyType.Normal,
    };
}
