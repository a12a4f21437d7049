namespace Torvane0.UI;

/// <summary>The picture of a reward.</summary>
// TODO(widgets): the picture, its states and its tap
public sealed partial class RewardThumbnail : Component;
