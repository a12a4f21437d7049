/*
 * Checks the timers of passive statuses, first on a bare PassiveStatusModel and then on characters
 * in a running match. Activate starts a status, UpdateRemainTime lets its time run, and GetRate
 * tells which share is left.
 */
namespace Torvane0.Tests;

public sealed class StatusTests : MatchTest
{
    [Fact]
    public void AGasMaskWaitsForTheMistAndIconsTakeTurns()
    {
        var model = new PassiveStatusModel();
        model.Activate(PassiveStatusType.ToleranceToBarrier);
        model.Activate(PassiveStatusType.Confusion);
        model.UpdateRemainTime();
        // A rate of exactly 1 shows that no time has run, although the status is active and an
        // update has taken place.
        Assert.Equal(1, model.GetRate(PassiveStatusType.ToleranceToBarrier));

        model.ActivateIfWaiting(PassiveStatusType.ToleranceToBarrier);
        model.UpdateRemainTime();
        Assert.True(model.GetRate(PassiveStatusType.ToleranceToBarrier) < 1);
        // With two active statuses, each is the other's successor, so asking again with the last
        // answer goes round in a circle.
        Assert.Equal(PassiveStatusType.Confusion, model.NextActiveStatus(PassiveStatusType.ToleranceToBarrier));
        Assert.Equal(PassiveStatusType.ToleranceToBarrier, model.NextActiveStatus(PassiveStatusType.Confusion));
    }

    [Fact]
    public void APetProlongsAStatusFromItsNextStart()
    {
        const PassiveStatusType Skates = PassiveStatusType.SpeedUp;
        var pet = MasterDatas.List<PetInfoEntity>().First(row => PetService.GetAdditionalTreasureTime(row.id, 2, Skates) > 0);
        var model = new PassiveStatusModel();
        model.Activate(Skates);

        // Refreshing raises TimeLimit but leaves RemainTime of the running status alone, so the
        // extra time counts only when it is next started.
        model.Refresh(pet.id, 2);

        Assert.Equal(Skates.EffectTime(), model.Status(Skates).RemainTime);
        Assert.Equal(Skates.EffectTime() + PetService.GetAdditionalTreasureTime(pet.id, 2, Skates), model.Status(Skates).TimeLimit);
    }

    [Fact]
    public void AnotherCharactersStatusesAllTakeEffectAndEndOnTime()
    {
        SetParam("item_time_speedup", 3);
        SetParam("item_time_confusion", 2);
        StartMatch(npcs: 1);
        var npc = Npcs[0];
        npc.ActivatePassiveStatus(PassiveStatusType.SpeedUp);
        npc.ActivatePassiveStatus(PassiveStatusType.Confusion);
        Seconds(1);
        Assert.True(npc is { IsSpeedUp: true, IsReverseMove: true });

        // Four seconds have now passed in all, more than either the 3 or the 2 set above.
        Seconds(3);
        Assert.True(npc is { IsSpeedUp: false, IsReverseMove: false });
        // Inactive nodes are searched too, so an aura that was merely switched off would still
        // fail here.
        Assert.Null(npc.GetComponentInChildren<Aura>(includeInactive: true));
    }

    [Fact]
    public void APeerCannotNameAStatusThatDoesNotExist()
    {
        StartMatch();
        // The type arrives as a bare int, so a value that names no status must be turned away
        // without leaving any status behind.
        foreach (int type in new[] { int.MinValue, -1, 0, 8 })
            Me.NotifyActivatePassiveStatus(type, null, 0);
        Assert.False(Me.PassiveStatus.HasAnyStatus());
    }
}
