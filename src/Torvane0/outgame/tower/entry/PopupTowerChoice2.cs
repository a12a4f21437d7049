/*
 * Asks for consent before a floor is entered or skipped, and keeps the counts current while it
 * waits. The caller opens it and calls Init or InitSkip, which store the cost and add the
 * callbacks; Refresh runs at once and then every 60 frames, so a change in tickets shows.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Shows what a floor costs and what the player holds, and asks whether to go in.</summary>
public partial class PopupTowerChoice2 : BasePopup, IPopupEntry
{
    private const int RefreshFrames = 60;

    protected bool _isCleard;
    protected int _ticket;

    public static string Path() => ResourcesData.PopupPath + "PopupTower/PopupTowerChoice2";

    public void Init(int ticket, bool isCleard, Action? onOk)
    {
        (_ticket, _isCleard) = (ticket, isCleard);
        OkEvent += onOk;
        Refresh();
    }

    public void InitSkip(TowerDetailEntity entity, Action? onOk, Action? onNg)
    {
        // Passing false keeps the caution about a cleared floor out of the skip question.
        Init(entity.Ticket, isCleard: false, onOk);
        (_Title.Text, _Description.Text) = ("スキップ確認", $"青チケを消費して{entity.Floor}階をスキップしますか？");
        NoText?.Text = "しない";
        OkText?.Text = "スキップ";
        NoEvent += onNg;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        this.EveryFrames(RefreshFrames, Refresh);
        _btnExpress.OnClick.RefreshListenerWithSE(() => OkEvent?.Invoke());
    }

    protected virtual void Refresh()
    {
        var held = TowerService.GetCurTowerTicket();
        // This button asks for the plain tickets even while an express ticket makes the shown cost
        // 0; the express button raises the same OkEvent without that condition.
        _OkButton.Interactable = held >= _ticket;
        ShowTickets(TowerService.HasExpressTicket() ? 0 : _ticket, held);
        RefreshBtnExpress();
    }

    protected virtual void RefreshBtnExpress()
    {
        _express.SetActive(TowerService.HasExpressTicket());
        _textRemainTime.Text = $"EX青チケ終了まで{TowerService.RemainMinutesExpressString()}分";
    }

    protected void ShowTickets(int needed, int held)
    {
        (_textNeed.Text, _textOwn.Text) = ($"{needed}", $"{held}");
        _textCaution.SetActive(_isCleard);
    }
}
