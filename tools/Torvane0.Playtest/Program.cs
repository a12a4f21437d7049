/*
 * Declares the dev tool's options and commands, then parses the arguments and runs the command
 * that was named. Each command gets a function of the parsed arguments, and the option and
 * argument objects are the keys by which it reads its values. Commands that need the content are
 * wrapped in WithContent, which builds it first; the hidden client and calendar go without. Run
 * also gets a test that tells ScriptException from other errors.
 */
using System.CommandLine;
using Torvane0.Playtest;

var check = new Option<bool>("--check") { Description = "Also look for every mistake that a build lets pass." };
var variant = new Option<string?>("--variant")
{
    Description = "The master files that \"serve\" is about to offer, which get new versions: standard or room-N.",
};
var file = new Argument<string>("FILE");
var folder = new Argument<string>("DIR");
var filter = new Argument<string>("FILTER") { Description = "Only names that hold this text.", DefaultValueFactory = _ => "" };
var name = new Argument<string?>("NAME") { Arity = ArgumentArity.ZeroOrOne };
// Read only together with NAME: it is the second positional argument, and RunAll takes no extent.
var extent = new Argument<string?>("EXTENT") { Description = "How much to do; see docs/performance.md.", Arity = ArgumentArity.ZeroOrOne };
var data = new Option<string?>("--data") { Description = "The data folder. Without it the script starts from nothing and leaves nothing." };
var join = new Option<string?>("--join") { Description = "An invite: play against that backend, in real time." };
var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
var shots = new Option<string?>("--shots") { Description = "Where \"shot\" saves its pictures." };
var flavour = new Option<Flavour>("--flavour") { DefaultValueFactory = _ => Flavour.Development };
var profile = new Option<string>("--profile") { Description = "Which save to play.", DefaultValueFactory = _ => "development" };
// Shares its name with the script's --data, which works because no command holds both. Unlike that
// one it falls back on a default folder.
var saves = new Option<string>("--data") { Description = "The folder for saves.", DefaultValueFactory = _ => DataFolder.DefaultRoot };

var client = new Command("client") { file }.Does(given => ScriptClient.Play(given.GetRequiredValue(file)));
client.Hidden = true;

var process = new Argument<int>("PID");
// Runs for as long as the process with this PID lives, since FollowCalendar waits on it.
var calendar = new Command("follow-calendar") { process }
    .Does(given => Repository.FollowCalendar(given.GetRequiredValue(process)));
calendar.Hidden = true;

return new Command("dev", "Torvane's tools.")
{
    new Command("content", "Build or check the content.") { check, variant }
        .Does(given => Repository.BuildContent(given.GetValue(check), given.GetValue(variant))),
    new Command("play", "The game with its debug tools.") { flavour, profile, saves }.Does(WithContent(Play)),
    new Command("script", "Play a script; exit 0 only if it held.") { file, data, join, seed, shots }.Does(WithContent(PlayScript)),
    new Command("commands", "List what a script can say.").Does(ListCommands),
    new Command("journeys", "Play tests/journeys.") { filter, shots, seed }
        .Does(WithContent(given => Journeys.PlayAll(given.GetRequiredValue(filter), given.GetValue(shots), given.GetValue(seed)))),
    new Command("gallery", "Draw every template and sprite sheet, and contact sheets.") { folder, filter }
        .Does(WithContent(given => GalleryRunner.Draw(given.GetRequiredValue(folder), given.GetRequiredValue(filter)))),
    new Command("bench", "Measure; one JSON object a line.") { name, extent }.Does(WithContent(given =>
        given.GetValue(name) is { } one ? BenchmarkRunner.Run(one, given.GetValue(extent)) : BenchmarkRunner.RunAll())),
    client,
    calendar,
}.Run(args, error => error is ScriptException);

// The build must succeed before the action starts: on false, && skips the action and the command's
// result is false as well. This build leaves out the checks, which only "content --check" adds.
static Func<ParseResult, bool> WithContent(Func<ParseResult, bool> action) => given => Repository.BuildContent() && action(given);

static bool ListCommands(ParseResult _)
{
    Console.WriteLine(string.Join('\n', ScriptCommands.Help));
    return true;
}

bool Play(ParseResult given)
{
    ApplicationExtension.Flavour = given.GetValue(flavour);
    return GameClient.Embed(new DataFolder(given.GetRequiredValue(saves)), given.GetRequiredValue(profile)).PlayInWindow();
}

bool PlayScript(ParseResult given)
{
    // Made even when --data is given, but used only without it. It is disposed after Play has
    // returned, so the script has its folder to the end.
    using var scratch = new TempFolder();
    return new ScriptJob(given.GetRequiredValue(file), given.GetValue(data) ?? scratch.Path)
    {
        Invite = given.GetValue(join),
        Seed = given.GetValue(seed),
        Shots = given.GetValue(shots),
    }.Play(Console.Out);
}
