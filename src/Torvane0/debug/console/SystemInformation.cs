using System.Runtime.InteropServices;

namespace Torvane0.Debugging;

public sealed record InfoCategory(string Name, params (string Key, object Value)[] Entries);

/// <summary>What a developer needs to know of the machine and the run. It holds no key or account id.</summary>
public static class SystemInformation
{
    private const int Megabyte = 1 << 20;

    public static InfoCategory[] Collect() =>
    [
        new("Application", ("Version", App.Version), ("Flavour", ApplicationExtension.Flavour), ("Scene", Scene.Name)),
        new("Clock", ("Game", MWUtil.Time.GetDateTimeString(MWUtil.Time.GetNowDateTime())), ("Manual", MWUtil.Time.IsManualDateTime),
            ("Uptime", $"{Time.UnscaledNow:F0} s")),
        new("System", ("OS", Device.OperatingSystem), ("Model", Device.Model), ("Processors", Environment.ProcessorCount),
            ("Runtime", RuntimeInformation.FrameworkDescription)),
        new("Memory", ("Process", $"{Environment.WorkingSet / Megabyte} MB"), ("Heap", $"{GC.GetTotalMemory(false) / Megabyte} MB")),
    ];
}
