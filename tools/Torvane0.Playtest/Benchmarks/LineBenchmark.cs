/*
 * Measure starts a server process, copies its invite with the port of a PoorLine in front of the
 * relay, and plays one script as three jobs at once. In each job the script runs the commands
 * start-together and play-again. The friends keep in step through Meet, which trades notes under a
 * topic, so they must all reach the same topics in the same order. The commands leave their counts
 * as notes, from which Measure works out its figures once all the jobs have ended.
 */
using System.Diagnostics;
using Torvane0.Backend;

namespace Torvane0.Playtest;

/// <summary>
/// Three friends on the real clock, against a real "serve" over a poor line: how often a friend's copy jumps as he runs about, and how
/// often the three are split when they start, or play again, at the same moment.
/// </summary>
internal static class LineBenchmark
{
    private const int Friends = 3;
    private const float SecondsOfRunning = 20;
    private const int RunReach = 8;

    /// <summary>A character walks a fraction of a cell in a frame.</summary>
    private const float Jump = 1;

    /// <param name="times">How many starts and how many rematches.</param>
    [Benchmark("line", IsLong = true)]
    private static object Measure(int times = 10)
    {
        Repository.BuildContent(variant: $"room-{Friends}");
        using var folder = new TempFolder();
        using var server = Serve(folder.Path);
        try
        {
            var invite = Invite.Read(Path.Combine(folder.Path, "invite.json"));
            using var line = new PoorLine(invite.Relay.Port);
            string poorInvite = Path.Combine(folder.Path, "poor-line.json");
            (invite with { Relay = invite.Relay with { Port = line.Port } }).Write(poorInvite);
            string script = Path.Combine(folder.Path, "friend.play");
            File.WriteAllLines(script,
                [$"include \"{Path.Combine(Repository.Journeys, "steps", "quiet-home.play")}\"", $"start-together {times}", $"play-again {times}"]);

            var output = new StringWriter();
            var friends = Enumerable.Range(0, Friends).Select(index => new ScriptJob(script, folder.Path)
            {
                Invite = poorInvite,
                Profile = $"friend-{index}",
                Seed = index + 1,
            }).ToArray();
            // Play blocks until its script ends, and the friends wait for one another inside it,
            // so all three must run at the same time. LongRunning asks for a thread for each,
            // apart from the pool.
            bool[] held = Blocking.Run(() => Task.WhenAll(friends.Select(friend =>
                Task.Factory.StartNew(() => friend.Play(output), TaskCreationOptions.LongRunning))));
            // One failed friend voids the run, as its figures may be missing from the notes. The
            // message is what the jobs have printed.
            if (held.Contains(false))
                throw new ScriptException($"{output}");

            // The notes are shared, so the first friend's give everybody's figures. Jumps and
            // minutes differ between friends and carry the profile in their name; the splits need
            // none, since each friend works them out from the same answers.
            var notes = new Notes(friends[0].Notes);
            double Figure(string name) => double.Parse(notes.Find(name)!);
            // Adding up before dividing weighs each friend by the time watched: 12 jumps in 6
            // minutes give 2 a minute.
            double Sum(string name) => friends.Sum(friend => Figure($"{name}-{friend.Profile}"));
            return new
            {
                jumps_per_minute = Math.Round(Sum("jumps") / Sum("minutes"), 2),
                split_starts = Figure("split-starts"),
                split_rematches = Figure("split-rematches"),
                minutes_watched = Math.Round(Sum("minutes"), 1),
            };
        }
        finally
        {
            server.Kill();
            server.WaitForExit();
        }
    }

    private static Process Serve(string folder)
    {
        // Port 0 lets the system pick a free port, which is why Measure takes the relay's port
        // from the invite.
        string[] arguments = [Repository.Game, "serve", "--data", folder, "--listen", "127.0.0.1:0", "--room-size", $"{Friends}"];
        var server = Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;
        // Its first line says that it is listening.
        return server.StandardOutput.ReadLine() is not null ? server : throw new ScriptException("The server has not started.");
    }

    [ScriptCommand("start-together", "finds a wolf room so many times, at the same moment as the other friends")]
    private static void StartTogether(ScriptRun run, int times)
    {
        int splits = 0;
        for (int i = 0; i < times; i++)
        {
            // Nobody goes on until all have arrived, which makes the joins below fall together.
            Meet(run, $"start-{i}");
            OutgameMatchingService.JoinMatchingRoom(VorgelGameMode.Wolf).Forget();
            // The lobby would go on into a match.
            PhotonManager.I.OnJoinedRoomCB = null;
            run.Until(() => Multiplayer.InRoom, "there is no room", 60);
            // The friends trade the names of their rooms. A, A and B are two distinct names and so
            // one split; three different names are still one.
            splits += Meet(run, $"started-{i}", Multiplayer.CurrentRoom!.Name).Distinct().Count() > 1 ? 1 : 0;
            // The next round must start outside any room, or its wait for InRoom would be over at
            // once.
            run.Await(PhotonNetworkExtension.DisconnectAsync());
        }
        run.Notes.Set("split-starts", $"{splits}");
    }

