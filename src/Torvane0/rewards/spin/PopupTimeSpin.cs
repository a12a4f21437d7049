/*
 * Congratulates the player on five escapes in a row and previews the wheel; its OK button opens
 * PopupSpinAnimation, where the reward is drawn and paid.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Announces a finished time attack, and leads to the wheel.</summary>
public sealed class PopupTimeSpin : BasePopup
{
    public static string Path() => "Prefabs/Outgame/Spin/PopupTimeSpin";

    protected override Node Layout() => Dialog(
        title: _Title = Heading("タイムアタック達成！"),
        body: Column(_Description = Paragraph("5回連続の脱出、おめでとう！\nルーレットを1回まわせるぞ"), Node.Create<SpinWheel>()).Gap(Theme.Margin),
        buttons: [_OkButton = PrimaryButton("ルーレットへ")]);

    protected override void OnCreate()
    {
        base.OnCreate();
        OkEvent += () => Open<PopupSpinAnimation>();
    }
}
