/*
 * Builds one plate for each mode and, once the scene starts, shows the one that fits the mode in
 * RunGameService.MapData.
 */
namespace Torvane0.Run.Ingame;

/// <summary>The number of the stage, in the colour of its mode.</summary>
public sealed class RunMapIndexView : Component
{
    private MapIndexView _normal, _hard;

    protected override Node Layout()
    {
        (_normal, _hard) = (View("STAGE", Tone.Teal), View("HARD", Tone.Rose));
        return Row(_normal.Bg, _hard.Bg).Snug();
    }

    protected override void OnStart()
    {
        var stage = RunGameService.MapData;
        (_normal.Bg.Active, _hard.Bg.Active) = (stage.Mode == RunSelectMode.Normal, stage.Mode == RunSelectMode.Hard);
        // Both plates get the number, padded to two digits, so stage 3 reads 03; the hidden one
        // does no harm.
        _normal.Text.Text = _hard.Text.Text = $"{stage.Index:00}";
    }

    private static MapIndexView View(string caption, Tone tone)
    {
        var number = Outlined(size: Theme.TextTitle);
        return new(Row(Sliced($"UI/Button/{tone}").Filling(), Outlined(caption), number).Gap(8).Sized(192, 56), number);
    }

    private readonly record struct MapIndexView(Node Bg, Label Text);
}
