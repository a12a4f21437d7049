/*
 * Keeps the particle effects hanging on a character in step with its state. RefreshAttachments
 * asks each slot's rule for a template, and SetAura compares the answer with the entry in _auras,
 * so a repeated refresh creates nothing new while the state stays the same. RefreshStatusParticles
 * then places and shows the whole list. RefreshSortOrder walks that same list to keep the effects
 * in front of the body.
 */
namespace Torvane0.Ingame;

// Each effect has a slot, and a rule that says which template belongs there now.
partial class PlayerChara
{
    /// <summary>
    /// Stands for an empty slot: SetAura clears the slot on it and instantiates nothing.
    /// </summary>
    private const PrefabsType NoEffect = PrefabsType.End;

    private readonly List<(AuraSlot Slot, PrefabsType Type, Aura Effect)> _auras = [];
    /// <summary>
    /// Null until the local player's aura is first needed; after that GetAuraType reuses the value.
    /// </summary>
    private AuraType? _myRankingAuraType;

    private enum AuraSlot { Ranking, BlueKey, SkinChange, DeadItem, SpeedUp, Confusion, SpeedDown }

    public AuraType GetAuraType()
    {
        if (IsNPC || IsDead || Mode == VorgelGameMode.Wolf || DebugService.IsSkipAura || !MWResourceCommon.DownloadCompleted)
            return AuraType.None;

        // For other players the value comes from their network owner, and a missing view or owner
        // gives 0.
        return IsBlueTeam ? IsInfection ? AuraType.Infection : AuraType.None
            : IsMe ? _myRankingAuraType ??= IngameService.AuraType
            : (AuraType)(MyPhotonView?.Owner?.GetAuraType() ?? 0);
    }

    private void RefreshAttachments()
    {
        RefreshAura();
        RefreshBlueKeyCompleteAura();
        RefreshAuraSkinChange();
        RefreshAuraDeadItem();
        // Has to follow the four calls above, because its loop also positions and shows the
        // effects they have just created.
        RefreshStatusParticles();
        _pet?.RefreshVisible(this);
    }

    private void RefreshAura() => SetAura(AuraSlot.Ranking, RankingEffect());

    private void RefreshBlueKeyCompleteAura() => SetAura(AuraSlot.BlueKey, HasAllBlueKeys() ? PrefabsType.auraBlueKey : NoEffect);

    private void RefreshAuraSkinChange() => SetAura(AuraSlot.SkinChange, CanSparkle() ? SparkleEffect() : NoEffect);

    private void RefreshAuraDeadItem() => SetAura(AuraSlot.DeadItem, HasDeadItem() ? PrefabsType.ParticleGritterHuman : NoEffect);

    private void RefreshStatusParticles()
    {
        SetAura(AuraSlot.SpeedUp, StatusEffect(PassiveStatusType.SpeedUp));
        SetAura(AuraSlot.Confusion, StatusEffect(PassiveStatusType.Confusion));
        SetAura(AuraSlot.SpeedDown, StatusEffect(PassiveStatusType.SpeedDown));

        foreach (var (_, _, effect) in _auras)
        {
            effect.Node.LocalPosition = new Vector3(Skin.SkinSize.ObtainIngmeXPos(Build), 0.5f, 0);
            effect.SetActive(IsVisible);
        }
    }

    private PrefabsType RankingEffect() => GetAuraType() switch
    {
        AuraType.Gold => PrefabsType.aura01,
        AuraType.Silver => PrefabsType.aura02,
        AuraType.Bronze => PrefabsType.aura03,
        AuraType.Infection => PrefabsType.aura04,
        _ => NoEffect,
    };

    private PrefabsType SparkleEffect() => Skin.SkinSize switch
    {
        SkinSize.S => PrefabsType.ParticleSkinChangeIngameSsize,
        SkinSize.M => PrefabsType.ParticleSkinChangeIngameMsize,
        SkinSize.L => PrefabsType.ParticleSkinChangeIngameLsize,
        _ => NoEffect,
    };

    private PrefabsType StatusEffect(PassiveStatusType type) =>
        !IsDead && PassiveStatus.HasStatus(type) ? type.ParticlePrefabType() : NoEffect;

    private bool HasAllBlueKeys() => IsHumanTeam && !IsDead && BlueKeyCount >= MasterDatas.GetParam("open_blue_key_box_num");

    /// <summary>
    /// The one rule here that needs a dead character; the others clear their slot on death or
    /// ignore it.
    /// </summary>
    private bool HasDeadItem() => IsHumanTeam && IsDead && DeadItem.Type != TreasureType.None && !Mode.IsRace();

    private bool CanSparkle() => IsOtherPlayersHuman && !IsDead && !IsRiding && MWResourceCommon.DownloadCompleted
        && (IsMe ? SkinService.CanShowKirakira(SkinId) : MyPhotonView?.Owner?.GetIsSkinChange() == true);

    private void SetAura(AuraSlot slot, PrefabsType type)
    {
        for (int i = 0; i < _auras.Count; i++)
        {
            if (_auras[i].Slot != slot)
                continue;
            if (_auras[i].Type == type)
                return;

            // A gold player who dies goes from aura01 to NoEffect: the old effect is destroyed
            // here and nothing is added below. A slot holds one entry at most, so the index that
            // RemoveAt makes the loop skip cannot be a second match.
            _auras[i].Effect.Node.Destroy();
            _auras.RemoveAt(i);
        }

        // If no effect could be made, no entry is stored, and the next refresh tries again.
        if (type != NoEffect && type.InstantiateThis<Aura>(Node) is { } effect)
            _auras.Add((slot, type, effect));
    }
}
