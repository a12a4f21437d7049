/*
 * Shows the current world, area, stage and wave of the main dungeon. Dungeon data from
 * AttackDataService is turned into one AttackStageStatsData value and pushed into Data, and
 * Refresh draws from that value alone. Anything else that writes to Data is therefore drawn in the
 * same way.
 */
namespace Torvane0.Outgame;

public readonly record struct AttackStageStatsData(
    bool IsTrainingNow, int DungeonId, AttackWorldEntity? AttackWorldEntity, AttackWaveEntity? AttackWaveEntity);

/// <summary>The stage of the main dungeon, and how many of its waves are behind the party.</summary>
public sealed class AttackStageStats : Component
{
    private const int WavesPerStage = 5;

    private Label _textWorldName = null!;
    private Label _textArea_Stage = null!;
    private Label _textWaveProgress = null!;
    private ImageRefresher _imageWorld = null!;
    private Slider _slider = null!;

    public ReactiveProperty<AttackStageStatsData> Data { get; } = new();

    protected override Node Layout() => Box(288, 88,
        Sliced("UI/Kit/Row").Filling(),
        _imageWorld = Node.Create<ImageRefresher>().Sized(68).At(Anchor.Left, 10),
        Row(_textWorldName = Caption(), _textArea_Stage = Outlined(size: Theme.TextLarge)).Gap(8)
            .Sized(184, 40).At(Anchor.TopRight, -16, -6),
        Box(176, 26,
                _slider = Gauge(height: 26).Filling(),
                _textWaveProgress = Outlined(size: Theme.TextSmall).Filling(),
                Icon("Icons/Menu/Skull", 32).At(Anchor.Right, 12))
            .At(Anchor.BottomRight, -26, 14));

    protected override void OnStart()
    {
        // This source comes first, so that Data already holds the current stage when Refresh
        // subscribes and draws it.
        AttackDataService.I.PlayerAttackDungeonData.Subscribe(RefreshPlayerAttackDungeonData).AddTo(this);
        Data.Subscribe(Refresh).AddTo(this);
    }

    private void RefreshPlayerAttackDungeonData(PlayerAttackDungeonData data)
    {
        // Without a dungeon row the last drawn stage stays as it is.
        if (data.PlayerAttackDungeonEntity is not { } row)
            return;

        var wave = AttackDataService.GetCurrentWave();
        // With no current wave the lookup uses id 0, and the wave goes on as null for Refresh to
        // handle.
        Data.OnNext(new(row.IsTrainingNow, row.DungeonId, MasterDatas.List<AttackWorldEntity>().FindById(wave?.world_id ?? 0), wave));
    }

    private void Refresh(AttackStageStatsData data)
    {
        var wave = data.AttackWaveEntity;
        // Hidden during training and in any dungeon whose id is above MainId.
        SetActive(data is { IsTrainingNow: false, DungeonId: <= AttackDungeonEntity.MainId });
        _imageWorld.Refresh($"Prefabs/Attack/Home/stage/Stage{data.AttackWorldEntity?.id ?? 1}");
        _textWorldName.Text = data.AttackWorldEntity?.title ?? "";
        _textArea_Stage.Text = wave is null ? "" : $"{wave.area_id}-{wave.stage_id}";
        // A wave of area 2, stage 3, wave_id 4 reads "2-3" and "4/5", with the gauge at 4 of 5; no
        // wave gives an empty stage and "0/5".
        _textWaveProgress.Text = $"{wave?.wave_id ?? 0}".Yellow() + $"/{WavesPerStage}";
        (_slider.MaxValue, _slider.Value) = (WavesPerStage, wave?.wave_id ?? 0);
    }
}
