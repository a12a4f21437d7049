namespace Torvane0.Outgame;

/// <summary>A widget that follows the player's record in one term of the tapping gacha.</summary>
public abstract class TapTermWidget : IntervalUpdateMonoBehaviour
{
    public GachaTermEntity? GachaTerm
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    protected override void OnCreate() => _onTimerFrameEvent = Refresh;

    protected abstract void Refresh(PlayerConsecutiveTapGachaEntity record);

    private void Refresh()
    {
        if (GachaTerm is { } term)
            Refresh(ConsecutiveTapService.GetCurrentPlayerData(term.id));
    }
}
