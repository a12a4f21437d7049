/*
 * Plays the reveal of a draw and then loads the result screen. The first tap moves the state from
 * Wait to Open, and later taps reveal the next prize or hurry the one that is opening. ResultAnim
 * calls CountShownPrize when a prize pops, which moves _currentResultIndex on. Once that reaches
 * _allPlayCount and the animation has settled, a tap moves to ShowResult and leaves.
 */
using static Torvane0.Outgame.GachaMovieResourceDownloader;

namespace Torvane0.Outgame;

/// <summary>The scene in which a draw is revealed, a prize for each tap. It only reads the draw that the services hold.</summary>
[Scene(nameof(SceneType.Gacha))]
public sealed partial class GachaMovieScreen : Component
{
    private static readonly ResourceFile[] StarMovies = [ResourceFile.GachaStar1, ResourceFile.GachaStar2, ResourceFile.GachaStar3];
    private static readonly string[] StarSounds = ["se_gacha_normal", "se_gacha_rare", "se_gacha_special"];

    /// <summary>
    /// Covers the time before the first tap. Cancelling it ends the looping wait sound, at that tap
    /// or when the scene is destroyed.
    /// </summary>
    private readonly CancellationTokenSource _waiting = new();
    private readonly string _openVideoPath = GetResourceFilePath(ResourceFile.GachaOpen);
    private int _allPlayCount;
    /// <summary>
    /// Index of the next prize to reveal. It goes up as a prize pops, not at the tap, and a skip in
    /// an infinite play can move it ahead.
    /// </summary>
    private int _currentResultIndex;
    private State _currentState;

    /// <summary>
    /// Load is only the value before OnStart; from there the state moves from Wait to Open to
    /// ShowResult, and a skip may pass over Open.
    /// </summary>
    public enum State
    {
        Load,
        Wait,
        Open,
        ShowResult,
    }

    /// <summary>
    /// Rarity 1 to 3 picks index 0 to 2, and other values take the first movie.
    /// </summary>
    public static string GetRarityVideo(int rarity) =>
        GetResourceFilePath(StarMovies[rarity >= 1 && rarity <= StarMovies.Length ? rarity - 1 : 0]);

    /// <summary>
    /// Rarity 3 gives index 2. A rarity outside the list gives an empty name instead of an
    /// exception.
    /// </summary>
    public static string GetSeName(int rarity) => StarSounds.ElementAtOrDefault(rarity - 1) ?? "";

    public static string GetEmotionWord(int id) => MasterDatas.List<EmotionWordEntity>().FindById(id)?.EmotionWord ?? "";

    /// <summary>
    /// Begins with a plain model of rarity 1, so that a prize without details of its own still gets
    /// a movie and a sound.
    /// </summary>
    public static GachaUnitResultAnimationData CreateGachaAnimModel(GachaResultData entity)
    {
        var plain = new GachaUnitResultAnimationData { ItemType = entity.ItemType, ItemParam = entity.ItemParam, Rarity = 1 };
        var data = entity.ItemType switch
        {
            RewardType.Skin => WithSkin(plain, SkinService.GetSkin(entity.ItemParam)) with { IsNew = entity.IsNewSkin() },
            RewardType.AttackSkin => WithAttackMonster(plain, MasterDatas.List<AttackBlueEntity>().Get(entity.ItemParam)),
            RewardType.Word => plain with { Word = GetEmotionWord(entity.ItemParam) },
            _ => plain,
        };
        // Comes last because the clip and the sound depend on the rarity that the branch above has
        // set.
        return data with { StarClipPath = GetRarityVideo(data.Rarity), SeName = GetSeName(data.Rarity), IsHidden = true };
    }

    /// <summary>
    /// Both conditions are needed: the index already goes up when the last prize pops, before the
    /// animation has settled.
    /// </summary>
    public bool CanShowResult() => _currentResultIndex >= _allPlayCount && ResultAnim.State == RevealState.Settled;

    /// <summary>
    /// The checks run on into each other, so one call can change the state and act on it. The first
    /// tap leaves Wait and starts the first prize; the tap after the last prize leaves Open and
    /// loads the result.
    /// </summary>
    public void ProceedToNext()
    {
        if (_currentState == State.Wait)
        {
            _currentState = State.Open;
            TapObject.Active = false;
            _waiting.Cancel();
        }

        if (_currentState == State.Open && CanShowResult())
            _currentState = State.ShowResult;

        if (_currentState == State.Open)
            ShowNextCharacterAsync(Lifetime).Forget();
        else if (_currentState == State.ShowResult)
            LeaveForResult();
    }

    /// <summary>In an all-you-can-draw play it stops at the next blank or pick-up prize.</summary>
    public void SkipToResult()
    {
        if (GachaService.GachaResultMode == GachaResultMode.InfiniteNow)
        {
            // The index moves on when the prize pops. A jump before that would be counted one too
            // far, and the prize would be missed.
            if (ResultAnim.State is RevealState.Opening or RevealState.Popping)
            {
                Debug.LogWarning("skip blocked.");
                return;
            }

            // Math.Min keeps the start within the list, as FindIndex throws beyond its count. With
            // no such prize left it returns -1, which fails the pattern and lets the skip go to
            // the end.
            if (GachaService.GachaResults.FindIndex(Math.Min(_currentResultIndex, _allPlayCount), IsWorthStoppingFor) is >= 0 and var index)
            {
                // The prizes in between are passed over but still counted: a jump to index 4 of 10
                // reads 5/10 once that prize pops.
                _currentResultIndex = index;
                ProceedToNext();
                return;
            }
        }

        // With this state set, ProceedToNext goes straight to LeaveForResult.
        _currentState = State.ShowResult;
        ProceedToNext();
    }

