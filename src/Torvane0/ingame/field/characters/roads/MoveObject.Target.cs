/*
 * Picks whom a monster hunts next. GetNextTargetPlayer walks the field's survivors once, drops
 * those CanChase rejects, and sorts the rest into two candidates: the nearest, and one set aside
 * because of its hate for this monster. Two flags worked out first from map and mode decide
 * whether a last survivor is hunted, how long a survivor is set aside, and whether the set-aside
 * one may be returned.
 */
namespace Torvane0.Ingame.Gimmick;

partial class MoveObject
{
    private const int FewSurvivors = 5;

    /// <summary>On these maps a monster hunts the last human too, and never tires of one.</summary>
    private static bool IsSpecialMap =>
        IngameService.CurOfflineMapType.IsTower() || IngameService.CurOfflineMapType == OfflineMapType.Weekday
        || IngameService.CurrentGameMode == VorgelGameMode.DravikFive || IngameService.CurrentGameMode.IsRace();

    /// <summary>The nearest survivor, passing over those that this monster has chased for long enough while there is another.</summary>
    public PlayerChara? GetNextTargetPlayer()
    {
        bool isSpecial = IsSpecialMap;
        // Extra-boss maps are relentless but not special: the last human is hunted there, yet the
        // longer limit and the fallback below still apply.
        bool isRelentless = isSpecial || IngameService.CurOfflineMapType.IsExBoss();
        if (Field is not { IsExistsBlue: true, Survivors: var survivors } || (survivors.Count <= 1 && !isRelentless))
            return null;

        // On an ordinary map four survivors give four times IgnoreTime, five give it once.
        float limit = BlueEntity.IgnoreTime * (!isSpecial && survivors.Count < FewSurvivors ? 4 : 1);
        PlayerChara? nearest = null, spared = null;
        float nearestDistance = float.MaxValue;
        foreach (var survivor in survivors)
        {
            if (!CanChase(survivor, isRelentless))
                continue;

            float hate = survivor.GetHate(PlayerId);
            float distance = Vector2.DistanceSquared(survivor.AnchoredPosition, AnchoredPosition);
            // A hate of zero, or one that has reached the limit, competes by distance. The
            // set-aside slot is simply overwritten, so it holds the last such survivor in list
            // order, not the nearest.
            if (hate > 0 && hate < limit && survivor.PastTimeWillLogout < 0)
                spared = survivor;
            else if (distance <= nearestDistance)
                (nearest, nearestDistance) = (survivor, distance);
        }

        return isSpecial ? nearest : nearest ?? spared;
    }

    private static bool CanChase(PlayerChara survivor, bool isRelentless)
    {
        if (!survivor.IsAlive || survivor.IsHiddenInBox || (survivor.IsMe && IsPlayerSpared(isRelentless)))
            return false;

        // In a race only an unfinished runner with a place of 1 or lower qualifies; modes without
        // a rule here accept everyone.
        return IngameService.CurrentGameMode switch
        {
            VorgelGameMode.DravikFive => !survivor.IsDravikFiveEscaped,
            VorgelGameMode.Gati => !survivor.IsDead && !survivor.IsInfection,
            var mode => !mode.IsRace() || survivor is { RacePlace: <= 1, HasRaceGoaled: false },
        };
    }

    /// <summary>
    /// Being relentless overrides pamper mode only; a shown result or the debug switch still spares
    /// the local player.
    /// </summary>
    private static bool IsPlayerSpared(bool isRelentless) =>
        IngameService.IsResultShown || DebugService.MapGimmick.IsNotTargetedByEnemy || (IngameService.IsPamperModeNow && !isRelentless);
}
