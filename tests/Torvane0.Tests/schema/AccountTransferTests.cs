/*
 * Moves an account between two devices through a test backend that can fail at a chosen request.
 * One device issues a user id and a code, a fresh profile takes its place, and the code is
 * redeemed there. The rule behind the failure cases is that a refused redeem leaves the new
 * device's save as it was and the code still usable, which a final successful redeem proves.
 */
namespace Torvane0.Tests;

public sealed class AccountTransferTests : ConnectedGameTest
{
    /// <summary>The id check, the validity check, the expiry, the download and the spending of the code.</summary>
    private const int RedeemRequests = 5;

    private static DataMigrationManager Manager => DataMigrationManager.I;

    [Fact]
    public void AnAccountMovesOnceByItsCode()
    {
        var (userId, code) = IssueAndChangeDevice();
        Assert.Equal(MigrationResult.ErrorInvalidId, Run(Manager.Migrate("stranger", code)));
        Assert.Equal(MigrationResult.Success, Run(Manager.Migrate(userId, code)));
        // The old player is in place, but the master data is no longer initialised and has to be
        // loaded again. The single database file shows that no download or older copy is left
        // beside it.
        Assert.Equal(("旧端末", true, false), (Player.PlayerName, DBDataLoader.IsDataMigrate, MasterDatas.IsInited));
        Assert.Single(Directory.GetFiles(ApplicationExtension.PersistentDataPath, $"{AbstractDAODefine.DB_NAME}*"));

        UseNewDevice();
        AssertRefused(MigrationResult.ErrorCountOver, userId, code);
    }

    [Fact]
    public void AnExpiredOrPathLikeCodeIsRefused()
    {
        var (userId, code) = IssueAndChangeDevice();
        var requests = Backend.Requests.Length;
        AssertRefused(MigrationResult.ErrorInvalidId, userId, $"../9/{code}");
        // The request count is unchanged, so the malformed code was refused on the device before
        // anything was sent.
        Assert.Equal(requests, Backend.Requests.Length);

        WallClock.Advance(TimeSpan.FromDays(8));
        AssertRefused(MigrationResult.ErrorExpired, userId, code);
    }

