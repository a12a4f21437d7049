namespace Torvane0.Outgame;

/// <summary>Reserved for the blue-ball gacha, whose prizes show on the common result screen; nothing leads here.</summary>
[Prefab(PrefabsType.AodamaGachaResult)]
public sealed class BlueBallGachaResultScreen : OutgameBaseScreen
{
    protected override Node Layout() => ScreenFrame(Heading("青玉ガチャ"), Showcase(Icon("Icons/Reward/Ball", 200), 440));
}
