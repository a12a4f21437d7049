namespace Torvane0.Ingame;

/// <summary>Shows the one of a ring of images that an angle falls on.</summary>
public sealed class HandleAnimator(Node[] handleImage) : Component
{
    private const float FullTurn = 360;

    public float Rotation { get; set; }

    protected override void OnUpdate()
    {
        Rotation = Math.Min(Maths.Repeat(Rotation, FullTurn), FullTurn - 1);
        var shown = (int)(Rotation / FullTurn * handleImage.Length);
        for (var i = 0; i < handleImage.Length; i++)
            handleImage[i].SetActive(i == shown);
    }
}
