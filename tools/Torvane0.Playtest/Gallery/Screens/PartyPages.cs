/*
 * Stages the party battle's popups for a player who owns a fixed set of skins and monsters. Each
 * page opens its popup through Open, which calls GiveCollection first, so the popup finds the
 * collection in place; most pages then pass their data to Init. GiveCollection can also be called
 * on its own by screens that need the same player.
 */
namespace Torvane0.Playtest;

/// <summary>The views in which a party is put together, for a player with a fair collection.</summary>
internal static class PartyPages
{
    [Gallery("party/start")]
    public static void Start(ScriptRun run) => Open<PopupGatiBattleStartConfirmation>().Init();

    [Gallery("party/monsters")]
    public static void Monsters(ScriptRun run) => Open<PopupGatiBattlePartySelect>().Init();

    [Gallery("party/parties")]
    public static void Parties(ScriptRun run) =>
        Open<PopupGatiBattlePartySelectList>().Init(GatiService.GetGatiBattlePartyDtoListFromBlue(2));

    [Gallery("party/skins")]
    public static void Skins(ScriptRun run)
    {
        Open<PopupGatiBattleSkinSelect>().Init();
        // The tap needs the popup opened and filled by the line above, as it aims at a node within
        // it.
        run.Do("tap GatiBattlePartyUI/Skin2");
    }

    /// <summary>
    /// Open runs before the argument is worked out, so the party is chosen from the collection just
    /// given.
    /// </summary>
    [Gallery("party/proposal")]
    public static void Proposal(ScriptRun run) => Open<PopupGatiBattleParty>().Init(GatiService.GetAutoSelectGatiBattleParty()!, true);

    [Gallery("party/monster")]
    public static void Monster(ScriptRun run) =>
        Open<PopupBlueMaskList>().InitGatiBlue(SkinService.GetBlueSkin(1), "Lv.3", "20秒", "ふつう");

    [Gallery("party/member")]
    public static void Member(ScriptRun run) => Open<PopupMaskList>().Init(SkinService.GetSkin(1), PopupMaskListThumbMode.HumanTwoBtn);

    [Gallery("party/alert")]
    public static void Alert(ScriptRun run) => Open<PopupGatiBattleAlert>();

    [Gallery("party/modes")]
    public static void Modes(ScriptRun run) => Open<PopupGatiBattleModeSelect>().Init();

    public static void GiveCollection()
    {
        foreach (var (skinId, copies) in new[] { (1, 30), (2, 1), (3, 1), (4, 12), (5, 12), (13, 1), (19, 1), (25, 1), (37, 1) })
        {
            // Tops up to the wanted number: with 5 of 30 copies owned it adds 25, and a second
            // call adds none. The loop ends only because each added copy raises the owned count.
            while (SkinService.OwnedCount(skinId) < copies)
                SkinService.AddPlayerSkin(skinId);
        }

        SkinService.SetChanged(1, true);
        GatiService.ReleaseGatiBlue();
    }

    private static T Open<T>() where T : BasePopup
    {
        GiveCollection();
        return BasePopup.Open<T>()!;
    }
}
