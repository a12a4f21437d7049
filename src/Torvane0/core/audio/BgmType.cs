namespace Torvane0.Common.Enum;

/// <summary>The variant of a piece of music. Its name in lower case ends the name of the clip.</summary>
public enum BgmType
{
    Main,
    Bit8,
    Tower,
    DravikFive,
    Race,
    Gati,
    Wolf,
    Run,
    Jump,
    Quiz,
    HighLow,
}
