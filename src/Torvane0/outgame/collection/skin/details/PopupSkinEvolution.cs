/*
 * Init fills the dialog and wires its buttons, and the OK button leads to EvolveAnimation. The
 * opener's onEvolve runs only when the clip has ended, just before the popup hides.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Asks whether to spend evolve books on a skin, and plays its change. The opener does the evolving.</summary>
public sealed partial class PopupSkinEvolution : BasePopup
{
    public static string Path() => ResourcesData.PopupPath + "PopupSkinEvolution";

    public void Init(SkinEntity skin, Action? onEvolve, Action? onClose)
    {
        _textOwnEvolveBook.Text = $"{PlayerDatas.PlayerEntity.EvolveBookCount}";
        _textNeedEvolveBook.Text = $"{skin.ConsumeEvolveBookCount}";
        var evolved = SkinService.GetSkin(skin.EvolveSkinId);
        _before.Show(SkinService.ThumbnailPath(skin));
        _after.Show(SkinService.ThumbnailPath(evolved), isSilhouette: true);
        _changing.ShowLarge(skin);
        _changed.ShowLarge(evolved);

        NoEvent += onClose;
        // Without this the player could confirm an evolution that CanUseEvolveBook refuses.
        _OkButton.Interactable = SkinService.CanUseEvolveBook(skin);
        OkEvent = () => EvolveAnimation(onEvolve);
    }

    public void EvolveAnimation(Action? onEvolve)
    {
        // Both buttons go off before the clip starts, so that a second tap can neither start it
        // again nor close the popup halfway.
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
