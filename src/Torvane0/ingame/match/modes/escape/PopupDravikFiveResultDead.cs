namespace Torvane0.Ingame;

/// <summary>Who got out, for a player who did not.</summary>
public sealed class PopupDravikFiveResultDead : BasePopup
{
    private Label[] _textPlayers = [];

    public static string Path() => $"{DirectoryType.Prefabs}/Ingame/PopupDravikFiveResultDead";

    public void Init(IReadOnlyList<IngamePlayerInfo> playerInfos)
    {
        OkEvent += DravikFiveService.LeaveMatch;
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
            Well(Column([.. (_textPlayers = PlayerLines())]).Gap(4)).Stretched()),
        buttons: [_OkButton = PrimaryButton("ホームへ")]);

    private static Label[] PlayerLines()
    {
        var team = Math.Max(DravikFiveService.TeamSize, VorgelGameMode.DravikFive.MaxHumanPlayers());
        return [.. Enumerable.Range(0, team).Select(_ => Line().Tall(40))];
    }
}
