namespace Torvane0.Content.Tests;

public sealed class CheckTests : IDisposable
{
    private readonly Workspace _workspace = new();

    public void Dispose() => _workspace.Dispose();

    /// <summary>
    /// A mistake about a column is placed in the header, where 1:4 is the character after "id,",
    /// even if the type row is at fault. A bad value is placed at its own cell, as in 4:3.
    /// </summary>
    [Theory]
    [InlineData("prizes", "id\nint\n1", "1:1: the game reads no table prizes; did you mean prize?")]
    [InlineData("prize", "id,duplicate_number\nint,int\n1,2", "1:4: prize has no column duplicate_number; did you mean duplicate_nunber?")]
    [InlineData("prize", "id,duplicate_nunber\nint,real\n1,2", "1:4: the game reads duplicate_nunber as int")]
    [InlineData("prize", "id,kind\nint,text\n1,Coin\n2,coin", "4:3: kind: 'coin' is not one of Coin Gem")]
    public void RowsMustFitTheRowClasses(string table, string csv, string mistake)
    {
        // The odd spelling duplicate_nunber is the name in the schema, so it must stay: the second
        // case expects the usual spelling to be refused.
        ColumnSchema[] columns =
            [new("id", ColumnType.Int), new("duplicate_nunber", ColumnType.Int), new("kind", ColumnType.Text, ["Coin", "Gem"])];
        // This replaces the whole schema, so prize is the one table known here and "prizes" has a
        // single near match to suggest.
        _workspace.Options = _workspace.Options with { Schema = [new TableSchema("prize", columns)] };

        Assert.Equal([$"content/master/a/{table}.csv:{mistake}"], _workspace.Write($"master/a/{table}.csv", csv).Check());
    }

    [Theory]
    [InlineData("t", "id,next\nint,list>t\n1,1 0\n2,1 3", "4:3: next: there is no t 3")]
    [InlineData("t", "id,art\nint,int@Banner{000}\n1,7", "3:3: art: nobody supplies Banner007")]
    [InlineData("t", "id,limit_date\nint,text\n1,2026/1/1", "3:3: limit_date: '2026/1/1' is not a date")]
    [InlineData("t", "id,start_time,end_time\nint,time,time\n1,23:00:00,1:00:00", "3:12: a daily window that crosses midnight")]
    [InlineData("t", "id,start_time\nint,time\n1,23:00:00", "3:3: a daily window needs")]
    [InlineData("t", "id,end_date\nint,date\n1,2028-1-1 0:00:00", "3:3: every t row has ended by 2031")]
    [InlineData("special_event", "id\nint\n300", "3:1: id must be 301 or more")]
    [InlineData("challenge_detail_3", "id,challenge_id\nint,int\n1,4", "3:3: challenge_id: there is no challenge.id 4")]
    [InlineData("level_up", "id,exp\nint,int\n1,10\n2,5", "4:3: exp must rise")]
    [InlineData("level_up", "id,exp\nint,int\n1,10\n3,20", "4:1: id must be 2")]
    [InlineData("skin_costume", "prefab_id,skin_size\nint,int\n7,2", "3:1: nobody supplies Textures/chara_sd_sprite/chara_07_00_00_l")]
    [InlineData("race_reward", "reward_type,value\nint,int\n21,3", "3:4: value would be paid as a skin's id")]
    [InlineData("race_reward", "reward_type,value\nint,int\n12,1", "3:4: value must be 0")]
    [InlineData("race_reward", "reward_type,value\nint,int\n45,1", "3:4: value is the pass's length in seconds")]
    [InlineData("race_reward", "reward_type,value\nint,int\n1,0", "3:3: value must be 1 or more")]
    [InlineData("race_reward", "reward_type,value\nint,int\n47,1", "3:4: value is of a type that nothing pays")]
    [InlineData("race_reward", "reward_type,value\nint,int\n11,1", "3:4: value is a plain egg")]
    [InlineData("race_reward", "id,group_id,score\nint,int,int\n1,1,9\n2,2,5\n3,2,4", "5:5: score must rise")]
    [InlineData("AttackMissionEntity", "mission_type_int\nint\n29", "3:1: mission_type_int: the game never reports task 29")]
    [InlineData("AttackMissionEntity", "mission_type_int,mission_params\nint,text\n106,7", "3:5: task 106 is reported for")]
    [InlineData("gacha_detail", "item_type,item_id\ntext,int\nSkin,7", "3:6: item_id is not the id of any skin_costume")]
    [InlineData("map", "id\nint\n1", "3:1: last_version_android must be a version")]
    public void RowsThatTheGameWouldSilentlyMisreadAreNamed(string table, string csv, string mistake) =>
        Assert.StartsWith($"content/master/a/{table}.csv:{mistake}", Assert.Single(_workspace.Write($"master/a/{table}.csv", csv).Check()));

