/*
 * Checks every 300 frames whether beginner missions are left, shows or hides the button to match,
 * and opens PopupBeginnerMission on a tap.
 */
namespace Torvane0.Outgame;

/// <summary>The home screen's way to the beginner missions, while any is left.</summary>
public sealed class BeginnerMissionButton : Component
{
    private const int PeriodFrames = 300;

    private Button _button = null!;
    private Image _imageNew = null!;

    protected override Node Layout() => _button = PictureTile
        .Of(Icon("Outgame/Missions/BeginnerButton"), PictureTile.Text("初心者"))
        .Holding(_imageNew = Badge().Hidden());

    protected override void OnCreate()
    {
        _button.OnClick.RefreshListenerWithSE(() => PopupBeginnerMission.ShowAsync(Lifetime).Forget());
        this.EveryFrames(PeriodFrames, Refresh);
    }

    private void Refresh()
    {
        var sheet = BeginnerMissionService.GetEnable();
        SetActive(sheet is not null);
        // Without a sheet the left side is null, which is not equal to true, so the badge goes off
        // too.
        _imageNew.SetActive(sheet?.HasCanReceives(ChallengeService.PlayerDic) == true);
    }
}
