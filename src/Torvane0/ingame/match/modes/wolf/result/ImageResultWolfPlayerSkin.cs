namespace Torvane0.Ingame;

/// <summary>Puts the wolf's picture on the image that it sits on.</summary>
public sealed class ImageResultWolfPlayerSkin : IntervalUpdateMonoBehaviour
{
    private SkinEntity? _skin;

    protected override void OnCreate() => _onTimerFrameEvent = () =>
    {
        _skin = WolfResultText.FirstWolf is { } wolf ? SkinService.GetSkin(wolf.SkinId) : _skin ?? SkinService.GetDefaultChara();
        GetComponent<Image>().SetTextureByPath(SkinService.ThumbnailPath(_skin));
    };
}
