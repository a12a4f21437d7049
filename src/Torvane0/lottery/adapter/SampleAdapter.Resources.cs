/*
 * Gives the lottery its sprites, sound names, prize views and popups. Single pictures and sheet
 * frames are loaded at once through the registered IResourceProvider and come back null when there
 * is none. Set marks and the number frames are loaded asynchronously by LoadAsync, which ties each
 * asset to the life of an owner node and throws instead of answering null. Event logos, banners
 * and set marks have substitutes, so a gap in the art need not stop a draw.
 */
using Fenmoor.Shared.Extension;
using Fenmoor.Shared.Resource.Provider;
using Fenmoor.Shared.UI;
using Fenmoor.Shared.Utility;
using Fenmoor.SharedOutGame.Lottery.Scripts.Constants;
using Fenmoor.SharedOutGame.Lottery.Scripts.DTO;
using Fenmoor.SharedOutGame.Lottery.Scripts;
using Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

partial class SampleAdapter : ILotteryResourceProvider
{
    /// <summary>
    /// One sheet holds both the number frames and the question frame, so a frame is picked by its
    /// name and not by a path of its own.
    /// </summary>
    private const string Sheet = SampleConst.Sprites + "SampleLottery";
    private const string Marks = "Textures/Outgame/Lottery_mark_Chara/";
    private const string NumberPrefix = "img_number_";
    private const string AnyNumber = "img_number_question";

    public string SEGroupName => SampleConst.Group.SE.Root;
    public string ShowLotteryTitleSEName => SampleConst.SE.Root + "se_lottery_title_sample";
    public string ReelRotatingSEName => SampleConst.SE.Root + "se_lottery_slot_sample";
    public string ReelFixSEName => SampleConst.SE.Root + "se_lottery_confirm_sample";
    public string ButtonSEName => SampleConst.SE.Select;

    /// <summary>
    /// Resolved anew at each use, so a provider that is registered later is picked up without a
    /// reset.
    /// </summary>
    private static IResourceProvider? Resources => Locator.Instance.Resolve<IResourceProvider>();

    /// <summary>
    /// The range test relies on the enum's order: First to Third must stay next to one another, or
    /// another grade would get their sound.
    /// </summary>
    public string GetShowWinningGradeSEName(LotteryWinningGrade grade) => SampleConst.SE.Root
        + (grade is >= LotteryWinningGrade.First and <= LotteryWinningGrade.Third
            ? "se_lottery_class1_sample"
            : "se_lottery_class2_sample");

    /// <summary>
    /// The file name ends in the grade's enum number, so renumbering the enum means renaming the
    /// icons.
    /// </summary>
    public Sprite? LoadLotteryGrade(LotteryWinningGrade grade) =>
        Resources?.Load<Sprite>($"{SampleConst.Sprites}sample_lottery_grade_icon_{(int)grade}");

    public Sprite? LoadLotteryEventLogo(int lotteryEventId) => LoadEventPicture(lotteryEventId, "_logo");

    public Sprite? LoadLotteryEventBanner(int lotteryEventId) => LoadEventPicture(lotteryEventId, "");

    public Sprite? LoadAnySetCondition() => LoadFrame("ch_question_thumb_128");

    public Sprite? LoadAnyNumberCondition() => LoadFrame(AnyNumber);

    /// <summary>A mark that cannot be fetched shows as the one for any set, since the draw must go on.</summary>
    public async Task<Sprite> LoadSetAsync(Node owner, int set)
    {
        // Only the InvalidOperationException of a failed load is replaced. A cancellation passes
        // through, and if the substitute is missing too, the filter is false and the first error
        // goes on to the caller.
        try
        {
            return await LoadAsync<Sprite>(owner, MarkAddress(set));
        }
        catch (InvalidOperationException) when (LoadAnySetCondition() is { } any)
        {
            return any;
        }
    }

    /// <summary>
    /// The marks load side by side, but WhenAll answers them in the order of the dictionary's
    /// values, whichever finishes first.
    /// </summary>
    public async Task<IReadOnlyList<Sprite>> LoadSetAllAsync(Node owner, IReadOnlyDictionary<int, string> lotteryOptionSets) =>
        await Task.WhenAll(lotteryOptionSets.Values.Select(option => LoadSetAsync(owner, option.ToInt())));

