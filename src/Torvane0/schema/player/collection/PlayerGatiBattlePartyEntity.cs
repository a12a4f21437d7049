namespace Torvane0.Database;

/// <summary>The three skins taken into the party battle, a single row.</summary>
[Table("player_gati_battle_party")]
public sealed class PlayerGatiBattlePartyEntity : CommonPlayerEntity
{
    [Column("player_skin_id_1")] public int PlayerSkinId1;
    [Column("player_skin_id_2")] public int PlayerSkinId2;
    [Column("player_skin_id_3")] public int PlayerSkinId3;

    public int[] SourcePlayerSkinIds => [PlayerSkinId1, PlayerSkinId2, PlayerSkinId3];
}
