/*
 * Checks that player rows survive a save and a load unchanged, and that a failed load or save does
 * not destroy what is on disk. Most tests change rows in memory, go through SaveAndReload or
 * Reload so that the values come from the database, and compare. The others damage the database
 * file directly, then expect PlayerDatas to log an error. Where a load is refused, later saves
 * must leave the file's bytes alone.
 */
namespace Torvane0.Tests;

public sealed class PlayerTableTests : GameTest
{
    /// <summary>
    /// Larger than an int or a uint can hold, so a 64-bit column that is cut to 32 bits on the way
    /// shows up.
    /// </summary>
    private const long PastThirtyTwoBits = 5_000_000_000;
    private const int PageSize = 4096;
    private const int SectorSize = 512;

    public static TheoryData<Type> Tables => [.. PlayerTables.All];

    [Theory]
    [MemberData(nameof(Tables))]
    public void AFilledRowSurvivesSavingAndLoading(Type type)
    {
        var columns = RowSchema.Of(type).Columns.Where(column => !column.IsReserved).ToList();
        var row = (CommonPlayerEntity)Activator.CreateInstance(type)!;
        // Sample mixes the index into the numbers and strings, so swapped columns are noticed: the
        // int at index 2 gets int.MaxValue - 2. It tests for enums first because their type code
        // is that of the underlying integer.
        foreach (var (index, column) in columns.Index())
            column.SetValue(row, Sample(column.MemberType, index));
        var expected = columns.ConvertAll(column => $"{column.Name}={column.GetText(row)}");

        // The row type is known just at run time, so the generic List method is closed through
        // reflection. Clearing the list removes any default row, which leaves one row to compare.
        var rows = (System.Collections.IList)typeof(PlayerDatas).GetMethod(nameof(PlayerDatas.List))!
            .MakeGenericMethod(type).Invoke(null, null)!;
        rows.Clear();
        rows.Add(row);
        PlayerDatas.Save(type);
        Reload();

        var loaded = Assert.Single(PlayerDatas.Datas(type));
        Assert.NotSame(row, loaded);
        Assert.Equal(expected, columns.ConvertAll(column => $"{column.Name}={column.GetText(loaded)}"));
    }

    /// <summary>
    /// Text that looks like a bool or a number must not be converted, or "007" would come back as
    /// 7. The quote in the last case must not end the SQL string.
    /// </summary>
    [Theory]
    [InlineData("True")]
    [InlineData("007")]
    [InlineData("'); DROP TABLE player_info; --")]
    public void ANameIsOnlyEverText(string name)
    {
        Player.PlayerName = name;
        SaveAndReload();
        Assert.Equal(name, Player.PlayerName);
    }

    [Fact]
    public void RemovedRowsStayRemoved()
    {
        PlayerDatas.List<PlayerSkinEntity>().AddRange([new() { UniqueId = "1" }, new() { UniqueId = "2" }, new() { UniqueId = "3" }]);
        SaveAndReload();
        // Takes out the row with id 3. A save that merely wrote the remaining rows would leave it
        // in the table, and it would return on loading.
        PlayerDatas.List<PlayerSkinEntity>().RemoveAt(2);
        SaveAndReload();
        Assert.Equal(["1", "2"], PlayerDatas.List<PlayerSkinEntity>().Select(row => row.UniqueId));
        PlayerDatas.Remove<PlayerSkinEntity>();
        SaveAndReload();
        Assert.Empty(PlayerDatas.List<PlayerSkinEntity>());
    }

    [Theory]
    [InlineData("new")]
    [InlineData("open_skin_evolve_pop")]
    public void ASaveFromBeforeAColumnWasAddedKeepsSaving(string column)
    {
        PlayerDatas.AddIfEnable(new PlayerSkinEntity { UniqueId = "7", Count = 3 });
        SaveAndReload();
        using (var scope = new DatabaseScope())
            scope.Connection.ExecuteSql($"ALTER TABLE player_skin_entity DROP COLUMN {column}");

        Reload();
        var skin = Assert.Single(PlayerDatas.List<PlayerSkinEntity>());
        Assert.Equal((3, false, false), (skin.Count, skin.IsNew, skin.IsOpenSkinEvolvePop));
        (skin.IsNew, skin.IsOpenSkinEvolvePop) = (true, true);
        SaveAndReload();
        skin = Assert.Single(PlayerDatas.List<PlayerSkinEntity>());
        Assert.Equal((3, true, true), (skin.Count, skin.IsNew, skin.IsOpenSkinEvolvePop));
    }

