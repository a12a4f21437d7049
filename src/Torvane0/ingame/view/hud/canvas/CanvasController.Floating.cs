/*
 * Hangs names, timers, gauges and effects over characters and gimmicks. AddFloating creates a
 * widget and gives it its target, while AddEffect creates an effect that follows one. Calls come
 * from the events registered in OnCreate, from InitGimmickUIs once the field exists, and from
 * outside as characters join.
 */
namespace Torvane0.Ingame;

// What hangs over characters and gimmicks.
partial class CanvasController
{
    /// <summary>
    /// How long the callback waits when no balloon is shown to trigger it.
    /// </summary>
    private const float UnseenBalloonSeconds = 2;

    public void OnJoinedPlayer(PlayerChara? chara)
    {
        AddCharaUI(chara);
        RefreshHeader();
    }

    public void AddCharaUI(PlayerChara? chara)
    {
        if (!chara.IsAlive)
            return;

        if (chara.IsInfection)
            AddInfectionTimer(chara);

        // Names go to their own layer beneath the other floating widgets, which use the default
        // one.
        AddFloating(PrefabsType.CharaName, chara, _namePlates);
        if (ThisMatch.IsFive || ThisMatch.IsRace)
            AddFloating(PrefabsType.ReviveTimer, chara);

        if (chara.IsHumanTeam)
        {
            AddFloating(PrefabsType.BarrierTimer, chara);
            AddFloating(PrefabsType.PassiveStatusIcon, chara);
        }
    }

    public void AddInfectionTimer(PlayerChara chara) => AddFloating(PrefabsType.InfectionTimer, chara);

    public void AddEffectExplosion(Component target, Action? onAnimationEvent) =>
        AddEffect<ExplosionEffect>(PrefabsType.GifImageExplosion, target)?.OnAnimationEvent0 = onAnimationEvent;

    /// <summary>The infected are not shown where the box comes down.</summary>
    public void AddEffectAppearVirusBox(Component target, Action? onAnimationEvent)
    {
        // A missing local player takes the other branch too. There the callback still runs, 2
        // seconds later, unless this canvas goes first.
        if (ThisMatch.Me is { IsInfection: false })
            AddEffect<BalloonTreasureEffect>(PrefabsType.GifImageBalloon, target)?.OnAnimationEvent1 = onAnimationEvent;
        else
            Observable.Timer(TimeSpan.FromSeconds(UnseenBalloonSeconds)).Subscribe(_ => onAnimationEvent?.Invoke()).AddTo(this);
    }

    private void RefreshCharaNames() => CharaUICanvas.GetComponentsInChildren<CharaName>().ForEach(plate => plate.ForceRefresh());

    private void InitGimmickUIs(GridController field)
    {
        // Boxes and trolleys get their timer through a callback that the field is given; big flags
        // are walked here once.
        field.InitTreasures(box => AddFloating(PrefabsType.TreasureTimer, box));
        field.InitRails(trolley => AddFloating(PrefabsType.TrolleyTimer, trolley));
        foreach (var flag in field.BigFlags)
            AddFloating(PrefabsType.BigFlagTeamGauge, flag);
    }

    private void AddFloating<T>(PrefabsType type, T target, Node? layer = null) where T : Component
    {
        // Nothing floats before the download is complete. T comes from the target, and the prefab
        // is asked for as the IngameFloatingUI of that same type, so the two must match.
        var floating = MWResourceCommon.DownloadCompleted ? type.InstantiateThis<IngameFloatingUI<T>>(layer ?? CharaUICanvas) : null;
        floating?.Target = target;
    }

    private T? AddEffect<T>(PrefabsType prefabsType, Component target) where T : BaseEffectOnChara
    {
        var effect = prefabsType.InstantiateThis<T>(CharaUICanvas);
        effect?.Followed = target;
        effect?.Offset = new Vector3(0.5f, 0.5f, 0);
        // Puts the effect beneath its siblings, the name layer included, so it does not cover
        // names or timers.
        effect?.Node.SetAsFirstSibling();
        return effect;
    }
}
