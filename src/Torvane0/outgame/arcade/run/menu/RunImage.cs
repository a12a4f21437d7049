namespace Torvane0.Run.Outgame;

public enum RunImageType
{
    BonusButton,
    BonusIcon,
    Token,
}

public static class RunImageTypeExtension
{
    public const string RunHome = "Textures/Outgame/Run/";

    public static string Path(this RunImageType type)
    {
        var folder = type switch { RunImageType.BonusButton => "bonus_button/", RunImageType.BonusIcon => "bonus_icon/", _ => "token/" };
        return $"{RunHome}{folder}{MasterDatas.FirstUnlocked<RunEntity>()?.resource_id ?? 0:000}";
    }
}

/// <summary>One of the pictures of the running season.</summary>
public sealed class RunImage(RunImageType imageType) : IntervalUpdateMonoBehaviour
{
    private ImageRefresher _image = null!;

    public static Node Of(RunImageType type, float size) => Node.Create(new RunImage(type)).Sized(size);

    protected override Node Layout() => _image = Node.Create<ImageRefresher>();

    protected override void OnCreate() => MasterDatas.OnMasterInited(this, () =>
    {
        _onTimerFrameEvent = () => _image.Refresh(imageType.Path());
        _onTimerFrameEvent();
    });
}
