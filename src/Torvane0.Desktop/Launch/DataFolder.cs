using System.Security.Cryptography;
using System.Text;
using Torvane0.Backend;

namespace Torvane0.Desktop;

/// <summary>Where one user's deployments and profiles lie.</summary>
public sealed record DataFolder(string Root)
{
    public static string DefaultRoot => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Torvane");

    /// <summary>The built content: beside the program when published, else in the repository's artifacts.</summary>
    public static string Content
    {
        get
        {
            string published = Path.Combine(AppContext.BaseDirectory, "content");
            string built = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "..", "..", "..", "content"));
            return new[] { published, built }.FirstOrDefault(Directory.Exists)
                ?? throw new LaunchException("The content is not built. Start the game with ./play.");
        }
    }

    /// <summary>The embedded backend's keys, scores and objects.</summary>
    public string Backend => Path.Combine(Root, "backend");

    /// <summary>The profiles of the embedded backend.</summary>
    public string Profiles => Path.Combine(Root, "profiles");

    /// <summary>A save opens only with its deployment's keys, so each deployment that is joined has profiles of its own.</summary>
    public string ProfilesFor(Invite invite) =>
        Path.Combine(Root, "joined", Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(invite.KeyFile)))[..12]);
}