    /// <summary>
    /// The question and background frames must go before the sort, because int.Parse would throw on
    /// their endings. Sorting by number puts img_number_10 after img_number_9; sorted as text it
    /// would come before img_number_2.
    /// </summary>
    public async Task<IReadOnlyList<Sprite>> LoadNumbers1To10Async(Node owner) => [.. (await LoadAsync<Sprite[]>(owner, Sheet))
        .Where(frame => frame.Name.StartsWith(NumberPrefix) && frame.Name is not (AnyNumber or "img_number_bg"))
        .OrderBy(frame => int.Parse(frame.Name[NumberPrefix.Length..]))];

    public Node InstantiateWinningPrizeView(
        int itemType, int itemID, int itemQuantity, string itemOptionID, bool isCoreReward, Node parent)
    {
        var view = Resources!.Load<Template>(SampleConst.Prefabs + "SampleLotteryReward")!.Instantiate<SampleRewardItemThumbView>(parent);
        view.Setup(itemType, itemID, itemQuantity);
        return view.Node;
    }

    public IPopupOperate InstantiateLotteryResultPopup(IReadOnlyDictionary<LotteryWinningGrade, GradeResult> winningLotteryDTOs)
    {
        // The caller needs a popup to operate, so a missing one throws here, whereas
        // AnnounceWinnerLottery goes on without it.
        var popup = Open<SampleLotteryResultListPopup>() ?? throw new InvalidOperationException("The list of results could not be opened.");
        popup.Setup(winningLotteryDTOs.Values);
        return popup;
    }

    /// <summary>Opens one of the lottery's popups, by default from the template that is named after it.</summary>
    public static T? Open<T>(string? template = null) where T : class, IPopupOperate =>
        Locator.Instance.Resolve<IPopupProvider>()?.Provide<T>(SampleConst.Prefabs + (template ?? typeof(T).Name));

    /// <summary>The calendar makes new events for ever, so one that has no picture of its own wears the first event's.</summary>
    private static Sprite? LoadEventPicture(int lotteryEventId, string suffix)
    {
        // The test includes the suffix, so logo and banner fall back separately. Event 12 without
        // a logo file gets sample_bnr_lottery_001_logo, yet keeps its own sample_bnr_lottery_012
        // if that exists.
        return Resources?.Load<Sprite>(PathOf(Art.Has(PathOf(lotteryEventId)) ? lotteryEventId : 1));

        string PathOf(int id) => $"{SampleConst.Sprites}sample_bnr_lottery_{id:D3}{suffix}";
    }

    private static Sprite? LoadFrame(string name) => Resources?.LoadAll<Sprite>(Sheet)?.FirstOrDefault(frame => frame.Name == name);

    /// <summary>
    /// Looks the option up in the detail table, where is_blue_int chooses between the enemy and
    /// chara names. An unknown option is logged and gets a fixed mark, so the caller still has an
    /// address to load.
    /// </summary>
    private static string MarkAddress(int optionId)
    {
        if (MasterDatas.List<LotteryOptionSetDetailEntity>().Find(row => row.option_id.ToInt() == optionId) is { } detail)
            return Marks + (detail.is_blue_int == 1 ? $"Lottery_mark_enemy{detail.item_id:00}" : $"Lottery_mark_chara{detail.item_id:00}");

        Log.Error($"No mark belongs to the option {optionId}.");
        return Marks + "Lottery_mark_chara01";
    }

    /// <summary>A node holds one asset at a time, so each load gets a holder that goes with the owner.</summary>
    private static async Task<T> LoadAsync<T>(Node owner, string address) where T : class
    {
        // Cancellation is checked before the holder is made, so a dead owner leaves no node
        // behind, and again after the wait, so nobody receives an asset whose holder was destroyed
        // meanwhile.
        var lifetime = owner.Lifetime;
        lifetime.ThrowIfCancellationRequested();
        var holder = new Node("LotteryAsset") { KeepAcrossScenes = true };
        lifetime.Register(() => holder.Destroy());
        var asset = await holder.LoadAsync<T>(address);
        lifetime.ThrowIfCancellationRequested();
        // LoadSetAsync catches this type of exception to show its substitute, so changing the type
        // would switch that off.
        return asset ?? throw new InvalidOperationException($"{address} could not be loaded.");
    }
}
