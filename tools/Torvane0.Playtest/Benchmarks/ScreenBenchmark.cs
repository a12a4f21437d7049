using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.View;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts;
using System.Diagnostics;

namespace Torvane0.Playtest;

/// <summary>The longest frame that opening any screen or popup causes, and the time that a year-old profile takes to save.</summary>
internal sealed class ScreenBenchmark(ScriptRun run)
{
    private const int FramesWatched = 30;
    private const int Saves = 5;
    private const int MostTickets = 50;

    /// <summary>These are ways out of the out-game, or need a room.</summary>
    private static readonly OutgameScreenType[] Exits = [OutgameScreenType.Title, OutgameScreenType.MatchRoom];

    private readonly ScenePainter _painter = new();
    private readonly HashSet<Texture> _drawn = [];

    /// <param name="listed">How many of the slowest openings to list.</param>
    [Benchmark("screens")]
    private static object Measure(int listed = 0)
    {
        Texture.WillBeDrawn = true;
        using var data = new TempFolder();
        using var run = Bench.Launch(data, "title");
        var bench = new ScreenBenchmark(run);
        double scene = bench.LeaveTitle();
        var openings = bench.OpenScreens().Concat(bench.OpenPopups()).Concat(bench.OpenLottery())
            .OrderByDescending(opening => opening.Ms).ToList();
        foreach (var (name, ms) in openings.Take(listed))
            Console.Error.WriteLine($"{ms,7:0.0} ms  {name}");

        int rows = YearOldProfile.Fill();
        var saves = Enumerable.Range(0, Saves).Select(_ => Milliseconds(() => PlayerDatas.SaveAllDataAsync().Forget())).ToList();
        return new
        {
            opened = openings.Count,
            median_ms = Math.Round(openings[openings.Count / 2].Ms, 1),
            worst_ms = Math.Round(openings[0].Ms, 1),
            worst = openings[0].Name,
            scene_ms = Math.Round(scene, 1),
            save_rows = rows,
            save_all_ms = Math.Round(saves.Max(), 1),
        };
    }

    private static double Milliseconds(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The first load of the whole out-game scene, which is given apart from the screens within it.</summary>
    private double LeaveTitle()
    {
        MainTutorialPhase.CompletedMainTutorial.Complete();
        MatchCommands.SkipDownload();
        LongestFrame(() => { });
        double ms = LongestFrame(() => SceneType.Outgame.Load());
        MainRoad.ReachHome(run);
        return ms;
    }

    private IEnumerable<(string Name, double Ms)> OpenScreens()
    {
        foreach (var screen in Enum.GetValues<OutgameScreenType>().Except(Exits).Where(type => type.ToScreenClass() is not null).Reverse())
        {
            yield return ($"{screen}", LongestFrame(() => screen.Transition()));
            ClosePopups();
        }
    }

    /// <summary>A popup is opened bare, so it may well complain of what its opener would have handed it.</summary>
    private IEnumerable<(string Name, double Ms)> OpenPopups()
    {
        var popups = typeof(BasePopup).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BasePopup)))
            .Select(type => type.Name).ToHashSet();
        foreach (var template in Templates.All.Where(template => popups.Contains(template.Name)))
        {
            yield return (template.Name, LongestFrame(() => template.Instantiate<BasePopup>(PM.I.Node).Show()));
            ClosePopups();
        }
    }

    /// <summary>The lottery has popups of its own kind. They are opened as the game opens them, over a full set of tickets.</summary>
    private IEnumerable<(string Name, double Ms)> OpenLottery()
    {
        var lottery = LotterySampleAdapter.I.LotterySampleSceneStarter;
        PlayerDatas.ApplyReward((int)RewardType.LotteryTicket, MostTickets);
        GameLoop.StepUntil(() => lottery.GetPossessionLotteriesCount() == MostTickets);
        // Logging and saving that many tickets is no part of any opening.
        GameLoop.Step(FramesWatched);
        (string, Action)[] popups =
        [
            (nameof(SampleLotteryPrizeListPopup), lottery.ShowLotteryPrizes),
            (nameof(SampleLotteryInventoryListPopup), lottery.ShowLotteryTickets),
            (nameof(SampleLotteryResultListPopup), lottery.ShowWonLotteryTickets),
            (nameof(WinnerAnnouncementPopup), Announce),
        ];
        foreach (var (name, open) in popups)
        {
            yield return (name, LongestFrame(open));
            PopupProvider.Instance.PopupSceneCanvas?.Node.DestroyChildren();
            GameLoop.Step();
        }

        static void Announce()
        {
            var model = new LotteryModel();
            var (drawn, results) = (model.GetLotteryStatus().LotteryEvent, model.GetWinningLotteryHistory().WinningLotteries);
            SampleAdapter.Instance.AnnounceWinnerLottery(drawn, results, CancellationToken.None).Forget();
        }
    }

    private void ClosePopups()
    {
        PM.I.Node.DestroyChildren();
        GameLoop.Step();
        run.ForgetErrors();
    }

    private double LongestFrame(Action open) => Enumerable.Range(0, FramesWatched).Max(frame => Milliseconds(() =>
    {
        if (frame == 0)
            Log.Guard(open);
        GameLoop.Step();

        // The renderer decodes a picture in the frame that first shows it.
        var newcomers = Bench.TexturesOf(_painter.Paint()).Where(_drawn.Add).ToList();
        newcomers.ForEach(texture => texture.DecodeAhead());
        newcomers.ForEach(texture => texture.TakeDecoded()?.Dispose());
    }));
}
