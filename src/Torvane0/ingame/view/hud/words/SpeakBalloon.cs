/*
 * Shows its target's word once: OnStart calls Show, which fills both bodies, reveals one, and has
 * the node destroyed when the hide animation ends. Refresh keeps the height in step with the
 * target's size, and that height also depends on the word Show has stored.
 */
namespace Torvane0.Ingame;

/// <summary>The word that a character has just said, over its head for a second.</summary>
[Prefab(PrefabsType.SpeakBalloon)]
public sealed partial class SpeakBalloon : IngameFloatingUI<PlayerChara>
{
    public const string HelpText = "HELP!";
    private const float ShownSeconds = 1;
    private const float PictureHeight = 3;

    private EmotionWordEntity _emotionWord = new();

    public override bool IsActive() => true;

    public override void Refresh()
    {
        base.Refresh();
        if (IsInited)
            RefreshOffset(Hud.SizeOf(Target));
    }

    /// <summary>
    /// A medium skin with a picture balloon gets 3 instead of the base 1.7. A large one takes its
    /// own height with or without a picture. Other sizes get 0 from the base, which leaves the
    /// offset alone.
    /// </summary>
    public override float CalcForcedPosY(SkinSize skinSize) => skinSize switch
    {
        SkinSize.M when _emotionWord.BgType > 0 => PictureHeight,
        SkinSize.L => MasterDatas.GetParam("ingame_balloon_ypos_l", 3.59f),
        _ => base.CalcForcedPosY(skinSize),
    };

    protected override void OnStart()
    {
        if (IsInited)
            Show();

        base.OnStart();
    }

    private void Show()
    {
        // A target without a word leaves the empty entity in place, so the fields below can still
        // be read.
        _emotionWord = Target.EmotionWord ?? _emotionWord;
        var hasPicture = _emotionWord.BgType > 0;
        _textWhite.Text = _textImage.Text = Target.IsDead ? HelpText : _emotionWord.EmotionWord;
        _textWhite.Color = _textImage.Color = _emotionWord.TextColor();
        _bodyWhite.SetActive(!hasPicture);
        _bodyImage.SetActive(hasPicture);
        if (hasPicture)
        {
            _bodyImage.SetTextureByPath(_emotionWord.TexturePath());
            // Must follow the texture, since the native size comes from it.
            _bodyImage.SetNativeSize();
        }

        _animator.Show();
        After(ShownSeconds, () => _animator.Hide(Node.Destroy));
    }
}
