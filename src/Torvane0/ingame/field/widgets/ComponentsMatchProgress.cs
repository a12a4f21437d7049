/*
 * Shows how two teams stand: Init fills the banner, the bar and the lead marks from both rankings.
 * Layout must have built the parts by then, and OnCreate centres the bar beforehand.
 */
namespace Torvane0.Ingame;

/// <summary>The banner of a team battle, with a bar that shows which side leads.</summary>
public sealed class ComponentsMatchProgress : Component
{
    private const float Even = 0.5f;
    private const float MostShown = 0.2f;
    private const float TooCloseToCall = 0.03f;

    private Image _imageBanner = null!, _iconLastSpurt = null!;
    private Node _iconLead0 = null!, _iconBehind0 = null!, _iconLead1 = null!, _iconBehind1 = null!;
    private Slider _sliderMatch = null!;

    /// <param name="isLastSpurt">The standings are kept secret near the end.</param>
    public void Init(EventEntity ee, RankingDto dto0, RankingDto dto1, bool isLastSpurt)
    {
        _imageBanner.Enabled = true;
        _imageBanner.SetTextureByPath(ResourcesData.GetZurezovBannerPath(ZurezovBannerType.ZurezovBanner, ee.TeamBannerId));
        var hasEnded = MWUtil.Time.HasPassed(ee.EndDate);
        RefreshLastSpurt(isLastSpurt);
        _sliderMatch.SetActive(!hasEnded);

        var total = dto0.Score64 + dto1.Score64;
        // The centred bar gives nothing away and also suppresses the marks below. Otherwise the
        // value is held between 0.3 and 0.7, so 0.9 shows as 0.7; with no score at all it stays as
        // it was.
        if (isLastSpurt)
            _sliderMatch.Value = Even;
        else if (total > 0)
            _sliderMatch.Value = Math.Clamp((float)(dto0.Score64 / total), Even - MostShown, Even + MostShown);

        // Reads the bar back, so it must follow the assignment above. A value of 0.52 shows no
        // marks, 0.54 does.
        var hasMarks = !hasEnded && MathF.Abs(_sliderMatch.Value - Even) > TooCloseToCall;
        // Each side's lead mark is tied to the other side's behind mark, so they switch in pairs.
        _iconLead0.Active = _iconBehind1.Active = hasMarks && dto0.Score64 > dto1.Score64;
        _iconBehind0.Active = _iconLead1.Active = hasMarks && dto0.Score64 <= dto1.Score64;
    }

    public void RefreshLastSpurt(bool isLastSpurt) => _iconLastSpurt.SetActive(isLastSpurt);

    protected override Node Layout() => Column(
        _imageBanner = Picture(null, 480, 144).Holding(_iconLastSpurt = Icon("Icons/Menu/Clock", 56).At(Anchor.TopRight).Hidden()),
        Row(
            Box(88, 40, _iconLead0 = Mark("優勢", Theme.Rose), _iconBehind0 = Mark("劣勢", Theme.Panel)),
            _sliderMatch = Gauge(Theme.Rose).Wide(288),
            Box(88, 40, _iconLead1 = Mark("優勢", Theme.Flame), _iconBehind1 = Mark("劣勢", Theme.Panel))));

    protected override void OnCreate() => _sliderMatch.Value = Even;

    private static Node Mark(string text, Color color) => Chip(text, color).At(Anchor.Center).Hidden();
}