    /// <summary>
    /// In an ordinary table a last end date of 2028 is reported because nothing would be open by
    /// 2031; compensation is exempt from that rule.
    /// </summary>
    [Fact]
    public void AnApologyMayEndForGood() => Assert.Empty(
        _workspace.Write("master/a/compensation.csv", "id,start_date,end_date\nint,date,date\n1,2026-12-1 0:00:00,2027-1-1 0:00:00").Check());

    /// <summary>
    /// A better rank or higher score must not earn a prize worth less. In the first case rank 1
    /// gets 30 and rank 2 gets 1000 of type 1, worth 40, so rank 1 is reported. In the second, 50
    /// follows a prize worth 60.
    /// </summary>
    [Theory]
    [InlineData("gp_race_reward", "rank_range_min,reward_type,value\nint,int,int\n1,14,30\n2,1,1000", "3:1: this prize is worth 30")]
    [InlineData("race_reward", "score,reward_type,value\nint,int,int\n1,1,500\n2,16,1\n3,14,50", "5:1: this prize is worth 50")]
    [InlineData("skin_shop_detail", "reward_type,skin_id,type,cost\nint,int,text,int\n16,1,coin,5000", "3:11: cost: this is 200 gems")]
    [InlineData("WolfPassEntity", "id\nint\n1", "3:1: its page promises the premium wolf pass")]
    [InlineData("ip2_detail", "ip2_id,task_id,title\nint,int,text\n1,12,宝箱を10個開けよう", "3:6: title: a campaign counts")]
    public void RowsThatOthersBelieAreNamed(string table, string csv, string mistake)
    {
        // This shop sets the worth of prizes in gems: 1000 of type 1 cost 40, so 500 are worth 20
        // and a cost of 5000 coins is 200; one of type 16 is worth 60. It lies in folder a and the
        // tested table in b, so the check has to look across folders.
        _workspace.Write("master/a/gem_shop.csv", "id,item_type,item_value,cost\nint,int,int,int\n1,1,1000,40\n2,16,1,60");

        Assert.StartsWith($"content/master/b/{table}.csv:{mistake}", Assert.Single(_workspace.Write($"master/b/{table}.csv", csv).Check()));
    }

    [Fact]
    public void WordsAndPicturesThatCodeAsksForMustBeSupplied()
    {
        // Nothing on the first line of View.cs may be reported: "known" and Coin1 exist,
        // "optional" brings its own fallback text, and the stem is a constant that is not passed
        // to a call.
        _workspace.Write("master/a/word.csv", "keyword,text\nkey,text\nknown,はい\nlink,https://example.com")
            .Write("art/Icons/Coin1.svg", """<svg viewBox="0 0 8 8"/>""")
            .Write("View.cs", """
                GetWord("known"); GetWord("optional", "既定"); Icon("Icons/Coin1"); const string Stem = "Icons/Coin";
                GetWord("unknown");
                GetWordByPlatForm("link");
                Icon("Icons/Gem");
                PlaySeAsync("se_gem");
                """);

        // Positions point at the first character inside the quotes. The word link exists, but the
        // platform call needs link_android, and a sound name is looked up under Sounds/Se.
        Assert.Equal(
            [
                "src/Torvane0/View.cs:2:10: no word.csv has unknown",
                "src/Torvane0/View.cs:3:20: no word.csv has link_android",
                "src/Torvane0/View.cs:4:7: nobody supplies Icons/Gem",
                "src/Torvane0/View.cs:5:14: nobody supplies Sounds/Se/se_gem",
            ],
            _workspace.Check());
    }
}
