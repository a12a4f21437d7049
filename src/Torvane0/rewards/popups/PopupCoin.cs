/*
 * Presents one reward with a picture, a sentence and a sound, and can offer a video for a bonus.
 * An Init method fills the opened popup; InitWithForceDesc and InitWithAdditionalDesc run the
 * plain Init first and then change the sentence that Describe has chosen. The opener may then
 * switch the video button on, and learns of its presses through OnClickedAdBonusButton.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Tells the player of one reward. It grants nothing, and its opener drives the video button.</summary>
public partial class PopupCoin : BasePopup
{
    public const string DefaultTitle = "報酬獲得";

    /// <summary>
    /// Read at each press, so the opener can set or replace it after the popup has been created.
    /// </summary>
    public Action? OnClickedAdBonusButton { get; set; }

    /// <summary>The least time between two presses of the video button, in seconds.</summary>
    public float InputInterval => 0.5f;

    /// <summary>
    /// The value is an object because its form depends on the type: most are read as an int, while
    /// AttackCoin is parsed from its text as a BigInteger.
    /// </summary>
    public void Init(RewardType type, object rewardValue, bool withoutSe = false)
    {
        RefreshBonusText(0);
        if (!withoutSe)
            PlaySe(type);
        var isSkin = type is RewardType.Skin or RewardType.SkinRandom;
        // SkinRandom is drawn as the plain skin whose id it carries.
        _rewardThumb.InitWithMode(isSkin ? RewardType.Skin : type, rewardValue, RewardThumbMode.OthersWithoutCount);
        // With HasParam the value selects what the title names, so it is not shown as an amount; a
        // type without a unit gets no amount either.
        if (!type.HasParam() && !string.IsNullOrEmpty(type.Unit()))
            _rewardThumb.SetAmount(rewardValue.ToInt());
        _blueBg.SetActive(isSkin);
        _Description.Text = Describe(type, rewardValue);
    }

    public void InitWithForceDesc(RewardType type, object rewardValue, string forceDesc, bool withoutSe = false)
    {
        Init(type, rewardValue, withoutSe);
        _Description.Text = forceDesc;
    }

    public void InitWithAdditionalDesc(RewardType type, object rewardValue, string addDesc)
    {
        Init(type, rewardValue);
        _Description.Text += $"\n{addDesc}";
    }

    public void InitCoin() => _rewardThumb.InitWithMode(RewardType.Coin, 0, RewardThumbMode.OthersWithoutCount);

    /// <summary>
    /// Fills the popup without the plain Init. An empty desc falls back to the stored wording, in
    /// which the amount replaces its mark; a given desc is shown as it stands.
    /// </summary>
    public virtual void InitShareBonus(string title, int amount, string desc)
    {
        _Title.Text = title;
        RefreshBonusText(0);
        InitCoin();
        _Description.Text = string.IsNullOrEmpty(desc) ? MasterDatas.GetWord("get_coin_popup_desc").Replace("{amount}", $"{amount}") : desc;
        PlaySe(RewardType.Coin);
    }

    /// <summary>
    /// A factor of 0 or 1 adds nothing, so the line appears from 2 up, and passing 0 hides it.
    /// </summary>
    public void RefreshBonusText(int bonus) => _textBonus.SetActive(bonus > 1);

    public void PlaySe(RewardType type) =>
        GAM.I?.PlaySeAsync(type == RewardType.Coin ? "se_get_coin" : "se_get_item", cancellationToken: Lifetime).Forget();

    public void ActivateAdBonusButtonMultiply(RewardType type, int rate) => ActivateAdBonusButtonWithParams(type, rate, isMultiply: true);

    /// <summary>
    /// With isMultiply the rate is a factor, and 1 or less hides the row; otherwise it is an added
    /// amount. A rate of 3 thus reads 3倍 or +3. A type without a video bonus leaves the row as it
    /// was, which is hidden on a new popup.
    /// </summary>
    public void ActivateAdBonusButtonWithParams(RewardType type, int rate, bool isMultiply)
    {
        if (isMultiply && rate <= 1)
        {
            _adBonusButtonWrapper.Active = false;
        }
        else if (HasVideoBonus(type))
        {
            ShowAdBonusButton(isUsable: true);
            _adBonusButton.Label!.Text = isMultiply
                ? $"報酬獲得<color=#ffff00><size=46>{rate}</size></color>倍!"
                : $"報酬獲得<color=#ffff00><size=46>+{rate}</size></color>";
        }
    }

    /// <summary>
    /// The button stays in sight under its cover instead of vanishing.
    /// </summary>
    public void DisableAdBonusButton() => ShowAdBonusButton(isUsable: false);

    protected override void OnCreate()
    {
        base.OnCreate();
        // The interval is held in seconds but passed in milliseconds: 0.5 becomes 500.
        _adBonusButton.OnClickAsObservableWithSE((int)(InputInterval * 1000)).Subscribe(_ => OnClickedAdBonusButton?.Invoke()).AddTo(this);
        // As the button does, since many openers go on only from its event.
        _bgButton.OnClick.RefreshListenerWithSE(() => OkEvent?.Invoke());
    }

    private static bool HasVideoBonus(RewardType type) => type
        is RewardType.Coin or RewardType.Ball or RewardType.TowerTicket or RewardType.Gem or RewardType.TowerDailyPiece
        or RewardType.GatherToken;

    /// <summary>
    /// Arms are tried from the top, so the last two take what the named types leave over. The
    /// AttackTimeBonus arm goes by the numeric order of RewardType: a member placed between its two
    /// ends joins it. The SkinRandom guard serves to name the skin for its sentence.
    /// </summary>
    private static string Describe(RewardType type, object value) => type switch
    {
        RewardType.Skin or RewardType.Pet => $"{RewardSentenceUtil.Title(type, value.ToInt())} を入手しました",
        RewardType.Word => "新しいワードを入手",
        RewardType.Virus or RewardType.BattlePass or RewardType.WolfPass or RewardType.ExpressTowerTicket or RewardType.PremiumAttackPass
            or (>= RewardType.AttackTimeBonus_Coin and <= RewardType.AttackTimeBonus_Speed) =>
            $"{RewardSentenceUtil.Title(type)}を\n獲得しました",
        RewardType.SkinRandom when SkinService.GetSkin(value.ToInt()) is var skin => $"ランダムなスキン\n☆{skin.Rarity} {skin.Name}",
        RewardType.AttackCoin => $"{RewardSentenceUtil.Title(type)}を {BigInteger.Parse($"{value}").ToReadableString()} 獲得しました",
        RewardType.Hazure => "なにも手に入りませんでした",
        _ when type.HasParam() => $"{RewardSentenceUtil.Title(type, value.ToInt())}を獲得しました",
        _ => $"{RewardSentenceUtil.Title(type)}を {value}{type.Unit()} 獲得しました",
    };

    private void ShowAdBonusButton(bool isUsable)
    {
        _adBonusButtonWrapper.Active = true;
        _adBonusButton.Interactable = isUsable;
        _adBonusButtonShaddow.Active = !isUsable;
    }
}
