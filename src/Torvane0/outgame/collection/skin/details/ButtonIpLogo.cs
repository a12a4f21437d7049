/*
 * Shows a row with a logo and title, looked up in the master data by id. Refresh hides the row
 * first and shows it again only once a usable entry is found, so a reused popup cannot keep the
 * previous skin's logo.
 */
namespace Torvane0.Outgame;

/// <summary>The logo of the collaboration that a skin comes from. A tap opens its page.</summary>
public sealed class ButtonIpLogo : Component
{
    private Button _button = null!;
    private ImageRefresher _logo = null!;
    private Label _title = null!;

    public void Refresh(int ipLogoId)
    {
        SetActive(false);
        if (ipLogoId <= 0)
            return;

        var row = MasterDatas.List<IpLogoEntity>().Get(ipLogoId);
        // An entry without a positive image id counts as missing.
        if (row.image_id <= 0)
        {
            Log.Error($"ipLogoId={ipLogoId}のマスタがありません");
            return;
        }

        SetActive(true);
        // The id is padded to three digits: 7 loads 007.
        _logo.RefreshAddressablesAsync(Node, $"Textures/IpThumb/{row.image_id:000}", Color.Black).Forget();
        _title.Text = row.title;
        _button.OnClick.RefreshListenerWithSE(() =>
        {
            if (row.url != "")
                Device.OpenUrl(row.url);
        });
    }

    protected override Node Layout() =>
        _button = Tappable(ListRow(_logo = Node.Create<ImageRefresher>().Sized(160, 64), _title = Line().Growing(), Icon("Right", 24)));
}
