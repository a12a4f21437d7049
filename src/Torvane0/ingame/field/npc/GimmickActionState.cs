namespace Torvane0.Ingame;

/// <summary>What a computer-driven human looks out for.</summary>
public enum GimmickFindType { None, Treasure, Locker, Key, All, VirusBox }

/// <summary>How far it has got with what it found.</summary>
public enum GimmickActionState
{
    None,
    FoundTreasure, ArrivedTreasure, OpeningTreasure, OpenedTreasure,
    FoundLocker, ArrivedLocker, HidingInLocker, ExitLocker,
    FoundCheckedObject, LookCheckedObject,
    FoundVirusBox, ArrivedVirusBox, OpeningVirusBox, OpenedVirusBox,
}
