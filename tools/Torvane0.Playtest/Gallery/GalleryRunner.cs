/*
 * Takes pictures of the pages whose names contain the filter, then has contact sheets made of
 * them. The static Draw sets up the run, and Pages lists the marked methods, then the maps, then
 * the bare templates. The private Draw clears the scene, builds a page, steps its frames and saves
 * the picture. The order matters, because each drawn page adds its node names to a shared set, and
 * a bare template whose name is already there is skipped.
 */
namespace Torvane0.Playtest;

/// <summary>Draws every gallery page and sprite, and the views that no page shows, into a folder.</summary>
internal sealed class GalleryRunner(string folder, ScriptRun run)
{
    private const string EmptyScene = "Gallery";

    private readonly List<string> _drawn = [];
    private readonly HashSet<string> _seenNodes = [];
    private bool _isGameUp;

    public static bool Draw(string folder, string filter)
    {
        using var data = new TempFolder();
        using var run = new ScriptRun(new ScriptJob("gallery", data.Path));
        GameClient.UseContent();
        MatchCommands.SkipDownload();
        // ClearScene loads this scene by name, so it has to be registered before the first page is
        // drawn.
        Templates.Register(new Template(Templates.SceneFolder + EmptyScene, () => new Node()));

        bool Wanted(string name) => name.Contains(filter, StringComparison.OrdinalIgnoreCase);
        var gallery = new GalleryRunner(folder, run);
        // Counting is what draws the pages. Those that need no game go first, and as the sort is
        // stable the bare templates still come last.
        int failed = gallery.Pages().Where(page => Wanted(page.Name)).OrderBy(page => page.NeedsGame).Count(page => !gallery.Draw(page));
        ContactSheet.OfPictures(folder, gallery._drawn);
        int sprites = ContactSheet.OfArt(folder, Assets.Paths.Where(path => Wanted($"art/{path}")));
        Console.WriteLine($"gallery: {gallery._drawn.Count} pictures and {sprites} sprites in {folder}; start with its \"sheets\" folder");
        return failed == 0;
    }

    private List<Page> Pages()
    {
        List<Page> pages = [.. Marked.Methods<GalleryAttribute>().OrderBy(page => page.Mark.Name).Select(page =>
        {
            bool needsGame = page.Method.GetParameters().Length > 0;
            return new Page(page.Mark.Name, needsGame, page.Mark.Frames, () => page.Method.Call(needsGame ? [run] : []), IsBare: false);
        })];
        pages.AddRange(MapPages.Paths.Select(path =>
            new Page($"maps/{Path.GetFileName(path)}", true, 30, () => MapPages.Whole(path), IsBare: false)));
        pages.AddRange(Templates.All
            .Where(template => !template.Path.StartsWith(Templates.SceneFolder) && template.Name != "*")
            .Select(template => new Page($"templates/{template.Name}", true, 60, () => ShowBare(template), IsBare: true)));
        return pages;
    }

    private static void ShowBare(Template template) => template.Instantiate(Canvas.Create("Bare"));

    // Cells and field objects mean something only in their places, and a dialog with blank texts is waiting for its opener.
    private static bool IsWholeView() =>
        Scene.FindByPath("Bare")?.Children is [var root]
        && (root.GetComponent<BasePopup>() is not null || root.GetComponent<OutgameBaseScreen>() is not null)
        && SceneView.Labels().Any()
        && !Scene.Nodes().Any(node => node.Name is "Ribbon" or "Description" && node.GetComponentInChildren<Label>() is { Text: "" })
        && !Scene.FindAll<Button>().Any(button => button.Name == "Button" && button.Label is { Text: "" });

    /// <summary>
    /// True when a popup is all that the page brought. A canvas named "Gallery" or another loaded
    /// scene counts as a background, and then Draw adds no backdrop.
    /// </summary>
    private static bool IsPopupAlone() =>
        Scene.Name == EmptyScene && Scene.Find<BasePopup>() is not null && !Scene.FindAll<Canvas>().Any(canvas => canvas.Name == "Gallery");

    /// <summary>
    /// Returns false only for a failed page that is not bare; a skipped template or an incomplete
    /// view counts as fine. A LaunchException is not caught here and ends the whole gallery.
    /// </summary>
    private bool Draw(Page page)
    {
        if (page.IsBare && _seenNodes.Contains(Path.GetFileName(page.Name)))
            return true;

        try
        {
            if (page.NeedsGame && !_isGameUp)
                StartGame();
            ClearScene();
            page.Build();
            if (page.IsBare && !IsWholeView())
                return true;

            if (IsPopupAlone())
                UiPages.Show(Backdrop());
            GameLoop.Step(page.Frames);
            _seenNodes.UnionWith(Scene.Nodes().Select(node => node.Name));
            Pictures.Save(Path.Combine(folder, page.Name + ".png"));
            // Listed before the two checks below, so a page that fails them still appears on the
            // contact sheets.
            _drawn.Add(page.Name);
            run.ThrowOnLoggedError();
            SceneView.ThrowOnOverflow();
            return true;
        }
        catch (Exception error) when (error is not LaunchException)
        {
            // A bare template lacks whatever its opener would have handed it, so its complaints are only passed on.
            Console.WriteLine(
                $"{page.Name}: {(page.IsBare ? error.Message.Split('\n')[0] : error is ScriptException ? error.Message : error)}");
            return page.IsBare;
        }
    }

    private void StartGame()
    {
        // The flag is set only after this check returns, so if it throws, the next page that needs
        // the game tries again.
        run.Do("check MasterDatas.IsInited == true");
        _isGameUp = true;
    }

    /// <summary>
    /// Popups are destroyed by hand after the empty scene is loaded, with a frame after each step.
    /// Errors are forgotten last, so nothing logged by the previous page or by the clearing counts
    /// against the next page.
    /// </summary>
    private void ClearScene()
    {
        Scene.Load(EmptyScene);
        GameLoop.Step();
        Scene.FindByPath("PopupCanvas")?.DestroyChildren();
        GameLoop.Step();
        run.ForgetErrors();
    }

    private sealed record Page(string Name, bool NeedsGame, int Frames, Action Build, bool IsBare);
}
