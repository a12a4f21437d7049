namespace Torvane0.Database;

/// <summary>A physical prize; a reward of type <c>RealPresent</c> (47) names it by id.</summary>
public sealed class RealPresentEntity : CommonMasterEntity
{
    /// <summary>Prize name, used as the reward's title.</summary>
    public string title { get; set; } = "";

    /// <summary>Prize description, used as the reward's description.</summary>
    public string description { get; set; } = "";
}
