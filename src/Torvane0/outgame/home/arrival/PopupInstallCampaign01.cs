/*
 * Lays out a dialog with a skin picture, a text and three app buttons above a quiet closing
 * button, keeping the parts in inherited fields that are set only once Layout has run.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Announces the skin that installing three sister apps gives.</summary>
public sealed class PopupInstallCampaign01 : BasePopup
{
    protected override Node Layout() => Dialog(
        title: _Title = Heading("インストールキャンペーン"),
        body: Column(
            Showcase(Icon("Icons/Reward/Skin", 144), 200),
            _Description = Paragraph("3つのアプリをインストールして\n限定スキンを手に入れよう！"),
            Row(
                _NoButton = SmallButton("アプリ1", Tone.Teal),
                _ThirdButton = SmallButton("アプリ2", Tone.Teal),
                _FourthButton = SmallButton("アプリ3", Tone.Teal))),
        buttons: [_OkButton = QuietButton()]);
}
