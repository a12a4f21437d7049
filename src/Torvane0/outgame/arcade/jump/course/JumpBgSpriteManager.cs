namespace Torvane0.Jump;

/// <summary>Picture i shows from target height i up to the next one.</summary>
public readonly record struct JumpBgSpriteManagerData(int CurrentHeight, int[] TargetHeights, SpriteRenderer[] Images);

/// <summary>The sky behind the course, which changes as the score grows.</summary>
public sealed class JumpBgSpriteManager : Component
{
    private const int NoLimit = 99999;
    private const float DistanceFromCamera = 20;

    private static readonly (int From, string Name)[] Skies = [(0, "Fairground"), (60, "Clouds"), (200, "Aurora"), (500, "Stars")];

    private static readonly Clip Appear = new Clip("Appear", 0.8f).Alpha("", 0, 1);

    public ReactiveProperty<JumpBgSpriteManagerData> Data { get; } = new();

    /// <summary>The sky at a height, after which the floors there are named too.</summary>
    public static string NameAt(float height) => Array.FindLast(Skies, sky => sky.From <= Math.Max(0, height)).Name;

    protected override Node Layout()
    {
        var images = Array.ConvertAll(Skies, sky => SideView.Piece("Outgame/Jump/Sky/" + sky.Name, SideViewOrder.Sky).With(new Animator(Appear)));
        Data.Value = new(0, Array.ConvertAll(Skies, sky => sky.From), images);
        return new Node("Sky", [.. images]) { LocalPosition = new Vector3(0, 0, DistanceFromCamera) };
    }

    protected override void OnStart()
    {
        GameStatement.Follow(this, run => Data.Value = Data.Value with { CurrentHeight = run.ThisGameScore });
        Data.Subscribe(Refresh).AddTo(this);
    }

    private static void Refresh(JumpBgSpriteManagerData data)
    {
        var (height, targets, images) = data;
        for (var i = 0; i < images.Length; i++)
            images[i].SetActive(targets.ElementAtOrDefault(i) <= height && height < (i + 1 < targets.Length ? targets[i + 1] : NoLimit));
    }
}
