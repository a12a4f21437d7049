namespace Torvane0.Outgame;

/// <summary>What further copies of a skin lead to.</summary>
public enum SkinGaugeState
{
    ToMax,
    Maxed,
    ToEvolve,
}

/// <summary>How far a skin has been collected, and how many copies its next step takes.</summary>
public static class SkinGaugeStateExtension
{
    public static SkinGaugeState Get(SkinEntity skin, PlayerSkinEntity? playerSkin) =>
        !SkinService.CanSkinChange(skin, playerSkin) ? SkinGaugeState.ToMax
        : skin.HasEvolveSkin ? SkinGaugeState.ToEvolve
        : SkinGaugeState.Maxed;

    public static int GetMaxCount(this SkinGaugeState state, SkinEntity skin) =>
        Math.Max(1, skin.CountForSkinChange + (state == SkinGaugeState.ToMax ? 0 : skin.CountForEvolve));
}
