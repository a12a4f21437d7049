/*
 * Runs the released desktop game as a separate process to check its refusals, window, profile lock
 * and shutdown, and embeds a client in the test process to check how keys are recovered. Start
 * launches the game with this test's own data folder, and AssertRefused builds on it for launches
 * that must fail. The window test needs a virtual X screen and its tools.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using Torvane0.Core;

namespace Torvane0.Desktop.Tests;

public sealed class LaunchTests : IDisposable
{
    /// <summary>
    /// The path climbs from the test's output folder to the release build, which must exist before
    /// these tests run.
    /// </summary>
    private static readonly string Game =
        Path.Combine(AppContext.BaseDirectory, "..", "..", "Torvane0.Desktop", "release", "Torvane0.Desktop.dll");

    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory();

    public void Dispose() => _data.Delete(recursive: true);

    /// <summary>
    /// The last case passes no arguments and an empty DISPLAY, so the missing screen is what stops
    /// the game.
    /// </summary>
    [Theory]
    [InlineData("--nonsense", "--help")]
    [InlineData("--profile ../other", "cannot name a profile")]
    [InlineData("join nowhere.json", "nowhere.json")]
    [InlineData("", "no display")]
    public void WhatTheUserCanMendIsOneLineAndANonZeroExit(string arguments, string expected) => AssertRefused(arguments, "", expected);

    [Fact]
    public void LostKeysAreMadeAgainFromASaveAndNoOthersAreLaidBesideIt()
    {
        var data = new DataFolder(_data.FullName);
        string profile = Path.Combine(data.Profiles, "old"), keysOfSave = Path.Combine(profile, EasySaveUtility.KeyFileName);
        using (var client = GameClient.Embed(data, "old"))
        {
            // Puts the keys beside a save in the profile, so that a copy outlives the backend's
            // own file.
            File.WriteAllText(keysOfSave, client.Backend!.Invite.KeyFile);
            File.WriteAllText(Path.Combine(profile, AbstractDAODefine.DB_NAME), "a save");
        }

        string known = File.ReadAllText(keysOfSave);
        // With the backend's file gone, a client for another profile can match the known keys only
        // by taking them from the old save.
        File.Delete(Path.Combine(data.Backend, "keys.json"));
        using (var client = GameClient.Embed(data, "new"))
            Assert.Equal(known, client.Backend!.Invite.KeyFile);

        // A digit put before the DBKey value makes the keys differ. The write must throw and leave
        // the existing file as it was.
        Assert.Throws<LaunchException>(() => SaveKeys.Write(profile, known.Replace("\"DBKey\":\"", "\"DBKey\":\"0"), "keys.json"));
        Assert.Equal(known, File.ReadAllText(keysOfSave));
    }

    [Fact]
    public void TheWindowFitsALaptopLocksItsProfileAndClosesCleanlyOnASignal()
    {
        using var screen = new VirtualScreen();
        using var game = Start("", screen.Display);
        try
        {
            // The --sync option waits until a visible window matches, so the size is not read too
            // early.
            string geometry = screen.Do("search --sync --onlyvisible --name Torvane getwindowgeometry");
            var size = Regex.Match(geometry, @"Geometry: (\d+)x(\d+)").Groups;
            var (width, height) = (int.Parse(size[1].Value), int.Parse(size[2].Value));
            // On a screen 768 high this allows 576 to 708 pixels.
            Assert.InRange(height, VirtualScreen.Height * 3 / 4, VirtualScreen.Height - 60);
            Assert.Equal(640.0 / 1136, (double)width / height, precision: 2);

            // The first game still runs on the same data folder and default profile, so the second
            // launch must be refused.
            AssertRefused("", screen.Display, "is in use");

            string profile = Path.Combine(_data.FullName, "profiles", Profile.DefaultName);
            // The signal is sent only after the game has written its analytics file, so it meets a
            // running game and not one still starting.
            Assert.True(SpinWait.SpinUntil(() => File.Exists(Path.Combine(profile, "analytics.jsonl")), TimeSpan.FromMinutes(1)));
            Process.Start("kill", $"-TERM {game.Id}").WaitForExit();
            game.WaitForExit();
            Assert.Equal((0, ""), (game.ExitCode, File.ReadAllText(Path.Combine(profile, "errors.log"))));
        }
        finally
        {
            // Disposing a Process does not end it, so a failed assertion would otherwise leave the
            // game running.
            game.Kill();
        }
    }

    private void AssertRefused(string arguments, string display, string expected)
    {
        using var game = Start(arguments, display);
        // Reads to the end before waiting for the exit: a full error pipe would block the game,
        // and the wait would never return.
        string complaint = game.StandardError.ReadToEnd().Trim();
        game.WaitForExit();

        Assert.NotEqual(0, game.ExitCode);
        Assert.Contains(expected, Assert.Single(complaint.Split('\n')));
    }

    private Process Start(string arguments, string display) => Process.Start(
        new ProcessStartInfo("dotnet", $"\"{Game}\" {arguments} --data \"{_data.FullName}\"")
        {
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = display },
        })!;
}
