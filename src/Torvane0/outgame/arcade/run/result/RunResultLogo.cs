namespace Torvane0.Run.Ingame;

/// <summary>Turns the emblem of a win into the goal's flags, in the running game only.</summary>
public sealed class RunResultLogo : Component
{
    protected override void OnStart()
    {
        if (RunGameService.IsNow)
            Node.GetOrAddComponent<ImageRefresher>().Refresh("Textures/Outgame/Run/txt_run_goal");
    }
}
