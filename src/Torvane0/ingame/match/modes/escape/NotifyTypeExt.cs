/*
 * Maps each kind of escape notice to its Japanese text, with an empty string for a value that has
 * no case.
 */
namespace Torvane0.Ingame;

/// <summary>The words of the escape's notices.</summary>
public static class NotifyTypeExt
{
    public static string Description(this PopupDravikFiveNotify.NotifyType type) => type switch
    {
        PopupDravikFiveNotify.NotifyType.Valve => "脱出バルブ解除",
        PopupDravikFiveNotify.NotifyType.GatePanel => "脱出ゲート開放",
        PopupDravikFiveNotify.NotifyType.Revive => "治療完了",
        _ => "",
    };
}
