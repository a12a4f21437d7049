/*
 * Checks how CSV sources under master/ become the tables that are delivered: merging folders,
 * overlays for a variant, version numbers, and rows generated from calendar rules and formulas.
 * The tests write sources, set Options, build, and read the result with Rows. Options must be
 * replaced before Build to have an effect on it, and versions are read from the version_info
 * table.
 */
namespace Torvane0.Content.Tests;

public sealed class MasterTests : IDisposable
{
    private readonly Workspace _content = new();

    public void Dispose() => _content.Dispose();

    [Fact]
    public void FeaturesShareATableAndOverlaysReplaceByKey()
    {
        // The variant's number is what {room_size} stands for in the rooms overlay, so room-3
        // gives players=3.
        _content.Options = _content.Options with { Variant = "room-3" };
        // In folder b, "real=7" sets a default, so "other" without a number becomes 7. The key
        // wait stands in both a and b with the same value and must come out once; the line
        // starting with # is skipped.
        _content
            .Write("master/a/parameter.csv", "keyword,number\nkey,real\n# comment\nplayers,100\nwait,30")
            .Write("master/b/parameter.csv", "keyword,number\nkey,real=7\nwait,30\nother")
            .Write("master/a/solo/parameter.csv", "keyword,number\nkey,real\nwait,0.5")
            .Write("master/a/rooms/parameter.csv", "keyword,number\nkey,real\nplayers,{room_size}")
            .Write("master/a/word.csv", "keyword,text\nkey,text\nsize,\"約{size}MB,\\nです\"")
            .Build();

        // Sorted by text, so the order of rows in the table is not tested here.
        string Parameters(string variant) =>
            string.Join(' ', _content.Rows("parameter", variant).Select(row => $"{row["keyword"]}={row["number"]}").Order());
        Assert.Equal("other=7 players=100 wait=30", Parameters("standard"));
        // An overlay replaces just the keys it names: solo changes wait and leaves the other two
        // alone.
        Assert.Equal("other=7 players=100 wait=0.5", Parameters("solo"));
        Assert.Equal("other=7 players=3 wait=30", Parameters("room-3"));
        // The backslash and n written in the CSV become a real line break, while {size} stays as
        // it is in this plain table.
        Assert.Equal("約{size}MB,\nです", _content.Rows("word")[0]["text"]);
    }

    [Fact]
    public void OnlyAChangedFileGetsAHigherVersionAndALostLedgerLowersNone()
    {
        // version_info has one row; the first column is skipped and the next four are versions.
        // The first of these belongs to the file that holds word, as the checks below rely on.
        int[] Versions() => [.. _content.Rows("version_info")[0].Values.Skip(1).Take(4).Select(int.Parse)];
        _content.Write("master/a/word.csv", "keyword,text\nkey,text\na,1").Build();
        var first = Versions();

        _content.Write("master/a/word.csv", "keyword,text\nkey,text\na,22").Build();
        var second = Versions();
        Assert.True(second[0] > first[0]);
        Assert.Equal(first[1..], second[1..]);

        // Deleting the output folder loses the record of earlier versions, yet a rebuild must not
        // offer a number lower than the first one given for word.
        Directory.Delete(_content.Options.OutputFolder, recursive: true);
        _content.Build();
        Assert.All(Versions(), version => Assert.True(version >= first[0]));
    }

    [Fact]
    public void EachStartOfAServerOffersHigherVersionsThanAnyBefore()
    {
        _content.Write("master/a/parameter.csv", "keyword,number\nkey,real\nplayers,100")
            .Write("master/a/rooms/parameter.csv", "keyword,number\nkey,real\nplayers,{room_size}");
        var last = 0;
        // The list returns to a variant built before and ends with the same one twice, so the
        // number has to rise even where the table's content is not new.
        foreach (var variant in (string[])["standard", "room-3", "standard", "standard"])
        {
            _content.Options = _content.Options with { Variant = variant };
            _content.Build();
            var version = int.Parse(_content.Rows("version_info", variant)[0]["game_4_version"]);
            Assert.True(version > last);
            last = version;
        }
    }