    protected override void OnStart()
    {
        PlayerDatas.ReloadAudioVolume();
        GAM.I?.PlaySeAsync("se_gacha_wait_loop", true, _waiting.Token).Forget();
        GAM.I?.PlayBGMAsync("bgm_home", BgmType.Main, Lifetime).Forget();
        // Not awaited, so taps work while the movies are still being fetched.
        InitAsync(Lifetime).Forget();

        (_currentState, _allPlayCount) = (State.Wait, GachaService.GachaResults.Count);
        TapZone.OnClick.RefreshListenerWithSE(ProceedToNext);
        SkipButton.OnClick.RefreshListenerWithSE(SkipToResult);
        ResultAnim.Initialize(_openVideoPath, ProceedToNext);
        ResultAnim.OnShownResultPop = CountShownPrize;
    }

    protected override void OnDestroy() => _waiting.Cancel();

    private static GachaUnitResultAnimationData WithSkin(GachaUnitResultAnimationData data, SkinEntity skin) => data with
    {
        Name = skin.Name,
        NewWord = GetEmotionWord(skin.EmotionWordId),
        Rarity = skin.Rarity,
        ImagePath = SkinService.ThumbnailPath(skin),
        SheetPath = skin.SpriteSheetPath(),
    };

    /// <summary>
    /// The name and the pictures come from the BlueEntity that the unit points to, only the rarity
    /// from the unit itself. An Exp of 0 or 1 counts as new.
    /// </summary>
    private static GachaUnitResultAnimationData WithAttackMonster(GachaUnitResultAnimationData data, AttackBlueEntity unit)
    {
        var monster = MasterDatas.List<BlueEntity>().Get(unit.skin_blue_id);
        return data with
        {
            Name = monster.Name,
            Rarity = unit.rarity,
            ImagePath = SkinService.ThumbnailPath(new SkinEntity(monster)),
            SheetPath = new SkinEntity(monster).SpriteSheetPath(),
            IsNew = PlayerDatas.List<PlayerAttackBlueEntity>().Get(unit.id).Exp < 2,
        };
    }

    /// <summary>
    /// True for the skin set in hazure_skin_id and for a pick-up. A prize without a GachaDetail is
    /// not a pick-up.
    /// </summary>
    private static bool IsWorthStoppingFor(GachaResultData prize) =>
        (prize.ItemType == RewardType.Skin && prize.ItemParam == (int)MasterDatas.GetParam("hazure_skin_id", 0))
        || prize.GachaDetail?.IsPickup() == true;

    private static void LeaveForResult()
    {
        // Set before the load, so that the outgame scene finds which screen to open.
        OutgameScreenManager.InitializedScreenType = OutgameScreenType.GachaResult;
        GAM.I?.StopSe();
        SceneType.Outgame.Load();
    }

    /// <summary>A movie that stays missing is replaced by a still.</summary>
    private static Task<bool> DownloadMovieResourceAsync(CancellationToken cancellationToken) =>
        new GachaMovieResourceDownloader().DownloadAsync(cancellationToken);

    private async Task InitAsync(CancellationToken cancellationToken)
    {
        await DownloadMovieResourceAsync(cancellationToken);
        // The download may outlast the first taps. Once a prize has popped, the waiting movie has
        // had its Stop and must not start behind the prizes.
        if (_currentResultIndex == 0)
        {
            _moviePlayer.Path = GetResourceFilePath(ResourceFile.GachaWait);
            _moviePlayer.Play();
        }
    }

    private async Task ShowNextCharacterAsync(CancellationToken cancellationToken)
    {
        // A tap during the pop is dropped, since the index is about to change.
        if (ResultAnim.State == RevealState.Popping)
            return;

        // Reached when the prizes are used up but the animation is not Settled, as ProceedToNext
        // would otherwise have left already.
        if (_currentResultIndex >= _allPlayCount)
        {
            SkipToResult();
        }
        else if (ResultAnim.State == RevealState.Opening)
        {
            ResultAnim.PlayJumpingToOpened();
        }
        else
        {
            ResultAnim.Data.Value = CreateGachaAnimModel(GachaService.GachaResults[_currentResultIndex]);
            await ResultAnim.PlayAsync(cancellationToken);
        }
    }

    /// <summary>
    /// Counts first, so that the text reads 1/10 for the first prize of ten.
    /// </summary>
    private void CountShownPrize()
    {
        _currentResultIndex++;
        _moviePlayer.Stop();
        _textProgress.Text = $"{_currentResultIndex}/{_allPlayCount}";
        _textProgress.Node.Parent!.Active = _allPlayCount > 1;
    }
}
