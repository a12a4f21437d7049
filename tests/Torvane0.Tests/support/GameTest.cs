namespace Torvane0.Tests;

/// <summary>
/// A newly installed game on the virtual clock: fresh statics, a profile of its own with a loaded save, empty master tables, every
/// asset and an open readiness gate. Tests are synchronous and step the frames. Any logged error that a test does not take fails it.
/// </summary>
public abstract partial class GameTest : IDisposable
{
    /// <summary>When every test begins: a Wednesday noon, before the daily reset.</summary>
    protected static readonly DateTime StartTime = new(2030, 6, 12, 12, 0, 0);

    private static readonly TimeSpan Zone = TimeSpan.FromHours(9);

    private readonly string _root = Directory.CreateTempSubdirectory("torvane-test-").FullName;
    private readonly List<string> _errors = [];
    private readonly List<TestBackend> _backends = [];

    protected GameTest()
    {
        Statics.OfEngine.Restore();
        Log.Written += Record;
        StartProcess(NewProfile(), StartTime);
        Run(PlayerDatas.Init());
        MasterDatas.IsInited = true;
    }

    /// <summary>The wall clock, which also moves with the frames. Set it to travel: <c>Now += TimeSpan.FromDays(1)</c>.</summary>
    protected static DateTime Now
    {
        get => WallClock.Now;
        set => WallClock.Set(new DateTimeOffset(value, Zone));
    }

    protected static PlayerEntity Player => PlayerDatas.PlayerEntity;

    public virtual void Dispose()
    {
        EndProcess();
        _backends.ForEach(backend => backend.Dispose());
        Log.Written -= Record;
        Statics.OfGame.Restore();
        Directory.Delete(_root, recursive: true);
        Assert.True(_errors.Count == 0, $"Errors were logged:\n{string.Join('\n', _errors)}");
    }

    /// <summary>Steps frames until a task has finished, and throws what it threw.</summary>
    protected static void Run(Task task, float seconds = 60)
    {
        Assert.True(GameLoop.StepUntil(() => task.IsCompleted, seconds), $"The task was still waiting after {seconds} seconds.");
        task.GetAwaiter().GetResult();
    }

    /// <inheritdoc cref="Run(Task, float)"/>
    protected static T Run<T>(Task<T> task, float seconds = 60)
    {
        Run((Task)task, seconds);
        return task.GetAwaiter().GetResult();
    }

    /// <summary>Reads the player tables again, so only what was really saved is left.</summary>
    protected static void Reload()
    {
        Run(PlayerDatas.Init());
        Assert.True(PlayerDatas.HasInit);
    }

    protected static void SaveAndReload()
    {
        Run(PlayerDatas.SaveAllDataAsync());
        Reload();
    }

    /// <summary>Begins a new process on a profile, by default the present one. Nothing is loaded and the gate is closed.</summary>
    protected static void Restart(string? profile = null)
    {
        var servers = ServerSettings.Current;
        StartProcess(profile ?? App.DataPath, Now);
        ServerSettings.Current = servers;
    }

    /// <summary>The arguments of every global event of a type from now on. It replaces the event's handlers.</summary>
    protected static List<object?[]> Listen(DispatchEventType type)
    {
        var raised = new List<object?[]>();
        GlobalEventDispatcher.Register(type, raised.Add);
        return raised;
    }

    /// <summary>Another profile folder, holding only the key file.</summary>
    protected string NewProfile()
    {
        var folder = Directory.CreateDirectory(Path.Combine(_root, Path.GetRandomFileName())).FullName;
        File.WriteAllText(Path.Combine(folder, EasySaveUtility.KeyFileName), TestKeys.File);
        return folder;
    }

    /// <summary>Starts a backend that runs until the test has ended, and moves to a new device of its deployment.</summary>
    protected TestBackend UseNewBackend()
    {
        var backend = new TestBackend();
        _backends.Add(backend);
        UseNewProfileOf(backend);
        return backend;
    }

    /// <summary>Moves to a new device of a backend's deployment, with a new save loaded and the gate open.</summary>
    protected void UseNewProfileOf(TestBackend backend)
    {
        var profile = NewProfile();
        backend.WriteKeyFile(profile);
        Restart(profile);
        AwsAPIClient.Init();
        Reload();
        MasterDatas.IsInited = true;
    }

    /// <summary>The errors logged so far, which then no longer fail the test.</summary>
    protected string[] TakeErrors()
    {
        lock (_errors)
        {
            string[] taken = [.. _errors];
            _errors.Clear();
            return taken;
        }
    }

    /// <summary>Takes the world down and waits for what that still saves, so that nothing of it runs on into another test.</summary>
    private static void EndProcess() => GameLoop.Reset(isVirtual: true);

    private static void StartProcess(string profile, DateTime now)
    {
        EndProcess();
        Statics.OfGame.Restore();
        Rng.Seed(1);
        Now = now;
        App.DataPath = ApplicationExtension.PersistentDataPath = profile;
        CommonService.CurrentAppVersion = App.Version;
        MountShippedAssets();
    }

    private void Record(LogLevel level, string message)
    {
        lock (_errors)
        {
            if (level == LogLevel.Error)
                _errors.Add(message);
        }
    }
}
