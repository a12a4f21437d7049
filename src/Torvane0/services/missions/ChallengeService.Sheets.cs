/*
 * Sorts mission sheets into kinds by comparing their titles with fixed texts, and by attack_type
 * for the attack mode. The predicates serve as filters over OpenSheets, here and in the daily
 * reset. HasOverAttackBeginner instead weighs the player's own start date and receipts.
 */
using System.Diagnostics.CodeAnalysis;

namespace Torvane0.Database.Service;

// The kinds of sheet, which their titles decide.
partial class ChallengeService
{
    /// <summary>
    /// These must equal the master data's titles exactly. A sheet whose title matches none of them
    /// counts as special if its attack_type is None.
    /// </summary>
    public const string DailyTitle = "デイリー";
    public const string SeasonTitle = "シーズンランク";
    public const string TotalTitle = "累計";
    public const string BeginnerTitle = "初心者ミッション";

    /// <summary>
    /// A null sheet has a null title and so gives false; true therefore promises the compiler a
    /// non-null sheet.
    /// </summary>
    public static bool IsDaily([NotNullWhen(true)] ChallengeEntity? sheet) => sheet?.Title == DailyTitle;

    public static bool IsSeason([NotNullWhen(true)] ChallengeEntity? sheet) => sheet?.Title == SeasonTitle;

    public static bool IsTotal([NotNullWhen(true)] ChallengeEntity? sheet) => sheet?.Title == TotalTitle;

    public static bool IsBeginner([NotNullWhen(true)] ChallengeEntity? sheet) => sheet?.Title == BeginnerTitle;

    public static bool IsSpecial([NotNullWhen(true)] ChallengeEntity? sheet) =>
        sheet is { attack_type: (int)ChallengeAttackType.None, Title: not (DailyTitle or SeasonTitle or TotalTitle or BeginnerTitle) };

    /// <summary>The season's sheet (a blank one between seasons) and the open special sheets, highest priority first.</summary>
    public static ChallengeEntity[] GetCurrentSeasons() =>
        [.. OpenSheets().Where(IsSpecial).Prepend(OpenSheets().GetMaxPriority(IsSeason)).OrderByDescending(sheet => sheet.priority_order)];

    /// <summary>
    /// Both ends of the range count, and the comparison relies on the enum's days being in numeric
    /// order.
    /// </summary>
    public static ChallengeEntity[] GetAttackBeginners() => [.. OpenSheets().Where(sheet =>
        (ChallengeAttackType)sheet.attack_type is >= ChallengeAttackType.BeginnerDay1 and <= ChallengeAttackType.BeginnerDay7)];

    /// <summary>Whether the attack mode's beginner missions have run out or are all received.</summary>
    public static bool HasOverAttackBeginner()
    {
        // Without an attack row there is no start date to count from, so the missions count as
        // over.
        if (PlayerDatas.List<PlayerAttackEntity>() is not [var attack, ..])
            return true;

        // The starting day is itself day one, hence the minus one: a span of 7 days from the 1st
        // ends on the 7th.
        var lastDay = MWUtil.Time.GetDateTime(attack.LastMainTutorialShownAt).AddDays(Constraint.AttackBeginnerDays - 1);
        // Sheets are not filtered by their open term here. All is true for an empty sequence, so
        // having no such missions also counts as over.
        return MWUtil.Time.GetNowDateTime() > MWUtil.Time.GetNext15H(lastDay) || MasterDatas.List<ChallengeEntity>()
            .Where(sheet => sheet.attack_type > (int)ChallengeAttackType.Daily)
            .SelectMany(sheet => GetDetailsByChallengeList(sheet))
            .All(IsReceived);
    }

    private static List<ChallengeEntity> OpenSheets() => MasterDatas.List<ChallengeEntity>().FindAll(MasterDatas.IsUnlock);
}
