namespace Torvane0.Ingame;

/// <summary>A human's button that opens the vote. Only a meeting with a vote makes him wait for the next.</summary>
[Prefab(PrefabsType.ButtonMeeting)]
public sealed class ButtonMeeting : BaseActionButton
{
    private MeetingPanel? _meetingPanel;

    protected override Node Layout() => ActionLayout("Icons/Menu/Words", "投票", Tone.Teal);

    protected override void OnCreate()
    {
        base.OnCreate();
        _button.onClick.RefreshListenerWithSE(isUsable =>
        {
            if (isUsable && !_meetingPanel.IsAlive)
                OpenMeeting();
        });
    }

    private void OpenMeeting()
    {
        IngameCharaService.SetIngamePlayerInfo(IngameCharaService.GetIngamePlayerInfo(ThisMatch.Me));
        _meetingPanel = MeetingPanel.Show();
        _meetingPanel?.Complete = votes =>
        {
            if (votes > 0)
                CanTouchAt = CalclNextCanTouchAt(MasterDatas.GetParam("wolf_interval_meeting", 30));
            RefreshUIs();
        };
    }
}