    [Fact]
    public void AFailedWriteIsLoggedAndMarksNothingSaved()
    {
        var row = new PlayerSkinEntity { UniqueId = "1" };
        PlayerDatas.AddIfEnable(row);
        // Replaces the database behind the game's back. The save must log the failure without
        // throwing, and the row must stay unsaved so that it still counts as pending.
        File.WriteAllText(AbstractDAODefine.DatabasePath, "not a database");

        Run(PlayerDatas.SaveAsync<PlayerSkinEntity>());
        Assert.False(row.IsSaved);
        Assert.NotEmpty(TakeErrors());
    }

    [Fact]
    public void ADiskThatFillsUpMidSaveKeepsTheWholeOldSaveAndTellsThePlayerOnce()
    {
        PlayerDatas.AddIfEnable(new PlayerInfiniteGachaDetailEntity { TmpId = "1" });
        SaveAndReload();
        var (coins, notices) = (Player.Coin, Listen(DispatchEventType.ShowMessagePopup));
        using (var scope = new DatabaseScope())
        {
            // A full disk ends the transaction in just this way.
            scope.Connection.ExecuteSql("CREATE TRIGGER fill BEFORE INSERT ON player_info BEGIN SELECT RAISE(ROLLBACK, 'full'); END;");
        }

        Player.Coin += 100;
        PlayerDatas.AddIfEnable(new PlayerSkinEntity { UniqueId = "7" });
        PlayerDatas.Remove<PlayerInfiniteGachaDetailEntity>();
        Run(PlayerDatas.SaveAllDataAsync());
        // The second save fails in the same way but must not show another notice.
        Run(PlayerDatas.SaveAllDataAsync());
        Assert.Single(notices);
        Assert.NotEmpty(TakeErrors());

        Reload();
        // The coins are back at their old value, the new skin is absent and the removed gacha row
        // is still stored, so no part of the save got through.
        Assert.Equal((coins, null), (Player.Coin, PlayerDatas.List<PlayerSkinEntity>().FindByKey("7")));
        Assert.Single(PlayerDatas.List<PlayerInfiniteGachaDetailEntity>());
    }

