namespace Torvane0.Outgame.Popup;

/// <summary>Asks a player without a team which side to take in the team battle.</summary>
public sealed class PopupTeamSelect : BasePopup
{
    private const string FlagPath = "Textures/Gimmick/gimmick_big_flag_";

    /// <summary>Whoever closes the question plays without a team, and is asked again before the next match.</summary>
    public static async Task JoinIfNeededAsync()
    {
        if (EventGameService.GetNowEventInfo() is not { IsTeamBattle: true } battle || EventGameService.GetNowPlayerEvent().TeamId > 0)
            return;
        if (EventGameService.GetEventDetails(battle.id) is not [var red, var blue, ..] || Open<PopupTeamSelect>() is not { } popup)
            return;

        (popup.OkText!.Text, popup.ThirdText!.Text) = (red.Name, blue.Name);
        popup.OkEvent += () => EventGameService.JoinTeam(red);
        popup.ThirdEvent += () => EventGameService.JoinTeam(blue);

        // The way back to the title closes it as well, and must not end in a lobby.
        await popup.WaitForCloseAsync(OutgameScreenManager.Instance?.Lifetime ?? default);
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("青旗甲子園"),
        body: Column(
            Row(Picture(FlagPath + "red", 160, 200), GoldText("VS"), Picture(FlagPath + "blue", 160, 200)).Snug(),
            _Description = Paragraph("仲間とドデカ旗を囲んで、青旗を集めよう！\nどちらのチームに入りますか？\n閉じると、チームに入らずに遊びます。")),
        buttons: [_OkButton = DangerButton(), _ThirdButton = TextButton(Tone.Flame, "")],
        close: _NoButton = CloseButton());
}
