/*
 * Shows the picture and amount of one currency, which the header assigns through PlayerDataType;
 * the setter refreshes the cell even when the type is unchanged, so a new amount is picked up.
 */
namespace Torvane0.UI;

/// <summary>One currency counter of the header.</summary>
[Prefab(PrefabsType.OutgameCommonHeaderMoneyCell)]
public sealed class OutgameCommonHeaderMoneyCell : Component
{
    private ImageRefresher _image = null!;
    private RunningNumber _text = null!;
    /// <summary>
    /// Null until the first assignment, so that even Coin, the enum's default, counts as a change
    /// then.
    /// </summary>
    private PlayerDataType? _playerDataType;

    public PlayerDataType PlayerDataType
    {
        get => _playerDataType ?? default;
        set
        {
            // A counter runs up to a new amount, but not from that of another currency.
            if (value != _playerDataType)
            {
                _playerDataType = value;
                _text.JumpTo(value.Value());
            }

            Refresh();
        }
    }

    public void Refresh()
    {
        if (PlayerDataType == PlayerDataType.SkinExchangeTicket)
            _image.RefreshAddressablesAsync(Node, PlayerDataType.TexturePath()).Forget();
        else
            _image.Refresh(PlayerDataType.TexturePath());
        _text.Value = PlayerDataType.Value();
    }

    protected override Node Layout() =>
        CurrencyPill(_image = Node.Create<ImageRefresher>().Sized(40), _text = Counter(format: Format), width: 112).Growing();

    /// <summary>
    /// 37 balls read "37/60"; a currency whose limit is -1 shows just the amount.
    /// </summary>
    private string Format(long amount) => PlayerDataType.Limit() is > 0 and var limit ? $"{amount}/{limit}" : $"{amount}";
}
