namespace Torvane0.Core;

/// <summary>
/// The switches that the debug menus change at run time. In a production build each keeps the value under which play is normal.
/// </summary>
public static partial class DebugService
{
    private const int FullMatchPlayers = 100;
    private const int EditorRankingDelayMilliseconds = 5000;

    public static Dictionary<string, float> ParameterOverwrites { get; set; } = [];
    public static bool CanShowFPS { get; set; } = !ApplicationExtension.IsPrd;
    public static bool CanUpdateDirectionByGrid { get; set; } = true;
    public static bool CanSkipShowResourceLoadErrorAlert { get; set; } = ApplicationExtension.IsEditor;

    /// <summary>Sets the switches that follow from the build flags.</summary>
    public static void Init()
    {
        var isEditor = ApplicationExtension.IsEditor;
        Ad.IsForceFailedVideo = isEditor;
        Ad.IsForceFailedMaxAd = isEditor;
        Ad.CanSkipInterstitialAd = isEditor;
        Ad.CanSpeedUpRectangleAd = isEditor;
        Ad.CanShowDummyInterstitialAdSpare = !isEditor && !ApplicationExtension.IsPrd;
        Challenge.CanShowHidden = isEditor;
        Ingame.TotalPlayerCount = FullMatchPlayers;
        Ingame.CanSpeedUpCountDown = isEditor;
        Ingame.CanSkipTowerInitialDescription = isEditor;
        Ingame.BlueAppearTimes = [];
        Quiz.CanShowCorrectAnswerMarker = isEditor;
        Quiz.CanTouchQuestionCell = isEditor;
        Jump.CanScoreUp = isEditor;
        Network.WaitMilliSecondsForConnectRanking = isEditor ? EditorRankingDelayMilliseconds : 0;
        Attack.CanShowTotalAttackPowerDetail = isEditor;
        Attack.CanShowDropCoinAmount = isEditor;
        Attack.CanEnhanceSpeedy = isEditor;
        Attack.CanShowCriticalDamageDetail = isEditor;

        var isDev = ApplicationExtension.IsDev;
        Gacha.CanPlayEffectQuarrowind = isDev;
        Skin.CanShowColab = isDev;
        Skin.CanHideCantUseGatiBlue = isDev;
        Challenge.CanShowTaskType = isDev;
        Challenge.CanShowDebugPlus = isDev;
        Attack.CanShowSpritePartyMember = isDev;
    }

    /// <summary>Reports a fault to the developers: the player sees nothing, the log gets an error.</summary>
    public static void ShowDebugPop(string title, string description) =>
        GlobalEventDispatcher.Invoke(DispatchEventType.ShowDebugPop, title, description);

    public static class Test
    {
        public static bool IsEditNow => false;
    }

    public static class MasterData
    {
        /// <summary>Keeps master rows whose term has ended. The only switch that survives a restart.</summary>
        public static bool IsIncludePastEndDate
        {
            get => Preferences.GetInt(nameof(IsIncludePastEndDate), 0) == 1;
            set
            {
                Preferences.SetInt(nameof(IsIncludePastEndDate), value ? 1 : 0);
                Preferences.Save();
            }
        }
    }
}
