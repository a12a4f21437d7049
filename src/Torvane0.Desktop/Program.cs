/*
 * Parses the command line and hands over to the game or the server. With no subcommand it plays
 * against an embedded backend, "join" plays against the one in an invite file, and "serve" runs a
 * backend with no game window. The local functions at the end turn parsed values into the
 * arguments of those calls.
 */
using System.CommandLine;
using Torvane0.Backend;
using Torvane0.Desktop;

// Recursive lets "serve" and "join" accept it too, without listing it.
var data = new Option<string>("--data")
{
    Description = "The folder for saves and the backend's data.",
    DefaultValueFactory = _ => DataFolder.DefaultRoot,
    Recursive = true,
};
// Not recursive, so "join" lists it again and "serve" does not take it.
var profile = new Option<string>("--profile") { Description = "Which save to play.", DefaultValueFactory = _ => Profile.DefaultName };
var listen = new Option<string>("--listen")
{
    Description = "HOST:PORT that players can reach.",
    DefaultValueFactory = _ => "127.0.0.1:7443"
};
var roomSize = new Option<int?>("--room-size") { Description = "How many players fill a room. Survival keeps its own 10." };
var invite = new Argument<string>("INVITE") { Description = "The invite.json that \"serve\" wrote." };

return new Command("play", "Torvane, with its backend embedded.")
{
    data,
    profile,
    new Command("serve", "Run the backend alone and write an invite.") { listen, roomSize }.Does(Serve),
    new Command("join", "Play against the backend of an invite.") { invite, profile }.Does(given =>
        GameClient.Join(Data(given), given.GetRequiredValue(profile), Invite.Read(given.GetRequiredValue(invite))).PlayInWindow()),
}.Does(given => GameClient.Embed(Data(given), given.GetRequiredValue(profile)).PlayInWindow()).Run(args);

DataFolder Data(ParseResult given) => new(given.GetRequiredValue(data));

bool Serve(ParseResult given) => Server.Serve(given.GetRequiredValue(data), given.GetRequiredValue(listen), given.GetValue(roomSize));
