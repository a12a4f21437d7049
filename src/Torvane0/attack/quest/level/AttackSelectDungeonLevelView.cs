/*
 * Lets the player step through levels with two arrows around a name. Data holds the whole state:
 * an arrow writes a new index to it through Select, and the subscription then redraws the name and
 * the arrows. An owner can subscribe to the same Data to learn of a step.
 */
namespace Torvane0.Outgame;

/// <summary>The chosen level, the highest that may be chosen, and every level's name.</summary>
public readonly record struct AttackSelectDungeonLevelViewData(int CurrentIndex, int MaxIndex, string[]? Titles);

/// <summary>Steps through a dungeon's levels.</summary>
public sealed class AttackSelectDungeonLevelView(string caption) : Component
{
    private Button _buttonBack = null!;
    private Button _buttonNext = null!;
    private Label _text = null!;

    public ReactiveProperty<AttackSelectDungeonLevelViewData> Data { get; } = new();

    public void Refresh(AttackSelectDungeonLevelViewData data)
    {
        // Where Safe gives null, the index plus one stands in: index 4 reads "5".
        _text.Text = data.Titles.Safe(data.CurrentIndex) ?? $"{data.CurrentIndex + 1}";
        _buttonBack.Interactable = data.CurrentIndex > 0;
        // With MaxIndex 3, the arrow works up to index 2 and is disabled at 3.
        _buttonNext.Interactable = data.CurrentIndex < data.MaxIndex;
    }

    protected override Node Layout() => Row(
        _buttonBack = IconButton("Left").Named("Back"),
        Column(Caption(caption), _text = GoldText()).Gap(0).Wide(240),
        _buttonNext = IconButton("Right").Named("Next"));

    protected override void OnCreate()
    {
        _buttonBack.OnClick.RefreshListenerWithSE(() => Select(Math.Max(Data.Value.CurrentIndex - 1, 0)));
        _buttonNext.OnClick.RefreshListenerWithSE(() => Select(Math.Min(Data.Value.CurrentIndex + 1, Data.Value.MaxIndex)));
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void Select(int index) => Data.Value = Data.Value with { CurrentIndex = index };
}
