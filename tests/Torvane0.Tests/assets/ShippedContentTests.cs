/*
 * Loads both variants of the shipped master rows and checks a default skin and a resource version
 * other than "1".
 */
namespace Torvane0.Tests;

public sealed class ShippedContentTests : GameTest
{
    [Theory]
    [InlineData("standard")]
    [InlineData("solo")]
    public void TheShippedRowsLoad(string variant)
    {
        UseShippedMasters(variant);

        Assert.True(MasterDatas.SkinDictionary[1].IsDefault());
        Assert.NotEqual("1", MWResourceCommon.GetDownloadableResourceVersion());
    }
}
