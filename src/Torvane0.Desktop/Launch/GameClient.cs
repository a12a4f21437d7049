using Torvane0.Backend;
using Torvane0.Common.Enum;
using Torvane0.Core;
using Torvane0.Engine;

namespace Torvane0.Desktop;

/// <summary>
/// The game put together: a locked profile, the deployment that it talks to and, when playing alone, that backend itself.
/// </summary>
public sealed class GameClient : IDisposable
{
    private const string IconPath = "Textures/Title/Icon";

    private readonly Task<BackendHost>? _embedded;
    private readonly Invite? _invite;
    private readonly string _keySource;

    private GameClient(Profile profile, Task<BackendHost>? embedded, Invite? invite, string keySource) =>
        (Profile, _embedded, _invite, _keySource) = (profile, embedded, invite, keySource);

    public Profile Profile { get; }

    /// <summary>The embedded backend, once it is listening; null when another was joined.</summary>
    public BackendHost? Backend => _embedded?.GetAwaiter().GetResult();

    /// <summary>The backend starts on other threads while the caller opens its window.</summary>
    public static GameClient Embed(DataFolder data, string profileName, Func<BackendOptions, BackendOptions>? adjust = null)
    {
        var profile = new Profile(data.Profiles, profileName);
        var options = new BackendOptions
        {
            DataFolder = data.Backend,
            ContentFolder = DataFolder.Content,
            KnownKeyFile = Directory.GetDirectories(data.Profiles).Prepend(profile.Folder).Select(SaveKeys.Find).FirstOrDefault(keys => keys != null),
            PaceFirstDownload = !File.Exists(Path.Combine(profile.Folder, "___data", "Map")),
            OnError = Log.Error,
        };
        var backend = Task.Run(() => BackendHost.StartAsync(PublishedCalendar.Follow(adjust?.Invoke(options) ?? options)));
        return new GameClient(profile, backend, null, Path.Combine(data.Backend, "keys.json"));
    }

    public static GameClient Join(DataFolder data, string profileName, Invite invite) =>
        new(new Profile(data.ProfilesFor(invite), profileName), null, invite, "this invite");

    /// <summary>Makes the built-in assets and the game's templates available.</summary>
    public static void UseContent()
    {
        App.PackagePath = Path.Combine(DataFolder.Content, "package");
        Templates.RegisterAll(typeof(SceneType).Assembly);
    }

    public static GameWindow OpenWindow(bool hidden)
    {
        NativeHeap.ReturnLargeBlocks();
        UseContent();
        try
        {
            return GameWindow.Open(new WindowOptions { Title = "Torvane", Icon = Art.Find(IconPath)?.Texture, IsHidden = hidden });
        }
        catch (NoDisplayException error)
        {
            throw new LaunchException(error.Message, error);
        }
    }

    /// <summary>Loads the first scene and starts the game. From here on the caller steps the loop.</summary>
    public void Launch(bool opensLinks)
    {
        UseContent();
        App.DataPath = Profile.Folder;
        DesktopServices.Install(Profile.Folder, opensLinks);
        var invite = _invite ?? Backend!.Invite;
        SaveKeys.Write(Profile.Folder, invite.KeyFile, _keySource);
        ServerSettings.Current = invite.ToServerSettings();
        Device.LinkRoot = invite.ContentAddress;
        // The out-game scene is the longest to load, and is left to itself.
        Scene.Loaded += name => NativeHeap.Trim(isThorough: name != nameof(SceneType.Outgame));
        App.Launch(nameof(SceneType.Loading), GameInitializer.InitOnLaunch);
    }

    /// <summary>Plays in real time until the window is closed, and then closes this client.</summary>
    public bool PlayInWindow()
    {
        using (this)
        {
            GameLoop.Reset(isVirtual: false);
            Log.Written += TellOnConsole;
            using var window = OpenWindow(hidden: false);
            using var sound = SoundDevice.Open();
            (Device.Vibrator, Device.Clipboard) = (window, window);
            if (_invite is { } joined && !SaveKeys.HasSave(Profile.Folder))
                Console.WriteLine($"A new save begins: each server has its own, and this is the first one here for {joined.Address}.");
            Launch(opensLinks: true);
            if (_invite is { } invite)
                Task.Run(() => InviteCheck.ReportAsync(invite));
            window.Run();
        }
        return true;
    }

    /// <summary>The log has the rest, such as where in the code it was.</summary>
    private static void TellOnConsole(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
            Console.Error.WriteLine(message.Split('\n')[0]);
    }

    /// <summary>Closes as the window does: the game is told to pause, and its saves may finish.</summary>
    public void Dispose()
    {
        const float SaveSeconds = 2;
        if (Scene.Name.Length > 0)
        {
            App.Shutdown();
            GameLoop.StepUntil(() => !Background.IsBusy, SaveSeconds);
        }
        if (_embedded is { IsCompletedSuccessfully: true })
            Blocking.Run(() => Backend!.DisposeAsync().AsTask());
        Profile.Dispose();
    }
}
