namespace Torvane0.Debugging;

/// <summary>The network monitor: joins the production lobby every ten seconds, and shows how full and how reliable it is.</summary>
[Scene(nameof(SceneType.PhotonCheck), BuiltIn = true)]
public sealed partial class PhotonCheckController : Component
{
    public const double INTERVAL = 10;
    public const int MAX_LOG_COUNT = 360;

    private string channel = App.Version;
    private double lastCheckedAt;

    public void AddLog(string text)
    {
        if (scrollContent.Children.Count >= MAX_LOG_COUNT)
            scrollContent.Children[^1].DestroyImmediate();
        var line = PrefabsType.PhotonCheckLogCell.InstantiateThis<Label>(scrollContent)!;
        line.Text = $"{MWUtil.Time.GetNowDateTime():HH:mm:ss} : {text}";
        line.Node.SetAsFirstSibling();
    }

    public void AddError(string text) => AddLog(text.Red());

    protected override void OnStart()
    {
        Multiplayer.Disconnect();
        var manager = PhotonManager.I;
        manager.ClearAllPhotonCBs();
        manager.OnConnectedToMasterCB = () => Multiplayer.JoinLobby();
        manager.OnJoinedLobbyCB = OnJoinedLobby;
        manager.OnErrorInfoCB = error => OnError(error.Info);
        manager.OnDisconnectedCB = OnDisconnected;

        AdService.HideHeaderBanner();
        AdService.HideFooterBanner();
        buttonBack.OnClick.RefreshListenerWithSE(Leave);
        toggleGroup.GetComponentsInChildren<Toggle>().ForEach(toggle => toggle.OnValueChanged.AddListener(OnTapChannel));
        MasterDatas.OnMasterInited(this, UpdateVersionLabels);
    }

    protected override void OnUpdate() => UpdatePhotonConnect();

    private static ReleasedResourceEntity? ReleaseOf(string version) =>
        MasterDatas.List<ReleasedResourceEntity>().Find(row => row.AppVersion == version);

    private static void UpdateVersionLabel(Label label, int diff)
    {
        if (diff == 0)
            label.Text = App.Version;
        else if (ReleaseOf(App.Version) is { } running && MasterDatas.List<ReleasedResourceEntity>().FindById(running.id + diff) is { } row)
            label.Text = row.AppVersion;
    }

    private void UpdateVersionLabels()
    {
        UpdateVersionLabel(labelLeft, -2);
        UpdateVersionLabel(labelCenter, -1);
        UpdateVersionLabel(labelRight, 0);
    }

    private void OnTapChannel(bool isOn) => channel =
        toggleGroup.GetComponentsInChildren<Toggle>().Find(toggle => toggle.IsOn)?.GetComponentInChildren<Label>()?.Text ?? channel;

    // The lobby's callbacks would otherwise go on into the next scene.
    private void Leave()
    {
        Enabled = false;
        PhotonManager.I.ClearAllPhotonCBs();
        PhotonManager.I.OnConnectedToMasterCB = null;
        Multiplayer.Disconnect();
        SceneType.Outgame.Load();
    }

    private void UpdatePhotonConnect()
    {
        if (!MasterDatas.IsInited || MWUtil.Time.GetUtcNow() - lastCheckedAt < INTERVAL)
            return;
        lastCheckedAt = MWUtil.Time.GetUtcNow();
        var gameVersion = $"prd_{channel}";
        if (!Multiplayer.IsConnected)
        {
            Multiplayer.Connect();
            Multiplayer.Channel = gameVersion;
        }
        AddLog($"接続 : {gameVersion}");
    }

    private void OnJoinedLobby()
    {
        AddHealth(Health.OK);
        UpdateCheck();
        AddLog(statusText.Text);
        Multiplayer.Disconnect();
    }

    private void OnDisconnected(DisconnectCause cause)
    {
        if (cause != DisconnectCause.ClosedByClient)
            OnError($"{cause}");
    }

    private void OnError(string error)
    {
        AddHealth(Health.BAD);
        UpdateCheck();
        AddError($"AnyError: {error}");
    }
}
