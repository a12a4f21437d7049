namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts;

/// <summary>How the rest of the game reaches the lottery.</summary>
public sealed class LotterySampleAdapter : MWSingletonMonoBehaviour<LotterySampleAdapter>
{
    public LotterySampleSceneStarter LotterySampleSceneStarter { get; private set; } = null!;

    protected override Node Layout() =>
        new(nameof(LotterySampleAdapter), LotterySampleSceneStarter = Node.Create<LotterySampleSceneStarter>());
}
