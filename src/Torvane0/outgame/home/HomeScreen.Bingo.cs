/*
 * Answers the bingo popup on behalf of the home screen. The two reward callbacks pass their data
 * to BingoPayout and return its task, so that the caller can wait for the reward popups; the other
 * callbacks start their action and return at once.
 */
namespace Torvane0.Outgame;

partial class HomeScreen : IPopupBingoDelegate
{
    public Task ChallengeContentSuccessGetRewardAsync(
        PopupBingo popupBingo, ChallengeContentData[] datas, CancellationToken cancellationToken) =>
        BingoPayout.ShowChallengeReceivePopupsAsync(datas, cancellationToken);

    public Task BingoCellManagerSuccessGetBingoRewardAsync(
        PopupBingo popupBingo, BingoCellManagerData data, int newBingoCount, CancellationToken cancellationToken) =>
        BingoPayout.ShowLinesAndCompletionAsync(popupBingo, data, newBingoCount, cancellationToken);

    public void ChallengeContentDebugPlusButtonTapped(PopupBingo popupBingo) => popupBingo.Data.ForceNotify();

    public void PopupBingoBannerButtonTapped() => TutorialType.Bingo.ShowPopupAsync(isAlwaysShowButton: true).Forget();

    public void PopupBingoShopButtonTapped() => OutgameScreenType.Shop.Transition();
}
