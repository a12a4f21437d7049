/*
 * Lets the clients of a party meet and compare notes while each plays its own script. Exchange is
 * the core: a client writes a value under the topic and its seat, then reads the values of the
 * playing seats, which also makes it wait for them. Meet needs only that wait, SameFrame adds a
 * common frame to go on from, and Agree uses both to compare snapshots of the field. The meeting
 * commands need a run paced by a Lockstep, and the clients must give the same name, since it forms
 * the keys. OnlyMap stands apart and edits the map rows of this launch.
 */
using System.Text.Json;

namespace Torvane0.Playtest;

/// <summary>Arranging a match that is entered through the lobby, and comparing what its clients see.</summary>
internal static class PartyCommands
{
    private const int Looks = 5;
    private const int FramesBetweenLooks = 30;

    /// <summary>Longer than the clients take to hear that all of them are there.</summary>
    private const int FramesToHear = 20;

    /// <summary>A copy trails its owner by a stream's interval and the way through the relay.</summary>
    private const float CellsBehind = 3;

    [ScriptCommand("only-map", "makes this launch draw one map of its mode, with monsters at these seconds if any are given")]
    private static void OnlyMap(ScriptRun run, int id, Word[] monsterTimes)
    {
        var rows = MasterDatas.List<MapEntity>();
        // Looked up before anything is removed, so an unknown or locked map throws with the rows
        // untouched.
        var kept = rows.Find(row => row.MapId == id && MasterDatas.IsUnlock(row)) ?? throw new ScriptException($"there is no map {id}");
        // Rows without a positive Lot stay in the list.
        rows.RemoveAll(row => row != kept && row.Lot > 0);
        if (monsterTimes.Length == 0)
            return;
        kept.BlueAppearTimes.Clear();
        kept.BlueAppearTimes.AddRange(monsterTimes.Select(time => time.Text));
    }

    /// <summary>
    /// The value is empty because only the waiting matters here.
    /// </summary>
    [ScriptCommand("meet", "plays on until the party's other clients have said the same")]
    private static void Meet(ScriptRun run, string name) => Exchange(run, name, "");

    [ScriptCommand("same-frame", "meets the party's other clients and goes on in the same frame as they do")]
    private static void SameFrame(ScriptRun run, string name)
    {
        var party = PartyOf(run);
        // Each client sees the same frames and so finds the same maximum. If they wrote 100 and
        // 130, both aim for 150: one that is now at 132 steps 18 frames, one at 135 steps 15. The
        // margin of FramesToHear keeps that difference positive although frames pass during the
        // exchange.
        long last = Exchange(run, $"{name}-frame", $"{party.Frame}").Max(long.Parse);
        run.Step((int)(last + FramesToHear - party.Frame));
    }

    [ScriptCommand("agree", "meets the party's other clients, then compares characters, gimmicks and mist with theirs")]
    private static void Agree(ScriptRun run, string name)
    {
        // Compare pairs the looks by index, so the clients have to start counting from the same
        // frame.
        SameFrame(run, name);
        var looks = new List<Dictionary<string, Fact>>();
        for (int i = 0; i < Looks; i++)
        {
            run.Step(FramesBetweenLooks);
            looks.Add(Look(GridController.Instance));
        }

        foreach (string json in Exchange(run, $"{name}-looks", JsonSerializer.Serialize(looks)))
            Compare(looks, JsonSerializer.Deserialize<List<Dictionary<string, Fact>>>(json)!);
    }

    private static Lockstep PartyOf(ScriptRun run) => run.Pace as Lockstep ?? throw new ScriptException("this needs a party");

    /// <summary>Gives one value, and returns that of every client whose script has not ended.</summary>
    private static string[] Exchange(ScriptRun run, string topic, string mine)
    {
        var party = PartyOf(run);
        int[] seats = party.PlayingSeats;
        // The own value is written before any is read; the other way round, the clients would wait
        // for each other.
        run.Notes.Set($"{topic}-{party.Seat}", mine);
        return [.. seats.Select(seat => run.Notes.Get($"{topic}-{seat}", run))];
    }

    /// <summary>News is always on its way, so only what differs at every look counts.</summary>
    private static void Compare(List<Dictionary<string, Fact>> mine, List<Dictionary<string, Fact>> theirs)
    {
        // A thing is disputed only if it differs at all five looks, so a single match clears it.
        // The keys come from the first look of both sides, and a thing that one side lacks counts
        // as null there.
        string[] disputes =
        [
            .. from thing in mine[0].Keys.Union(theirs[0].Keys)
               let views = mine.Zip(theirs, (here, there) => (Here: here.GetValueOrDefault(thing), There: there.GetValueOrDefault(thing)))
               where views.All(view => !Matches(view.Here, view.There))
               select $"{thing}: {views.Last().Here} here, {views.Last().There} there",
        ];
        if (disputes.Length > 0)
            throw new ScriptException($"the clients differ on\n{string.Join('\n', disputes)}");
    }

    /// <summary>
    /// A thing missing on both sides matches, one missing on a single side does not. Otherwise the
    /// states must be equal and the distances along both axes may add up to 3: 2 and 1 pass, 2 and
    /// 2 do not.
    /// </summary>
    private static bool Matches(Fact? here, Fact? there) => here is null || there is null
        ? here == there
        : here.State == there.State && Math.Abs(here.X - there.X) + Math.Abs(here.Y - there.Y) <= CellsBehind;

    private static Dictionary<string, Fact> Look(GridController field)
    {
        // Without a barrier the mist has no cells. It is summed up as text, so cells 1 2 and 3 4
        // give "2 cells, 4 6 in all", and has to agree exactly. The clock goes into X instead,
        // where Matches allows a difference of 3.
        var mist = field.Barrier?.BarrierTilemap.GetTilePositions() ?? [];
        var facts = new Dictionary<string, Fact>
        {
            ["mist"] = new($"{mist.Length} cells, {mist.Sum(cell => cell.X)} {mist.Sum(cell => cell.Y)} in all"),
            ["clock"] = new("", X: (int)IngameService.PastTime),
        };

        // Each client makes the followers of a party by itself.
        foreach (var chara in field.Humans.Concat(field.Blues).Where(chara => chara.IsAlive && !chara.IsGatiPartyNpc))
        {
            string state = chara.IsDead ? "dead" : chara.IsDravikFiveEscaped ? "escaped" : chara.IsHiddenInBox ? "hidden" : "about";
            facts[$"{chara.Team} {chara.PlayerId} {chara.CharaName}"] = new(state, chara.CurGrid.X, chara.CurGrid.Y);
        }

        Add(field.PrisonDoors, door => door.CurState);
        Add(field.Treasures, box => box.CurState);
        Add(field.Valves, valve => valve.IsCompleted);
        Add(field.GoalGates, gate => gate.IsCompleted);
        return facts;

        // Type and cell form the key by which clients recognise the same gimmick. X and Y stay 0,
        // so only the state is compared.
        void Add<T>(List<T> gimmicks, Func<T, object> state) where T : LongTapObject =>
            gimmicks.ForEach(gimmick => facts[$"{typeof(T).Name} {gimmick.CurGrid.Position}"] = new($"{state(gimmick)}"));
    }

    private sealed record Fact(string State, int X = 0, int Y = 0)
    {
        /// <summary>
        /// Zero for both coordinates is read as having no position, which suits gimmicks and mist.
        /// </summary>
        public override string ToString() => X == 0 && Y == 0 ? State : $"{State} at {X} {Y}";
    }
}
