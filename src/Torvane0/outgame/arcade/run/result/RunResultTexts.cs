namespace Torvane0.Run.Outgame;

/// <summary>Keeps the figures of a won run up to date, since a video may still multiply them.</summary>
public sealed class RunResultTexts : Component
{
    private static readonly Func<string>[] Texts =
    [
        () => $"{RunGameService.TotalCoin()}枚",
        () => $"{RunGameService.Coin}".Yellow() + $"/{RunGameService.MaxCoin}",
        () => $"+{RunGameService.SkinBonusCoin}".Yellow(),
        () => (RunGameService.CompleteBonusCoin > 0 ? $"{RunGameService.CompleteBonusCoin}" : "-").Yellow(),
    ];

    protected override void OnCreate()
    {
        foreach (var (line, text) in GetComponentsInChildren<IngameResultText>().Zip(Texts))
            line.OnRefresh = label => label.Text = text();
    }
}
