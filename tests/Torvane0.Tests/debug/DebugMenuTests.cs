/*
 * Drives the debug menu through its rows, as a tester would, and checks what the rows show and
 * what they pass on. The constructor puts a new menu on an empty canvas, and most tests add rows
 * to its top page. The helpers that tap, step and enter text then act on those rows by title, and
 * Texts gives the labels on view.
 */
namespace Torvane0.Tests;

public class DebugMenuTests : DebugTest
{
    private readonly MWDebugMenu _menu;

    public DebugMenuTests() => _menu = MWDebugMenu.Create(Canvas.Create("Canvas"));

    private MWDebugMenuList Top => _menu.TopMenuList;

    /// <summary>
    /// The step is 100. From int.MaxValue - 47 a plain addition would wrap to a negative number, so
    /// it has to stop at the bound. At 150 of 150 nothing changes and no callback runs, while a
    /// start of 900 is pulled back to 150.
    /// </summary>
    [Theory]
    [InlineData(int.MaxValue - 47, int.MinValue, int.MaxValue, true, int.MaxValue)]
    [InlineData(int.MinValue + 47, int.MinValue, int.MaxValue, false, int.MinValue)]
    [InlineData(150, 0, 150, true, null)]
    [InlineData(150, 80, 150, false, 80)]
    [InlineData(900, 0, 150, true, 150)]
    public void AStepStopsAtItsBoundAndReportsOnlyAChange(int start, int min, int max, bool isPlus, int? expected)
    {
        int? reported = null;
        var row = Top.AddEditableItem("数", start, 100, min, max, value => reported = value, "{0}枚");
        StepValue("数", isPlus);
        Assert.Equal((expected, $"{expected ?? start}枚"), (reported, row.ValueText.Text));
    }

    /// <summary>
    /// NaN is refused although float.Parse would accept it, and the big amount has 31 digits, more
    /// than a long can hold.
    /// </summary>
    [Fact]
    public void InputsPassOnOnlyWhatParses()
    {
        List<object> taken = [];
        Top.AddInputItem("int", 0, value => taken.Add(value));
        Top.AddInputItem("float", 0f, value => taken.Add(value));
        Top.AddInputItem("big", BigInteger.Zero, value => taken.Add(value));
        foreach (var (title, text) in new[] { ("int", "12a"), ("int", "-3"), ("float", "NaN"), ("float", "1.5") })
            Enter(title, text);
        Enter("big", "1" + new string('0', 30));
        Assert.Equal([-3, 1.5f, BigInteger.Pow(10, 30)], taken);
    }

    /// <summary>
    /// The lambdas name a member, and the row must write to it as well as read it. The switch
    /// starts ON, so one tap turns it off.
    /// </summary>
    [Fact]
    public void SwitchesAndFieldsWriteTheirMembers()
    {
        Top.AddSwitch("移動", () => DebugService.CanUpdateDirectionByGrid);
        Top.AddField("時間", () => PlayerDatas.GetOne<PlayerEntity>().TodayPlayTime);
        Assert.Contains("ON", Texts);
        Tap("移動");
        Enter("時間", "7");
        Assert.Equal((false, 7), (DebugService.CanUpdateDirectionByGrid, Player.TodayPlayTime));
        Assert.DoesNotContain("ON", Texts);
    }

    [Fact]
    public void ADoubleTapOpensOnePageAndLeavingItShowsThePageBelow()
    {
        var opened = 0;
        var category = Top.AddCategoryItem("奥", page => page.AddItemWithBack($"戻る{++opened}"));
        category.Button!.OnClick.Invoke();
        // The second tap arrives before the first page has settled. Building the page twice would
        // raise the counter and show 戻る2.
        category.Button.OnClick.Invoke();
        Assert.Equal(["Back", "戻る1"], Texts);
        Choose("戻る1");
        Assert.Contains("奥", Texts);
    }

    [Fact]
    public void AQuestionIsRefusedOverAPopupButMayFollowItsAnswer()
    {
        var closed = 0;
        _menu.OnClose = () => closed++;
        // While this notice is open another question is refused with null, but the action run by
        // its answer may open one, because the notice is done by then.
        _menu.AddSingleButtonPopup("お知らせ", () => _menu.AddYesNoPopup("閉じる？", _menu.CloseDebugMenu));
        Assert.Null(_menu.AddYesNoPopup("割り込み"));
        Choose("OK", "はい");
        Assert.Equal(1, closed);
        Assert.Empty(Texts);
    }

    [Fact]
    public void TheTimePageMovesByTheCalendarAndAppliesOnlyWhenAsked()
    {
        var page = Top.Node.AddComponent<AppDateTimeDebugController>();
        page.Init(Top);
        page.UpdateManualTime(DateTime.MaxValue);
        // One second past DateTime.MaxValue cannot be represented, so this step must do nothing
        // worse than stay put.
        StepValue("秒", isPlus: true);
        // A month after 31 January 2024 is cut to 29 February, and a year later to 28 February
        // 2025, as neither target has the old day.
        page.UpdateManualTime(new DateTime(2024, 1, 31, 10, 0, 0));
        StepValue("月", isPlus: true);
        StepValue("年", isPlus: true);
        Assert.False(MWUtil.Time.IsManualDateTime);
        Choose("2025/02/28 10:00:00 Fri に変更");
        Assert.Equal(new DateTime(2025, 2, 28), MWUtil.Time.GetNowDateTime().Date);
        Assert.EndsWith("(Manual)", Top.HeaderSubTitleText.PlainText);
    }
}
