/*
 * Feeds broken master data to the downloader and checks that neither the stored tables nor the
 * player's data suffer. The constructor saves a player name and stores a word table whose text is
 * "old". Each test serves an archive through Backend.Fault, runs the download and ends in
 * AssertNothingIsLost, which reads everything back from the database.
 */
using System.Text.Json;

namespace Torvane0.Tests;

public sealed class MasterDownloadTests : ConnectedGameTest
{
    private const string Id = "INTEGER PRIMARY KEY NOT NULL";
    private const string Text = "TEXT NOT NULL";

    public MasterDownloadTests()
    {
        Player.PlayerName = "保存";
        SaveAndReload();
        Assert.True(Run(MasterDatas.ParseDataAsync(MasterText("word", "text", Text))));
    }

    /// <summary>
    /// The cases are a player table's name in capitals, since SQLite ignores case in table names,
    /// then SQL smuggled in through the table, column and definition. The last two repeat a column
    /// and declare a second primary key.
    /// </summary>
    [Theory]
    [InlineData("PLAYER_INFO", "text", Text)]
    [InlineData("word; DROP TABLE player_info", "text", Text)]
    [InlineData("word", "text); DROP TABLE player_info; --", Text)]
    [InlineData("word", "text", "TEXT); DROP TABLE player_info; --")]
    [InlineData("word", "keyword", Text)]
    [InlineData("word", "text", Id)]
    public void ABadTableIsRefusedAndItsFileIsFetchedAgain(string table, string column, string definition)
    {
        Serve(Archive(MasterText(table, column, definition, "new")));

        Assert.False(Run(MasterDatas.CheckAndDownloadMasterDatas()));
        Assert.NotEmpty(TakeErrors());
        AssertNothingIsLost();
    }

    [Fact]
    public void ATruncatedArchiveIsAFailedDownload()
    {
        var failures = Listen(DispatchEventType.ShowPopupDownloadFailed);
        var whole = Archive(MasterText("word", "text", Text, "new"));
        // Half of the bytes cannot make a whole zip, so this counts as a failed download with one
        // popup and a false result.
        Serve(whole[..(whole.Length / 2)]);

        Assert.False(Run(MasterDatas.CheckAndDownloadMasterDatas()));
        Assert.Single(failures);
        AssertNothingIsLost();
    }

    /// <summary>
    /// Unlike a refused table, which returns false, text without a gameMaster object throws, and
    /// the message has to name the reason.
    /// </summary>
    [Theory]
    [InlineData("<html>", "is not JSON")]
    [InlineData("[]", "gameMaster")]
    public void ATextThatIsNoMasterFileIsAnError(string text, string reason)
    {
        Serve(Archive(text));

        Assert.Contains(reason, Assert.Throws<InvalidDataException>(() => Run(MasterDatas.CheckAndDownloadMasterDatas())).Message);
        AssertNothingIsLost();
    }

    private static byte[] Archive(string text) => ArchiveAndJsonTests.Zip(text);

    /// <summary>
    /// Builds the layout the parser reads: the first row names the columns, the second gives their
    /// SQL definitions and the third holds data under the key "k".
    /// </summary>
    private static string MasterText(string table, string column, string definition, string text = "old")
    {
        object[] rows =
            [new { a = "id", b = "keyword", c = column }, new { a = Id, b = Text, c = definition }, new { a = 1, b = "k", c = text }];
        return JsonSerializer.Serialize(new { gameMaster = new Dictionary<string, object> { [table] = rows } });
    }

    private static void AssertNothingIsLost()
    {
        Reload();
        Run(MasterDatas.InitAsync());
        Assert.Equal(("保存", "old", 0), (Player.PlayerName, MasterDatas.GetWord("k"), Player.Game1Version));
        // The version must not have moved on, or the bad file would count as installed and would
        // not be fetched again.
        Assert.True(DBDataLoader.CanUpdate(DownloadMasterTypeFlag.Game1));
    }

    /// <summary>
    /// Answers each request with the same bytes, whatever its path.
    /// </summary>
    private void Serve(byte[] archive) => Backend.Fault = (context, _) => context.Response.Body.WriteAsync(archive).AsTask();
}
