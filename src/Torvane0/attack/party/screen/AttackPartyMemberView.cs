namespace Torvane0.Attack.Main.Party;

/// <summary>One slot of the party: a monster on its stand, an empty stand, or what would unlock it.</summary>
public sealed partial class AttackPartyMemberView : Component
{
    private AttackBlueDTO _attackBlueDto = new();
    private string? _currentThumbnailPath;
    private int _slotNumber;

    public Action<int, AttackBlueDTO>? OnSelect { get; set; }

    public bool IsUnlocked { get; private set; }

    public bool IsEmpty => _attackBlueDto.IsEmpty;

    public void SetUp(int slotNumber, AttackBlueDTO dto, bool isUnlocked, string slotUnlockConditionDescription)
    {
        (_slotNumber, _attackBlueDto, IsUnlocked) = (slotNumber, dto, isUnlocked);
        var (isLeader, isOpen) = (slotNumber == 1, isUnlocked || !IsEmpty);
        _selectButton.Interactable = isUnlocked;
        _leaderIcon.SetActive(isLeader);
        Show(_numberText, !isLeader, $"{slotNumber}");
        _emptyIcon.SetActive(IsEmpty && isUnlocked);
        _standImage.SetTextureByPath(
            ResourcesData.AttackPartyPath
            + (!isOpen ? "Attack_Party_base_icon" : isLeader ? "Attack_Party_base_leader" : "Attack_Party_base_normal"));
        SetEnemyImageAsync(dto.SkinEntity).Forget();
        _starsRoot.Show(dto.SkinEntity?.Rarity ?? 0);
        Show(_levelText, !IsEmpty, $"Lv.{dto.CurrentLevel}");
        Show(_slotUnlockConditionText, !isOpen, slotUnlockConditionDescription);
        SetChangeIconActive(false);
    }

    public void SetChangeIconActive(bool isActive) => _changeIcon.SetActive(isActive);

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
        if (skin is null || SkinService.ThumbnailPath(skin) == _currentThumbnailPath)
            return;

        _currentThumbnailPath = SkinService.ThumbnailPath(skin);
        if (DebugService.Attack.CanShowSpritePartyMember)
            _enemyImage.Sprite = (await skin.GetSpriteArray(_enemyImage.Node)).FilterWalks(Direction.Down).FirstOrDefault();
        else
            await _enemyImage.SetTextureByPathAddressablesAsync(_enemyImage.Node, _currentThumbnailPath);
    }
}
