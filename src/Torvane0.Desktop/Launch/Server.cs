/*
 * Runs the backend in served mode until SIGINT or SIGTERM arrives. Both handlers are registered
 * before the start, so a signal during startup stays set in the event and ends the wait as soon as
 * it is reached. The backend is disposed on the calling thread after that, not in the handler.
 */
using System.Runtime.InteropServices;
using Torvane0.Backend;

namespace Torvane0.Desktop;

/// <summary>The backend alone, for playing with friends.</summary>
internal static class Server
{
    public static bool Serve(string dataFolder, string listen, int? roomSize)
    {
        using var stop = new ManualResetEventSlim();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        var backend = Blocking.Run(() => BackendHost.StartAsync(PublishedCalendar.Follow(new BackendOptions
        {
            DataFolder = dataFolder,
            ContentFolder = DataFolder.Content,
            Mode = BackendMode.Served,
            Listen = listen,
            RoomSize = roomSize,
            OnError = Console.Error.WriteLine,
        })));

        Console.WriteLine($"Serving at {backend.Invite.Address}. Give {backend.InvitePath} to your players. Ctrl+C stops.");
        stop.Wait();
        Blocking.Run(() => backend.DisposeAsync().AsTask());
        return true;

        void Stop(PosixSignalContext signal)
        {
            // Suppresses the default termination, which would end the process before the backend
            // is disposed.
            signal.Cancel = true;
            stop.Set();
        }
    }
}
