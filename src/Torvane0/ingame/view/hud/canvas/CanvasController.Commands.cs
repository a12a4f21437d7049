/*
 * Places the command buttons in the two side containers that Layout builds, and sets up what a
 * race adds. The word selector, the meeting and change buttons and the race item go through
 * SetupCommand, which picks the side from the player's data. InitRace is called from InitAsync,
 * while RefreshWolfUIsIfNeeded runs with the periodic refresh and so has to bear being repeated.
 */
namespace Torvane0.Ingame;

// The buttons at the sides, and the widgets of a race.
partial class CanvasController
{
    private PlayerStatusPresenter? _statusPresenter;
    private Node? _buttonChangeToBlue;
    private Node? _buttonMeeting;

    public ButtonRaceItem? RaceItem { get; private set; }

    public void InitWordSelector(PlayerChara? myChara = null)
    {
        if (MWResourceCommon.DownloadCompleted && !ThisMatch.IsBoss && !ThisMatch.IsRace)
            SetupCommand(PrefabsType.WordSelector.InstantiateThis());
    }

    /// <summary>Buttons go to the side that the player prefers, and the word selector to the other.</summary>
    public void SetupCommand(Node? commandUi)
    {
        if (commandUi is null)
            return;

        var side = PlayerDatas.PlayerEntity.CurrentCommandPosition();
        if (commandUi.GetComponent<WordSelector>() is not null)
            side = side.Reverse();

        commandUi.SetParentDefault(side == CommandPosition.Left ? _wordSelectorContainerLeft : _wordSelectorContainerRight);
        (commandUi.AnchorMin, commandUi.AnchorMax, commandUi.Pivot) = (side.AnchorMin(), side.AnchorMax(), side.Pivot());
        // The container already stands at its offset from the screen edge, so the command itself
        // needs none.
        commandUi.AnchoredPosition = Vector2.Zero;
    }

    public void RefreshWolfUIsIfNeeded()
    {
        if (!ThisMatch.IsWolf)
            return;

        // Created only while none is alive, so repeated refreshes do not stack buttons. If the
        // prefab yields nothing, SetupCommand returns and the next refresh tries again.
        if (!_buttonMeeting.IsAlive)
            SetupCommand(_buttonMeeting = PrefabsType.ButtonMeeting.InstantiateThis());

        if (!_buttonChangeToBlue.IsAlive)
            SetupCommand(_buttonChangeToBlue = PrefabsType.ButtonChangeToBlue.InstantiateThis());

        // Until the local player exists the team counts as Human, so the meeting button shows. For
        // End, neither button does.
        var team = ThisMatch.Me?.TeamOfWolf ?? TeamOfWolf.Human;
        _buttonMeeting?.Active = team == TeamOfWolf.Human;
        _buttonChangeToBlue?.Active = team == TeamOfWolf.Wolf;
    }

    private void InitRace()
    {
        if (!ThisMatch.IsRace)
            return;

        // The arrows join the right menu first, so that the status lands after them.
        InitRaceSearches();
        InitPlayerStatus();
        InitRaceItem();
    }

    // Its bars come and go, so it stands last, where that moves nothing else.
    private void InitPlayerStatus()
    {
        // Removes the earlier presenter, so that a second call still leaves one.
        _statusPresenter?.Node.Destroy();
        _statusPresenter = PrefabsType.RaceStatus.InstantiateThis<PlayerStatusPresenter>(_rightMenu);
    }

    private void InitRaceItem() => SetupCommand(RaceItem = PrefabsType.RaceItemButton.InstantiateThis<ButtonRaceItem>());
}
