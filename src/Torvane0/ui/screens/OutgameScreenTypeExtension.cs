namespace Torvane0.UI;

/// <summary>Changes the out-game screen.</summary>
public static partial class OutgameScreenTypeExtension
{
    public static void Transition(this OutgameScreenType type) => type.TransitionWithParams([0]);

    public static void TransitionWithParams(this OutgameScreenType type, int[] parameters)
    {
        // TODO(ui): store the parameters and ask the screen manager to switch
    }
}
