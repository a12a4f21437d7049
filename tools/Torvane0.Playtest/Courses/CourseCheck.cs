/*
 * Tries to solve the course sources and turns each failure into an error on the source at fault.
 * Running stages are searched one by one with RunRoute. Jumping blocks are parsed first, because
 * JumpRoute stacks them into one course and needs them all to be readable.
 */
using Torvane0.Content;

namespace Torvane0.Playtest;

/// <summary>Proves that each running stage can be won with every coin, and that each jumping floor leads to the top.</summary>
internal sealed class CourseCheck : ContentCheck
{
    public override void Run(CheckContext context)
    {
        foreach (var stage in context.Sources.Where(source => source.Is("courses/run", ".course")))
            Holds(stage, () => RunRoute.Find(new RunMapFile(stage.Text)));

        var blocks = context.Sources.Where(source => source.Is("courses/jump", ".course")).ToDictionary(source => source.Name);
        if (blocks.Count == 0 || !blocks.Values.All(block => Holds(block, () => _ = new JumpBlockFile(block.Text))))
            return;
        if (new JumpRoute(id => blocks[$"JumpBlock_{id}"].Text).DeadEnd is not { Position: var place })
            return;

        // The dead end's row counts from the bottom of the whole course, so each block's height is
        // taken off until the row falls inside one. With two blocks 20 high, row 25 misses the
        // first, becomes 5 and is reported in the second.
        var row = (int)place.Y;
        foreach (var block in JumpBlockManager.BlockIds(JumpBlockManager.Course).Select(id => blocks[$"JumpBlock_{id}"]))
        {
            var grid = new JumpBlockFile(block.Text).Grid;
            if (row >= 0 && row < grid.Height)
                Report(block, grid.ErrorAt(new Vector2Int((int)(place.X + grid.Width / 2f), row), "no safe hop leads on from this floor"));
            row -= grid.Height;
        }
    }

    private static bool Holds(SourceFile source, Action read)
    {
        try
        {
            read();
            return true;
        }
        catch (MapException mistake)
        {
            Report(source, mistake);
            return false;
        }
    }

    private static void Report(SourceFile source, MapException mistake) => source.Error(mistake.Line, mistake.Column, mistake.Problem);
}
