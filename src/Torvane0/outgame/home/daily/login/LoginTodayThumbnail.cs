/*
 * Shows one reward large, with a chip saying which day it belongs to and the reward's name below.
 * Init sets it from a login detail, and ShowReward can later put another reward in its place.
 */
namespace Torvane0.Outgame;

/// <summary>The large picture of today's or tomorrow's reward.</summary>
public sealed class LoginTodayThumbnail(string when, Color color) : LoginThumbnail
{
    private static readonly Clip Appearing = new Clip("Show", 0.35f).Alpha("", (0f, 0f), (0.15f, 1f))
        .Scale("", (0f, 0.3f), (0.35f, 1f, Ease.OutBack));

    private static readonly Clip Leaving = new Clip("Hide", 0.15f).Alpha("", 1, 0).Scale("", 1, 0);

    private Label _name = null!;

    public override void Init(LoginDetailEntity e)
    {
        // The base keeps the detail and marks a received day; ShowReward then writes the name,
        // which the base knows nothing of.
        base.Init(e);
        ShowReward((e.RewardType, e.Value));
    }

    public void ShowReward((RewardType Type, int Value) reward)
    {
        // Changes the picture and the name together and leaves LoginDetail as it was.
        _thumb.InitWithMode(reward.Type, reward.Value, RewardThumbMode.ShowDetail);
        _name.Text = RewardSentenceUtil.Title(reward.Type, reward.Value);
    }

    protected override Node Layout() => Showcase(_thumb = Node.Create<RewardThumbnail>().Sized(168), 360)
        .Holding(
            Chip(Outlined(when), color).Tall(40).At(Anchor.Center, 0, 96),
            Pill(_name = Line()).At(Anchor.Center, 0, -120))
        .With(new Animator(Appearing, Leaving));
}
