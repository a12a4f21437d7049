/*
 * Starts one backend for a folder of scripts, plays each script on its own long-running task and
 * holds if all of them do. The PartyBoard, a file in the party's data folder, ties them together:
 * it is the backend's clock, carries the seats' frames and passes on requests to stop the relay,
 * which Play looks for while the scripts run.
 */
using Torvane0.Backend;

namespace Torvane0.Playtest;

/// <summary>One journey of several clients, a script and a process each, against a served backend whose rooms they just fill.</summary>
internal static class Party
{
    private static readonly TimeSpan LookInterval = TimeSpan.FromMilliseconds(20);

    public static string[] ScriptsOf(string party) => [.. Directory.GetFiles(party, "*.play").Order()];

    /// <summary>The master files for rooms of its size must have been built.</summary>
    public static bool Play(ScriptJob party, TextWriter output)
    {
        string[] scripts = ScriptsOf(party.Script);
        // All scripts are checked first, before a backend or a client has started.
        foreach (string script in scripts)
            ScriptCommands.Validate(ScriptLine.Read(script));

        string boardFile = Path.Combine(party.Data, "party-board");
        using var board = new PartyBoard(boardFile, scripts.Length, party.Clock);
        // With the board as its clock, the backend keeps to the slowest seat still playing.
        var backend = Blocking.Run(() => BackendHost.StartAsync(new BackendOptions
        {
            DataFolder = new DataFolder(party.Data).Backend,
            ContentFolder = DataFolder.Content,
            Mode = BackendMode.Served,
            RoomSize = scripts.Length,
            Clock = board,
        }));
        try
        {
            var playing = Task.WhenAll(scripts.Select((script, i) => Seat(board, i, output, party with
            {
                Script = script,
                Profile = Path.GetFileNameWithoutExtension(script),
                Invite = backend.InvitePath,
                Seed = party.Seed + i,
                Seat = new PartySeat(boardFile, i, scripts.Length, party.Clock),
            })));
            for (; !playing.IsCompleted; Thread.Sleep(LookInterval))
            {
                if (board.Relay != RelayState.ToBeStopped)
                    continue;
                // Stopped is written after the relay has been stopped, because the asking client
                // waits for it in Lockstep.
                backend.StopRelay();
                board.Relay = RelayState.Stopped;
            }
            return Blocking.Run(() => playing).All(held => held);
        }
        finally
        {
            Blocking.Run(() => backend.DisposeAsync().AsTask());
        }
    }

    private static Task<bool> Seat(PartyBoard board, int seat, TextWriter output, ScriptJob job) => Task.Factory.StartNew(() =>
    {
        bool held = false;
        try
        {
            return held = job.Play(output);
        }
        finally
        {
            // Runs even when Play throws: otherwise the others would wait for this seat's frame
            // until they time out.
            board.Leave(seat, held);
        }
    }, TaskCreationOptions.LongRunning);
}
