/*
 * Shows one party slot and reports taps with its number and unit. SetUp stores the slot's state
 * and redraws every part from it; SetMemberChangeMode then only toggles the swap and plus icons,
 * relying on that stored state. The picture loads asynchronously, and its path is remembered to
 * avoid loading it twice in a row.
 */
namespace Torvane0.Attack.Main.Party;

/// <summary>One slot of the party: a monster on its stand, an empty stand, or what would unlock it.</summary>
public sealed partial class AttackPartyMemberView : Component
{
    /// <summary>
    /// Starts as an empty DTO, so IsEmpty and a tap work before the first SetUp.
    /// </summary>
    private AttackBlueDTO _attackBlueDto = new();
    /// <summary>
    /// The path last asked for, kept even while the picture is hidden.
    /// </summary>
    private string? _currentThumbnailPath;
    private int _slotNumber;

    public Action<int, AttackBlueDTO>? OnSelect { get; set; }

    public bool IsUnlocked { get; private set; }

    public bool IsEmpty => _attackBlueDto.IsEmpty;

    public void SetUp(
        int slotNumber, AttackBlueDTO dto, bool isLeader, bool isEmpty, bool isUnlocked, string slotUnlockConditionDescription)
    {
        (_slotNumber, _attackBlueDto, IsUnlocked) = (slotNumber, dto, isUnlocked);
        // A locked slot can't be tapped, whether or not it holds a unit.
        _selectButton.Interactable = isUnlocked;
        SetLeaderIconActive(isLeader);
        SetNumberText(slotNumber, !isLeader);
        // A slot that holds a unit gets a normal stand even when locked; the base icon is for one
        // both locked and empty.
        SetStandImage(isUnlocked || !isEmpty, isLeader);
        SetEnemyImageAsync(dto.SkinEntity).Forget();
        RefreshRarityStars(dto.SkinEntity);
        SetRarityStarsActive(dto.SkinEntity is not null);
        SetLevelText(!isEmpty, dto.CurrentLevel);
        SetSlotUnlockConditionText(isEmpty && !isUnlocked, slotUnlockConditionDescription);
        // Every SetUp clears the change icons, so change mode must be set again after it if it is
        // to go on.
        SetMemberChangeMode(false);
    }

    /// <summary>Only while a monster is picked that may leave its slot does a tap on an empty one do anything.</summary>
    public void SetMemberChangeMode(bool isOn, bool canFillEmpty = true)
    {
        // A filled slot offers a swap and an empty one a plus, never both. An empty slot that is
        // locked, or that the picked unit may not fill, shows neither.
        _changeIcon.SetActive(isOn && !IsEmpty);
        _emptyIcon.SetActive(isOn && canFillEmpty && IsEmpty && IsUnlocked);
    }

    public void SetLeaderIconActive(bool isActive) => _leaderIcon.SetActive(isActive);

    public void SetRarityStarsActive(bool isActive) => _starsRoot.SetActive(isActive);

    public void RefreshRarityStars(SkinEntity? skin) => _starsRoot.Show(skin?.Rarity ?? 0);

    public void SetNumberText(int number, bool isActive) => Show(_numberText, isActive, $"{number}");

    public void SetLevelText(bool isActive, int level) => Show(_levelText, isActive, $"Lv.{level}");

    public void SetSlotUnlockConditionText(bool isActive, string description) => Show(_slotUnlockConditionText, isActive, description);

    /// <summary>
    /// The lock is checked before the leader, so a locked slot gets the base icon in either case.
    /// </summary>
    public void SetStandImage(bool isUnlocked, bool isLeader) => _standImage.SetTextureByPath(
        ResourcesData.AttackPartyPath
        + (!isUnlocked ? "Attack_Party_base_icon" : isLeader ? "Attack_Party_base_leader" : "Attack_Party_base_normal"));

    /// <summary>
    /// Reads the number and unit at the tap, so one subscription serves each later SetUp.
    /// </summary>
    protected override void OnCreate() =>
        _selectButton.OnClickAsObservableWithSE().Subscribe(_ => OnSelect?.Invoke(_slotNumber, _attackBlueDto)).AddTo(this);

    private static void Show(Label label, bool isActive, string text)
    {
        label.Text = text;
        label.SetActive(isActive);
    }

    private async Task SetEnemyImageAsync(SkinEntity? skin)
    {
        _enemyImage.SetActive(skin is not null);
        // An empty slot just hides its picture. If the same unit comes back, the path matches and
        // the picture already there is shown without loading.
        if (skin is null || SkinService.ThumbnailPath(skin) == _currentThumbnailPath)
            return;

        // Stored before the wait, so a second SetUp for the same unit during loading doesn't start
        // another load.
        _currentThumbnailPath = SkinService.ThumbnailPath(skin);
        // The debug setting picks the source: the first walking sprite that faces down, or null if
        // there is none, instead of the thumbnail.
        if (DebugService.Attack.CanShowSpritePartyMember)
            _enemyImage.Sprite = (await skin.GetSpriteArray(_enemyImage.Node)).FilterWalks(Direction.Down).FirstOrDefault();
        else
            await _enemyImage.SetTextureByPathAddressablesAsync(_enemyImage.Node, _currentThumbnailPath);
    }
}
