namespace Torvane0.Core;

partial class CommonLoading
{
    // TODO(ui): the blocker and the spinner
    protected override Node Layout() => new() { Active = false };
}
