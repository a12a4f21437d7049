namespace Torvane0.Lottery;

/// <summary>Joins the lottery to the game.</summary>
public sealed class LotterySampleAdapter : MWSingletonMonoBehaviour<LotterySampleAdapter>
{
    public LotterySampleSceneStarter LotterySampleSceneStarter { get; } = new();
}
