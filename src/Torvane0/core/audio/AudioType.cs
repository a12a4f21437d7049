namespace Torvane0.Common.Enum;

/// <summary>The kind of a sound, which picks its folder. An effect is an ambient loop that goes with one piece of music.</summary>
public enum AudioType
{
    BGM,
    SE,
    Effect,
}
