/*
 * Shows a greeting with links to the terms and the privacy policy, and lets the player go on only
 * with the agreement box ticked. Layout creates the widgets that Init fills, so Init needs a popup
 * that has been laid out. The OK button goes through Accept, while the other two buttons just open
 * web pages whose addresses are master words.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Asks for agreement to the terms and the privacy policy, and stays until it has it.</summary>
public sealed class PopupBeginning : BasePopup, IPopupTitle
{
    private Toggle toggle = null!;

    public bool IsCheckBoxOn => toggle.IsOn;

    public void Init(Action okEvent)
    {
        _Description.Text = MasterDatas.GetWord("beginning_desc");
        OkText!.Text = MasterDatas.GetWord("beginning_ok");
        NoText!.Text = MasterDatas.GetWord("beginning_term");
        ThirdText!.Text = MasterDatas.GetWord("beginning_privacy");
        OkEvent = () => Accept(okEvent);
        NoEvent = () => Device.OpenUrl(MasterDatas.GetWord("term_url"));
        ThirdEvent = () => Device.OpenUrl(MasterDatas.GetWord("privacy_policy_url"));
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("ようこそ！"),
        body: Column(
            Picture("Textures/Title/Logo", 360, 168),
            _Description = Paragraph(),
            Well(_NoButton = LinkButton(""), Divider(), _ThirdButton = LinkButton("")).Gap(0),
            toggle = CheckBox("内容に同意します").Named("ToggleAgree")),
        buttons: [_OkButton = PrimaryButton()]);

    private void Accept(Action okEvent)
    {
        if (!IsCheckBoxOn)
        {
            // The popup stays open under this notice and okEvent has not run, so the player can
            // tick the box and press OK again.
            PopupCommon.Show("同意が必要です", "チェックをお願いします", "", GlobalWord.Close, null);
            return;
        }

        okEvent();
        Hide();
    }
}
