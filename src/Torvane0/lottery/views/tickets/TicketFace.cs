/*
 * Draws a ticket, scaled to the given width, and fills in its set and digits. The digits are set
 * at once, while the set's mark is loaded in the background, so a face that is reused can have an
 * old load still under way. ShowSet numbers each change of the set, and a load that comes back
 * after a later change is dropped. The owner plays the Show state through Animation.
 */
using Fenmoor.Shared.Extension;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Lottery.Scripts.View;

/// <summary>The paper of a ticket: the mark of its set, and four digits.</summary>
internal sealed class TicketFace(float width) : Component
{
    public const int Digits = 4;

    private static readonly Clip Stamp = new Clip(LotteryLook.Show, 0.3f, Ease.OutBack).Scale("", 1.6f, 1).Alpha("", (0f, 0f), (0.1f, 1f));

    private readonly Animator _viewAnimation = new(LotteryLook.Idle, Stamp);
    private Image _setView = null!;
    private Image _setAnyView = null!;
    private Image _questionView = null!;
    private Label[] _numberViews = [];
    /// <summary>
    /// Counts the calls of ShowSet. A load begun at 3 is ignored once ApplyAnySet, say, has made it
    /// 4.
    /// </summary>
    private int _draws;

    public Animator Animation => _viewAnimation;

    /// <summary>The thousands come first, and keep whatever lies above them.</summary>
    public static int[] DigitsOf(int number) => [number / 1000, number / 100 % 10, number / 10 % 10, number % 10];

    public void ApplyDigits(Func<int, string> textAt)
    {
        for (var place = 0; place < Digits; place++)
            _numberViews[place].Text = textAt(place);
    }

    /// <summary>
    /// Small numbers are padded, since DigitsOf gives four parts: 42 shows as 0042.
    /// </summary>
    public void ApplyNumber(int number) => ApplyDigits(place => $"{DigitsOf(number)[place]}");

    public void ApplyAllAnyNumber() => ApplyDigits(_ => Define.AnyNumberText);

    public void ApplyAnySet() => ShowSet(isMark: false, isSecret: false);

    public void ApplySecretSet() => ShowSet(isMark: false, isSecret: true);

    /// <returns>False when the event has no such set; the mark is then blank.</returns>
    public bool ApplySet(int set, LotteryEventDTO lotteryEvent)
    {
        // Comes before the lookup, so an unknown set still clears the old mark and outdates its
        // load.
        ShowSet(isMark: true, isSecret: false);
        if (!lotteryEvent.LotteryOptionSet.LotteryOptionSets.TryGetValue(set, out var optionId))
            return false;
        ApplySetAsync(optionId.ToInt(), _draws).Forget();
        return true;
    }

    protected override Node Layout()
    {
        // The measures are for a width of 164. At 172 the unit is about 1.05 and the height about
        // 71.
        var unit = width / 164;
        _numberViews = [.. Enumerable.Range(0, Digits).Select(place =>
            Line(size: 30 * unit).Tinted(Theme.Ink).Sized(24 * unit, 48 * unit).At(Anchor.Left, (61 + 21 * place) * unit, unit))];
        return Box(
                width, 68 * unit,
                Sliced(LotteryLook.Parts + "Ticket").Filling(),
                _setView = Mark(null, 46).Named("Set"),
                _setAnyView = Mark(LotteryLook.Parts + "AnySet", 46).Named("AnySet").Hidden()
                    .Holding(_questionView = Sliced(LotteryLook.Parts + "Secret").Named("Question").Filling()))
            .Add([.. _numberViews.Select(digit => digit.Node)]).At(Anchor.Center).With(Animation);

        Image Mark(string? path, float side) => Picture(path, side * unit, side * unit).At(Anchor.Left, 11 * unit);
    }

    private void ShowSet(bool isMark, bool isSecret)
    {
        _draws++;
        // Blank until the new mark arrives, or the last ticket's would show meanwhile.
        _setView.Sprite = null;
        _setView.SetActive(isMark);
        _setAnyView.SetActive(!isMark);
        // _questionView lies inside _setAnyView, so it shows only while that is active too.
        _questionView.SetActive(isSecret);
    }

    private async Task ApplySetAsync(int optionId, int draw)
    {
        var mark = await LocatorHelper.ResourceProvider.LoadSetAsync(Node, optionId);

        // A list may have reused this face for another ticket meanwhile.
        if (draw == _draws)
            _setView.Sprite = mark;
    }
}
