namespace Torvane0.Outgame;

/// <summary>The scene in which the bundles download.</summary>
// TODO(ingame): the practice match takes this scene over; its controller awaits StartDownload of the ResourceDLScreen in its canvas
[Scene(nameof(SceneType.ResourceDL), BuiltIn = true)]
public sealed class ResourceDLScene : Component
{
    private ResourceDLScreen _screen = null!;

    protected override Node Layout() =>
        Canvas.Create("RDLCanvas", children: [TitleMovies.TopPage(), _screen = Node.Create<ResourceDLScreen>()]);

    protected override void OnStart()
    {
        if (PlayerDatas.PlayerEntity.BattleJoinCount < 1)
            AnaLogType.arrival_On_First_RDL.LogEventOnce("1");
        _screen.StartDownload(Lifetime).Forget();
    }
}
