namespace Torvane0.Outgame;

/// <summary>The tabs above a skin list that narrow it down.</summary>
// TODO(skin): the search by name and the tab of a gather event's skins
public sealed class SkinListFilterUI : Component
{
    private readonly Subject<Unit> _onFilterChanged = new();

    public Observable<Unit> OnFilterChangedAsObservable => _onFilterChanged;

    /// <summary>None lets every skin pass.</summary>
    public Func<SkinEntity, bool>? FilterFunc { get; private set; }

    protected override Node Layout() => TabBar(
        Filter("全て", null),
        Filter("★1", skin => skin.Rarity == 1),
        Filter("★2", skin => skin.Rarity == 2),
        Filter("★3", skin => skin.Rarity == 3 && !SkinService.GetPlayerSkin(skin.id).IsUsingEvolvedSkin),
        Filter("★4", skin => skin.Rarity == 3 && SkinService.GetPlayerSkin(skin.id).IsUsingEvolvedSkin),
        Filter("進化", skin => skin.HasEvolveSkin),
        Filter("♥", skin => SkinService.GetPlayerSkin(skin.id).IsFavorite));

    private Toggle Filter(string text, Func<SkinEntity, bool>? accepts)
    {
        var tab = Tab(text).Padded(4, 0);
        tab.OnValueChanged.RefreshListenerWithSE(isOn =>
        {
            if (!isOn)
                return;

            FilterFunc = accepts;
            _onFilterChanged.OnNext(Unit.Default);
        });
        return tab;
    }
}
