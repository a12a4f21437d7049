/*
 * Announces a rise or fall in power with a picture and up to two lines, the party's and the
 * total's. SetUp switches the heading first and then fills the lines, both following the one
 * isPowerUp flag from the caller. No direction is worked out here.
 */
namespace Torvane0.Attack.Main.Party.Popup;

/// <summary>Tells whether a change made the party stronger or weaker, and by how much.</summary>
public sealed class PopupAttackChangedPowerInfo : BasePopup, IPopupAttack
{
    private Node _powerUpTextObject = null!;
    private Node _powerDownTextObject = null!;
    private AttackChangedPowerInfoView _partyChangedPowerInfoView = null!;
    private AttackChangedPowerInfoView _totalChangedPowerInfoView = null!;

    public void SetUp(bool isPowerUp, (BigInteger Before, BigInteger After) party, (BigInteger Before, BigInteger After) total)
    {
        SetTitleTextImage(isPowerUp);
        SetChangedPowerText(isPowerUp, party, total);
    }

    public void SetTitleTextImage(bool isPowerUp)
    {
        // The two headings take opposite states, so exactly one shows. Layout starts with the fall
        // hidden.
        _powerUpTextObject.SetActive(isPowerUp);
        _powerDownTextObject.SetActive(!isPowerUp);
    }

    public void SetChangedPowerText(
        bool isPowerUp, (BigInteger Before, BigInteger After) party, (BigInteger Before, BigInteger After) total)
    {
        // The type is attached here, as it picks the line's name and colours.
        ShowLine(_partyChangedPowerInfoView, isPowerUp, (AttackTotalAttackValueType.Party, party.Before, party.After));
        ShowLine(_totalChangedPowerInfoView, isPowerUp, (AttackTotalAttackValueType.All, total.Before, total.After));
    }

    /// <summary>
    /// The popup has no title bar; the two heading columns in the body do that work.
    /// </summary>
    protected override Node Layout() => Dialog(
        body: Column(
            _powerUpTextObject = Column(Showcase(Icon("Prefabs/Attack/AttackParty/Rise", 144), 240), GoldText("パワーアップ！")).Gap(0),
            _powerDownTextObject = Column(Icon("Prefabs/Attack/AttackParty/Fall", 144), Outlined("パワーダウン…", Theme.TextHuge)).Hidden(),
            _partyChangedPowerInfoView = Node.Create<AttackChangedPowerInfoView>(),
            _totalChangedPowerInfoView = Node.Create<AttackChangedPowerInfoView>()),
        buttons: [_OkButton = PrimaryButton()]);

    private static void ShowLine(
        AttackChangedPowerInfoView line, bool isPowerUp, (AttackTotalAttackValueType Type, BigInteger Before, BigInteger After) change)
    {
        // An unchanged value hides its line: a total of 500 before and after leaves just the
        // party's line, if that one changed. The text is still written, and a later call with a
        // difference shows the line again.
        line.SetActive(change.Before != change.After);
        if (isPowerUp)
            line.SetPowerUpText(change);
        else
            line.SetPowerDownText(change);
    }
}
