/*
 * Opens the two popups and ties the draw to the confirmation. The outcome goes back to the caller
 * through one of two callbacks.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Opens the blue-ball gacha's popups, and draws once the player has confirmed.</summary>
public static class BlueBallPopupService
{
    public static PopupBlueBallGachaPercentage? ShowBallGachaProvidingProportionPopup() => BasePopup.Open<PopupBlueBallGachaPercentage>();

    public static void ShowConfirmationPopup(Action? success, Action? failure)
    {
        var popup = BasePopup.Open<PopupAodamaGachaConfirmation>();
        // The draw sits in the OK handler, so neither callback runs if the player declines or no
        // popup opens.
        popup?.OkEvent += () =>
        {
            var result = GachaService.DrawBlueBallGacha();
            if (result.IsSuccess())
            {
                success?.Invoke();
                return;
            }

            var groupIds = string.Join(",", BlueBallService.GetGachaGroupIds());
            DebugService.ShowDebugPop(GlobalWord.CommonErrorTitle, $"{result} - gachaGroupIds:[{groupIds}]");
            failure?.Invoke();
        };
    }
}
