namespace Torvane0.Ingame;

/// <summary>Hides its node once the match is decided.</summary>
public sealed class HideOnResult : Component
{
    protected override void OnUpdate() => SetActive(!IngameService.IsResultShown);
}