    [Fact]
    public void TheCalendarIsLiveWithTheSameIdsOnEveryDay()
    {
        // The first rule makes one event per month and names it season; the second makes one floor
        // per day of each season, with {parent} as the event's id. "{day+1d-1s}" is the last
        // second of the day, so neighbouring rows neither overlap nor leave a gap.
        _content
            .Write("master/a/event.csv", "@every,id,start_date,end_date\n,int,date,date\nmonth as season,{171+n},{start},{end}")
            .Write("master/a/floor.csv", """
                @every,@each,id,event_id,start_date,end_date,name
                ,,int,int>event,date,date,text
                season,days,{d},{parent},{day},{day+1d-1s},{day:M月d日} {n: a|b}
                """);

        // Carries rows over from build to build, so an id must mean the same row on whichever day
        // it is built.
        var known = new Dictionary<string, string>();
        foreach (var day in (string[])["2026-12-26", "2026-12-31", "2027-01-01", "2028-02-29", "2031-12-26"])
        {
            _content.Options = _content.Options with { Today = DateOnly.Parse(day) };
            _content.Build();
            // Looks at the first moment of the day and the last second of the thirty days from it.
            // At both, exactly one event and one floor must be open, and the floor must belong to
            // that event.
            foreach (var moment in (DateTime[])[DateTime.Parse(day), DateTime.Parse(day).AddDays(30).AddSeconds(-1)])
            {
                bool IsOpen(Dictionary<string, string> row) =>
                    DateTime.Parse(row["start_date"]) <= moment && moment <= DateTime.Parse(row["end_date"]);
                Assert.Equal(
                    Assert.Single(_content.Rows("event"), IsOpen)["id"], Assert.Single(_content.Rows("floor"), IsOpen)["event_id"]);
            }

            // A row seen for the first time is compared with itself and then stored. This works
            // because arguments are evaluated from left to right, so the old row is read before
            // the new one replaces it.
            foreach (var row in _content.Rows("floor"))
                Assert.Equal(
                    known.GetValueOrDefault(row["id"], string.Join(',', row.Values)), known[row["id"]] = string.Join(',', row.Values));
        }

        // Both ids count from January 2024: 2026-12-26 is 1090 days after its first day, and
        // December 2026 is month 35, so the event is 171 + 35 = 206.
        Assert.Equal("1090,206,2026-12-26 0:00:00,2026-12-26 23:59:59,12月26日 b", known["1090"]);
    }

    [Fact]
    public void ACalendarThatPlayersHaveFetchedIsKeptForAWeek()
    {
        _content.Write("master/a/floor.csv", "@every,id,start_date\n,int,date\nday,{n},{start}").Build();
        var today = _content.Options.Today;
        var first = VersionAfter(0);
        // The rows depend on today's date, yet builds one and six days later must keep the
        // version; on the seventh day it may rise.
        Assert.Equal([first, first], [VersionAfter(1), VersionAfter(6)]);
        Assert.True(VersionAfter(7) > first);

        // Days count from the date saved at the start, not from the previous call, since each call
        // replaces Options.
        int VersionAfter(int days)
        {
            _content.Options = _content.Options with { Today = today.AddDays(days), KeepCalendar = true };
            _content.Build();
            return int.Parse(_content.Rows("version_info")[0]["game_3_version"]);
        }
    }

    /// <summary>
    /// In the third case 7/2 is whole division, so 2 + 48 - 3 = 47; int cuts 4.5 to 4; -1 % 5 gives
    /// 4 and not -1, shown as 04; and 0.1*3 is exactly 0.3. In the second, the end at 23:59:59 on
    /// the 13th plus 15 hours is 14:59:59 on the 14th.
    /// </summary>
    [Theory]
    [InlineData("week 2/4", "{start}", "2026-11-9 0:00:00")]
    [InlineData("2 weeks", "{end+15h} {days}", "2026-12-14 14:59:59 14")]
    [InlineData("day", "{2+3*4^2-7/2} {int(1.5*3)} {(n-n-1)%5:00} {0.1*3}", "47 4 04 0.3")]
    public void RulesAndFormulas(string every, string formula, string firstRow)
    {
        // The expected dates hold for these days alone: 26 November for "week 2/4" and 26 December
        // for the others.
        _content.Options = _content.Options with { Today = new DateOnly(2026, every == "week 2/4" ? 11 : 12, 26) };
        _content.Write("master/a/t.csv", $"@every,id,value\n,int,text\n{every},{{n}},{formula}").Build();
        Assert.Equal(firstRow, _content.Rows("t")[0]["value"]);
    }
}
