using Torvane0.Backend;
using Torvane0.Content;

namespace Torvane0.Desktop;

/// <summary>Dated rows reach only weeks ahead and a published game has no build to renew them, so it lays them out itself.</summary>
internal static class PublishedCalendar
{
    private static readonly TimeSpan CheckInterval = TimeSpan.FromMinutes(10);

    /// <summary>Builds the master files in the data folder and renews them each week. In a checkout it changes nothing.</summary>
    public static BackendOptions Follow(BackendOptions backend)
    {
        string tables = Path.Combine(backend.ContentFolder, "tables");
        if (!Directory.Exists(tables))
            return backend;

        string output = Path.Combine(backend.DataFolder, "calendar");
        LayOut(backend.Mode == BackendMode.Served ? backend.MasterVariant : null);
        _ = Task.Run(KeepCurrentAsync);
        return backend with { MasterContentFolder = output };

        void LayOut(string? newlyServed = null) =>
            ContentBuild.RunMaster(new ContentOptions(tables)
            {
                SourceFolder = tables,
                OutputFolder = output,
                Variant = newlyServed,
                KeepCalendar = true,
            });

        async Task KeepCurrentAsync()
        {
            while (true)
            {
                await Task.Delay(CheckInterval);
                try
                {
                    LayOut();
                }
                catch (Exception error) when (error is IOException or UnauthorizedAccessException)
                {
                    backend.OnError?.Invoke($"The calendar could not be renewed: {error.Message}");
                }
            }
        }
    }
}
