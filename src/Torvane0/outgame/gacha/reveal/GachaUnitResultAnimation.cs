/*
 * Runs the reveal as one tween sequence that moves State from Opening through Popping to Settled,
 * while Refresh fills the nodes from Data. The caller sets Data and calls Initialize, then
 * PlayAsync; PlayJumpingToOpened restarts the sequence without the wait for the opening movie.
 * Data may arrive hidden: the pop step clears IsHidden, and the change brings the prize into view
 * through Refresh.
 */
namespace Torvane0.Outgame;

public enum RevealState
{
    Ready,
    Opening,
    Popping,
    Settled,
}

/// <summary>Reveals one prize: the opening movie, then the prize before the movie of its rarity, then its stars.</summary>
public sealed partial class GachaUnitResultAnimation : Component
{
    /// <summary>
    /// Both delays count from the pop, so the last step waits only for their difference.
    /// </summary>
    private const float StarsAfter = 0.5f;
    private const float SettledAfter = 2;

    private string _openClipPath = "";
    private string _starAnimName = NoStars;
    private Tween? _showCharaSequence;
    private Node? _sheetOwner;
    private string _sheetPath = "";

    public ReactiveProperty<GachaUnitResultAnimationData> Data { get; } = new(new());

    /// <summary>
    /// The setter touches NextButton, so Layout must have run before the first change of state. The
    /// button shows in Settled alone.
    /// </summary>
    public RevealState State
    {
        get;
        private set
        {
            field = value;
            NextButton.SetActive(value == RevealState.Settled);
        }
    }

    public Action? OnShownResultPop { get; set; }

    public void Initialize(string clipPath, Action onAfterCb)
    {
        (_openClipPath, State) = (clipPath, RevealState.Ready);
        NextButton.OnClick.RefreshListenerWithSE(onAfterCb);
    }

    /// <summary>Ends once the prize has settled.</summary>
    public Task PlayAsync(CancellationToken cancellationToken)
    {
        // Comes before the opening sound, which its StopSe would otherwise cut off.
        Reset();
        PlayMovie(_openClipPath, isLoop: false);
        GAM.I?.PlayOneShotSeAsync("se_gacha_open", Lifetime).Forget();
        _showCharaSequence = PlayShowCharaSequence((float)_moviePlayer.Length, Data.Value.StarClipPath, Uncover);
        // Watches the state and not the sequence, so a jump to the opened prize in the meantime
        // still ends this task once the new sequence settles.
        return Wait.Until(() => State == RevealState.Settled, cancellationToken);
    }

    public void PlayJumpingToOpened()
    {
        Reset();
        _showCharaSequence = PlayShowCharaSequence(0, Data.Value.StarClipPath, Uncover);
    }

    protected override void OnStart() => Data.Subscribe(Refresh).AddTo(this);

    private void Reset()
    {
        State = RevealState.Opening;
        GAM.I?.StopSe();
        _showCharaSequence?.Kill();
        CharaAnimator.SetActive(false);
    }

    /// <summary>
    /// With a wait of 4 seconds the prize pops at 4, the stars start at 4.5 and the state settles
    /// at 6. The movie path is fixed when the sequence is built; the star clip's name is read only
    /// when its step runs.
    /// </summary>
    private Tween PlayShowCharaSequence(float waitTime, string path, Action onRefresh) => Tween.Sequence()
        .AppendInterval(waitTime).AppendCallback(PlayCharaPopAnimator).AppendCallback(() => PlayStarMovie(path, onRefresh))
        .AppendInterval(StarsAfter).AppendCallback(() => StarAnimator.Play(_starAnimName, 0))
        .AppendInterval(SettledAfter - StarsAfter).AppendCallback(() => State = RevealState.Settled)
        .BoundTo(this);

    private void PlayCharaPopAnimator()
    {
        State = RevealState.Popping;
        CharaAnimator.SetActive(true);
        OnShownResultPop?.Invoke();
    }

    private void Uncover() => Data.Value = Data.Value with { IsHidden = false };

    private void PlayStarMovie(string path, Action onRefresh)
    {
        PlayMovie(path, isLoop: true);
        onRefresh();
        if (Data.Value.SeName.Length > 0)
            GAM.I?.PlaySeAsync(Data.Value.SeName, false, Lifetime).Forget();
    }

    private void PlayMovie(string path, bool isLoop)
    {
        (_moviePlayer.Path, _moviePlayer.Loop) = (path, isLoop);
        _moviePlayer.Play();
    }

    /// <summary>The thumbnail stands in until the sheet is there. Only one sheet is held at a time, however many prizes follow.</summary>
    private async Task ShowFigureAsync(GachaUnitResultAnimationData data)
    {
        if (data.SheetPath == _sheetPath)
            return;

        // Stored before the first await, so that the refresh caused by uncovering the same prize
        // does not load it again.
        _sheetPath = data.SheetPath;
        CharaImage.Sprite = null;
        _sheetOwner?.Destroy();
        var owner = _sheetOwner = new Node("Sheet");
        Node.Add(owner);
        await CharaImage.SetTextureByPathAddressablesAsync(Node, data.ImagePath);
        // Either await may outlast the prize. A destroyed owner skips the load, and an owner that
        // is no longer the current one keeps a late sheet from replacing the newer figure.
        if (owner.IsAlive && await owner.LoadAsync<Sprite[]>(data.SheetPath) is [var figure, ..] && owner == _sheetOwner)
            CharaImage.Sprite = figure;
    }

    private void Refresh(GachaUnitResultAnimationData data)
    {
        var isCharacter = data.ItemType is RewardType.Skin or RewardType.AttackSkin;
        var isOther = !isCharacter && data.ItemType is not (RewardType.None or RewardType.Word);
        _coin.Active = CoinDetail.Active = isOther && !data.IsHidden;
        _word.Active = _wordDetail.Active = data.ItemType == RewardType.Word && !data.IsHidden;
        CharaImage.Enabled = CharaDetail.Active = isCharacter && !data.IsHidden;
        // The parent is switched, so that the icon beside the word goes with it.
        AdditiveWord.Node.Parent!.Active = data.NewWord.Length > 0 && !data.IsHidden;
        _isNew.Active = data.IsNew && !data.IsHidden;
        // The name must be one that StarClip makes, hence the clamp: rarity 7 plays star5. A prize
        // that is no character gets no stars.
        _starAnimName = isCharacter ? $"star{Math.Clamp(data.Rarity, 0, MostStars)}" : NoStars;
        _wordText.Text = data.Word;
        if (isCharacter)
        {
            (CharaName.Text, AdditiveWord.Text) = (data.Name, "追加ワード : " + data.NewWord);
            // Starts even while the prize is hidden, which gives the picture the length of the
            // opening movie to load; the disabled image keeps it out of sight.
            ShowFigureAsync(data).Forget();
        }
        else if (isOther && !data.IsHidden)
        {
            _coinText.Text = RewardSentenceUtil.GetRewardSentence(data.ItemType, data.ItemParam, ": ");
            _rewardThumb.InitWithMode(data.ItemType, data.ItemParam, RewardThumbMode.Others);
        }
    }
}
