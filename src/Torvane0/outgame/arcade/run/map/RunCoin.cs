/*
 * Handles one coin: its trigger reports a touch, and the human's touch adds to RunGameService.Coin
 * and removes the node. RunCoinCounter counts the coins left in the scene, so that removal is what
 * moves its display.
 */
namespace Torvane0.Run.Ingame;

/// <summary>A coin that the human picks up.</summary>
public sealed class RunCoin : Component
{
    private static readonly Clip Turn = new Clip("Turn", 1.2f, Ease.InOutSine).ScaleX("", 1, 0.55f, 1).Looping();

    private RunCharaTrigger _trigger = null!;
    private SpriteRenderer _picture = null!;

    protected override Node Layout() =>
        new Node(nameof(RunCoin), _picture = SideView.Piece(null, SideViewOrder.Item).With(new Animator(Turn))) { Tag = RunTags.Coin }
            .With(new CircleCollider { Radius = RunMapFile.CoinRadius })
            .With(_trigger = new RunCharaTrigger());

    protected override void OnStart()
    {
        _trigger.EventTrigger2D = Trigger2D;
        _picture.SetTextureByPath("Textures/Outgame/Run/token/000");
    }

    private void Trigger2D(Collider other)
    {
        if (other.Tag != RunTags.Human)
            return;
        // The sound is bound to the lifetime of the runner, because the coin itself is destroyed a
        // few lines below.
        GAM.I?.PlayOneShotSeAsync("se_run_coin", other.Lifetime).Forget();
        SideView.Burst(Node.Position, Theme.Amber, count: 6);
        RunGameService.Coin++;
        Node.Destroy();
    }
}
