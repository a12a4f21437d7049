/*
 * Decides which type of box comes next and dresses the box for its type. DrawNextType rolls when a
 * box is opened, and the result waits in the box until Close applies it. ChangeToSpecialBox and
 * ChangeToNormal choose the word and the pictures, and both end in Become, which sets type, text
 * and sprites together.
 */
namespace Torvane0.Ingame.Gimmick;

partial class TreasureBox
{
    /// <summary>Only the opener draws; the others learn the type with the opening.</summary>
    public static Type DrawNextType()
    {
        if (Field is null || !IngameService.HasCompletedCountDown)
            return Type.Normal;

        var forced = DebugService.Treasure;
        if (IngameService.CurMapEntity.IsTobrik())
        {
            // The order matters: the second kind is rolled only if the first fails, and the
            // present box only if both do.
            if (DrawsTobrik(forced.IsForceTobrik, "rate_change_tobrikbox_from_treasure", "treasure_tobrik_box"))
                return Type.TobrikBox;
            if (DrawsTobrik(forced.IsForceTobrik2, "rate_change_tobrikbox2_from_treasure", "treasure_tobrik2_box"))
                return Type.TobrikBox2;
        }

        var isPresent = MasterDatas.IsUnlock("treasure_present_box") && IngameService.IsEnablePresentBoxAppeard
            && (forced.IsForcePresentBox || Wins("rate_change_presentbox_from_treasure"));
        return isPresent ? Type.PresentBox : Type.Normal;
    }

    public void ChangeToSpecialBox(Type boxType)
    {
        // The open picture is the closed one's name plus "_open", so a new picture must keep that
        // pattern. A drawn Normal also comes through here and takes the last arm.
        var (word, picture) = boxType switch
        {
            Type.PresentBox => ("opening_presentbox", "gimmick_present"),
            Type.TobrikBox => ("opening_tobrikbox", "gimmick_present_tobrik"),
            Type.TobrikBox2 => ("opening_tobrikbox2", "gimmick_present_tobrik2"),
            _ => ("opening_treasure", IngameService.CurOfflineMapType.IsExBoss() ? "gimmick_treasure_gold" : "gimmick_treasure"),
        };
        Become(boxType, word, picture, picture + "_open");
    }

    public void ChangeToNormal()
    {
        // The first match wins, so the two Ex maps keep their look even in a race or in dot mode,
        // and a race comes before dot mode.
        var (closed, open) = IngameService.CurOfflineMapType switch
        {
            OfflineMapType.ExNormal => ("gimmick_treasure_gold", "gimmick_treasure_gold_open"),
            OfflineMapType.ExEx => ("gimmick_treasure_exex_close", "gimmick_treasure_exex_open"),
            _ when _isRaceNow => ("race_treasure_close", "race_treasure_open"),
            _ when IngameService.IsDotMode => ("gimmick_treasure_april", "gimmick_treasure_open_april"),
            _ => ("gimmick_treasure", "gimmick_treasure_open"),
        };
        Become(Type.Normal, "opening_treasure", closed, open);
    }

    /// <summary>
    /// The comparison is strict: a rate of 0.2 wins against a roll of 0.15 and loses against 0.2.
    /// </summary>
    private static bool Wins(string rateKey) => MasterDatas.GetParam(rateKey) > Rng.Value;

    /// <summary>
    /// Forcing skips only the roll. The unlock and the limit still hold, and the limit is shared by
    /// all listed players: at a limit of 3, counts of 1 and 1 allow another box, while 2 and 1 do
    /// not.
    /// </summary>
    private static bool DrawsTobrik(bool isForced, string rateKey, string unlock) =>
        (isForced || Wins(rateKey)) && MasterDatas.IsUnlock(unlock)
        && MasterDatas.GetParam("limit_number_tobrik_treasure")
            > IngameCharaService.IngamePlayerInfoList.Sum(info => info.TobrikBoxAppearCount);

    private void Become(Type type, string word, string closed, string open)
    {
        CurType = type;
        ProgressText = MasterDatas.GetWord(word) ?? "";
        _closeSprite.Sprite = GimmickArt.Load(closed);
        _openSprite.Sprite = GimmickArt.Load(open);
    }
}
