namespace Fenmoor.SharedOutGame.Lottery.Scripts.Constants;

/// <summary>What the views show in place of a digit.</summary>
public static class Define
{
    /// <summary>A digit that any value matches.</summary>
    public const string AnyNumberText = "-";

    /// <summary>A winning number that is not revealed yet.</summary>
    public const string SecretNumberText = "?";
}
