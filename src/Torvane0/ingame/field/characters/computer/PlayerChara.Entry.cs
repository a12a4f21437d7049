namespace Torvane0.Ingame;

public enum EntryActState { NotPlayed, Playing, Finished }

partial class PlayerChara
{
    private const double UnseenEntrySeconds = 5;
    private const double AppearSeconds = 1;

    private EntryActState _entryActState;

    private bool IsReadyToEnter => Field is not null && (!BlueEntity.IsIronBall || IronBallParams.Grids.Count > 0);

    /// <summary>A monster waits unseen on its start cell and then flares up; it hunts only after that.</summary>
    public async Task PlayBlueEntryAct()
    {
        var token = Lifetime;

        // A copy learns from its skin what kind of monster it is, and an iron ball is given its route a little later.
        RefreshSkin();
        await UniTaskExtension.WaitUntil(() => !this.IsAlive || IsReadyToEnter, WaitUntilType.PlayBlueEntryAct, FieldWaitSeconds);
        if (Field is not { } field || !this.IsAlive)
            return;

        var start = BlueEntity.IsTowerEnemy ? field.GetTowerEnemyStartGrid()
            : BlueEntity.IsIronBall ? IronBallParams.StartGrid
            : await field.GetStartGridAsync(Team, StartIndex, 0);
        token.ThrowIfCancellationRequested();
        Warp(start);
        if (!IsInfection)
        {
            _entryActState = EntryActState.Playing;
            CurGrid = start;
            if (!IsBossMap)
                await AppearAsync(token);
        }

        _entryActState = EntryActState.Finished;
    }

    private async Task AppearAsync(CancellationToken token)
    {
        _figure.SetActive(false);
        await Wait.Seconds(UnseenEntrySeconds, token);
        _figure.SetActive(true);
        PlayAnimation(Direction.Down, CharaClips.Appear);
        await Wait.Seconds(AppearSeconds, token);
    }
}
