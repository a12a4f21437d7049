namespace Torvane0.Outgame;

/// <summary>A name, and its rate at the other end of the line.</summary>
public sealed class RateContent : Component
{
    public Label Text_Name { get; private set; } = null!;

    public Label Text_Rate { get; private set; } = null!;

    protected override Node Layout() =>
        Row(Text_Name = Line().Aligned(Anchor.Left).Wide(0).Growing().Named("Name"), Text_Rate = Line().Named("Number")).Wide(0);
}
