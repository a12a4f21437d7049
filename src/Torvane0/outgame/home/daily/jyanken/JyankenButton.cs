/*
 * Draws the entry tile from the running event's record, and hides it when no event is unlocked or
 * the streak has reached the top reward's score. Layout builds the tile, OnCreate wires its tap to
 * the game's opening, and Refresh first has JyankenService clear a past day's record, so the tile
 * reads today's streak.
 */
namespace Torvane0.Outgame;

/// <summary>The home screen's way to rock-paper-scissors. It also starts the game's new day.</summary>
public sealed class JyankenButton : BaseRefresher
{
    private const float SmallestText = 14;

    private Image _imageNew = null!;
    private Button _button = null!;
    private Label _text = null!;

    public override void Refresh()
    {
        if (JyankenService.GetEnable() is not { } jyanken)
        {
            SetActive(false);
            return;
        }

        JyankenService.ResetIfNewDay(jyanken);
        var (streak, goal) = (jyanken.Record.Progress, jyanken.TopReward?.score ?? 0);
        // With a goal of 5 the tile shows for streaks 0 to 4. An event without rewards has a goal
        // of 0 and stays hidden.
        SetActive(streak < goal);
        _imageNew.SetActive(jyanken.CanStartFree);
        _text.Text = streak < 1 ? $"{goal}連勝でゲット！" : $"現在: {streak}連勝";
        JyankenSpriteSwapper.SetAll(Node, jyanken);
    }

    protected override Node Layout() => _button = PictureTile
        .Of(Node.Create(new JyankenSpriteSwapper(JyankenSpriteDirectoryType.jyanken_home)), _text = PictureTile.Text())
        .Holding(_imageNew = Badge());

    protected override void OnCreate()
    {
        _text.MinFontSize = SmallestText;
        _button.OnClick.RefreshListenerWithSE(() => JyankenAnimationReady.ShowAsync(Lifetime).Forget());
    }
}
