/*
 * Puts the title screens and their popups on display, one per tagged method, with fixed sample
 * values and no state shared between methods.
 */
using static Torvane0.Outgame.Popup.PopupDataMigration;

namespace Torvane0.Playtest;

/// <summary>What a player sees before the out-game.</summary>
internal static class TitlePages
{
    [Gallery("title/TopScreen")]
    public static void Title(ScriptRun run) => Node.Create<TopScreen>(Canvas.Create("Canvas"));

    [Gallery("title/TopTitleApril")]
    public static void DotTitle() =>
        MWResourceLoad.Load<Template>(ResourcesData.Movie + "TopTitleApril")!.Instantiate(Canvas.Create("Canvas"));

    [Gallery("title/PopupBeginning")]
    public static void Terms(ScriptRun run) => BasePopup.Open<PopupBeginning>()!.Init(() => { });

    /// <summary>
    /// Open comes from the static using of PopupDataMigration, and the same type goes to Open and
    /// to Init.
    /// </summary>
    [Gallery("title/PopupIssued")]
    public static void Code(ScriptRun run) => Open(PopupType.ShowMigrationId)!.Init(PopupType.ShowMigrationId, "6kaNKc38", "5JHUWVKDVUQR");

    [Gallery("title/PopupError")]
    public static void Failure(ScriptRun run) => Open(PopupType.Error)!.Init(PopupType.Error, error: ErrorType.GenerateIdAPI);
}
