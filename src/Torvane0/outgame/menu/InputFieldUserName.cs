/*
 * Takes a typed name, cleans and saves it, then posts it to the rankings that are running. A
 * preference remembers the last name that every one of them accepted. If posting is put off or
 * fails, that record differs from the stored name, and PostMissedNameAsync uses the difference to
 * send it again.
 */
namespace Torvane0.Outgame;

/// <summary>The field in which players name themselves. It cleans the name, saves it, and carries it to their rankings.</summary>
public sealed class InputFieldUserName : Component
{
    public const int Longest = 8;

    private const string DefaultName = "ろべち";
    private const string RankedNameKey = "RankedName";
    /// <summary>
    /// The escapes at the end are characters that look blank, such as the wide space, so names
    /// cannot be padded with them.
    /// </summary>
    private const string Unwanted = "-_\r\n .:;/\"'\u3000\u3164\uffa0";
    private const int Shortest = 2;

    private static readonly RankingType[] Rankings = [RankingType.Total, RankingType.Season, RankingType.DravikFive, RankingType.RaceGP];

    private InputField _inputUserName = null!;

    private static string StoredName => PlayerDatas.PlayerEntity.PlayerName is not ("" or "0") and var name ? name : DefaultName;

    /// <summary>
    /// Removes unwanted letters first and measures afterwards. "A.B-C" becomes "ABC", and nine
    /// letters are cut to eight. "R_" shrinks to one letter and gives the default name, as does a
    /// name that IsNgName refuses.
    /// </summary>
    public static string Clean(string typed)
    {
        var name = string.Concat(typed.Where(letter => !Unwanted.Contains(letter))).Trim();
        name = name[..Math.Min(name.Length, Longest)];
        return name.Length < Shortest || EventGameService.IsNgName(name) ? DefaultName : name;
    }

    /// <summary>Sends the name again if a ranking may have missed it.</summary>
    public static async Task PostMissedNameAsync(CancellationToken cancellationToken)
    {
        // With no record yet, the default name is assumed, so players who never chose a name post
        // nothing.
        if (Preferences.GetString(RankedNameKey, DefaultName) != StoredName)
            await PostRenamesAsync(StoredName, cancellationToken);
    }

    protected override Node Layout() => _inputUserName = TextField("名前を入力");

    protected override void OnStart()
    {
        _inputUserName.Filter = OnValidateInput;
        _inputUserName.OnEndEdit.AddListener(value => OnEndEditAsync(value, Lifetime).Forget());
        InitAsync(Lifetime).Forget();
    }

    /// <summary>
    /// Refuses halves of surrogate pairs, as in most emoji, which the cut to eight could split.
    /// </summary>
    private static char OnValidateInput(string text, int charIndex, char addedChar) => char.IsSurrogate(addedChar) ? '\0' : addedChar;

    private static async Task CheckAndPostRenamesAsync(string name, CancellationToken cancellationToken)
    {
        // Both checks must pass before anything is posted. Otherwise the record keeps the older
        // name and the post is left for later.
        if (await NTPClient.CheckMaintenanceWithoutLoadingAsync(cancellationToken) == MaintenanceState.OutOfDate
            && !await MasterDatas.CheckUpdateAsync(cancellationToken))
        {
            await PostRenamesAsync(name, cancellationToken);
        }
    }

    /// <summary>Remembers the name only once every ranking has it.</summary>
    private static async Task PostRenamesAsync(string name, CancellationToken cancellationToken)
    {
        // The record is replaced before the first post. Otherwise, a change from A to B that broke
        // off halfway and was then undone would match the old record A, and rankings already
        // holding B would keep it.
        Preferences.SetString(RankedNameKey, "");
        // Sources with nothing running give 0, which the loop filters out. Distinct spares an
        // event named by two sources a second post.
        int[] running =
        [
            .. Rankings.Select(ranking => ranking.GetShownEventId()),
            MasterDatas.List<EventEntity>().Find(IsInTeamBattle)?.id ?? 0,
            MasterDatas.FirstUnlocked<GatherEntity>()?.ranking_id ?? 0,
            MasterDatas.List<AttackDungeonEntity>().Find(war => war.IsLimited() && MasterDatas.IsUnlock(war))?.ranking_id ?? 0,
        ];
        // One failure does not stop the loop; the other rankings still get the name.
        var isMissed = false;
        foreach (var eventId in running.Where(id => id > 0).Distinct())
            isMissed |= !(await EventGameService.PostRenameAsync(eventId, name, cancellationToken)).IsSuccess();
        if (isMissed)
            return;

        Preferences.SetString(RankedNameKey, name);
        Preferences.Save();
    }

    /// <summary>A side lasts for all afternoons of a battle, and for the hours between them.</summary>
    private static bool IsInTeamBattle(EventEntity season) =>
        season.IsUnlockWithIgnoringRepeatTime() && PlayerDatas.List<PlayerEventEntity>().Get(season.id).TeamId > 0;

    private async Task InitAsync(CancellationToken cancellationToken)
    {
        // The stored name can be read only after the player data has loaded.
        await Wait.Until(() => PlayerDatas.HasInit, cancellationToken);
        _inputUserName.Text = StoredName;
    }

    private async Task OnEndEditAsync(string value, CancellationToken cancellationToken)
    {
        // An emptied field changes nothing in the stored name.
        if (value.Length == 0)
            return;
        // The cleaned name goes back into the field, so players see what was really kept.
        var name = _inputUserName.Text = Clean(value);
        if (name == PlayerDatas.PlayerEntity.PlayerName)
            return;

        PlayerDatas.PlayerEntity.PlayerName = name;
        await PlayerDatas.SaveAsync<PlayerEntity>();

        // The overlay would swallow the click that has ended the edit.
        await Wait.While(() => Input.IsPointerHeld, cancellationToken);
        await Wait.NextFrame(cancellationToken);
        await CommonLoading.I.WhileAsync(() => CheckAndPostRenamesAsync(name, cancellationToken));
    }
}
