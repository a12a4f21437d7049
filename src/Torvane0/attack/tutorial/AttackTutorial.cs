namespace Torvane0.Outgame.Popup;

/// <summary>Darkens all but one control and says what to do with it. Only a debug switch lets it open.</summary>
public sealed partial class AttackTutorial : BasePopup, IPopupAttack, IAttackTutorialModuleDelegate
{
    public static AttackTutorial? Show(AttackTutorialStep nowStep)
    {
        if (!DebugService.Attack.CanShowMaskTutorial || Open<AttackTutorial>() is not { } popup)
            return null;

        var flags = AttackFlagService.I.Data;
        popup.OnHide += () =>
        {
            flags.Value = flags.Value with { CanPlayGame = true };
            AttackDataService.I.PlayerAttack.Value?.TutorialStep = nowStep + 1;
        };
        flags.Value = flags.Value with { CanPlayGame = false };
        return popup;
    }

    /// <summary>Goes on to the step after <paramref name="finished"/>, if that is where the player stands.</summary>
    public static void ShowAfter(AttackTutorialStep finished)
    {
        if (AttackDataService.I.PlayerAttack.Value is { } attack && attack.TutorialStep == finished)
            Show(attack.TutorialStep = finished + 1);
    }

    /// <summary>Ends an open step, and then goes on if the player has just finished one of <paramref name="continuesAfter"/>.</summary>
    public static void Finish(params AttackTutorialStep[] continuesAfter)
    {
        if (Scene.Find<AttackTutorial>() is not { } popup)
            return;

        popup.OnHide += () => Array.ForEach(continuesAfter, ShowAfter);
        popup.Hide();
    }

    public void HideButtonTapped(AttackTutorialModule module) => Hide();

    protected override void OnStart()
    {
        base.OnStart();
        var step = (AttackTutorialStep)Math.Max(1, PlayerDatas.GetOne<PlayerAttackEntity>().TutorialStepInt);
        foreach (var module in Node.GetComponentsInChildren<AttackTutorialModule>(includeInactive: true))
        {
            module.Delegate = this;
            module.SetActive(module.Step == step);
        }
    }
}
