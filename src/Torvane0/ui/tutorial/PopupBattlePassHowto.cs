namespace Torvane0.Outgame.Popup;

/// <summary>Says in a few lines how a pass works.</summary>
public sealed class PopupBattlePassHowto : BasePopup
{
    protected override Node Layout() => Dialog(
        title: _Title = Heading("パスのあそびかた"),
        body: Column(
            Showcase(Icon("Icons/Reward/BattlePass", 144), 200),
            _Description = Paragraph("ミッションを達成するとレベルが上がり\n報酬がもらえます。\nプレミアムパスなら報酬がさらに増えます。")),
        buttons: [_NoButton = QuietButton()]);
}
