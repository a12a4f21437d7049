/*
 * Supplies path segments through the text of its values, as when DirectoryType.Prefabs is
 * interpolated into a template path as "Prefabs", so renaming a value changes the paths built from
 * it, while its number plays no part there.
 */
namespace Torvane0.Common.Enum;

/// <summary>Resource folders, by the names of the values.</summary>
public enum DirectoryType
{
    Prefabs, Textures, Map, Ingame, Outgame, Gimmick, Race, GP, Debug, Common, Wolf, Tower, MWDebugMenu, Popup, Tutorial, Header,
    Aura, Banner, Challenge, Home, Menu, MaskList, Pet, QuestSelect, Setting, EmotionWord, TowerDaily, Ranking, RankingDetail,
    LoginBonus, MatchRoom, GachaResult, AodamaGacha, TowerSelect, BluePass, LoginBonusDaily, Gacha, GachaTop, SkinShop,
    AodamaGachaResult, Pack, StartCountDown, Result, Win, Lose, TreasureTower, Gather, PopupGachaAppeal, Stamp, Event, Jyanken,
    Run, Footer, Attack, Infinite, Lottery, Jump, Bingo, Quiz, HighLow, Scratch,
}
