/*
 * Checks that preferences reach the disk and survive a damaged file. Each test points
 * `App.DataPath` at its own temporary folder, which `Dispose` removes. Results are read back
 * through a separate `KeyValueFile`, so what counts is the file and not what `Preferences` holds
 * in memory.
 */
namespace Torvane0.Engine.Tests;

public class StorageTests : EngineTest
{
    public StorageTests() => App.DataPath = Directory.CreateTempSubdirectory().FullName;

    private static string PreferencesPath => Path.Combine(App.DataPath, "preferences.json");

    public override void Dispose()
    {
        Directory.Delete(App.DataPath, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void GoingToTheBackgroundStoresThePreferences()
    {
        Preferences.SetString("name", "ともしび");
        App.SetPaused(true);

        var stored = KeyValueFile.Open(PreferencesPath);
        Assert.Equal("ともしび", stored.Get<string>("name"));
        Assert.Equal(7, stored.Get("name", 7));
        Assert.Throws<KeyNotFoundException>(() => stored.Get<int>("absent"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[1]")]
    [InlineData("{\"seen\": 1")]
    public void ADamagedFileStartsAfreshAndIsKeptAside(string damaged)
    {
        // The damaged text must be in place before preferences are first read. The cases include
        // valid JSON that is not an object, such as `[1]`.
        File.WriteAllText(PreferencesPath, damaged);

        Assert.Equal(5, Preferences.GetInt("seen", 5));
        Preferences.SetInt("seen", 2);
        Preferences.Save();

        Assert.Equal(2, KeyValueFile.Open(PreferencesPath).Get<int>("seen"));
        Assert.Equal(damaged, File.ReadAllText(PreferencesPath + ".damaged"));
    }
}
