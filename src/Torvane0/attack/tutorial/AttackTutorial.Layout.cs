/*
 * Lays out one module per listed tutorial step, each with a function that finds the control to
 * point at. OnStart, in the other half of the class, then shows the module whose step matches the
 * player's.
 */
namespace Torvane0.Outgame.Popup;

using static AttackTutorialStep;

partial class AttackTutorial
{
    /// <summary>
    /// The finders run on each update of a module, not here, so a control may appear after the
    /// popup opens. Those that return null leave the step with no highlighted control.
    /// </summary>
    protected override Node Layout() => FullScreen(FullScreen(
            Module(DefeatEnemy_0_Playing, () => null),
            Module(FirstLvUpAttack_1_Playing, () => Scene.Find<AttackPowerCell>()?.Node),
            Module(DescriptMission_2_Playing, () => Scene.Find<AttackMission>()?.Node),
            Module(GoToGacha_3_Playing, () => FooterCell(OutgameScreenType.Gacha)),
            Module(DrawGacha_4_Playing, () => Scene.Find<GachaDrawButton>()?.Node),
            Module(GoToParty_5_Playing, () => FooterCell(OutgameScreenType.AttackParty)),
            Module(SelectBenchBlueForJoin_6_Playing, () => Scene.Find<AttackBlueListView>()?.Node),
            Module(TapPartyJoin_7_Playing, () => Scene.Find<PopupAttackEnhanceDetail>()?.Controls.Join),
            Module(TapPartySlot_8_Playing, () => Scene.Find<AttackCurrentPartyView>()?.Node),
            Module(DescriptParty_9_Playing, () => null),
            Module(SelectBenchBlueForEnhance_10_Playing, () => Scene.Find<AttackBlueListView>()?.Node),
            Module(TapEnhance_11_Playing, () => Scene.Find<PopupAttackEnhanceDetail>()?.Controls.Enhance)))
        .With(new CanvasGroup())
        .With(new Animator(new Clip(ShowStateName, 0.18f).Alpha("", 0, 1), new Clip(HideStateName, 0.12f).Alpha("", 1, 0)));

    /// <summary>
    /// Starts hidden, so OnStart must search inactive children too.
    /// </summary>
    private static Node Module(AttackTutorialStep step, Func<Node?> findControl) =>
        Node.Create(new AttackTutorialModule(step, findControl)).Hidden();

    /// <summary>
    /// Gives null while no footer cell leads to that screen, and the module then simply looks again
    /// on its next update.
    /// </summary>
    private static Node? FooterCell(OutgameScreenType screen) =>
        Scene.FindAll<OutgameCommonFooterCell>().Find(cell => cell.Data.Value.OutgameScreenType == screen)?.Node;
}
