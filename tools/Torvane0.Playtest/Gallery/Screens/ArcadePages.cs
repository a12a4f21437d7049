namespace Torvane0.Playtest;

/// <summary>The popups of the arcade games that show nothing until they are given a stage or an event.</summary>
internal static class ArcadePages
{
    [Gallery("arcade/PopupRunTicket")]
    public static void Ticket(ScriptRun run) => BasePopup.Open<PopupRunTicket>()!.Data =
        RunGameService.GenerateDatas(MasterDatas.FirstUnlocked<RunEntity>()!, RunSelectMode.Hard)[^1].Datas[0];

    [Gallery("arcade/PopupJumpReward")]
    public static void Rewards(ScriptRun run) => BasePopup.Open<PopupJumpReward>()!.Data.Value =
        new(JumpRewardRuleType.Best, JumpService.GetEnable(), MasterDatas.List<JumpRewardEntity>(), new() { BestScore = 64 });
}
