/*
 * Answers one quiz question by walking. Once a question is open, the first answer cell that fits
 * the choice gives an index, and the locker or else the floor switch with that number is the
 * target.
 */
namespace Torvane0.Playtest;

/// <summary>Playing a quiz floor.</summary>
internal static class QuizCommands
{
    private const float Patience = 30;

    public enum Choice { Right, Wrong }

    [ScriptCommand("answer", "waits for the question, and walks to the switch or into the locker of a right or a wrong answer")]
    private static void Answer(ScriptRun run, Choice choice)
    {
        if (!run.TryUntil(IsAsking, Patience))
            throw new ScriptException("no question is asked");

        var index = Scene.FindAll<QuizAnswerCell>().First(cell => cell.Data.Value.IsCorrect == (choice == Choice.Right)).Data.Value.Index;
        var locker = Scene.FindAll<HideBox>().Find(box => box.Index == index);
        var spot = (locker ?? (LongTapObject)Scene.FindAll<FloorSwitch>().First(plate => plate.Id == index)).CurGrid;
        // The walk ends on the cell below, and the Up key covers the rest. A locker needs an act
        // as well.
        CharaCommands.TryWalkTo(run, spot.GetNextGrid(Direction.Down), Patience);
        run.Do("key Up 0.2");
        if (locker is not null)
            run.Do("act");
        if (!run.TryUntil(() => !IsAsking(), 5))
            throw new ScriptException("the answer was not taken");
    }

    /// <summary>
    /// Missing data gives false, and so does a running animation.
    /// </summary>
    private static bool IsAsking() => QuizService.Data.Value is { CanShow: true, AnimState: QuizAnimState.NoAnim };
}
