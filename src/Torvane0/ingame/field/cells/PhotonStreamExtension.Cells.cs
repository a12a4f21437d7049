/*
 * Sends a cell as two ints, X then Y; Create must read them in that order and leaves Direction as
 * None.
 */
namespace Torvane0.Online;

partial class PhotonStreamExtension
{
    /// <summary>The facing is not sent.</summary>
    public static void SendNextForGridCell(this StateStream stream, GridCell grid)
    {
        stream.SendNext(grid.X);
        stream.SendNext(grid.Y);
    }

    public static GridCell Create(this StateStream stream) => new(stream.ReceiveNextNonNull<int>(), stream.ReceiveNextNonNull<int>());
}
