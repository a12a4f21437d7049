namespace Torvane0.Playtest;

/// <summary>Letting the <see cref="Monkey"/> play.</summary>
internal static class MonkeyCommands
{
    [ScriptCommand("monkey", "makes random taps, drags and key presses, favouring any targets named; notes its \"places\"")]
    private static void Play(ScriptRun run, int actions, Word[] favourites) => Watch(run, favourites, monkey =>
    {
        run.Notes.Set("places", "");
        for (int i = 0; i < actions && !App.IsQuitRequested; i++)
            monkey.Roam();
        monkey.MendServers();
        run.Notes.Set("places", string.Join(' ', monkey.Places.Select(place => $"{place.Key}={place.Value}")));

        // A notice may have closed the game, as during maintenance. The player comes back later.
        if (App.IsQuitRequested)
            run.Do("restart");
    });

    [ScriptCommand("find-home", "from wherever the monkey has left the game, takes every way out until the home screen is in reach")]
    private static void FindHome(ScriptRun run) => Watch(run, [], monkey =>
    {
        const int MostTries = 1500;
        for (int tries = 0; !App.IsQuitRequested && !Monkey.IsHome; tries++)
        {
            if (tries == MostTries)
                throw new ScriptException("the home screen cannot be reached from here");
            monkey.Leave();
        }
    });

    /// <summary>Plays on past errors, and then fails with each distinct one and the taps that led to it.</summary>
    private static void Watch(ScriptRun run, Word[] favourites, Action<Monkey> play)
    {
        var monkey = new Monkey(run, favourites);
        var findings = new Dictionary<string, string>();
        run.ErrorTaker = Find;

        // Nobody watches, and full-size movies would take most of the time.
        MoviePlayer.LongestSide = 64;
        try
        {
            run.Step();
            play(monkey);
        }
        catch (ScriptException failure)
        {
            Find(failure.Message);
        }
        (run.ErrorTaker, MoviePlayer.LongestSide) = (null, Screen.Height);
        if (findings.Count > 0)
            throw new ScriptException(string.Join('\n', findings.Select(finding => $"found: {finding.Key}\n{finding.Value}")));

        void Find(string error)
        {
            if (monkey.DoServersAnswer)
                findings.TryAdd(error, $"at frame {Time.Frame}, after these taps:\n{string.Join('\n', monkey.Trail)}");
        }
    }
}
