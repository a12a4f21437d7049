namespace Torvane0.Run.Ingame;

/// <summary>The gate at the end of a stage, too high to be jumped over.</summary>
public sealed class RunGoal : Component
{
    protected override Node Layout() =>
        new Node(nameof(RunGoal), SideView.Piece("Outgame/Run/Goal", SideViewOrder.Decoration)) { Tag = RunTags.Goal }
            .With(RunMapController.Area(new Rect(0, 0, 1, 2 * RunGameController.HalfViewHeight)));

    protected override void OnStart() => RunProgressSlider.Goal = this;
}