    [ScriptCommand("play-again", "plays wolf games with the other friends, who all ask for the next one at the same moment")]
    private static void PlayAgain(ScriptRun run, int times)
    {
        var watch = new CopyWatch();
        int splits = 0;
        bool isTogether = false;
        for (int i = 0; i < times; i++)
        {
            // True in the first round and after a split. The friends judge by the same answers, so
            // either all of them gather or none does. Round 3 gathers in room "000003".
            if (!isTogether)
                Gather(run, room: $"{i:000000}");
            run.Do("tap-until Leave \"OK\" \"閉じる\"");
            // The 3 is the number of friends written out, and has to follow a change of Friends.
            run.Do("check Multiplayer.CurrentRoom.PlayerCount == 3 60");
            Meet(run, $"lobby-{i}");
            run.Do("tap-if \"部屋を開放する\" 4");
            run.Do("check Scene.Name == Ingame 90");
            run.Do("check IngameService.HasCompletedCountDown == true 60");
            RunAbout(run, watch);
            // Holds back the valves until everybody has finished running, so that no friend's game
            // ends while he is still being watched.
            Meet(run, $"played-{i}");
            if (!WolfService.WolfPlayerIds.Contains(Multiplayer.NickName))
                IngameDebugCommands.OnTapCompleteValves();
            run.Do("check IngameService.IsResultShown == true 30");
            run.Do("tap-until \"もう一度\" \"OK\"");
            // All must see the result before anyone taps for a rematch, since the rematch is to be
            // asked for at the same moment.
            Meet(run, $"result-{i}");
            run.Do("tap \"もう一度\"");
            run.Do("check Scene.Name == Outgame 60");
            run.Until(() => Multiplayer.InRoom, "there is no room", 60);
            isTogether = Meet(run, $"again-{i}", Multiplayer.CurrentRoom!.Name).Distinct().Count() == 1;
            // A split also leaves isTogether false, which sends the next round through Gather.
            splits += isTogether ? 0 : 1;
        }
        run.Notes.Set("split-rematches", $"{splits}");
        run.Notes.Set($"jumps-{run.Job.Profile}", $"{watch.Jumps}");
        run.Notes.Set($"minutes-{run.Job.Profile}", $"{watch.Minutes}");
        // Keeps each friend here until all of them have set their figures.
        Meet(run, "end");
    }

    /// <summary>Brings everybody into one friend room, the way that a rematch does.</summary>
    private static void Gather(ScriptRun run, string room)
    {
        // The old room is left first. The room and mode are set before the scene loads, because
        // nothing after that names the room to join.
        run.Await(PhotonNetworkExtension.DisconnectAsync());
        (IngameService.RegameRoomId, IngameService.RegameGameMode) = (room, VorgelGameMode.Wolf);
        SceneType.Outgame.Load();
        run.Until(() => Multiplayer.InRoom, "there is no room", 60);
    }

    private static void RunAbout(ScriptRun run, CopyWatch watch)
    {
        // The watch looks only while the friends run about, so menus and loading add neither jumps
        // nor minutes.
        run.EachFrame = watch.Look;
        for (double end = Time.Now + SecondsOfRunning; Time.Now < end;)
        {
            var here = GridController.Instance.MyChara!.CurGrid;
            var goal = new GridCell(here.X + Rng.Range(-RunReach, RunReach + 1), here.Y + Rng.Range(-RunReach, RunReach + 1));
            // With a wall as the goal, or a walk that fails, one step is taken here. Without it, a
            // string of such goals could leave the clock standing and the loop without end.
            if (GridController.Instance.MyChara.IsExistsWall(goal) || !CharaCommands.TryWalkTo(run, goal, seconds: 3))
                run.Step();
        }
        run.EachFrame = null;
    }

    /// <summary>Waits for the others, and returns what each of them has said.</summary>
    private static string[] Meet(ScriptRun run, string topic, string mine = "")
    {
        // The own note is set before any is read, or the friends would wait for each other for
        // ever. A topic serves only once, hence the round numbers in the names: an old note would
        // answer at once. The answers come in the order of the friends' indexes.
        run.Notes.Set($"{topic}-{run.Job.Profile}", mine);
        return [.. Enumerable.Range(0, Friends).Select(index => run.Notes.Get($"{topic}-friend-{index}", run))];
    }

    /// <summary>Counts the jumps of the friends' copies.</summary>
    private sealed class CopyWatch
    {
        private readonly Dictionary<PlayerChara, (int Frame, Vector2 Position)> _seen = [];
        private int _frames;

        public int Jumps { get; private set; }

        /// <summary>
        /// Each copy counts for itself: two copies watched for 20 seconds make 40 seconds.
        /// </summary>
        public double Minutes => _frames / 60.0 / Time.StepsPerSecond;

        public void Look()
        {
            foreach (var copy in GridController.Instance.Humans.Where(human => human.IsAlive && !human.IsNPC && !human.IsMe))
            {
                var last = _seen.GetValueOrDefault(copy);
                _seen[copy] = (Time.Frame, copy.AnchoredPosition);
                // Only neighbouring frames are compared. A copy seen in frame 100 and next in
                // frame 130 is noted afresh, so a death or a pause between two runs is not taken
                // for a jump.
                if (last.Frame != Time.Frame - 1)
                    continue;
                _frames++;
                Jumps += Vector2.Distance(last.Position, copy.AnchoredPosition) > Jump ? 1 : 0;
            }
        }
    }
}
