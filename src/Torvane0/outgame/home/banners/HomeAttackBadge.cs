/*
 * Shows a campaign picture on the attack button while the attack_button_badge row is unlocked.
 * Each poll turns that row into a Data value, and the subscription made in OnCreate shows, hides
 * or loads the picture from it.
 */
namespace Torvane0.Outgame;

public readonly record struct HomeAttackBadgeData(bool CanShow, int ImageIndex);

/// <summary>The campaign picture that the master rows can put on the attack button.</summary>
public sealed class HomeAttackBadge : HomePoller
{
    private ImageRefresher _imageRefresher = null!;

    public ReactiveProperty<HomeAttackBadgeData> Data { get; } = new();

    protected override Node Layout() => Box(96, 40, _imageRefresher = Node.Create<ImageRefresher>().Filling());

    protected override void OnCreate() => Data.Subscribe(Refresh).AddTo(this);

    /// <summary>
    /// The first comma-separated part of Param is the picture's number: "3,x" loads 003, and a part
    /// that is no number loads 001. Without the row the last number is kept and only hidden.
    /// </summary>
    protected override void Poll() => Data.Value = MasterDatas.GetUnlock("attack_button_badge") is { } campaign
        ? new(CanShow: true, int.TryParse(campaign.Param.Split(',')[0], out var first) ? first : 1)
        : Data.Value with { CanShow = false };

    private void Refresh(HomeAttackBadgeData data)
    {
        _imageRefresher.SetActive(data.CanShow);
        if (data.CanShow)
            _imageRefresher.RefreshAddressablesAsync(Node, $"Textures/Home/HomeAttackButtonBadge/{data.ImageIndex:000}").Forget();
    }
}
