namespace Torvane0.Ingame;

/// <summary>The name over a character, with its rank frame, its marks and its kills.</summary>
[Prefab(PrefabsType.CharaName)]
public sealed partial class CharaName : IngameFloatingUI<PlayerChara>
{
    private const float DeadAlpha = 0.5f;

    private bool _isOfficial;
    private RankTypeDravikFive _lastRankTypeDravikFive;
    private int _shownKills = -1;

    /// <summary>Whoever can still be rescued is to be found.</summary>
    private bool IsGone => Target is { IsDead: true, RevivableTime: <= 0 };

    public void ForceRefresh() => Refresh();

    public override void Refresh()
    {
        base.Refresh();
        // Most of a hundred plates are out of view, and one that comes into view passes here first.
        if (!IsInited || !Node.Active)
            return;

        _textCharaName.Text = Target.GetShowName();
        if (Target.PlayerId == PlayerDatas.PlayerEntity.OldPlayerId)
            MarkAsOwn();
        else if (IsGone != (_group.Alpha < 1))
            StepBack();

        RefreshFrames();
        RefreshMarks();
        RefreshKills();
        RefreshOffset(Hud.SizeOf(Target));
    }

    public override bool IsActive() => MWResourceCommon.DownloadCompleted && IsInited
        && (Target.IsVisible || (Target.IsHumanTeam && Target.IsHiddenInBox && IngameCharaService.IsWatchModeNow));

    public override float CalcForcedPosY(SkinSize skinSize) => Target.IsInfection || skinSize == SkinSize.L
        ? MasterDatas.GetParam("ingame_name_ypos_infection", 3.59f)
        : base.CalcForcedPosY(skinSize);

    protected override void OnStart()
    {
        if (IsInited)
        {
            _blueKeyIcon.Target = Target;
            _isOfficial = MasterDatas.GetOfficial(Target.PlayerId, Target.RankingImageId, Target.CharaName) is { IsShowIcon: true };
        }

        base.OnStart();
    }

    // In front of the other names, so that the player finds themselves in a crowd.
    private void MarkAsOwn()
    {
        (_textCharaName.Color, _textCharaName.OutlineColor) = (Color.Red, Theme.Cream);
        Node.SetAsLastSibling();
    }

    // Behind the other names and fainter, so that the living can be told apart where many have fallen.
    private void StepBack()
    {
        _group.Alpha = IsGone ? DeadAlpha : 1;
        Node.SetAsFirstSibling();
    }

    private void RefreshFrames()
    {
        var rank = Target.RankTypeDravikFive;
        if (rank == _lastRankTypeDravikFive)
            return;

        _lastRankTypeDravikFive = rank;
        var hasFrame = !(Target.IsBlueTeam && Target.IsPlayerIdMissing())
            && !PlayerDatas.PlayerEntity.IsInvisibleNamePlate
            && !ThisMatch.IsWolf;
        _frameRainbow.Active = hasFrame && rank == RankTypeDravikFive.Rainbow;
        _frameGold.Active = hasFrame && rank == RankTypeDravikFive.Gold;
        _frameSilver.Active = hasFrame && rank == RankTypeDravikFive.Silver;
    }

    private void RefreshMarks()
    {
        var showsTeam = Hud.IsTeamEvent && !Target.IsInfection;
        _iconRed.SetActive(showsTeam && Target.CurTeam == ZurezovTeam.Red);
        _iconBlue.SetActive(showsTeam && Target.CurTeam == ZurezovTeam.Blue);
        _iconOfficial.SetActive(_isOfficial && !(ThisMatch.IsWolf && Target.IsInfection));
        _iconFriend.SetActive(FriendMatchService.IsNow() && FriendMatchService.IsFriendMatchPlayer(Target.PlayerId));
    }

    private void RefreshKills()
    {
        var isPartyFighter = ThisMatch.IsGati && Target.IsGatiPlayer && !Target.IsGatiPartyNpc;
        _iconKill.Node.Parent!.Active = !ThisMatch.IsRace && (Target.IsInfection || isPartyFighter);
        if (_shownKills != Target.KillCount)
            _textKill.Text = $"x{_shownKills = Target.KillCount}";
    }
}
