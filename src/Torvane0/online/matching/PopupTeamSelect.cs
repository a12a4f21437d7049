namespace Torvane0.Outgame.Popup;

/// <summary>Asks a player without a team which side to take in the team battle.</summary>
public sealed class PopupTeamSelect : BasePopup
{
    private const string FlagPath = "Textures/Gimmick/gimmick_big_flag_";

    /// <summary>False when the player needs a team and has closed the popup without one.</summary>
    public static async Task<bool> JoinIfNeededAsync()
    {
        if (EventGameService.GetNowEventInfo() is not { IsTeamBattle: true } battle || HasTeam())
            return true;
        if (EventGameService.GetEventDetails(battle.id) is not [var red, var blue, ..] || Open<PopupTeamSelect>() is not { } popup)
            return true;

        (popup.OkText!.Text, popup.ThirdText!.Text) = (red.Name, blue.Name);
        popup.OkEvent += () => EventGameService.JoinTeam(red);
        popup.ThirdEvent += () => EventGameService.JoinTeam(blue);
        await popup.WaitForCloseAsync();
        return HasTeam();
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("青旗甲子園"),
        body: Column(
            Row(Picture(FlagPath + "red", 160, 200), GoldText("VS"), Picture(FlagPath + "blue", 160, 200)).Snug(),
            _Description = Paragraph("仲間とドデカ旗を囲んで、青旗を集めよう！\nどちらのチームに入りますか？")),
        buttons: [_OkButton = DangerButton(), _ThirdButton = TextButton(Tone.Flame, "")],
        close: _NoButton = CloseButton());

    private static bool HasTeam() => EventGameService.GetNowPlayerEvent().TeamId > 0;
}
