namespace Torvane0.Outgame.Popup;

/// <summary>Asks whether to spend evolve books on a skin, and plays its change. The opener does the evolving.</summary>
public sealed partial class PopupSkinEvolution : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupSkinEvolution";

    public void Init(SkinEntity skin, Action? onEvolve, Action? onClose)
    {
        _textOwnEvolveBook.Text = $"{PlayerDatas.PlayerEntity.EvolveBookCount}";
        _textNeedEvolveBook.Text = $"{skin.ConsumeEvolveBookCount}";
        var (before, after) = (SkinService.ThumbnailPath(skin), SkinService.ThumbnailPath(SkinService.GetSkin(skin.EvolveSkinId)));
        _before.Show(before);
        _after.Show(after, isSilhouette: true);
        _changing.Show(before);
        _changed.Show(after);

        NoEvent += onClose;
        _OkButton.Interactable = SkinService.CanUseEvolveBook(skin);
        OkEvent = () => EvolveAnimation(onEvolve);
    }

    public void EvolveAnimation(Action? onEvolve)
    {
        _OkButton.Interactable = _NoButton.Interactable = false;
        EvolveAnimator.SetActive(true);
        GAM.I?.PlaySeAsync("se_evolve_paging").Forget();
        EvolveAnimator.Play(nameof(EvolveAnimation), () =>
        {
            onEvolve?.Invoke();
            EvolveAnimator.Stop();
            EvolveAnimator.SetActive(false);
            Hide();
            GAM.I?.PlaySeAsync("se_dravikfive").Forget();
        });
    }
}
