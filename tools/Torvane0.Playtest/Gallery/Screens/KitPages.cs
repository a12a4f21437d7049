/*
 * Lays out the UI kit's pieces on sample pages: buttons, controls, panels, text, lists and a
 * dialog. Most pages build their nodes, hand them to Page, which wraps them in a titled screen
 * frame, and only then do what needs a node on screen, such as pressing, focusing or scrolling.
 * Nodes that are touched later are kept in locals, and the rest are written inline in the layout.
 * RankCell shows how a list cell is built once and then filled with a row's value.
 */
namespace Torvane0.Playtest;

/// <summary>Every piece of the UI kit.</summary>
internal static class KitPages
{
    private const string Story = "閉園した夜の遊園地。ランタンを手に、青い炎から逃げきろう！「ロッカー」に隠れたり、宝箱を開けたりできます。";

    [Gallery("kit/buttons")]
    public static void Buttons()
    {
        // These two are kept in locals because their state is changed outside the layout: one is
        // disabled before the page is shown, the other pressed after it.
        var (disabled, hero) = (PrimaryButton("受取済み"), HeroButton("押している"));
        disabled.Interactable = false;
        Page("ボタン", Column(
            Row(QuietButton(), PrimaryButton()),
            Row(SecondButton("もう一度"), DangerButton("削除する")),
            VideoButton("動画で報酬2倍!"),
            Row(disabled, FaceButton(Tone.Flame, Icon("Star", 40), Outlined("3,000", Theme.TextLarge))),
            Row(SmallButton("受け取る").Holding(Badge()), SmallButton("挑戦", Tone.Teal), SmallButton("まとめて受取", Tone.Violet)),
            Row(BackButton(), IconButton("Help"), IconButton("Plus", Tone.Teal), CloseButton(), TileButton("Star", "ビンゴ").Holding(Badge())),
            LinkButton("利用規約"),
            hero));
        // The press comes once the page is up and is not followed by a release, so the button
        // stays held down in the picture.
        hero.OnPointerDown(new PointerEvent());
    }

    [Gallery("kit/controls")]
    public static void Controls()
    {
        // The name ends in an unclosed bold tag, which shows whether a text field treats typed
        // markup as plain text.
        var (on, agreed, volume, name) = (OnOffSwitch(), CheckBox("同意する"), SliderBar(), TextField());
        (on.IsOn, agreed.IsOn, volume.Value, name.Text) = (true, true, 0.6f, "こはく<b>");
        Page("設定", Column(
            TabBar(Tab("デイリー"), Tab("スペシャル").Holding(Badge()), Tab("累計")),
            Section("サウンド"),
            ListRow(Line("BGM"), volume.Growing()),
            ListRow(Line("効果音"), SliderBar().Growing()),
            ListRow(Line("振動"), Spring(), OnOffSwitch(), on),
            Row(agreed, CheckBox("次から表示しない")),
            TextField("名前を入力"),
            name,
            Node.Create<SliderWithText>()).Aligned(Anchor.Top));
        // Focus comes after Page, when the field is part of the shown screen.
        name.Focus();
    }

    [Gallery("kit/panels")]
    public static void Panels()
    {
        var coins = Counter();
        // Two values in a row take the counter through a change, from 0 to 12480, and not only
        // through its first value.
        coins.Value = 0;
        coins.Value = 12480;
        Page("パネル", Column(
            Row(CurrencyPill(Icon("Star", 40), coins), Pill(StarRow(3, 5, 28), Line("3/5")), Chip("NEW", Theme.Rose)),
            Card(Row(
                Icon("Star", 64),
                Column(Outlined("シーズンランキング"), Caption("あと 5日 3時間")).Gap(0).Aligned(Anchor.Left).Growing(),
                GoldText("24位"))),
            Well(Filled(Gauge(), 0.65f), Filled(Gauge(Theme.Amber), 1), Filled(Gauge(Theme.Rose, 16), 0.3f)),
            Row(Showcase(RewardTile(Icon("Star", 88), Outlined("×100"))), Spinner()),
            GridOf(4, new Vector2(128),
                Card(Icon("Lock", 72)), Card(Icon("Video", 72), Highlight()), Well(Icon("Check", 72)), RewardTile(Icon("Star", 88)))));
    }

    /// <summary>
    /// Puts styled markup, a bare less-than sign and a player's name with a colour tag side by
    /// side, so a change in how text is parsed or escaped shows up here. The long line in a box 400
    /// wide does the same for shrinking to fit.
    /// </summary>
    [Gallery("kit/text")]
    public static void Texts() => Page("文字", Column(
        Row(Caption("小さい"), Line("ふつう"), Outlined("ふちどり", Theme.TextLarge), Heading("見出し"), GoldText("金")),
        Card(Paragraph(Story)),
        Well(Paragraph(Story, Theme.TextSmall).Aligned(Anchor.Left)),
        Paragraph($"青銭を{"100枚".Size(36).GachaObiYellow()}獲得！ {"残り3回".SetColor("#ff5d7a")}  1 < 2"),
        PlayerText("<color=red>名前はそのまま</color>"),
        Well(Line("入りきらない一行は、箱に合わせて小さくなります").Wide(400)),
        Divider(),
        Outlined("The quick brown fox 0123456789 ★×→")));

    [Gallery("kit/lists")]
    public static void Lists()
    {
        var list = ScrollList();
        Page("ランキング", Column(ScrollRow(128, [.. Enumerable.Range(0, 8).Select(_ => RewardTile(Icon("Star", 88)))]), list));
        // The list gets its 100 rows after the page is shown, and the jump follows because an
        // empty list has nowhere to scroll.
        list.Show<RankCell, int>([.. Enumerable.Range(1, 100)], Theme.ButtonHeight, (cell, rank) => cell.Show(rank));
        list.JumpTo(140);
    }

    /// <summary>
    /// Skips Page, since a dialog brings its own title and close button and stands on a bare
    /// backdrop.
    /// </summary>
    [Gallery("kit/reward-dialog")]
    public static void RewardDialog() => UiPages.Show(Backdrop(), Dialog(
        title: Heading("報酬獲得"),
        body: Column(
            Showcase(RewardTile(Icon("Star", 88), Outlined("×100"))),
            Paragraph("星を 100個 獲得しました", Theme.TextLarge),
            VideoButton("動画で報酬2倍!")),
        buttons: [PrimaryButton()],
        close: CloseButton()));

    private static void Page(string title, Node body) => UiPages.Show(ScreenFrame(Heading(title), body, BackButton()));

    /// <summary>
    /// Returns the gauge it has set, so that a filled gauge can be written inline in a layout.
    /// </summary>
    private static Slider Filled(Slider gauge, float value)
    {
        gauge.Value = value;
        return gauge;
    }

    private sealed class RankCell : ListCell
    {
        /// <summary>
        /// Both labels are null until Layout has run, so Show must not be called before it.
        /// </summary>
        private Label _rank = null!;
        private Label _score = null!;

        /// <summary>
        /// Whole-number division drops the remainder: rank 1 gives 90,000, rank 7 gives 12,857 and
        /// rank 100 gives 900. A rank of 0 would throw, and the list starts at 1.
        /// </summary>
        public void Show(int rank) => (_rank.Text, _score.Text) = ($"{rank}", $"{90000 / rank:N0} pt");

        /// <summary>
        /// Builds the row and, within the same expression, keeps the two labels that Show writes
        /// to.
        /// </summary>
        protected override Node Layout() =>
            ListRow(_rank = GoldText(size: Theme.TextTitle).Wide(56), PlayerText("つむぎ"), Spring(), _score = Line());
    }
}
