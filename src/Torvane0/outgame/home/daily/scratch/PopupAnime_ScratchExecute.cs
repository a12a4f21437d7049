/*
 * Plays the scratching of one card and lets the caller wait for its end. ShowAsync opens the
 * popup, hands it the data and waits; OnStart picks the clip, and Complete sets the flag that ends
 * the wait.
 */
namespace Torvane0.Outgame.Popup;

public readonly record struct PopupAnime_ScratchExecuteData(ScratchEffectType EffectType, ScratchRewardRank Rank);

/// <summary>A coin rubs the foil off a card and uncovers the rank that was drawn.</summary>
public sealed partial class PopupAnime_ScratchExecute : BasePopup, IPopupScratch
{
    private const string AnimKeyAtari = "Anime_Scratch_Atari";
    private const string AnimKeyHazure = "Anime_Scratch_Hazure";

    public ReactiveProperty<PopupAnime_ScratchExecuteData> Data { get; } = new();

    public bool HasCompleted { get; private set; }

    /// <summary>Ends when the animation has finished or was skipped.</summary>
    public static async Task ShowAsync(PopupAnime_ScratchExecuteData data, CancellationToken cancellationToken)
    {
        // If the popup cannot be opened the wait is left out, and the caller goes on to the
        // payout.
        if (Open<PopupAnime_ScratchExecute>() is not { } popup)
            return;
        // Must be set before OnStart runs, because the clip is chosen there once from the rank; a
        // later change reaches Refresh alone.
        popup.Data.Value = data;
        // The IsAlive test ends the wait for a popup that was removed before its animation
        // completed.
        await Wait.Until(() => !popup.IsAlive || popup.HasCompleted, cancellationToken);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Data.Subscribe(Refresh).AddTo(this);
        _baseAnimator.Play(Data.Value.Rank == ScratchRewardRank.Hazure ? AnimKeyHazure : AnimKeyAtari, Complete);
        _buttonSkip.OnClick.RefreshListenerWithSE(() => _baseAnimator.SkipCurrentAnimation());
    }

    private void Complete()
    {
        HasCompleted = true;
        Hide();
    }

    private void Refresh(PopupAnime_ScratchExecuteData data)
    {
        // One outcome stays active, the one whose index equals the effect type; the rest are
        // switched off.
        foreach (var (index, effect) in _effects.Index())
            effect.Active = index == (int)data.EffectType;
        _imageRefresher.Refresh($"Textures/Outgame/Scratch/RankIcon/RankIcon_{data.Rank}");
    }
}
