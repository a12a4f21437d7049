/*
 * Drives the match's background music and the device's vibration. StartUpdateBgmAsync loops until
 * its token is cancelled, passing the squared distance to the nearest monster to UpdateVibration
 * and UpdateBgmAsync. The latter plays what SteadyMusic names, else calm music while there is no
 * danger or the monster is out of earshot, else the chase music at the volume from
 * CalcBGMVolumeRate. The distance thresholds are read on first use and then kept in fields.
 */
namespace Torvane0.Ingame;

partial class MainController
{
    private const string CalmMusic = "bgm_normal";
    private const string ChaseMusic = "bgm_enemy";
    private const int FinalTowerFloor = 30;

    private bool _isVibrateNow;
    private float? _vibrateMinDistance;
    private float? soundMaxDistance;
    private float? soundStartDistance;

    private static string BossStageMusic => MapType == OfflineMapType.ExNormal ? "bgm_god" : "bgm_exex_god";

    /// <summary>
    /// When this is true, Me and Field are not null; SteadyMusic and UpdateBgmAsync rely on that
    /// where they use Me! and Field!.
    /// </summary>
    private static bool IsInDanger =>
        IngameService.HasStartedCountDown && !IngameService.IsResultShown
        && Me is { IsDead: false, IsWinner: false } && Field is { IsExistsBlue: true };

    /// <summary>How loud the chase music is: 0 out of earshot, 1 with a monster close.</summary>
    public float CalcBGMVolumeRate(float sqrMinDistance)
    {
        var far = soundStartDistance ??= MasterDatas.GetParam("sound_start_distance", 10);
        var near = soundMaxDistance ??= MasterDatas.GetParam("sound_max_distance", 6);
        if (sqrMinDistance >= far * far)
            return 0;

        // The fade is linear in the squared distance. With far 10 and near 6, a distance of 8
        // gives 1 - (64 - 36) / (100 - 36) = 0.5625. Equal thresholds cannot divide by zero, since
        // whatever is under far is then already within near.
        return sqrMinDistance <= near * near ? 1 : 1 - (sqrMinDistance - near * near) / (far * far - near * near);
    }

    private static void PlayOpeningMusic(CancellationToken ct)
    {
        if (GAM.I is not { } audio || AdService.IsMuted)
            return;

        var ip = IpService.GetCurrentIp();
        if (ip.id > 0 && ip.MapTypeKey == IngameService.CurMapEntity.MapType && MWResourceCommon.DownloadCompleted)
            audio.SetupEffectWithBgmAsync(MWAudioManager.ClipName(CalmMusic, IngameService.CurrentBgmType), ip.EffectSoundName).Forget();

        var (name, type) = MapType.IsExBoss() ? (BossStageMusic, BgmType.Main) : (CalmMusic, IngameService.CurrentBgmType);
        audio.PlayBGMAsync(name, type, ct).Forget();
    }

    private async Task StartUpdateBgmAsync(CancellationToken ct)
    {
        while (true)
        {
            // Without a field the distance reads as 0, which would mean very close. That does no
            // harm, because vibration needs RunningField and the chase music needs IsInDanger, and
            // both fail without a field.
            var sqrMinDistance = Field?.GetSqrMinDistance() ?? 0;
            UpdateVibration(sqrMinDistance);
            await UpdateBgmAsync(sqrMinDistance, ct);
            // UpdateBgmAsync can return an already completed task, as when muted, so without this
            // wait the loop would spin inside a single frame.
            await Wait.NextFrame(ct);
        }
    }

    private Task UpdateBgmAsync(float sqrMinDistance, CancellationToken ct)
    {
        if (GAM.I is not { } audio || AdService.IsMuted)
            return Task.CompletedTask;

        if (SteadyMusic() is var (name, type))
        {
            PlayerDatas.ReloadAudioVolume();
            return audio.PlayBGMAsync(name, type, ct);
        }

        var volume = PlayerDatas.PlayerEntity.BgmVolume;
        if (!IsInDanger)
        {
            PlayerDatas.ReloadAudioVolume();
            return audio.FadeInAsync(CalmMusic, 1, IngameService.CurrentBgmType, volume, ct);
        }

        var rate = CalcBGMVolumeRate(sqrMinDistance);
        // During the count-down the calm music goes on even with a monster near, although
        // IsInDanger is already true by then.
        if (rate <= 0 || !IngameService.HasCompletedCountDown)
            return audio.FadeInAsync(CalmMusic, 3, IngameService.CurrentBgmType, volume, ct);

        audio.SetBGMVolume(rate * volume);
        return PlayChaseAsync(audio, Field!.Blues.Count, ct);
    }

    /// <summary>The music of a match in which it does not follow the monsters.</summary>
    private (string Name, BgmType Type)? SteadyMusic()
    {
        if (!MWResourceCommon.DownloadCompleted)
            return (CalmMusic, BgmType.Main);

        if (MapType.IsExBoss())
            return (_isBossStageFinished ? CalmMusic : BossStageMusic, BgmType.Main);

        var type = IngameService.CurrentBgmType;
        // The music loop can run before a map is chosen, so the id is tested before CurMapEntity
        // is read.
        if (IngameService.CurMapId >= 1 && IngameService.CurMapEntity.TowerBossType >= 1)
            return (_isBossStageFinished || type != BgmType.Tower ? CalmMusic : TowerBossMusic(), type);

        if (Mode.IsRace())
            return (CalmMusic, type);

        // Null tells UpdateBgmAsync to go on and follow the monsters.
        return Mode == VorgelGameMode.Vs100 && IsInDanger && Me!.IsInfection ? (ChaseMusic, type) : null;
    }

    private static string TowerBossMusic() => TowerService.CurrentFloor == FinalTowerFloor
        ? "bgm_final_boss"
        : IngameService.CurMapEntity.IsTowerBossNormal() ? "bgm_boss" : "bgm_boss_ex";

    /// <summary>
    /// The dot mode arm comes first and so overrides the game mode. Wolf caps the count at 1: three
    /// monsters play the same music as one.
    /// </summary>
    private static Task PlayChaseAsync(MWAudioManager audio, int monsters, CancellationToken ct) => Mode switch
    {
        _ when IngameService.IsDotMode => audio.PlayBGMAsync(ChaseMusic, BgmType.Bit8, ct),
        VorgelGameMode.Gati => audio.PlayBGMAsync(CalmMusic, IngameService.CurrentBgmType, ct),
        VorgelGameMode.Wolf => BgmType.Wolf.PlayByBlueCount(Math.Min(monsters, 1), ct),
        _ => BgmType.Main.PlayByBlueCount(monsters, ct),
    };

    private void UpdateVibration(float sqrMinDistance)
    {
        if (_isVibrateNow || RunningField is null || IngameService.IsResultShown || Me is { IsInfection: true })
            return;

        var reach = _vibrateMinDistance ??= MasterDatas.GetParam("vibrate_distance", 5);
        // Standing on a flag is tested first, so it sets the quicker rhythm, one buzz per 0.8
        // seconds, even when a monster close by would give one per 1.8.
        if (Me is { BigFlagIdOnStanding: >= 1 })
            Vibrate(800);
        else if (sqrMinDistance < reach * reach)
            Vibrate(1800);
    }

    /// <summary>
    /// The number is not the length of the buzz but the time for which _isVibrateNow holds back the
    /// next one.
    /// </summary>
    private void Vibrate(int vibrateMilliSeconds)
    {
        _isVibrateNow = true;
        HandheldExtension.Vibrate();
        After(vibrateMilliSeconds / 1000.0, () => _isVibrateNow = false);
    }
}
