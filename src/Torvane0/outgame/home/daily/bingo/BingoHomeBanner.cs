/*
 * Shows the bingo tile while a term is unlocked, and opens the card on a tap with the nearest
 * delegate among its parents. Refresh sets visibility, badge and picture from master and player
 * data.
 */
namespace Torvane0.Outgame;

/// <summary>The home screen's way to the bingo card, with a badge while a mission's reward waits.</summary>
public sealed class BingoHomeBanner : BaseRefresher
{
    private Button _button = null!;
    private Image _badge = null!;
    private ImageRefresher _imageRefresher = null!;

    public override void Refresh()
    {
        SetActive(MasterDatas.FirstUnlocked<BingoTermEntity>() is not null);
        // An unlocked term is enough to show the tile, but the badge and picture also need the
        // card and challenge rows.
        if (PopupBingoData.Current is not { } card)
            return;
        _badge.SetActive(card.ChallengeDetails.Any(cell => ChallengeService.CanReceive(cell, ChallengeService.GetPlayerData(cell.id))));
        _imageRefresher.RefreshAddressablesAsync(Node, $"Textures/Outgame/Bingo/Bingo_home/Bingo_{card.Bingo.home_image_id:000}").Forget();
    }

    protected override Node Layout() => _button = PictureTile.Of(_imageRefresher = Node.Create<ImageRefresher>(), PictureTile.Text("ビンゴ"))
        .Holding(_badge = Badge().Hidden());

    protected override void OnCreate() =>
        _button.OnClick.RefreshListenerWithSE(() => PopupBingo.ShowPopup(GetComponentInParent<IPopupBingoDelegate>()));
}
