namespace Torvane0.Outgame;

partial class HomeScreen : IPopupBingoDelegate
{
    public Task ChallengeContentSuccessGetRewardAsync(
        PopupBingo popupBingo, ChallengeContentData[] datas, CancellationToken cancellationToken) =>
        BingoPayout.ShowChallengeReceivePopupsAsync(datas, cancellationToken);

    public async Task BingoCellManagerSuccessGetBingoRewardAsync(
        PopupBingo popupBingo, BingoCellManagerData data, int newBingoCount, CancellationToken cancellationToken)
    {
        if (newBingoCount > 0)
            await BingoPayout.ShowBingoReceivePopupsAsync(data, newBingoCount, cancellationToken);
        await BingoPayout.ShowCompleteIfDueAsync(popupBingo, data.PopupBingoData, cancellationToken);
    }

    public void ChallengeContentDebugPlusButtonTapped(PopupBingo popupBingo) => popupBingo.Data.ForceNotify();

    public void PopupBingoBannerButtonTapped() => TutorialType.Bingo.ShowPopupAsync(isAlwaysShowButton: true).Forget();

    public void PopupBingoShopButtonTapped() => OutgameScreenType.Shop.Transition();
}
