/*
 * Runs matches to check the closing mist and the music that reacts to monsters. A test starts a
 * match, moves game time on with Seconds or Until, then reads the field's barrier or the music
 * source. The mist tests pass their own BarrierTime, which decides whether mist comes.
 */
namespace Torvane0.Tests;

public sealed class MistAndMusicTests : MatchTest
{
    private static string? Music => GAM.I!.BgmSource.Clip?.Name;

    [Fact]
    public void TheMistClosesFromTheCornersToItsCentreAndKillsWhoStaysInIt()
    {
        StartMatch(row: new MapEntity(TestMapId) { BarrierTime = 1, BlueAppearTimes = [] });
        var mist = Field.Barrier!;
        Assert.False(Field.IsBarrierTileExists(Me.CurGrid));

        Until(() => Field.IsBarrierTileExists(Me.CurGrid));
        Assert.False(mist.IsFinished);
        // Death comes nine to eleven seconds after the mist reaches the player's cell, not at
        // once.
        Seconds(9);
        Assert.False(Me.IsDead);
        Until(() => Me.IsDead, 2);
        Until(() => mist.IsFinished);
    }

    /// <summary>
    /// DravikFive stays clear even with a time of 1, while Vs100 stays clear because its time is 0.
    /// </summary>
    [Theory]
    [InlineData(VorgelGameMode.DravikFive, 1)]
    [InlineData(VorgelGameMode.Vs100, 0)]
    public void SomeMatchesHaveNoMist(VorgelGameMode mode, float barrierTime)
    {
        StartMatch(mode: mode, row: new MapEntity(TestMapId) { BarrierTime = barrierTime, BlueAppearTimes = [] });
        Seconds(6);
        Assert.Equal(0, Field.Barrier!.BarrierLength);
    }

    [Fact]
    public void TheMusicFollowsTheNearestMonsterAndTightensWithTheirNumber()
    {
        StartMatch("""
            [map]
            ##################
            #H.............#M#
            ##################
            """);
        AddMonster();
        Seconds(5);
        Assert.Equal("bgm_normal_main", Music);

        var monster = Field.Blues[0].CurGrid;
        // Eight cells away in the monster's own row; the wall between the two does not silence its
        // music.
        Put(Me, monster.X - 8, monster.Y);
        Seconds(1);
        Assert.Equal("bgm_enemy_main", Music);
        Assert.Equal(0.5625 * Player.BgmVolume, GAM.I!.BgmVolume, 3);

        AddMonster();
        Until(() => Music == "bgm_doll_main", 5);
        Me.KillIfEnable(CauseOfDeath.Blue);
        Until(() => Music != "bgm_doll_main", 2);
    }
}
