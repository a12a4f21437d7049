/*
 * Master parameters, the skin list and the pet list are read once, when the object is built, and
 * Cast then applies them to one character at a time. The index given to Cast decides strength, use
 * of gimmicks, the chance of a pet and the skin, so low indexes get the special treatment. Name,
 * team and the kind of pet are random draws.
 */
namespace Torvane0.Ingame;

/// <summary>Gives the computer humans of one match their names, teams, pets, wits and looks.</summary>
public sealed class NpcCasting(bool isInfectionGame)
{
    private const int FallbackSkinId = 2;

    private readonly int _strongCount = (int)MasterDatas.GetParam("strong_npc_count", 20);
    private readonly int _gimmickCount = (int)MasterDatas.GetParam("gimmick_touch_npc_count", 100);
    private readonly float _petCount = MasterDatas.GetParam("pet_npc_count", 0);
    private readonly bool _hasSides = BigFlagService.HasSides;
    private readonly int _skinChangeId = MatchRoomService.CurSkinChangeId;
    private readonly List<SkinEntity> _skins = MasterDatas.GetNpcSkinList(DebugService.IsVariateSizeNpcSkin);
    private readonly List<PetInfoEntity> _pets = UsablePets();

    public void Cast(PlayerChara npc, int index, Action<PlayerChara> onJoin)
    {
        npc.Node.Name = npc.PlayerId = StringUtil.GenerateUuiDv4();
        npc.RankingImageId = StringUtil.GenerateUuiDv4();
        npc.InitCharaNameAndIndex((MasterDatas.List<NpcEntity>().GetRandom() ?? new NpcEntity()).Name, index, onJoin);
        if (_hasSides)
            npc.CurTeam = Rng.Range(0, 2) == 1 ? ZurezovTeam.Red : ZurezovTeam.Blue;

        // With a count of 3, indexes 0 to 2 may get a pet. A draw that yields null leaves PetId
        // untouched.
        if (index < _petCount && _pets.GetRandom() is { } pet)
            npc.PetId = pet.id;

        npc.InitNpc(index < _strongCount ? NpcAIType.Strong : NpcAIType.Easy, index < _gimmickCount, isInfectionGame);
        npc.SkinId = SkinIdFor(index);
    }

    private static List<PetInfoEntity> UsablePets() =>
        MWResourceCommon.DownloadCompleted && !MasterDatas.IsUnlockDotMode() && MasterDatas.IsUnlock("pet")
            ? MasterDatas.List<PetInfoEntity>().FindAll(pet => pet.IsNpcUse && MasterDatas.IsUnlock(pet))
            : [];

    private int SkinIdFor(int index)
    {
        // A skin change above 1 overrules the list. Otherwise the skins go round by index: with 5
        // skins, index 7 takes the one at position 2. The test for an empty list also keeps the
        // remainder from dividing by zero.
        if (_skinChangeId > 1)
            return MasterDatas.GenerateSkinChangeDetailBySkinChangeId(_skinChangeId).SkinId;

        return _skins.Count == 0 ? FallbackSkinId : _skins[index % _skins.Count].id;
    }
}
