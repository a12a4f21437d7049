/*
 * Draws a reward's tile and passes its taps on. The Init methods all lead to InitWithParams, which
 * sets the picture, word, background, count and tap listener; RefreshState adds the check, lock or
 * badge and remembers the state. What a tap does is not decided here: TapAsync sends the reward,
 * mode, state and OnClick to OnClickRewardAsync, a static handler shared by all thumbnails.
 */
namespace Torvane0.UI;

/// <summary>Answers a tap on a thumbnail; true when the tap deserves its sound.</summary>
public delegate Task<bool> RewardTapHandler(
    RewardType type, object param, RewardThumbMode mode, int modeParam, StateRewardThumb state, Action<bool>? onClick,
    Action<RewardType, object> showDetailIfCantReceive);

/// <summary>The tile of one reward, with its amount and its state. It is 128 square, and fits any other size that it is given.</summary>
[Prefab(PrefabsType.RewardThumbnail)]
public sealed partial class RewardThumbnail : Component
{
    private const int FirstBackgroundId = 2;

    private StateRewardThumb _state;

    public static RewardTapHandler? OnClickRewardAsync { get; set; }

    /// <summary>Gets true when a tap receives the reward, to write its receipt, which is saved with it; and false for any other tap.</summary>
    public Action<bool>? OnClick { get; set; }

    public void Init(RewardType rewardType, int rewardParam, bool isForceImageRefresh = false) =>
        InitWithParams(rewardType, rewardParam, RewardThumbMode.GetReward, 0, isForceImageRefresh);

    /// <summary>
    /// The parameter is an object because an AttackCoin amount may be too large for an int.
    /// </summary>
    public void InitWithMode(RewardType rewardType, object rewardParam, RewardThumbMode mode) =>
        InitWithParams(rewardType, rewardParam, mode, 0, false);

    public void InitWithModeAndParam(RewardType rewardType, int rewardParam, RewardThumbMode mode, int modeParam) =>
        InitWithParams(rewardType, rewardParam, mode, modeParam, false);

    public void InitWithParams(RewardType rewardType, object rewardParam, RewardThumbMode mode, int modeParam, bool isForceImageRefresh)
    {
        // Only this currency outgrows an integer.
        var isBig = rewardType == RewardType.AttackCoin;
        // AttackCoin skips the conversion, which its amount could overflow. The lookups then get
        // 0, and the label parses the full amount as a BigInteger.
        var value = isBig ? 0 : rewardParam.ToInt();
        DrawPicture(RewardPicture.Of(rewardType, value), isForceImageRefresh);
        DrawWord(rewardType == RewardType.Word ? MasterDatas.List<EmotionWordEntity>().Get(value) : null);
        // Id 1 lies below FirstBackgroundId, so rewards other than attack skins get no tint.
        DrawBackground(rewardType == RewardType.AttackSkin ? MasterDatas.List<AttackBlueEntity>().Get(value).thumb_bg_id : 1);
        _textCount.Text = isBig ? $"x{BigInteger.Parse($"{rewardParam}").ToReadableString()}" : $"x{value}";
        // For types with a parameter the value is an id, so it is not shown as a count.
        _textCount.SetActive(!rewardType.IsPremiumPass() && !rewardType.HasParam() && mode != RewardThumbMode.OthersWithoutCount);
        // The listener holds the reward and mode of this call, but _state and OnClick are read at
        // the tap, so they may be set after Init.
        _button.OnClick.RefreshListenerWithSEAsync(() => TapAsync(rewardType, rewardParam, mode, modeParam));
    }

    public void RefreshState(StateRewardThumb state, RewardThumbMode mode = RewardThumbMode.GetReward)
    {
        // ShowDetailWithoutBalloonAndLocked drops the lock and the badge, while the check for a
        // received reward still shows.
        var hasMarks = mode != RewardThumbMode.ShowDetailWithoutBalloonAndLocked;
        _iconCheck.SetActive(state == StateRewardThumb.Received);
        _iconLock.SetActive(hasMarks && state == StateRewardThumb.Locked);
        _receiveNoti.SetActive(hasMarks && state == StateRewardThumb.ReadyToReceive);
        _state = state;
    }

    public void SetAmount(int n)
    {
        // This writes the same label as InitWithParams, so it must be called after it. An amount
        // of 0 or less hides the label.
        _textCount.Text = $"x{n}";
        _textCount.SetActive(n > 0);
    }

    public void SetBgRainbow(bool on)
    {
        _bg.SetActive(!on);
        _bgGather.SetActive(on);
    }

    /// <summary>
    /// This is also passed to the tap handler, which can use it to turn a tap that receives nothing
    /// into a detail view.
    /// </summary>
    public void ShowDetailIfCantReceive(RewardType rewardType, object rewardParam) =>
        TapAsync(rewardType, rewardParam, RewardThumbMode.ShowDetail, 0).Forget();

    /// <summary>Lets taps through to the button or the row that holds this thumbnail.</summary>
    public RewardThumbnail Untappable()
    {
        _button.SetActive(false);
        return this;
    }

    /// <summary>
    /// While no handler is set, a tap does nothing and answers false, so it makes no sound.
    /// </summary>
    private Task<bool> TapAsync(RewardType type, object param, RewardThumbMode mode, int modeParam) =>
        OnClickRewardAsync?.Invoke(type, param, mode, modeParam, _state, OnClick, ShowDetailIfCantReceive) ?? Task.FromResult(false);

    private void DrawPicture(RewardPicture picture, bool isForce)
    {
        _picture.Named(picture.Element).SetActive(picture.Address is not null);
        if (picture.Address is not null)
            _picture.RefreshAddressablesAsync(Node, picture.Address, isForce).Forget();
    }

    private void DrawWord(EmotionWordEntity? word)
    {
        _word.SetActive(word is not null);
        if (word is null)
            return;
        (_wordText.Text, _wordText.Color) = (word.EmotionWord, word.TextColor());
        _wordBgNormal.SetActive(word.BgType == 0);
        _wordBgDeco.SetActive(word.BgType != 0);
        if (word.BgType != 0)
            _wordBgDeco.SetTextureByPath(word.TexturePath());
    }

    /// <summary>
    /// Ids 2 to 6 take colours 0 to 4 at an alpha of 0.55. For id 1 the index is -1, where
    /// ElementAtOrDefault gives a default instead of throwing, and alpha 0 keeps the mask
    /// invisible.
    /// </summary>
    private void DrawBackground(int backgroundId) =>
        _bgMask.Color = Backgrounds.ElementAtOrDefault(backgroundId - FirstBackgroundId).WithAlpha(
            backgroundId >= FirstBackgroundId ? BackgroundAlpha : 0);
}
