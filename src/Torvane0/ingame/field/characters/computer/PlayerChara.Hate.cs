using System.Runtime.InteropServices;

namespace Torvane0.Ingame;

// A monster's hate for a human is set when the chase begins and runs down; through its last seconds that human is left alone.
partial class PlayerChara
{
    /// <summary>By the monster's player id.</summary>
    public Dictionary<string, float> DicEnemyHates { get; } = [];

    public float GetHate(string enemyPlayerId) => DicEnemyHates.GetValueOrDefault(enemyPlayerId);

    public void SetHate(string enemyPlayerId, float value) => DicEnemyHates[enemyPlayerId] = value;

    public void AddHate(float value)
    {
        if (IsDead || PastTimeWillLogout > 0)
            return;

        foreach (var (enemy, _) in DicEnemyHates)
            CollectionsMarshal.GetValueRefOrNullRef(DicEnemyHates, enemy) += value;
        if (DebugService.MapGimmick.IsShowEnemyHate)
            CharaName = $"({string.Join(',', DicEnemyHates.Values)})";
    }
}
