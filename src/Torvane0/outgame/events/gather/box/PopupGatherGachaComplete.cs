namespace Torvane0.Outgame.Gather;

/// <summary>Tells the player that the medal event's prize box is empty and gives way to the next.</summary>
public sealed class PopupGatherGachaComplete : BasePopup, IPopupGather
{
    protected override Node Layout() => Dialog(
        title: _Title = Heading("コンプリート"),
        body: Column(Showcase(Icon("Icons/Menu/Gift", 140)), _Description = Paragraph()),
        buttons: [_OkButton = PrimaryButton()]);

    protected override void OnCreate()
    {
        base.OnCreate();
        if (GatherEntityExtension.Current is { } gather)
            _Description.Text = $"{gather.PlayerRow().ResetCount + 1}回目報酬アイテムを全て獲得しました次の報酬ラインナップに切り替えます。";
    }
}
