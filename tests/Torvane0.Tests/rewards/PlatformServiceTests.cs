/*
 * Checks local reminders and the tracking consent alert against the test device and the texts on
 * screen.
 */
namespace Torvane0.Tests;

public sealed class PlatformServiceTests : RewardFlowTest
{
    [Fact]
    public void RemindersFollowTheSetting()
    {
        // Push messaging never started here, and the setting must not wait for it.
        Run(NotiService.SetIsSubscribeAsync(true), seconds: 1);
        NotiService.SetNoti([5]);
        // One delay of 5 seconds yields three reminders, at 5, 10 and 20 seconds from now.
        Assert.Equal([5, 10, 20], Device.Notifications.Scheduled.Select(reminder => (reminder.FireTime - Now).TotalSeconds));

        LocalPushNotification.AllClear();
        Run(NotiService.SetIsSubscribeAsync(false));
        NotiService.SetNoti();
        Assert.Empty(Device.Notifications.Scheduled);
    }

    [Fact]
    public void TheConsentAlertReportsEachAnswerAndLeavesTheScreen()
    {
        var (texts, answers) = (new AttMasterData(), new List<bool>());
        using var listening = ATT.Runtime.AttPopupManager.I.popupStatusAsObservable.Subscribe(answers.Add);
        ATT.Runtime.AttManager.I.ShowAttPopupAlert();
        TapAndSettle(texts.popupAlertCloseText);
        ATT.Runtime.AttManager.I.ShowAttPopupAlert();
        TapAndSettle(texts.popupAlertAcceptText);
        TapAndSettle(texts.popupForDeniedAcceptText);
        // Three taps give two answers: closing reports false, while accepting and then confirming
        // the follow-up popup reports a single true.
        Assert.Equal([false, true], answers);
        Assert.Empty(Texts);
    }
}
