namespace Torvane0.CharaSprite;

/// <summary>The poses of a side-on figure, which are also the indices of its renderers. <see cref="End"/> shows none.</summary>
public enum CharaSpriteType
{
    Stand,
    Walk0,
    Walk1,
    Death,
    End,
}

public enum CharaSpriteMode
{
    Run,
    Attack,
}

/// <summary>The character whose state a figure mirrors.</summary>
public interface ICharaSprite
{
    bool HasDead { get; }

    bool IsJumping { get; }
}

/// <summary>What a side-on figure shows.</summary>
public readonly record struct CharaSpriteData(ICharaSprite? Chara, SkinEntity? Skin, CharaSpriteMode Mode);
