namespace Torvane0.Outgame;

// TODO(attack): the layouts; a screen shows once it has its [Prefab]

/// <summary>The idle battle.</summary>
public sealed class AttackHomeScreen : OutgameBaseScreen;

/// <summary>The party of monsters that fights it.</summary>
public sealed class AttackPartyScreen : OutgameBaseScreen;

/// <summary>The dungeons.</summary>
public sealed class AttackQuestListScreen : OutgameBaseScreen;
