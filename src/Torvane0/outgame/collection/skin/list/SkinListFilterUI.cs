/*
 * Keeps the current condition in FilterFunc and signals each change, upon which the owning list
 * reads it and rebuilds its rows. Tabs and search both go through Filter and replace the
 * condition, so they do not combine. Layout must have made the toggles before OnStart binds them.
 */
namespace Torvane0.Outgame;

/// <summary>The tabs above a skin list that narrow it down, and the search by name if its owner has placed a field for that.</summary>
public sealed class SkinListFilterUI(InputField? inputField = null) : Component
{
    private readonly Subject<Unit> _onFilterChangedAsObservable = new();
    private FilterToggleGroup _toggleGroup;

    public Observable<Unit> OnFilterChangedAsObservable => _onFilterChangedAsObservable;

    /// <summary>None lets every skin pass.</summary>
    public Func<SkinEntity, bool>? FilterFunc { get; private set; }

    protected override Node Layout()
    {
        var tabs = _toggleGroup = new(
            Narrow("全て"), Narrow("★1"), Narrow("★2"), Narrow("★3"), Narrow("★4"), Narrow("進化"), Narrow("♥"), Narrow("特効"));
        return TabBar(
            tabs.ToggleAll, tabs.ToggleOne, tabs.ToggleTwo, tabs.ToggleThree, tabs.ToggleFour, tabs.ToggleEvolve, tabs.ToggleFavorite,
            tabs.ToggleColab.Hidden());

        static Toggle Narrow(string text) => Tab(text).Padded(4, 0);
    }

    protected override void OnStart() => Bind();

    private static bool UsesEvolvedForm(SkinEntity skin) => SkinService.GetPlayerSkin(skin.id).IsUsingEvolvedSkin;

    /// <summary>
    /// Looks for a bonus row that names the skin within the group of the first unlocked gather
    /// event. Without such an event no skin passes.
    /// </summary>
    private static bool HasEventBonus(SkinEntity skin) =>
        MasterDatas.FirstUnlocked<GatherEntity>() is { } gather
        && MasterDatas.List<GatherBonusEntity>().Exists(bonus => bonus.group_id == gather.bonus_group_id && bonus.skin_id == skin.id);

    private void Bind()
    {
        Bind(_toggleGroup.ToggleOne, skin => skin.Rarity == 1);
        Bind(_toggleGroup.ToggleTwo, skin => skin.Rarity == 2);
        // A skin of rarity 3 used in its evolved form counts as four stars, so it leaves this tab
        // and passes the next one instead.
        Bind(_toggleGroup.ToggleThree, skin => skin.Rarity == 3 && !UsesEvolvedForm(skin));
        Bind(_toggleGroup.ToggleFour, skin => skin.Rarity > 3 || (skin.Rarity == 3 && UsesEvolvedForm(skin)));
        Bind(_toggleGroup.ToggleEvolve, skin => skin.HasEvolveSkin);
        Bind(_toggleGroup.ToggleFavorite, skin => SkinService.GetPlayerSkin(skin.id).IsFavorite);
        Bind(_toggleGroup.ToggleAll, null);
        Bind(_toggleGroup.ToggleColab, HasEventBonus);
        // Layout hides this tab, and it appears only if the debug setting permits it and a gather
        // event is unlocked.
        _toggleGroup.ToggleColab.SetActive(DebugService.Skin.CanShowColab && MasterDatas.FirstUnlocked<GatherEntity>() is not null);
        inputField?.OnValueChanged.AddListener(Search);
    }

    private void Bind(Toggle toggle, Func<SkinEntity, bool>? accepts) => toggle.OnValueChanged.RefreshListenerWithSE(isOn =>
    {
        if (!isOn)
            return;

        // A narrowing tab ends the search. The tab for all skins leaves the word alone, because
        // Search itself turns that tab on.
        if (accepts is not null)
            inputField?.Text = "";
        Filter(accepts);
    });

    private void Search(string text)
    {
        // Another tab has ended the search and cleared its word.
        if (text == "" && !_toggleGroup.ToggleAll.IsOn)
            return;

        // This comes before Filter because turning the tab on can run its listener, which sets the
        // condition to null. In the reverse order that null would replace the search.
        _toggleGroup.ToggleAll.IsOn = true;
        Filter(skin => skin.Name.Contains(text, StringComparison.OrdinalIgnoreCase));
    }

    private void Filter(Func<SkinEntity, bool>? accepts)
    {
        // Stored before the signal, since subscribers read FilterFunc while they handle it.
        FilterFunc = accepts;
        _onFilterChangedAsObservable.OnNext(Unit.Default);
    }

    private readonly record struct FilterToggleGroup(
        Toggle ToggleAll, Toggle ToggleOne, Toggle ToggleTwo, Toggle ToggleThree, Toggle ToggleFour, Toggle ToggleEvolve,
        Toggle ToggleFavorite, Toggle ToggleColab);
}