    /// <summary>
    /// A failed count must not be taken for an empty table, because defaults would then be written
    /// over the player's row.
    /// </summary>
    [Fact]
    public void ATableThatCannotBeCountedIsNotResetToItsDefaults()
    {
        File.WriteAllText(AbstractDAODefine.DatabasePath, "not a database");

        Assert.Equal(AbstractDAO.Failed, new PlayerDAO<PlayerEntity>().InsertInitData());
        Assert.Contains("Could not count", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void TheFileIsNoPlainDatabaseAndAWrongKeyLosesNothing()
    {
        Player.PlayerName = "secret name";
        SaveAndReload();
        var stored = File.ReadAllBytes(AbstractDAODefine.DatabasePath);
        // A plain SQLite file starts with its format name, so finding neither that nor the
        // player's name shows that the content is stored encrypted.
        Assert.Equal((-1, -1), (stored.AsSpan().IndexOf("SQLite"u8), stored.AsSpan().IndexOf("secret name"u8)));

        var other = NewProfile();
        File.WriteAllText(Path.Combine(other, EasySaveUtility.KeyFileName), TestKeys.NewFile());
        // The same database now sits beside a different key. Both files are in place before the
        // restart, and the bytes must be unchanged afterwards.
        File.WriteAllBytes(Path.Combine(other, AbstractDAODefine.DB_NAME), stored);
        Restart(other);
        AssertLoadStopsAndNothingIsWritten(stored);
    }

    [Fact]
    public void ATableThatBreaksOffMidwayStopsTheLoad()
    {
        // Enough rows to spread the table over many pages, so reading can begin well and fail
        // later.
        PlayerDatas.List<PlayerSkinEntity>().AddRange(Enumerable.Range(1, 3000).Select(id => new PlayerSkinEntity { UniqueId = $"{id}" }));
        SaveAndReload();
        var damaged = File.ReadAllBytes(AbstractDAODefine.DatabasePath);
        // Flips all bits of one byte in the last page. Rows read before the damage must not pass
        // for the complete table, as the next save would drop the rest.
        damaged[^100] ^= 0xFF;
        File.WriteAllBytes(AbstractDAODefine.DatabasePath, damaged);

        Restart();
        AssertLoadStopsAndNothingIsWritten(damaged);
        Assert.Equal(SqliteResultType.ErrorOnExecute, PlayerDatas.InitResult);
    }

    [Fact]
    public void ASaveThatAnOlderVersionBrokeOffIsUndone()
    {
        Player.PlayerName = "もと";
        SaveAndReload();
        var stored = File.ReadAllBytes(AbstractDAODefine.DatabasePath);
        var pages = stored.Chunk(PageSize).ToList();
        // Writes a SQLite rollback journal by hand. The header takes 8 + 5 * 4 = 28 bytes and is
        // padded to one sector of 512. Each record then holds a page number counted from 1, the
        // old page and a checksum that starts from the 77 given in the header.
        File.WriteAllBytes(AbstractDAODefine.DatabasePath + "-journal",
        [
            0xD9, 0xD5, 0x05, 0xF9, 0x20, 0xA1, 0x63, 0xD7,
            .. Number(pages.Count), .. Number(77), .. Number(pages.Count), .. Number(SectorSize), .. Number(PageSize),
            .. new byte[SectorSize - 28],
            .. pages.SelectMany((page, i) => (byte[])[.. Number(i + 1), .. page, .. Number(77 + OldChecksum(page))]),
        ]);
        // Blanks everything after the first page and adds one page, as a half-finished save might.
        // Undoing it must restore the pages from the journal and also cut the file to its old
        // length.
        stored.AsSpan(PageSize).Clear();
        File.WriteAllBytes(AbstractDAODefine.DatabasePath, [.. stored, .. new byte[PageSize]]);

        Reload();
        Assert.Equal("もと", Player.PlayerName);
        Assert.False(File.Exists(AbstractDAODefine.DatabasePath + "-journal"));

        // The journal stores numbers with the highest byte first, so 4096 becomes 00 00 10 00.
        static byte[] Number(int value) => [(byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value];
        // Adds every 200th byte counted back from the page end: (4096 - 1) / 200 = 20 bytes, at
        // offsets 3896 down to 96.
        static int OldChecksum(byte[] page) => Enumerable.Range(1, (PageSize - 1) / 200).Sum(i => page[PageSize - (200 * i)]);
    }

    [Fact]
    public void ABrokenOffSaveThatCannotBeOpenedStopsTheLoad()
    {
        SaveAndReload();
        File.WriteAllBytes(AbstractDAODefine.DatabasePath + "-journal", []);
        // OpenWrite shares the file with nobody, and the handle stays open just while Init runs.
        // The load must then stop instead of going on without undoing the broken save.
        using (File.OpenWrite(AbstractDAODefine.DatabasePath))
            Run(PlayerDatas.Init());

        Assert.False(PlayerDatas.HasInit);
        Assert.Contains(TakeErrors(), error => error.Contains(PlayerDatas.InitErrorText));
    }

    /// <summary>Every column gets a value of its own, and ids lie above the ranges that a load drops.</summary>
    private static object Sample(Type type, int index) => Type.GetTypeCode(type) switch
    {
        _ when type.IsEnum => Enum.GetValues(type).GetValue(Enum.GetValues(type).Length - 1)!,
        TypeCode.Int32 => int.MaxValue - index,
        TypeCode.Int64 => PastThirtyTwoBits + index,
        TypeCode.Double => PastThirtyTwoBits + index + 0.25,
        TypeCode.Single => index + 0.5f,
        TypeCode.Boolean => true,
        TypeCode.String => $"夜の'遊園地\"{index}",
        _ => Cell.Convert("3,1,2", type)!,
    };

    /// <summary>
    /// Expects the key and database to be in place already. The save after the failed load is
    /// deliberate: it must do nothing, or empty tables would replace the stored ones.
    /// </summary>
    private void AssertLoadStopsAndNothingIsWritten(byte[] stored)
    {
        Run(PlayerDatas.Init());
        Run(PlayerDatas.SaveAllDataAsync());

        Assert.False(PlayerDatas.HasInit);
        Assert.Contains(TakeErrors(), error => error.Contains(PlayerDatas.InitErrorText));
        Assert.Equal(stored, File.ReadAllBytes(AbstractDAODefine.DatabasePath));
    }
}
