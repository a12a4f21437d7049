/*
 * Lists the rewards of a race or grand prix, one row each. Setting the event type, the arrival of
 * master data and a reward received in a row all lead to Refresh, which rebuilds the list from
 * nothing.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>Every reward of the running race or grand prix, and the repeating one that comes next.</summary>
public sealed class PopupRaceRewardSelect : BasePopup
{
    private Node _scrollContent = null!;
    /// <summary>
    /// Lets an opener that sets no type get the race's list.
    /// </summary>
    private SpecialEventType _specialRaceEventType = SpecialEventType.Race;

    /// <summary>Anything but a race is ignored.</summary>
    public SpecialEventType RaceType
    {
        get => _specialRaceEventType;
        set
        {
            if (!value.IsRace())
                return;
            _specialRaceEventType = value;
            Refresh();
        }
    }

    public static string Path() => "Prefabs/Outgame/Race/PopupRaceRewardSelect";

    public void Refresh()
    {
        if (!this.IsAlive)
            return;

        // Old rows go first, or each refresh would add a second set.
        _scrollContent.DestroyChildren();
        foreach (var reward in RaceService.GetRewards(RaceType))
        {
            // Hidden rewards are the repeating ones. Received ones are skipped and the first other
            // one ends the list: with 1 to 3 plain, 4 hidden and received, 5 and 6 hidden, the
            // rows are 1, 2, 3 and 5.
            if (reward.IsHidden && RaceService.GetRewardThumbState(RaceType, reward) == StateRewardThumb.Received)
                continue;

            PrefabsType.RaceRewardContent.InstantiateThis<RaceRewardContent>(_scrollContent)?.Init(RaceType, reward, Refresh);
            if (reward.IsHidden)
                break;
        }
    }

    protected override Node Layout() => Dialog(
        title: _Title = Heading("レース報酬"),
        body: ScrollColumn(_scrollContent = Column().Gap(8).Stretched()).Fixed(680),
        buttons: [_NoButton = QuietButton()]);

    protected override void OnCreate()
    {
        base.OnCreate();
        MasterDatas.OnMasterInited(this, Refresh);
    }
}
