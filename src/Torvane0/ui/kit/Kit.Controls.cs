namespace Torvane0.UI;

partial class Kit
{
    /// <summary>A bar that runs up to its slider's value, which is 0 to 1 unless its limits are set. The player cannot move it.</summary>
    public static Slider Gauge(Color? color = null, float height = 28)
    {
        var fill = GaugeFill(color ?? Theme.Teal, height);
        var slider = Sliced(KitArt + "Pill").Named("Gauge").Sized(200, height).Stretched().Holding(fill).Node
            .AddComponent(new Slider { Interactable = false });
        return slider.With(new GaugeLook(slider, fill));
    }

    /// <summary>A gauge under a lavender wash, which brings a loud fill colour into the theme.</summary>
    public static Slider WashedGauge(float height = 28)
    {
        var (slider, wash) = (Gauge(height: height), GaugeFill(Color.Lerp(Theme.Rim, Color.White, 0.3f).WithAlpha(0.65f), height));
        return slider.Holding(wash).With(new GaugeLook(slider, wash));
    }

    /// <summary>A slider with a knob to drag.</summary>
    public static Slider SliderBar()
    {
        var fill = Sliced(KitArt + "Capsule").Tinted(Theme.Teal).Filling(4);
        var knob = Picture(KitArt + "Knob", 48, 48).Named("Knob");
        var track = new Node("Track", knob).Filling(new Insets(24, 0));
        var slider = Touchable(Box(280, Theme.TouchSize, Sliced(KitArt + "Pill").Filling(new Insets(12, 20)).Holding(fill), track))
            .Named("Slider").Stretched().AddComponent(new Slider { Track = track });
        return slider.With(new SliderLook(slider, fill, knob));
    }

    public static Toggle OnOffSwitch()
    {
        var light = Sliced(KitArt + "Capsule").Tinted(Theme.Teal).Filling(5);
        var knob = Picture(KitArt + "Knob", 48, 48).Named("Knob");
        var track = Sliced(KitArt + "Pill").Filling(new Insets(4, 8)).Holding(light);
        return ToggleOf(Box(104, Theme.TouchSize, track, knob).Named("Switch"), on =>
        {
            light.Color = Theme.Teal.WithAlpha(on);
            knob.Color = Color.Lerp(Theme.Muted, Color.White, on);
            knob.Node.AnchoredPosition = new Vector2(float.Lerp(-25, 25, on), 0);
        });
    }

    public static Toggle CheckBox(string text)
    {
        var mark = Icon("Check", 44);
        return ToggleOf(
            Row(Sliced(KitArt + "Field").Sized(48).Holding(mark), Line(text)).Gap(12).Snug().Tall(Theme.TouchSize).Named("CheckBox"),
            on => mark.Node.LocalScale = new Vector3(on, on, 1));
    }

    /// <summary>One tab of a <see cref="TabBar"/>.</summary>
    public static Toggle Tab(string text = "")
    {
        var face = Sliced($"UI/Button/{Tone.Amber}").Filling();
        var label = Outlined(text);
        return ToggleOf(Row(face, label).Padded(12, 0).Tall(Theme.TouchSize).Growing().Named("Tab"), on =>
        {
            face.Color = Color.White.WithAlpha(on);
            label.Color = Color.Lerp(Theme.Muted, Theme.Cream, on);
        });
    }

    /// <summary>Tabs of equal width, of which the first is on.</summary>
    public static ToggleGroup TabBar(params Toggle[] tabs)
    {
        var group = TabButtons([.. tabs]).AddComponent<ToggleGroup>();
        foreach (var tab in tabs)
            tab.Group = group;
        tabs.FirstOrDefault()?.SetIsOnWithoutNotify(true);
        return group;
    }

    /// <summary>A tab that its screen switches itself, by showing its child "Line". Put several in a <see cref="TabButtons"/>.</summary>
    public static Button TabButton(string icon, string text) => Tappable(
        Row(Sliced($"UI/Button/{Tone.Amber}").Named("Line").Filling(), Icon(icon, 40), Outlined(text))
            .Gap(4).Padded(8, 0).Tall(Theme.TouchSize).Growing().Named("Tab"));

    public static Node TabButtons(params ReadOnlySpan<Node?> tabs) => Surface("Field", Row(tabs).Gap(0).Padded(5)).Named("Tabs");

    /// <summary>Makes any piece a toggle. <paramref name="draw"/> gets a share that eases between 0 for off and 1 for on.</summary>
    public static Toggle ToggleOf(Node piece, Action<float> draw)
    {
        var toggle = Touchable(piece).AddComponent<Toggle>();
        return toggle.With(new ToggleLook(toggle, draw));
    }

    /// <summary>One line for the player to type in; a <paramref name="limit"/> of 0 is none.</summary>
    public static InputField TextField(string placeholder = "", int limit = 0)
    {
        var margin = new Insets(20, 8);
        var caret = Block(Theme.Amber).Named("Caret").Sized(3, 36);
        var text = PlayerText("", Theme.TextLarge).Aligned(Anchor.Left).Filling(margin).Holding(caret);
        var hint = Line(placeholder).Tinted(Theme.Muted.WithAlpha(0.55f)).Aligned(Anchor.Left).Filling(margin);
        var frame = Highlight();
        var field = Surface("Field", Box(360, 72, hint, text, frame)).Stretched()
            .AddComponent(new InputField { CharacterLimit = limit, SelectsAllOnFocus = true });
        return field.With(new FieldLook(field, text, hint, caret, frame));
    }

    private static Image GaugeFill(Color color, float height) =>
        Sliced(KitArt + "Capsule").Named("Fill").Tinted(color).Filling(Math.Min(5, height / 5));
}
