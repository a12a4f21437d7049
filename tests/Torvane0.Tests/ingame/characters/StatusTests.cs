/*
 * Tests timed statuses, first on a bare PassiveStatusModel and then on characters in a running
 * match. The model tests call activation and updates by hand to pin when a timer starts and how
 * long it lasts, while the match tests let the game loop count the time down.
 */
namespace Torvane0.Tests;

public sealed class StatusTests : MatchTest
{
    [Fact]
    public void A_gas_mask_waits_for_the_mist_and_icons_take_turns()
    {
        var model = new PassiveStatusModel();
        model.Activate(PassiveStatusType.ToleranceToBarrier);
        model.Activate(PassiveStatusType.Confusion);
        model.UpdateRemainTime();
        // The rate is still full after an update, because this status doesn't count down until
        // ActivateIfWaiting starts it.
        Assert.Equal(1, model.GetRate(PassiveStatusType.ToleranceToBarrier));

        model.ActivateIfWaiting(PassiveStatusType.ToleranceToBarrier);
        model.UpdateRemainTime();
        Assert.True(model.GetRate(PassiveStatusType.ToleranceToBarrier) < 1);
        Assert.Equal(PassiveStatusType.Confusion, model.NextActiveStatus(PassiveStatusType.ToleranceToBarrier));
        Assert.Equal(PassiveStatusType.ToleranceToBarrier, model.NextActiveStatus(PassiveStatusType.Confusion));
    }

    [Fact]
    public void A_pet_prolongs_a_status_from_its_next_start()
    {
        const PassiveStatusType Skates = PassiveStatusType.SpeedUp;
        // Picks a pet by its effect, so the test doesn't hang on a particular id in the tables.
        var pet = MasterDatas.List<PetInfoEntity>().First(row => PetService.GetAdditionalTreasureTime(row.id, 2, Skates) > 0);
        var model = new PassiveStatusModel();
        model.Activate(Skates);

        model.Refresh(pet.id, 2);

        // The running time keeps its old length, and only the limit used for the next start
        // includes the pet's bonus.
        Assert.Equal(Skates.EffectTime(), model.Status(Skates).RemainTime);
        Assert.Equal(Skates.EffectTime() + PetService.GetAdditionalTreasureTime(pet.id, 2, Skates), model.Status(Skates).TimeLimit);
    }

    [Fact]
    public void Another_characters_statuses_all_take_effect_and_end_on_time()
    {
        // The durations are set before the match starts. After one second both statuses run, and
        // after four both the 3 and the 2 seconds have passed.
        SetParam("item_time_speedup", 3);
        SetParam("item_time_confusion", 2);
        StartMatch(npcs: 1);
        var npc = Npcs[0];
        npc.ActivatePassiveStatus(PassiveStatusType.SpeedUp);
        npc.ActivatePassiveStatus(PassiveStatusType.Confusion);
        Seconds(1);
        Assert.True(npc is { IsSpeedUp: true, IsReverseMove: true });

        Seconds(3);
        Assert.True(npc is { IsSpeedUp: false, IsReverseMove: false });
        Assert.Null(npc.GetComponentInChildren<Aura>(includeInactive: true));
    }

    [Fact]
    public void A_peer_cannot_name_a_status_that_does_not_exist()
    {
        StartMatch();
        // The number comes from another player and need not match an enum member. Values below the
        // range, zero and 8 must be dropped without an exception.
        foreach (int type in new[] { int.MinValue, -1, 0, 8 })
            Me.NotifyActivatePassiveStatus(type, null, 0);
        Assert.False(Me.PassiveStatus.HasAnyStatus());
    }
}
