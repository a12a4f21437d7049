namespace Torvane0.Outgame.Popup;

/// <summary>Whoever opens the bingo card, and pays what it asks for. The home screen and the medal gacha's page answer alike.</summary>
public interface IPopupBingoDelegate
{
    Task ChallengeContentSuccessGetRewardAsync(PopupBingo popupBingo, ChallengeContentData[] datas, CancellationToken cancellationToken) =>
        BingoPayout.ShowChallengeReceivePopupsAsync(datas, cancellationToken);

    Task BingoCellManagerSuccessGetBingoRewardAsync(
        PopupBingo popupBingo, BingoCellManagerData data, int newBingoCount, CancellationToken cancellationToken) =>
        BingoPayout.ShowLinesAndCompletionAsync(popupBingo, data, newBingoCount, cancellationToken);

    void ChallengeContentDebugPlusButtonTapped(PopupBingo popupBingo) => popupBingo.Data.ForceNotify();

    void PopupBingoBannerButtonTapped() => TutorialType.Bingo.ShowPopupAsync(isAlwaysShowButton: true).Forget();

    void PopupBingoShopButtonTapped() => OutgameScreenType.Shop.Transition();
}