    [Fact]
    public void AnOutageAtAnyStepOfARedeemKeepsTheSaveAndTheCode()
    {
        var (userId, code) = IssueAndChangeDevice();
        for (var step = 0; step < RedeemRequests; step++)
        {
            // Lets as many requests through as the step says and fails the next: step 0 fails the
            // id check, step 4 the spending of the code after the download.
            Backend.GoDownAfter(step);
            AssertRefused(MigrationResult.ErrorAPI, userId, code);
        }

        Backend.Answer("rubbish");
        AssertRefused(MigrationResult.ErrorAPI, userId, code);
        Backend.Fault = null;
        Backend.Stop();
        AssertRefused(MigrationResult.ErrorAPI, userId, code);
        Backend.Resume();
        Assert.Equal(MigrationResult.Success, Run(Manager.Migrate(userId, code)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASpentCodeWhoseReplyWasLostStillBringsTheAccount(bool isDownAfterwards)
    {
        var (userId, code) = IssueAndChangeDevice();
        Backend.Fault = async (context, next) =>
        {
            var isLast = context.Request.Path.Value!.EndsWith("/migrate");
            // The last request is handled in full, but its reply goes to a null stream and the
            // connection is then aborted. The backend has spent the code while the device cannot
            // tell.
            context.Response.Body = isLast ? Stream.Null : context.Response.Body;
            await next(context);
            if (isLast)
            {
                // With 0 the following requests fail too, so the first attempt is refused and a
                // later one must still succeed with the spent code.
                Backend.GoDownAfter(isDownAfterwards ? 0 : int.MaxValue);
                context.Abort();
            }
        };
        if (isDownAfterwards)
        {
            AssertRefused(MigrationResult.ErrorAPI, userId, code);
            Backend.Fault = null;
        }

        Assert.Equal(MigrationResult.Success, Run(Manager.Migrate(userId, code)));
        Assert.Equal("旧端末", Player.PlayerName);
        Assert.Single(Directory.GetFiles(ApplicationExtension.PersistentDataPath, $"{AbstractDAODefine.DB_NAME}*"));
    }

    [Fact]
    public void ADamagedObjectKeepsTheSaveAndTheCode()
    {
        var (userId, code) = IssueAndChangeDevice();
        var path = Assert.Single(Directory.GetFiles(Backend.Folder, $"{code}.db", SearchOption.AllDirectories));
        var whole = File.ReadAllBytes(path);
        // A file that is no database, one cut in half, and one of the right length whose last 200
        // bytes are zero, which a check of size or header alone would miss.
        byte[][] damaged = ["not a database"u8.ToArray(), whole[..(whole.Length / 2)], [.. whole[..^200], .. new byte[200]]];
        foreach (var bytes in damaged)
        {
            File.WriteAllBytes(path, bytes);
            AssertRefused(MigrationResult.ErrorPrepareSql, userId, code);
        }

        File.WriteAllBytes(path, whole);
        Assert.Equal(MigrationResult.Success, Run(Manager.Migrate(userId, code)));
    }

    /// <summary>
    /// An outage at the first two requests leaves an eight-character user id stored, one at the
    /// later two does not. In none of the cases may a migration id remain.
    /// </summary>
    [Theory]
    [InlineData(0, MigrationResult.ErrorAPI, true)]
    [InlineData(1, MigrationResult.ErrorAPI, true)]
    [InlineData(2, MigrationResult.ErrorAPI, false)]
    [InlineData(3, MigrationResult.ErrorOnUpload, false)]
    public void AnOutageAtAnyStepOfAnIssueLeavesNoCodeInTheRowOrTheLog(int step, MigrationResult expected, bool keepsUserId)
    {
        Backend.GoDownAfter(step);
        Assert.Equal(expected, Run(Manager.GenerateMigrationIDAsync()));

        Reload();
        Assert.Equal((false, keepsUserId), (Manager.HasMigrationId, PlayerDatas.DataMigrationEntity.UserId.Length == 8));
        // The logged file name must be masked, since the name of the stored object is the code
        // itself.
        Assert.All(TakeErrors(), line => Assert.StartsWith("FileName=***.db", line[line.IndexOf("FileName", StringComparison.Ordinal)..]));
    }

    [Fact]
    public void ASupportCopyIsTheDatabaseUnderItsId()
    {
        var (result, id) = Run(UploadDBUtil.UploadContactUsDataAsync());
        Assert.Equal(MigrationResult.Success, result);
        Assert.Equal(File.ReadAllBytes(AbstractDAODefine.DatabasePath), File.ReadAllBytes($"{Backend.Folder}/objects/pelvo/cs/9/{id}.db"));
    }

    private (string UserId, string Code) IssueAndChangeDevice()
    {
        Player.PlayerName = "旧端末";
        Assert.Equal(MigrationResult.Success, Run(Manager.GenerateMigrationIDAsync()));
        // Both ids are read before the profile changes, because they belong to the old device's
        // data.
        var issued = (PlayerDatas.DataMigrationEntity.UserId, Manager.GetMigrationId());
        UseNewDevice();
        return issued;
    }

    private void UseNewDevice()
    {
        UseNewProfile();
        Player.PlayerName = "新端末";
        // Saved at once, so that the reload after a refused redeem has a stored name to find.
        Run(PlayerDatas.SaveAllDataAsync());
    }

    private void AssertRefused(MigrationResult expected, string userId, string code)
    {
        Assert.Equal(expected, Run(Manager.Migrate(userId, code)));
        Assert.Equal(("新端末", false, true), (Player.PlayerName, DBDataLoader.IsDataMigrate, MasterDatas.IsInited));
        // The checks above cover the data in memory, this one what is stored.
        Reload();
        Assert.Equal("新端末", Player.PlayerName);
    }
}
