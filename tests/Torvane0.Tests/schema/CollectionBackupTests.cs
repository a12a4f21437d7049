/*
 * Backs up owned skins and words to the test backend, loses part of them, and restores them, once
 * during an outage and once after it.
 */
namespace Torvane0.Tests;

public sealed class CollectionBackupTests : ConnectedGameTest
{
    private static DataRestoreManager Manager => DataRestoreManager.I;

    [Fact]
    public void ALostCollectionComesBackFromItsBackup()
    {
        AddMaster(new SkinEntity { id = 1, IsDefault = true }, new SkinEntity { id = 12 }, new SkinEntity { id = 15 });
        AddMaster(new EmotionWordEntity { id = 3 }, new EmotionWordEntity { id = 4 });
        PlayerDatas.List<PlayerSkinEntity>().AddRange([new() { SkinId = 1 }, new() { SkinId = 12 }, new() { SkinId = 15 }]);
        PlayerDatas.AddIfEnable(new PlayerEmotionWordEntity { WordId = 3, IsOpen = true });

        // The first call finds no backup and only starts the period.
        Run(DBDataLoader.RestoreData());
        Assert.Empty(Backend.Requests);
        // The clock has to move on, or the period just started would still hold the backup back.
        Now += TimeSpan.FromSeconds(2);
        Assert.True(Run(Manager.UpdateRestoreDataAsync()));

        PlayerDatas.Set<PlayerSkinEntity>([new() { SkinId = 15, Count = 5 }]);
        PlayerDatas.Clear<PlayerEmotionWordEntity>();
        Backend.GoDownAfter(0);
        Assert.False(Run(Manager.RestoreAsync()));
        Backend.Fault = null;
        Assert.True(Run(Manager.RestoreAsync()));

        Reload();
        var skins = PlayerDatas.List<PlayerSkinEntity>().Select(skin => (skin.SkinId, skin.Count, skin.IsNew));
        // The surviving skin 15 keeps its count of 5 and the lost 12 returns with a count of 1,
        // not marked new. Skin 1 is a default one and is not restored.
        Assert.Equal([(15, 5, false), (12, 1, false)], skins);
        Assert.Equal([3], Manager.PlayerEmotionWordIds);
    }
}
