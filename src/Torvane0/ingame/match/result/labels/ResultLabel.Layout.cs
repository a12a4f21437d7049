/*
 * Builds the lines from which the result cards are put together. A template passes a function that
 * calls the builders it wants, and each builder that has a changing figure stores its label in a
 * field for the Refresh methods. Lines for wolf and run matches store nothing here and carry
 * components of their own instead. A field whose builder was not called stays null, which the
 * Refresh methods skip.
 */
namespace Torvane0.Ingame.Result;

partial class ResultLabel(Func<ResultLabel, Node?[]> lines)
{
    private const float LineHeight = 44;
    private const float HeadlineHeight = 76;

    /// <summary>
    /// Ordered by place: index 0 is first place, so a lookup uses the place minus one.
    /// </summary>
    private static readonly string[] Crowns = ["Icons/Menu/Crown", "Icons/Menu/CrownSilver", "Icons/Menu/CrownBronze"];

    private Label? _ranking, _kill, _scoreLabel, _score, _money, _rank, _time, _timeBonus;
    private Label? _flags, _flagDetail, _bigFlags, _treasureBonus, _foundCoins, _foundBalls;
    /// <summary>
    /// Starts empty rather than null, so the loop over it does nothing on a card without a bonus
    /// row.
    /// </summary>
    private Label[] _bonuses = [];
    private Node? _bonusRow;
    private Image? _placeIcon;

    /// <summary>
    /// Calling lines(this) runs the builders, so the label fields are filled only from here on.
    /// </summary>
    protected override Node Layout() => Column(Card(lines(this)).Gap(2).Padded(Theme.Margin, Theme.Gap).Named("Panel")).Padded(0, 4);

    private static Node Figure(string name, string icon, Label caption, Label value) =>
        Row(Icon(icon, 36), caption.Tinted(Theme.Muted), Spring(), value).Gap(8).Tall(LineHeight).Named(name);

    private static Node Headline(string name, Image icon, string caption, Label value) => Column(
        Row(icon, Outlined(caption, Theme.TextLarge), Spring(), value).Gap(12).Tall(HeadlineHeight), Divider()).Gap(0).Named(name);

    private static Label Amount(string text = "") => Outlined(text, Theme.TextLarge);

    /// <summary>
    /// Creates one bar per mode, in the order given. Bars later finds them through the component
    /// tree, so no field is needed.
    /// </summary>
    private static Node Levels(params ResultSliderMode[] modes) =>
        Well([.. modes.Select(mode => Node.Create(new ResultSliderController(mode)).Node)]).Gap(4).Padded(Theme.Gap, 12);

    /// <summary>
    /// Picture and name come from the attached components, not from Refresh.
    /// </summary>
    private static Node Unmasking() => Column(
        Row(Icon(size: 64).With(new ImageResultWolfPlayerSkin()), PlayerText(size: Theme.TextLarge).With(new TextResultWolfPlayerName()))
            .Tall(HeadlineHeight),
        Divider()).Gap(0);

    private static Node WorkDone() =>
        Figure("Gimmick", "Icons/Menu/Settings", Line("解いたギミック"), Amount().With(new TextResultGimmickCount()));

    private static Node WolfKills() => Figure("Kill", "Icons/Menu/Monster", Line("倒した人数"), Amount().With(new TextResultKillCount()));

    private static Node WolfPoints() => Figure("WP", "Icons/Reward/WolfProgress", Line("獲得WP"), Amount().With(new TextResultWP()));

    /// <summary>
    /// None of these labels goes into a field, so the run texts that Refresh prepares do not land
    /// here.
    /// </summary>
    private static Node[] RunCoins() =>
    [
        Headline("Total", Icon("Icons/Reward/RunCoin", 56), "ランコイン", GoldText().With(new IngameResultText())),
        Figure("Score", "Icons/Reward/RunCoin", Line("コイン獲得数"), Amount().With(new IngameResultText())),
        Row(
            RunImage.Of(RunImageType.BonusIcon, 36), Line("スキンボーナス").Tinted(Theme.Muted), Node.Create<GatherBonusAppeal>(), Spring(),
            Amount().With(new IngameResultText())).Gap(8).Tall(LineHeight),
        Figure("Complete", "Icons/Menu/Crown", Line("コンプリートボーナス"), Amount().With(new IngameResultText())),
    ];

