namespace Torvane0.Debugging;

public enum PostModes
{
    /// <summary>The picture as an upload, and the rest as two messages through the webhook.</summary>
    Plane,

    /// <summary>Two uploads: everything as a text file, and the picture.</summary>
    TextFile,
}

/// <summary>The form in which a problem report is posted.</summary>
public static class PostModeSetting
{
    public static PostModes PostMode { get; internal set; } = PostModes.TextFile;
}
