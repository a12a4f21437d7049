namespace Torvane0.Ingame;

/// <summary>Who got out, for a player who did not, and what his rescues have earned.</summary>
public sealed class PopupDravikFiveResultDead : BasePopup
{
    private Label[] _textPlayers = [];
    private Label _textGem = null!;

    public static string Path() => $"{DirectoryType.Prefabs}/Ingame/PopupDravikFiveResultDead";

    public void Init(IReadOnlyList<IngamePlayerInfo> playerInfos, int gem)
    {
        _textGem.Text = $"救助の報酬：青ジェム{$"{gem}".Yellow()}個獲得";
        _textGem.SetActive(gem > 0);

        // The result below may still have a video to offer, and has its own way home. Whoever leaves early has seen it.
        var hasOffer = DravikFiveService.IsEnableVideoReward && !DravikFiveService.IsReceivedVideoReward;
        if (hasOffer && !MainController.HasOthersRunning)
        {
            _OkButton.Label!.Text = GlobalWord.Close;
            OkEvent += () => CanvasController.Instance?.StopWatchGame("");
        }
        else
        {
            OkEvent += DravikFiveService.LeaveMatch;
        }

        if (playerInfos.Count > _textPlayers.Length)
            return;

        foreach (var (i, line) in _textPlayers.Index())
            line.SetActive(i < playerInfos.Count);
        foreach (var (line, player) in _textPlayers.Zip(playerInfos))
            line.Text = $"{player.PlayerName}が脱出に{(player.IsDravikFiveEscaped ? "成功".Yellow() : "失敗")}しました";
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("脱出結果"),
        body: Column(
            Icon("Icons/Mode/DravikFive", 128),
            Well(Column([.. _textPlayers = PlayerLines(), _textGem = Line().Tall(40)]).Gap(4)).Stretched()),
        buttons: [_OkButton = PrimaryButton("ホームへ")]);

    private static Label[] PlayerLines()
    {
        var team = Math.Max(DravikFiveService.TeamSize, VorgelGameMode.DravikFive.MaxHumanPlayers());
        return [.. Enumerable.Range(0, team).Select(_ => Line().Tall(40))];
    }
}
