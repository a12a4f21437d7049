/*
 * Feeds random input to the game. Play makes a set number of actions with up to 11 frames between
 * them, while FindHome prefers known ways out and stops once the target Play can be pressed. Both
 * fall back on Act, which draws one tap, drag, key press or text, and both stop when the game asks
 * to quit. Their random sources start from the job's seed, so the same script draws the same
 * numbers again.
 */
namespace Torvane0.Playtest;

/// <summary>A player with no plan. It has a random source of its own, so the game's draws do not shift with its choices.</summary>
internal static class Monkey
{
    private static readonly Key[] Keys = [Key.Up, Key.Down, Key.Left, Key.Right, Key.Space, Key.Enter, Key.Backspace];
    private static readonly string[] Texts = ["a", "テスト", "12345", "<color=red>", "' OR 1=1 --", "../", "🙂", "  "];

    /// <summary>
    /// The order is a ranking, as FindHome taps the first of these that can be pressed.
    /// </summary>
    private static readonly Word[] WaysOut = ScriptLine.Parse(
        "", "tap PopupComplete/Button Button_Close \"閉じる\" ButtonResultHome TopScreen/Start Footer/Home Header/Back \"OK\"")!.Arguments;

    [ScriptCommand("monkey", "makes random taps, drags and key presses")]
    private static void Play(ScriptRun run, int actions)
    {
        // Adding the line lets two monkey lines in one script play differently, while each stays
        // repeatable.
        var random = new Random(run.Job.Seed + run.Job.NextLine);
        run.Step();
        for (int i = 0; i < actions && !App.IsQuitRequested; i++)
        {
            Act(run, random);
            run.Step(random.Next(12));
        }
    }

    [ScriptCommand("find-home", "from wherever the monkey has left the game, takes every way out until the home screen is in reach")]
    private static void FindHome(ScriptRun run)
    {
        const int MostTries = 3000;
        var random = new Random(run.Job.Seed);
        // Tests before it acts, so nothing is tapped when home is already in reach. The pauses of
        // 3000 tries alone come to 1800 seconds.
        for (int tries = 0; !App.IsQuitRequested && PressPoint(new Word("Play", false)) is null; tries++, run.Seconds(0.6f))
        {
            if (tries == MostTries)
                throw new ScriptException("the home screen cannot be reached from here");
            // A way out may only lead to a question, so now and then something else is tried.
            if (random.Next(4) > 0 && WaysOut.Select(PressPoint).FirstOrDefault(point => point is not null) is { } wayOut)
                HandCommands.TapAt(run, wayOut);
            else
                Act(run, random);
        }
    }

    /// <summary>
    /// Several things may match the target; the first one with a point to press is taken, and null
    /// means there is none.
    /// </summary>
    private static Vector2? PressPoint(Word target) => SceneView.Find(target).Select(SceneView.PressPoint).FirstOrDefault(point => point is not null);

    private static void Act(ScriptRun run, Random random)
    {
        var anywhere = new Vector2(random.Next(Screen.Width), random.Next(Screen.Height));
        // Of 20 equally likely draws, 11 tap a control, 3 tap anywhere, 2 drag, 3 press a key and
        // 1 types a text.
        switch (random.Next(20))
        {
            case < 11:
                HandCommands.TapAt(run, AnyControl(random) ?? anywhere);
                break;
            case < 14:
                // One in eight of these taps is held for 1.5 seconds.
                HandCommands.TapAt(run, anywhere, seconds: random.Next(8) == 0 ? 1.5f : 0);
                break;
            case < 16:
                HandCommands.DragFrom(run, anywhere, new Vector2(random.Next(-300, 300), random.Next(-300, 300)), 0.15f);
                break;
            case < 19:
                run.Do($"key {Keys[random.Next(Keys.Length)]} 0.2");
                break;
            default:
                Input.Queue.Text(Texts[random.Next(Texts.Length)]);
                break;
        }
    }

    private static Vector2? AnyControl(Random random)
    {
        var controls = Scene.FindAll<Control>().ToArray();
        // Taking the first pressable control after a shuffle gives each of them the same chance.
        random.Shuffle(controls);
        return controls.Select(control => SceneView.PressPoint(control)).FirstOrDefault(point => point is not null);
    }
}
