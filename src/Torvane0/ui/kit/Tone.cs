namespace Torvane0.UI;

/// <summary>The colour of a button's face.</summary>
public enum Tone
{
    Amber,
    Teal,
    Violet,
    Rose,
    Flame,
    Grey,
}
