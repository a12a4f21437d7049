namespace Torvane0.Outgame.Popup;

// A family fixes the folder of its popups' templates; see PopupService.

/// <summary>Popups that ship with the application, and so can open before the first download.</summary>
public interface IPopupTitle;

public interface IPopupConsecutiveTap;

public interface IPopupGather;

public interface IPopupJyanken;

public interface IPopupRun;

public interface IPopupRaceGp;

public interface IPopupGachaInfinite;

public interface IPopupGachaStamp;

public interface IPopupAttack;

public interface IPopupLottery;

public interface IPopupBingo;

public interface IPopupJump;

public interface IPopupQuiz;

public interface IPopupHighLow;

public interface IPopupScratch;

public abstract class PopupTitleBase : BasePopup
{
    public const string PrefabPath = "Prefabs/Outgame/Popup/PopupTitle/";
}

public abstract class PopupConsecutiveTapBase : BasePopup
{
    public const string PrefabPath = "Prefabs/Outgame/Gacha/GachaTop/";
}

public abstract class PopupGatherBase : BasePopup
{
    public const string PrefabPath = "Prefabs/Outgame/Gather/";
}

public abstract class PopupJyankenBase : BasePopup
{
    public const string PrefabPath = "Textures/Outgame/Jyanken/";
}

public abstract class PopupRunBase : BasePopup
{
    public const string PrefabPath = "Prefabs/Run/";
}
