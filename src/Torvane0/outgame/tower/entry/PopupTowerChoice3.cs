namespace Torvane0.Outgame.Popup;

/// <summary>Offers to skip a floor that was beaten in an earlier term.</summary>
public sealed class PopupTowerChoice3 : PopupTowerChoice2
{
    public static new string Path() => ResourcesData.PopupPath + "PopupTower/PopupTowerChoice3";
}
