namespace Torvane0.Debugging;

partial class PhotonCheckController
{
    public const int HEALTH_MAX_SIZE = 10;

    private const float CrowdedShare = 0.8f;
    private const float WorstHealth = 0.5f;
    private const float GoodHealth = 0.8f;

    private readonly List<Health> healthList = [];
    private bool _isMailing;

    public enum Health { OK, BAD }

    public enum State { OK, BAD, WORST, CROWDED }

    public State CurState { get; private set; }

    public static float GetCurrentHealth(int ok, int ng) => (float)ok / (ok + ng);

    public static string GetCurrentHealthStr(int ok, int ng) => $"{GetCurrentHealth(ok, ng) * 100:F1}% ({ok}/{ok + ng})";

    /// <summary>With no sample the health is NaN, which counts as good.</summary>
    public static State Judge(int ok, int ng, int players, int ccuMax) => (float)players / ccuMax > CrowdedShare
        ? State.CROWDED
        : GetCurrentHealth(ok, ng) switch
        {
            < WorstHealth => State.WORST,
            < GoodHealth => State.BAD,
            _ => State.OK,
        };

    public int GetCurrentHealth(Health type) => healthList.Count(sample => sample == type);

    public void AddHealth(Health type)
    {
        if (healthList.Count >= HEALTH_MAX_SIZE)
            healthList.RemoveAt(0);
        healthList.Add(type);
        ShowHealth();
    }

    public void UpdateCheck()
    {
        lastCheckedAt = MWUtil.Time.GetUtcNow();
        if (ReleaseOf(channel) is not { } release)
        {
            AddError(channel);
            return;
        }
        var (ok, ng) = (GetCurrentHealth(Health.OK), GetCurrentHealth(Health.BAD));
        statusText.Text = $"{channel} CCU : {Multiplayer.PlayersOnline}/{release.CcuMax} 健康度 : {GetCurrentHealthStr(ok, ng)}";
        UpdateState(ok, ng, release.CcuMax);
    }

    private void UpdateState(int ok, int ng, int ccuMax)
    {
        var state = Judge(ok, ng, Multiplayer.PlayersOnline, ccuMax);
        (stateText.Text, var alert) = state switch
        {
            State.CROWDED => ("混雑".Blue(), MasterDatas.GetWord("alert_desc_too_many_players", "torvane0 reach near ccu max players.")),
            State.WORST => ("異常".Red(), MasterDatas.GetWord("alert_desc_too_many_error", "photon system trouble occurs.")),
            State.BAD => ("不調".Orange(), null),
            _ => ("正常".Green(), null),
        };
        if (alert is null)
            CurState = state;
        else if (state != CurState && !_isMailing)
            EnterWithAlertAsync(state, alert).Forget();
    }

    /// <summary>A mail that fails leaves the state as it was, so the next check tries again.</summary>
    private async Task EnterWithAlertAsync(State state, string description)
    {
        _isMailing = true;
        try
        {
            await SendMailAlert(MasterDatas.GetWord("alert_title", "photon torvane0 alert")!, description);
            CurState = state;
        }
        catch (Exception error)
        {
            this.IfAlive()?.AddError($"メール送信失敗: {error.Message}");
        }
        _isMailing = false;
    }

    private Task SendMailAlert(string title, string desc)
    {
        if (!AlertMailSettings.IsConfigured)
        {
            AddLog($"メール未設定のため送信しません: {desc}".Orange());
            return Task.CompletedTask;
        }
        var from = MasterDatas.GetWord("alert_from", AlertMailSettings.From)!;
        var to = MasterDatas.GetWord("alert_to", AlertMailSettings.To)!;
        return Background.Run(() => EmailHandler.SendEmail(from, AlertMailSettings.Password, to, title, desc));
    }
}
