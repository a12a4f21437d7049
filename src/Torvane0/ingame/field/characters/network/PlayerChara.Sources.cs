/*
 * Turns race, party, action and iron ball state into texts for the stream, and applies the texts
 * that came in. OnStream only moves them: _sentSources holds what the next send takes, and
 * _receivedSources what the last one brought. RefreshPhotonSources does the rest, so a change
 * shows on another client only after a refresh here, a send, and a refresh there.
 */
using System.Globalization;

namespace Torvane0.Ingame;

// The stream's texts are built and applied at the state refresh, not at every send.
partial class PlayerChara
{
    /// <summary>Longer than a player can be away, or he would never hear of it.</summary>
    private const double ActionKeptSeconds = 15;

    private readonly StreamSources _sentSources = new();
    private readonly StreamSources _receivedSources = new();

    /// <summary>What this player has lately done to virus boxes.</summary>
    public List<ActionInfo> ActionTimeline { get; } = [];

    public void AddActionTimeline(GridCell grid, ActionType actionType)
    {
        var action = new ActionInfo { Position = grid.Position, ActionType = actionType, Time = MWUtil.Time.GetUtcNow() };
        ActionTimeline.Add(action);
        After(ActionKeptSeconds, () => ActionTimeline.Remove(action));
    }

    private void RefreshPhotonSources()
    {
        if (Field is not null && Mode.IsRace())
            RefreshRaceSources();
        if (Field is { } field && Mode == VorgelGameMode.Gati)
            RefreshGatiSources(field);
        RefreshSourceActionTimeline();
        if (IsIronBallNow)
            RefreshIronBallSource();
    }

    private void RefreshRaceSources()
    {
        _sentSources.Race = $"{HasRaceGoaled},{HasGoalKey}";
        if (_receivedSources.Race.Split(',') is not [var goaled, var hasKey, ..])
            return;

        // Both flags only turn on here: "True,False" marks the race as finished, and a later
        // "False" undoes nothing.
        HasRaceGoaled |= IsTrue(goaled);
        if (IsTrue(hasKey) && !HasGoalKey)
            PassiveStatus.Activate(PassiveStatusType.RaceFlagOwner);

        static bool IsTrue(string text) => bool.TryParse(text, out bool value) && value;
    }

    private void RefreshGatiSources(GridController field)
    {
        if (IsGatiPartyNpc && !_gatiLeader.IsAlive)
        {
            Node.Destroy();
            RefreshPlayerListType.GatiNPCLostLeader.Refresh();
        }

        if (!IsGatiPlayer || IsNPC)
            return;

        // Later refreshes find the handler set and do not add it twice, and a handler that was
        // there before is kept.
        OnPreMove ??= RefreshPartyAndEnqueue;
        if (!IngameService.HasCompletedCountDown)
            return;

        _sentSources.Gati = string.Join(',', _queuePartySkinId);
        if (IsMe)
            AppearVirusBoxIfNeeded(field);
        else
            RefreshOtherPlayersPartySkins(_receivedSources.Gati);
    }

    private void RefreshSourceActionTimeline()
    {
        if (IsMe)
        {
            _sentSources.ActionTimeline = string.Join(',', ActionTimeline.Select(FormatAction));
        }
        else if (_receivedSources.ActionTimeline.Length > 0 && !IsLonely)
        {
            // An empty text does not get this far, so the copy keeps its last list until a filled
            // one arrives.
            ActionTimeline.Clear();
            ActionTimeline.AddRange(_receivedSources.ActionTimeline.Split(',').Select(ParseAction).OfType<ActionInfo>());
        }
    }

    private void RefreshIronBallSource()
    {
        _sentSources.IronBall = GridCellExtension.ToPhotonStreamSource(IronBallParams.Grids);
        // An empty text leaves the present path as it is.
        if (_receivedSources.IronBall.Length > 0)
            IronBallParams.Grids = [.. GridCellExtension.CreateList(_receivedSources.IronBall)];
    }

    /// <summary>
    /// Invariant culture keeps the decimal point, as a decimal comma would split the entry at the
    /// separator between actions. Type 1 at (4, 7) with time 20.5 gives "4|7|1|20.5".
    /// </summary>
    private static string FormatAction(ActionInfo action) =>
        string.Create(CultureInfo.InvariantCulture, $"{action.Position.X}|{action.Position.Y}|{(int)action.ActionType}|{action.Time}");

    /// <summary>
    /// An entry without exactly four parts becomes null, which OfType drops, while a part that is
    /// no number becomes 0.
    /// </summary>
    private static ActionInfo? ParseAction(string entry) => entry.Split('|') is [var x, var y, var type, var time]
        ? new ActionInfo { Position = new((int)Number(x), (int)Number(y)), ActionType = (ActionType)Number(type), Time = Number(time) }
        : null;

    private static double Number(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out double value) ? value : 0;
}
