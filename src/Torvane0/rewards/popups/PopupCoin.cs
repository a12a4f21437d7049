namespace Torvane0.Outgame.Popup;

/// <summary>Shows one reward.</summary>
// TODO(rewards): the reward's picture, text and sound
public sealed partial class PopupCoin : BasePopup
{
    public void InitWithForceDesc(RewardType type, object rewardValue, string forceDesc, bool withoutSe) => _Description.Text = forceDesc;

    protected override Node Layout() => Dialog(_Title = Heading(), _Description = Paragraph(), [_OkButton = PrimaryButton()]);
}
