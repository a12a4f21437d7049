namespace Torvane0.Run.Ingame;

public readonly record struct RunSceneButtonData(RunMapData RunMapData, bool IsInteractable);

/// <summary>Makes its button play the previous, the same or the next stage. It takes no ticket, so only a win offers it.</summary>
public sealed class RunSceneButton(ReloadType reloadType) : Component
{
    private readonly ReloadType _reloadType = reloadType;
    private Button _button = null!;

    public ReactiveProperty<RunSceneButtonData> Data { get; } = new();

    public static Node All() => Row(
        SmallButton("前へ", Tone.Violet).With(new RunSceneButton(ReloadType.Before)),
        SmallButton("もう一度", Tone.Violet).With(new RunSceneButton(ReloadType.Current)),
        SmallButton("次へ").With(new RunSceneButton(ReloadType.Next))).Gap(8).Named("Stages");

    public void Tapped(RunSceneButtonData data)
    {
        DebugService.Run.ForcedMapId = data.RunMapData.Data?.map_id ?? 1;
        RunGameService.MapData = data.RunMapData;
        RunGameService.Init();

        // After the season's end its stages can only be played as a part of this visit.
        var season = MasterDatas.FirstUnlocked<RunEntity>();
        SceneType.Run.Load(isContinued: season is not null && MWUtil.Time.HasPassedMeanwhile(season.EndDateTime));
    }

    public void Refresh(RunSceneButtonData data) => _button.Interactable = data.IsInteractable;

    protected override void OnStart()
    {
        _button = GetComponent<Button>()!;
        _button.OnClick.RefreshListenerWithSE(() => Tapped(Data.Value));
        Data.Subscribe(Refresh).AddTo(this);
        if (MasterDatas.FirstUnlocked<RunEntity>() is not { } run)
            return;

        var played = RunGameService.MapData;
        var stages = RunGameService.GenerateDatas(run, played.Mode).SelectMany(row => row.Datas).ToList();
        var stage = stages.ElementAtOrDefault(stages.FindIndex(other => other.Index == played.Index) + _reloadType.DiffIndex());
        Data.Value = new(stage, stage is { IsValid: true, HasLocked: false });
    }
}
