/*
 * Checks how a rank becomes a team job and how repeated skins are merged.
 */
namespace Torvane0.Tests;

public sealed class GameManagerTests
{
    /// <summary>
    /// 10 of 1000 is 1 percent, 40 is 4, and 5 of 50 is 10; 6 of 50 falls outside. Ranks 1 to 3
    /// keep their jobs in small fields, but rank 0 or a rank above the player count gives Normal.
    /// </summary>
    [Theory]
    [InlineData(1, 1, TeamJob.God)]
    [InlineData(10, 1000, TeamJob.God)]
    [InlineData(2, 3, TeamJob.Expert)]
    [InlineData(40, 1000, TeamJob.Expert)]
    [InlineData(3, 5, TeamJob.Stronger)]
    [InlineData(5, 50, TeamJob.Stronger)]
    [InlineData(6, 50, TeamJob.Normal)]
    [InlineData(3, 2, TeamJob.Normal)]
    [InlineData(0, 10, TeamJob.Normal)]
    public void JobsGoByPercentileWithThePodiumAssured(int rank, int players, TeamJob job) =>
        Assert.Equal(job, MWGameManager.GetTeamJob(rank, players));

    [Fact]
    public void ARepeatedSkinIsListedOnceAndMarkedNew()
    {
        var skins = MWGameManager.GetRemovedDuplicatePlayerSkins([.. new[] { 3, 1, 3 }.Select(id => new PlayerSkinEntity { SkinId = id })]);
        Assert.Equal([(1, false), (3, true)], skins.Select(skin => (skin.SkinId, skin.IsNew)));
    }
}
