namespace Torvane0.Database;

partial class MasterDatas
{
    /// <summary>Points the addressable-asset loader at the content server.</summary>
    public static void InitRemoteLoadPath()
    {
        // TODO(content): install the location rewrite
    }
}
