/*
 * Handles enhancing one unit or all, and the popup that leads there. A tap on the list opens the
 * detail popup and ties its buttons to the tapped id. Each enhancement goes to the service first,
 * then reloads the units, and only then shows results.
 */
namespace Torvane0.Attack.Main.Party;

partial class AttackParty
{
    public void OnAttackBlueListThumbnailClicked(int attackBlueId)
    {
        if ((_popupAttackEnhanceDetail = BasePopup.Open<PopupAttackEnhanceDetail>()) is not { } popup)
            return;

        popup.SetUp(UnitOf(attackBlueId));
        // The callbacks keep the id rather than the DTO, as a reload replaces the list in which
        // the unit is looked up.
        popup.OnEnhance = () => Enhance(attackBlueId);
        popup.OnAddParty = () => PickForParty(attackBlueId);
        // Forgets the popup once hidden, so later steps skip it.
        popup.OnHide = () => _popupAttackEnhanceDetail = null;
    }

    public void OnAllEnhanceButtonClicked()
    {
        Service.EnhanceAllAttackBlue(out var units, out var party, out var total);
        ReloadUnits();
        BasePopup.Open<PopupAttackAllEnhanceResult>()?.SetUp(units, party, total);
    }

    private static AttackBlueDTO UnitOf(int attackBlueId) =>
        Service.CurrentAttackBlueDTOList.FirstOrDefault(unit => unit.AttackBlueEntity?.id == attackBlueId) ?? new();

    private void Enhance(int attackBlueId)
    {
        if (!Service.EnhanceAttackBlue(attackBlueId, out var party, out var total))
        {
            Log.Info("強化失敗");
            return;
        }

        ReloadUnits();
        // Must follow the reload, or the popup would be given the old figures.
        _popupAttackEnhanceDetail?.SetUp(UnitOf(attackBlueId));
        // A rise that leaves the party's power equal, say 100→100, is only logged.
        if (party.After > party.Before)
            BasePopup.Open<PopupAttackChangedPowerInfo>()?.SetUp(isPowerUp: true, party, total);
        else
            Log.Info($"パーティ攻撃力{party.Before}→{party.After}: 演出スキップ");
    }

    private void PickForParty(int attackBlueId)
    {
        EnterPartyMemberChangeMode(UnitOf(attackBlueId));
        _popupAttackEnhanceDetail?.Hide();
        AttackTutorial.Finish(AttackTutorialStep.TapPartyJoin_7_End);
    }
}
