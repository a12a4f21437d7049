namespace Torvane0.Ingame;

/// <summary>Shows over a big flag how far each team has got with taking it.</summary>
[Prefab(PrefabsType.BigFlagTeamGauge)]
public sealed class BigFlagTeamGauge : IngameFloatingUI<BigFlag>
{
    private TeamGauge _teamGauge = null!;

    public override bool IsActive() => Target.IsVisible;

    protected override Node Layout()
    {
        _teamGauge = Node.Create<TeamGauge>().At(Anchor.Bottom, 0, 112);
        _teamGauge.Node.LocalScale = new Vector3(0.7f);
        return Box(0, 0, _teamGauge);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        _teamGauge.RefreshSliders(BigFlagService.ProgressRed, BigFlagService.ProgressBlue);
    }
}
