using Fenmoor.Shared.UI;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;

namespace Fenmoor.SharedOutGame.Lottery.Scripts;

/// <summary>The host's pictures, sounds and views. What is loaded for an owner is released with it.</summary>
public interface ILotteryResourceProvider
{
    string SEGroupName { get; }
    string ShowLotteryTitleSEName { get; }
    string ReelRotatingSEName { get; }
    string ReelFixSEName { get; }
    string ButtonSEName { get; }

    string GetShowWinningGradeSEName(LotteryWinningGrade grade);

    Sprite? LoadLotteryGrade(LotteryWinningGrade grade);

    Sprite? LoadLotteryEventLogo(int lotteryEventId);

    Sprite? LoadAnySetCondition();

    Sprite? LoadAnyNumberCondition();

    /// <summary>The mark of an option. It takes the option's id, not the set that wears it.</summary>
    Task<Sprite> LoadSetAsync(Node owner, int set);

    /// <summary>The mark of every set, in the order given.</summary>
    Task<IReadOnlyList<Sprite>> LoadSetAllAsync(Node owner, IReadOnlyDictionary<int, string> lotteryOptionSets);

    /// <summary>Every numbered picture, in rising order.</summary>
    Task<IReadOnlyList<Sprite>> LoadNumbers1To10Async(Node owner);

    Node InstantiateWinningPrizeView(int itemType, int itemID, int itemQuantity, string itemOptionID, bool isCoreReward, Node parent);

    IPopupOperate InstantiateLotteryResultPopup(IReadOnlyDictionary<LotteryWinningGrade, GradeResult> winningLotteryDTOs);
}
