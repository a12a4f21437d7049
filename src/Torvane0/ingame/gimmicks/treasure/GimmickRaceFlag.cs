namespace Torvane0.Ingame.Gimmick;

/// <summary>The stand of a race's check point: its flag is gone for a player who has taken one.</summary>
[Prefab(PrefabsType.gimmick_race_flag, BuiltIn = true)]
public sealed class GimmickRaceFlag : StageGimmick
{
    private SpriteRenderer _on = null!;
    private SpriteRenderer _off = null!;

    public void Refresh(bool hasFlag)
    {
        _on.SetActive(!hasFlag);
        _off.SetActive(hasFlag);
        RefreshSortOrder();
    }

    protected override Node Layout() =>
        new("", _on = GimmickArt.Upright("gimmick_race_flag_on"), _off = GimmickArt.Upright("gimmick_race_flag_off").Hidden());
}
