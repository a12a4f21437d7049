namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>Where the lottery's templates, pictures and sounds are.</summary>
public static class SampleConst
{
    public const string Resources = "Prefabs/Lottery/LotterySampleResource/";
    public const string Prefabs = Resources + "Prefabs/";
    public const string Sprites = Resources + "Sprites/";
    public const string Mixer = Resources + "Audio/SampleMixer";

    public static class SE
    {
        public const string Root = Resources + "Audio/SE/";
        public const string Collect = Root + "se_collect_sample";
        public const string Select = Root + "se_select_sample";
        public const string Close = Root + "se_close_sample";
    }

    public static class Group
    {
        public static class SE
        {
            public const string Root = "SE";

            /// <summary>The reels' whirr plays apart, or it and the click of a stopping reel would cut each other off.</summary>
            public const string Reel = "Reel";
        }
    }
}
