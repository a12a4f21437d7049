/*
 * Builds one button per hand and reports a tap through the callback given to the constructor.
 * Layout fills _buttons through HandButton, and RefreshCommandButtons walks that list to lock the
 * choice, so it has an effect only after layout.
 */
namespace Torvane0.Outgame;

/// <summary>The three hands to choose from.</summary>
public sealed class JyankenHands(Action<JyankenCommandType> onTap) : Component
{
    private static readonly (JyankenCommandType Hand, string Name, Tone Tone)[] Faces =
    [
        (JyankenCommandType.Goo, "グー", Tone.Rose),
        (JyankenCommandType.Choki, "チョキ", Tone.Amber),
        (JyankenCommandType.Paa, "パー", Tone.Teal),
    ];

    private static readonly Color PassedOver = Color.Hex(0x505050);

    private readonly List<(JyankenCommandType Hand, Button Button, Image Picture)> _buttons = [];

    /// <summary>Leaves the chosen hand lit, and takes no more taps.</summary>
    public void RefreshCommandButtons(JyankenCommandType chosen)
    {
        foreach (var (hand, button, picture) in _buttons)
        {
            button.Interactable = hand == chosen;
            // The chosen button stays interactable so that it looks lit, which is why its listener
            // has to go as well.
            button.OnClick.RemoveAllListeners();
            picture.Color = hand == chosen ? Color.White : PassedOver;
        }
    }

    protected override Node Layout() => Row([.. Faces.Select(face => HandButton(face.Hand, face.Name, face.Tone))]);

    private Node HandButton(JyankenCommandType hand, string name, Tone tone)
    {
        // The enum member's name is the sprite's file name and the node's name, so renaming Goo
        // would also change the path that is loaded.
        var picture = Node.Create(new JyankenSpriteSwapper(JyankenSpriteDirectoryType.animationbeforeStart, $"{hand}")).Sized(104);
        var button = FaceButton(tone, Column(picture, Outlined(name)).Gap(0)).Sized(156, 172).Named($"{hand}");
        button.OnClick.RefreshListenerWithSE(() => onTap(hand));
        _buttons.Add((hand, button, picture.Image));
        return button;
    }
}
