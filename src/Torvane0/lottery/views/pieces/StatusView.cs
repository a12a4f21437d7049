/*
 * Shows a status text and also logs it unless canSkipLog is set.
 */
namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>One line on what the lottery last did.</summary>
public sealed class StatusView : Component
{
    private Label? _statusText;

    public string Status => _statusText?.Text ?? "";

    public void SetStatus(string status, bool canSkipLog = false)
    {
        // Before Layout has made the label the text is not kept, and Status stays empty.
        _statusText?.Text = status;
        if (!canSkipLog)
            Log.Info(status);
    }

    protected override Node Layout() => _statusText = Caption();
}
