namespace Torvane0.Engine;

/// <summary>A component that knows how much room its content wants. Widths are settled first, since heights depend on them.</summary>
public interface ILayoutContent
{
    /// <summary>Changes whenever the measures may have.</summary>
    int ContentVersion { get; }

    float MeasureWidth();

    float MeasureHeight(float width);
}
