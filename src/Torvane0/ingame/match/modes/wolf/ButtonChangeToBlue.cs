/*
 * Holds the button back for an interval that starts when the match's countdown has completed, and
 * again after each change. CoolDown sets the next moment at which it can be touched, then redraws
 * it.
 */
namespace Torvane0.Ingame;

/// <summary>The wolf's button that turns him into a monster.</summary>
[Prefab(PrefabsType.ButtonChangeToBlue)]
public sealed class ButtonChangeToBlue : BaseActionButton
{
    private const int CountDownTimeoutSeconds = 300;

    protected override Node Layout() => ActionLayout("Icons/Menu/Monster", "変身", Tone.Rose);

    protected override void OnCreate()
    {
        base.OnCreate();
        ObservableExtensions.WaitUntil(static () => IngameService.HasCompletedCountDown, CountDownTimeoutSeconds)
            .SubscribeWith(CoolDown).AddTo(this);
        _button.onClick.RefreshListenerWithSE(isUsable =>
        {
            // A tap while the button is not usable must not restart the wait.
            if (!isUsable)
                return;

            ThisMatch.Me?.ChangeToBlue();
            CoolDown();
        });
    }

    private void CoolDown()
    {
        CanTouchAt = CalclNextCanTouchAt(MasterDatas.GetParam("wolf_interval_change_into_blue", 12));
        RefreshUIs();
    }
}
