/*
 * Maps the player_info table to fields, where the name in each Column attribute, not the field
 * name, ties a field to its stored data. Many settings and one-time marks are ints that the bool
 * properties of this class wrap. Three id columns are filled on demand by OldPlayerId, NewPlayerId
 * and FixedRankingImageId, which also queue a save. Loading a row ends in OnLoaded, which marks
 * the entity as read from the database.
 */
namespace Torvane0.Database;

/// <summary>The player's profile: currencies, settings, ids and counters. Times are seconds of the game clock.</summary>
[Table("player_info", AutoIncrement = false)]
public sealed partial class PlayerEntity : CommonPlayerEntity
{
    [Column("app_version", Default = "'0.0.0'", Reserved = true)] public string? _AppVersion;
    /// <summary>
    /// The column default and the initializer differ: the column declares 0.0.0, while the field
    /// itself starts empty.
    /// </summary>
    [Column("old_app_version", Default = "'0.0.0'")] public string OldAppVersion = "";
    [Column("game_version", Reserved = true)] public int _Game0Version;
    /// <summary>
    /// Stored as area_version, although Game2Version to Game4Version have numbered columns; the
    /// column game_version belongs to _Game0Version.
    /// </summary>
    [Column("area_version")] public int Game1Version;
    [Column("event_area_version", Reserved = true)] public int _EventAreaVersion;
    [Column("max_ball_count", Reserved = true)] public int _MaxBallCount;
    [Column("exp")] public int Exp;
    [Column("cost", Reserved = true)] public int _Cost;
    [Column("stamina", Reserved = true)] public int _Stamina;
    [Column("coin")] public int Coin;
    [Column("gacha_ticket")] public int GachaTicket;
    [Column("last_take_stamina_at", Reserved = true)] public long _LastTakeStaminaAt;
    [Column("last_spawn_enemy_at", Reserved = true)] public long _LastSpawnEnemyAt;
    [Column("home_enemy_num", Reserved = true)] public int _HomeEnemyNum;
    [Column("login_days", Default = "-1", Reserved = true)] public int _LoginDays;
    [Column("last_login_day")] public int LastLoginDay;
    [Column("last_share_day")] public int LastShareDay;
    [Column("already_download_masterdata", Reserved = true)] public bool _AlreadyDownloadMasterdata;
    /// <summary>
    /// The default of 1 is declared on the column; the field has no initializer of its own. The
    /// same holds for SeVolume.
    /// </summary>
    [Column("bgm_volume", Default = "1")] public float BgmVolume;
    [Column("se_volume", Default = "1")] public float SeVolume;
    /// <summary>
    /// Holds a MainTutorialPhase value as an int, so comparing it with the enum needs a cast.
    /// </summary>
    [Column("main_tutorial_phase")] public int MainTutorialPhase;
    [Column("ball_tutorial_phase", Reserved = true)] public int _BallTutorialPhase;
    [Column("toppa_tutorial_phase", Reserved = true)] public int _ToppaTutorialPhase;
    [Column("collect_enemy_count", Reserved = true)] public int _CollectEnemyCount;
    [Column("enemy_pop_count", Reserved = true)] public int _EnemyPopCount;
    [Column("item_box_apper_count", Reserved = true)] public int _ItemBoxApperCount;
    [Column("today_play_time")] public int TodayPlayTime;
    [Column("play_time_get_flag", Reserved = true)] public int _PlayTimeGetFlag;
    /// <summary>
    /// Read and written as a bool through EnableReview, where only 1 counts as true.
    /// </summary>
    [Column("enable_review", Default = "1")] public int _enableReview;
    [Column("enable_noti", Default = "1")] public int _enableNoti;
    [Column("is_event_first", Default = "1", Reserved = true)] public bool _IsEventFirst;
    [Column("last_displayed_inst_ad_at", Reserved = true)] public long _LastDisplayedInstAdAt;
    [Column("last_displayed_full_screen_ad_at", Reserved = true)] public long _LastDisplayedInterstitialAdAt;
    [Column("table_sort_index", Reserved = true)] public int _TableSortIndex;
    [Column("player_name", Default = "ろべち")] public string PlayerName = "";
    /// <summary>
    /// Read it through OldPlayerId, which treats null, empty and "0" as not set and then stores a
    /// new UUID. Before PlayerDatas has initialised, that property returns a fresh UUID without
    /// storing it, so two early reads can differ.
    /// </summary>
    [Column("player_id")] public string _PlayerId = "";
    [Column("continuous_win_count")] public int ContinuousWinCount;
    [Column("skin_id", Default = "1")] public int SkinId;
    [Column("is_gamepad_visible", Default = "1")] public int _isGamePadVisible;
    [Column("current_resource_version", Default = "1")] public string CurrentResourceVersion = "";
    [Column("is_penalty", Reserved = true)] public bool _IsReadyToPenalty;
    [Column("last_displayed_gacha_appeal_at", Reserved = true)] public int _LastDisplayedGachaAppealAt;
    [Column("battle_join_count")] public int BattleJoinCount;
    [Column("last_movie_ad_watched_time")] public long LastMovieAdWatchedTime;
    /// <summary>
    /// FixedRankingImageId fills this on its first read when it is null, empty or "0"; reading the
    /// field directly can give such an unset value.
    /// </summary>
    [Column("ranking_image_id")] public string _RankingImageId = "";
    [Column("count_for_review")] public int CountForReview;
    [Column("is_first_review_completed")] public int _isFirstReviewCompleted;
    [Column("is_eventlog_visible", Default = "1")] public int _isEventLogVisible;
    [Column("last_displayed_install_campaign_pop_at")] public long LastDisplayedInstallCampaignPopAt;
    [Column("last_displayed_news_at")] public long LastDisplayedNewsAt;
    [Column("is_enable_vibration", Default = "1")] public int _isEnableVibration;
    [Column("current_isolated_file_version", Reserved = true)] public string? _CurrentIsolatedFileVersion;
    [Column("aura", Reserved = true)] public int _Aura;
    [Column("blue_ball")] public int BlueBall;
    /// <summary>
    /// Kept as text, so unlike the long time fields it can't be compared with the game clock
    /// without parsing.
    /// </summary>
    [Column("blue_ball_gacha_term_end")] public string BlueBallGachaTermEnd = "";
    /// <summary>
    /// Filled by NewPlayerId when unset. It copies _PlayerId if that has at least 32 characters; a
    /// 10-character id gets a new UUID here instead, and the two ids then differ.
    /// </summary>
    [Column("player_id_uuidv4")] public string _PlayerIdUUIDv4 = "";
    [Column("daily_challenge_next_reset_at")] public long DailyChallengeNextResetAt;
    /// <summary>
    /// IsInfection is the bool view of this column.
    /// </summary>
    [Column("has_virus")] public int HasVirus;
    [Column("has_first_zurezov_job_reward_compensated")] public int _hasFirstZurezovJobRewardCompensated;
    [Column("has_second_zurezov_progress_reward_compensated")] public int _hasSecondZurezovProgressRewardCompensated;
    [Column("has_shown_dot_skin_change")] public int _hasShownDotSkinChange;
    [Column("last_displayed_restore_ranking_at")] public long LastDisplayedRestoreRankingAt;
    [Column("cleard_tower_floor", Reserved = true)] public int _CleardTowerFloor1;
    [Column("cur_tower_param", Reserved = true)] public int _CurTowerParam1;
    [Column("cur_tower_ticket", Reserved = true)] public int _CurTowerTicket1;
    [Column("treasure_one_state", Reserved = true)] public int _DeprecatedTreasureOneState;
    [Column("treasure_two_state", Reserved = true)] public int _DeprecatedTreasureTwoState;
    [Column("treasure_three_state", Reserved = true)] public int _DeprecatedTreasureThreeState;
    [Column("last_started_treasure_search_interval_at", Reserved = true)] public long _DeprecatedLastStartedTreasureSearchIntervalAt;
    /// <summary>
    /// Starts as 0.0.0 through the initializer; the column declares no default.
    /// </summary>
    [Column("start_game_version")] public string StartGameVersion = "0.0.0";
    [Column("shown_skip_tutorial")] public int ShownSkipTutorial;
    [Column("max_cleard_tower_floor")] public int MaxCleardTowerFloor;
    [Column("skin_shop_id")] public int CurSkinShopId;
    /// <summary>
    /// An int behind HasQuellinFromExStage; the next field serves HasQuellinFromBlueKey in the same
    /// way, so the two sources are tracked separately.
    /// </summary>
    [Column("has_got_quellin_from_ex_stage")] public int HasGotQuellinFromExStage;
    [Column("has_got_quellin_from_blue_key")] public int HasGotQuellinFromBlueKey;
    [Column("cur_pet_id")] public int CurPetId;
    [Column("last_egg_got_at")] public long LastEggGotAt;
    [Column("last_egg_video_bonus_played_at")] public long LastEggVideoBonusPlayedAt;
    [Column("egg_video_bonus_count")] public int EggVideoBonusCount;
    [Column("pet_video_bonus_count")] public int PetVideoBonusCount;
    [Column("last_att_popup_showed_at")] public long LastAttPopupShowedAt;
    [Column("got_att_reward_id")] public int GotAttRewardId;
    [Column("best_weekday_treasure_count")] public int BestWeekdayTreasureCount;
    [Column("egg_fragment")] public int EggFragment;
    [Column("limited_golden_egg_purchased_count")] public int LimitedGoldenEggPurchasedCount;
    [Column("normal_golden_egg_purchased_count")] public int NormalGoldenEggPurchasedCount;
    [Column("normal_egg_purchased_count")] public int NormalEggPurchasedCount;
    [Column("dravik_five_play_count")] public int DravikFivePlayCount;
    [Column("gem")] public int Gem;
    [Column("app_federation_win_count")] public int AppFederationWinCount;
    [Column("gave_app_federation_reward")] public int GaveAppFederationReward;
    [Column("last_displayed_app_federation_campaign_pop_at")] public long LastDisplayedAppFederationCampaignPopAt;
    /// <summary>
    /// The Int suffix leaves the plain name free for the bool property; IsInvisibleNamePlateInt
    /// follows the same pattern.
    /// </summary>
    [Column("is_emotion_word_position_changed")] public int IsEmotionWordPositionChangedInt;
    [Column("continuous_dravik_five_count")] public int ContinuousDravikFiveCount;
    [Column("next_dravik_five_limit_at")] public long NextDravikFiveTimeLimitAt;
    [Column("evolve_book_count")] public int EvolveBookCount;
    /// <summary>
    /// Its column is blue_piece, and it is separate from the Piece of PlayerTowerDailyEntity.
    /// </summary>
    [Column("blue_piece")] public int Piece;
    [Column("is_invisible_name_plate")] public int IsInvisibleNamePlateInt;
    [Column("game_2_version")] public int Game2Version;
    [Column("game_3_version")] public int Game3Version;
    [Column("game_4_version")] public int Game4Version;

    /// <summary>Whether the row came from the database.</summary>
    public bool IsInited { get; private set; }

    /// <summary>
    /// Set on loading and not by a constructor, so an entity created with new keeps IsInited false
    /// until a row is loaded into it.
    /// </summary>
    protected override void OnLoaded(DataRow row) => IsInited = true;
}

/// <summary>The values of <see cref="PlayerEntity.MainTutorialPhase"/>.</summary>
public enum MainTutorialPhase
{
    /// <summary>
    /// The members number themselves from 0 to 3, and the profile stores that number. Inserting or
    /// reordering members would change the meaning of saved values: a new member before End would
    /// move End from 3 to 4, and a stored 3 would then read as the new member.
    /// </summary>
    Default,
    AcceptedPolicy,
    CompletedMainTutorial,
    End,
}
