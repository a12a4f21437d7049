/*
 * Writes the total attack power whenever the party changes, and once a second after the master
 * data is ready, so that changes which do not come through the party also appear. A debug switch
 * outside production adds a second line with the factors behind the total.
 */
namespace Torvane0.Outgame;

/// <summary>The party's attack with every bonus in it.</summary>
public sealed class AttackTotalPowerCell : Component
{
    private Label _text = null!;
    private bool _isModeShowRealValue;

    protected override Node Layout() => Row(Icon("Icons/Mode/Attack", 36), _text = Outlined().Snug()).Gap(8);

    protected override void OnStart()
    {
        var party = AttackPartyService.I.CurrentPartyInfo;
        party.Subscribe(Refresh).AddTo(this);
        MasterDatas.OnMasterInited(this, () =>
            Observable.Interval(TimeSpan.FromSeconds(1)).Subscribe(_ => Refresh(party.Value)).AddTo(this));
    }

    private void Refresh(AttackPartyDTO partyInfo)
    {
        _text.Text = "パーティ戦闘力:" + MyPowerType.Attack.GetTotalValue().ToReadableString().Yellow();
        if (!ApplicationExtension.IsPrd && DebugService.Attack.CanShowTotalAttackPowerDetail)
            _text.Text += "\n" + Breakdown(partyInfo).Size(18);
    }

    /// <summary>As values and as rates, in turn.</summary>
    private string Breakdown(AttackPartyDTO party)
    {
        // Leader and unit rates are in percent, skin and win rates in hundredths of a percent.
        // With own at 2000, a skin rate of 500 shows as 500 * 2000 / 10000 = 100 in the one form
        // and as 5 in the other.
        var (own, units) = (MyPowerType.Attack.CurrentValue(), party.BlueAttackSumRateValueForDebugPrint);
        var (lead, skin, win) = (AttackBattle.LeaderSkill(AttackLeaderSkillType.AttackPlus), party.SkinBonusRate, party.WinBonusRate);
        var video = AttackPartyService.VideoBonusRate(CellAttackVideoRewardType.Attack);
        // Flips on each call, so the two forms swap with every refresh.
        _isModeShowRealValue = !_isModeShowRealValue;
        return _isModeShowRealValue
            ? $"({own} + {units * (own / 100)} + {lead * own / 100} + {skin * own / 10000} + {win * own / 10000}) * {video}"
            : $"(100 + {units} + {lead} + {skin / 100} + {win / 100}) * {video} (%)";
    }
}
