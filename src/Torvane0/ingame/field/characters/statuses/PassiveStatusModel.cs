namespace Torvane0.Ingame;

/// <summary>The timed statuses of one character.</summary>
public sealed class PassiveStatusModel
{
    /// <summary>Every kind but <see cref="PassiveStatusType.None"/>, in order.</summary>
    public static readonly PassiveStatusType[] Kinds = Enum.GetValues<PassiveStatusType>()[1..];

    private readonly EffectiveStatus[] _statuses = Array.ConvertAll(Kinds, kind => new EffectiveStatus(kind, kind.EffectTime()));

    public static bool IsKind(PassiveStatusType type) => (uint)(type - 1) < Kinds.Length;

    /// <summary>Adds the pet's bonus to each full duration. What is already running keeps its remaining time.</summary>
    public void Refresh(int petId, int petLv)
    {
        foreach (var status in _statuses)
            status.TimeLimit = status.Type.EffectTime() + PetService.GetAdditionalTreasureTime(petId, petLv, status.Type);
    }

    public EffectiveStatus Status(PassiveStatusType type) => _statuses[(int)type - 1];

    public bool HasStatus(PassiveStatusType type) => IsKind(type) && Status(type).IsActive;

    public bool HasAnyStatus() => Array.Exists(_statuses, static status => status.IsActive);

    public float GetRate(PassiveStatusType type) => Status(type).RemainTimeRate;

    /// <summary>Starts it at its full time, also when it is running.</summary>
    public void Activate(PassiveStatusType type) => Status(type).Activate();

    public void Deactivate(PassiveStatusType type) => Status(type).Deactivate();

    public void ActivateIfWaiting(PassiveStatusType type) => Status(type).ActivateWithDelay();

    /// <summary>Takes a second off, for each struggle of a captured player.</summary>
    public void Progress(PassiveStatusType type) => Status(type).RemainTime--;

    public void UpdateRemainTime()
    {
        foreach (var status in _statuses)
            status.UpdateMe();
    }

    public List<EffectiveStatus> ActiveStatuses() => [.. _statuses.Where(status => status.IsActive)];

    public List<PassiveStatusType> ActiveStatusTypes() => [.. Kinds.Where(HasStatus)];

    /// <summary>The active kind after this one, wrapping round; the first when this one is not active.</summary>
    public PassiveStatusType NextActiveStatus(PassiveStatusType type)
    {
        int start = HasStatus(type) ? (int)type : 0;
        for (int i = 0; i < _statuses.Length; i++)
        {
            if (_statuses[(start + i) % _statuses.Length] is { IsActive: true } next)
                return next.Type;
        }

        return PassiveStatusType.None;
    }

    /// <summary>The countdown of one kind.</summary>
    public sealed class EffectiveStatus(PassiveStatusType type, float timeLimit)
    {
        private bool _waitUntilDelayCall;

        public PassiveStatusType Type => type;
        public float TimeLimit { get; set; } = timeLimit;
        public float RemainTime { get; set; }

        public bool IsActive => RemainTime > 0;
        public float RemainTimeRate => RemainTime / TimeLimit;

        public void Activate() => (RemainTime, _waitUntilDelayCall) = (TimeLimit, type.IsDelayCallStatus());

        /// <summary>Lets a held countdown run.</summary>
        public void ActivateWithDelay() => _waitUntilDelayCall = false;

        public void Deactivate() => RemainTime = -1;

        public void UpdateMe()
        {
            if (IsActive && !_waitUntilDelayCall)
                RemainTime -= Time.Delta;
        }
    }
}
