/*
 * Walks the debug menus recursively, using rows and gathering whatever errors get logged. A public
 * test opens a menu and hands it to Sweep, which picks rows from a page, uses each one, answers
 * its questions, cleans up, and calls itself on a page that the row opened. The shared _used set
 * lets the tests prove that certain rows were reached, and _faults collects errors with the path
 * to their row, so one failure reports them together.
 */
using System.Text.RegularExpressions;

namespace Torvane0.Tests;

/// <summary>Opens every page and uses every row, answering yes to each question. A logged error fails the test.</summary>
public class DebugPageSweepTests : DebugTest
{
    /// <summary>
    /// Two rows of a form are used, so the second also runs after the first has had its effect.
    /// </summary>
    private const int RowsOfOneForm = 2;

    /// <summary>Rows that leave the scene or the process, or play adverts, and the shared pages that have tests of their own.</summary>
    private static readonly string[] Skipped = ["クラッシュさせる", "Photon監視ツール", "ホラー画面に遷移", "移動", "退出", "広告", "DB閲覧", "塔", "チャレンジ"];

    private readonly HashSet<string> _used = [];
    private readonly List<string> _faults = [];

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void EveryRowOfTheOutGameMenuLogsNoError(bool hasMasterRows)
    {
        if (hasMasterRows)
            UseShippedMasters();
        Sweep(OpenMenu<OutgameDebugController>());

        // Guards against a sweep that passes because it reached hardly any rows.
        Assert.Superset(new HashSet<string>(["オートパイロット:None", "スペシャルボーナス", "くじ50枚発行", "ギャザランキング"]), _used);
        // These two rows depend on master data, so without the tables they must not both turn up.
        Assert.Equal(hasMasterRows, _used.Contains("ALL") && _used.Contains("全GOAL"));
        SaveAndReload();
    }

    [Fact]
    public void EveryRowOfTheAttackAndRunMenusLogsNoError()
    {
        UseShippedMasters();
        Sweep(OpenMenu<AttackDebugController>());
        Sweep(OpenMenu<RunGameDebugController>());

        Assert.Superset(new HashSet<string>(["過去最高waveID", "パーティメンバー原寸大表示", "スタート後即敗北"]), _used);
        SaveAndReload();
    }

    private static List<(string Title, Node Node)> RowsOf(MWDebugMenuList page) =>
    [
        .. page.GetComponentInChildren<ScrollView>(includeInactive: true)!.Content.Children.Where(row => !row.IsDestroying)
            .Select(row => (row.GetComponentInChildren<Label>(includeInactive: true)!.PlainText, row)),
    ];

    /// <summary>The rows of a list differ only behind their leading number; a few of them stand for the rest.</summary>
    private static string FormOf(string title) => Regex.Replace(title, @"\d+[.:　].*", "#", RegexOptions.Singleline);

    private void Sweep(BaseDebugController controller)
    {
        Sweep(controller, controller.GetComponentInChildren<MWDebugMenu>()!.TopMenuList, "");
        Assert.True(_faults.Count == 0, string.Join('\n', _faults));
    }

    private void Sweep(BaseDebugController controller, MWDebugMenuList page, string path)
    {
        var rows = RowsOf(page);
        // Titles such as "1.A", "2.B" and "3.C" share the form "#", so only the first two are
        // taken, and Order restores page order. Pages under a .csv path ignore the skip list.
        var chosen = Enumerable.Range(0, rows.Count).Where(i => path.Contains(".csv") || !Skipped.Contains(rows[i].Title))
            .GroupBy(i => FormOf(rows[i].Title)).SelectMany(form => form.Take(RowsOfOneForm)).Order();

        // A row that closes its page goes last.
        foreach (var index in chosen.OrderBy(i => rows[i].Title == "全削除").ToList())
        {
            // Rows are read again by index, because using an earlier row may have rebuilt the page
            // and left the old nodes dead.
            var (title, row) = RowsOf(page)[index];
            Use(row);
            // The last button of a popup is the one that says yes.
            foreach (var question in controller.GetComponentsInChildren<MWDebugMenuPopup>(includeInactive: true))
                question.GetComponentsInChildren<Button>(includeInactive: true)[^1].OnClick.Invoke();
            GameLoop.Step(2);
            _faults.AddRange(TakeErrors().Select(error => $"{path}/{title}: {error}"));
            _used.Add(title);
            // Leftover popups and hidden layers would get in the way of the next row, so both are
            // put right here.
            Scene.FindAll<BasePopup>().ForEach(popup => popup.Node.Destroy());
            controller.GetComponentsInChildren<Canvas>(includeInactive: true).ForEach(layer => layer.SetActive(true));
            // The search includes the page itself, so exactly two lists mean that the row opened
            // one page below it. Any other count means there is nothing to enter.
            if (page.IfAlive()?.GetComponentsInChildren<MWDebugMenuList>() is not [_, var opened])
                continue;
            Sweep(controller, opened, $"{path}/{title}");
            // Removed at once, so the next row's search doesn't find this page and take it for its
            // own.
            opened.IfAlive()?.Node.DestroyImmediate();
        }
    }

    private static void Use(Node row)
    {
        // Ending the edit directly with "3" needs no focus. The buttons of a row with a field are
        // left alone.
        if (row.GetComponentInChildren<InputField>() is { } field)
            field.OnEndEdit.Invoke("3");
        else
            row.GetComponentsInChildren<Button>().ForEach(button => button.OnClick.Invoke());
    }
}