    private Node Place(string caption = "順位", string icon = "Icons/Menu/Human") =>
        Headline("Ranking", _placeIcon = Icon(icon, 56), caption, _ranking = GoldText(size: Theme.TextLarge));

    /// <summary>
    /// Stores into the same field as Kills, so a card should use one of the two; the later call
    /// would take the field over.
    /// </summary>
    private Node Catches() => Headline("Kill", Icon("Icons/Menu/Monster", 56), "倒した人数", _kill = GoldText(size: Theme.TextLarge));

    private Node Kills() => Figure("Kill", "Icons/Menu/Monster", Line("倒した人数"), _kill = Amount());

    /// <summary>
    /// The caption stays blank here because RefreshScoreText picks it by mode.
    /// </summary>
    private Node Score(string icon = "Star") => Figure("Score", icon, _scoreLabel = Line(), _score = Amount());

    private Node Money(string caption = "青銭", string icon = "Icons/Reward/Coin") => Figure("Money", icon, Line(caption), _money = Amount());

    /// <summary>
    /// Shows a dash until RefreshRank writes the number.
    /// </summary>
    private Node Rank() => Figure("Rank", "Icons/Menu/Ranking", Line("ランキング"), _rank = Amount("- 位 "));

    private Node Clock(string caption) => Headline("Time", Icon("Icons/Menu/Clock", 56), caption, _time = GoldText(size: Theme.TextTitle));

    private Node TimeBonus() => Figure("TimeBonus", "Icons/Menu/Clock", Line("タイムボーナス"), _timeBonus = Amount());

    /// <summary>
    /// The bracket opened in the fixed caption is closed by the text of _bigFlags. That label needs
    /// a row to itself, because RefreshFlags hides the label's parent when there are no big flags.
    /// </summary>
    private Node Flags() => Column(
        Figure("Aohata", "Icons/Reward/BlueFlag", Line("青旗"), _flags = Amount()),
        Row(_flagDetail = Caption(), Row(Caption("(ドデカ旗 "), _bigFlags = Caption()).Gap(0).Snug().Named("BigFlag"))
            .Gap(8).Aligned(Anchor.Right)).Gap(0);

    private Node Bonuses()
    {
        // Two chips are the limit; a third caption would have no label. RefreshBonuses matches
        // captions to labels by index and switches each label's parent, the chip around it.
        _bonuses = [Outlined(size: Theme.TextSmall), Outlined(size: Theme.TextSmall)];
        return _bonusRow = Row(Chip(_bonuses[0], Theme.Rose).Named("Bonus1"), Chip(_bonuses[1], Theme.Rose).Named("Bonus2"))
            .Gap(8).Padded(0, 4).Aligned(Anchor.Right);
    }

    /// <summary>
    /// Reuses fields with another meaning: _money holds the number of opened chests and _time the
    /// best score. The coins earned therefore go to _treasureBonus.
    /// </summary>
    private Node Treasures() => Column(
        Headline("Money", Icon("Icons/Menu/Chest", 56), "開けた宝箱", _money = GoldText()),
        Figure("Time", "Icons/Menu/Crown", Line("ベストスコア"), _time = Amount()),
        Figure("TreasureBonus", "Icons/Reward/Coin", Line("宝箱ボーナス"), _treasureBonus = Amount()),
        Figure("TreasureAozeni", "Icons/Reward/Coin", Line("拾った青銭"), _foundCoins = Amount()),
        Figure("TreasureAodama", "Icons/Reward/Ball", Line("拾った青玉"), _foundBalls = Amount())).Gap(2);
}
