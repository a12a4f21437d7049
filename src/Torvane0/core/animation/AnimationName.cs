namespace Torvane0.Common.Enum;

/// <summary>Animator states that several features play.</summary>
public enum AnimationName
{
    Egganimation,
}
