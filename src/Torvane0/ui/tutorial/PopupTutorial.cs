/*
 * Shows a tutorial page by page. InitAsync takes the key, counts the pages by probing for their
 * pictures, connects the taps and turns to the first page; later moves go through TurnTo too,
 * which checks the range and refreshes text, dots, arrows and picture. Page indexes start at 0,
 * and MaxPageCount is the last index, not a count.
 */
namespace Torvane0.Outgame.Popup;

/// <summary>The pages of one tutorial: a picture each, over the master word that has the picture's name.</summary>
public sealed partial class PopupTutorial : BasePopup
{
    private const int MostPages = 10;

    private string _tutorialType = "";
    private int _currentIndex;
    private bool _isAlwaysShowButton;

    /// <summary>The index of the last page.</summary>
    public int MaxPageCount { get; private set; }

    public bool IsAlwaysShowButton
    {
        get => _isAlwaysShowButton;
        set => _NoButton.SetActive(_isAlwaysShowButton = value);
    }

    /// <summary>Only a tutorial that comes by itself has anything to switch off.</summary>
    public bool OffersNeverShow { set => toggleIsNeverShow.SetActive(value); }

    public bool IsNeverShow => toggleIsNeverShow.IsOn;

    public async Task InitAsync(string key)
    {
        _tutorialType = key;
        _Title.Text = TutorialService.Get(key).Title is { Length: > 0 } title ? title : "チュートリアル";
        // Stops at the first missing picture: with three pages, 0 to 2 are found, 3 is not, and
        // MaxPageCount ends as 2. With no page at all it stays 0, so TurnTo(0) still goes through.
        for (var i = 0; i < MostPages && await HasPageAsync(i); i++)
            MaxPageCount = i;
        // The popup may have gone during the search; this keeps the code below off its widgets.
        Lifetime.ThrowIfCancellationRequested();

        foreach (var (i, dot) in dots.Index())
            dot.SetActive(MaxPageCount > 0 && i <= MaxPageCount);
        IsAlwaysShowButton = true;
        buttonImage.OnClick.RefreshListenerWithSE(() => OnTapNext());
        btnNext.OnClick.RefreshListenerWithSE(() => OnTapNext());
        btnBack.OnClick.RefreshListenerWithSE(() => OnTapBack());
        TurnTo(0);
    }

    public bool OnTapNext() => TurnTo(_currentIndex + 1);

    public bool OnTapBack() => TurnTo(_currentIndex - 1);

    protected override void OnCreate()
    {
        base.OnCreate();
        // The condition is evaluated when the app is paused, not here, where _tutorialType is
        // still empty because InitAsync has yet to set it.
        this.LogLeavingBeforeFirstMatch(AnaLogType.Leave_On_First_Tutorial, () => _tutorialType == nameof(TutorialType.Tutorial));
    }

    /// <summary>
    /// Index 0 of the key Tutorial gives Tutorial01, which names the picture and, after tutorial_,
    /// the master word.
    /// </summary>
    private string PageName(int index) => $"{_tutorialType}{index + 1:00}";

    private string PagePath(int index) => "Textures/Tutorial/" + PageName(index);

    // With the server down the pages that are at hand must still show, and the popup must still close.
    private async Task<bool> HasPageAsync(int index)
    {
        try
        {
            return await Node.Exists(PagePath(index));
        }
        catch (HttpRequestException)
        {
            return false;
        }
    }

    private bool TurnTo(int index)
    {
        if (index < 0 || index > MaxPageCount)
            return false;

        _currentIndex = index;
        _Description.Text = MasterDatas.GetWord("tutorial_" + PageName(index), null) ?? "";
        UpdateDotActive(index);
        UpdateArrowBtn(index);
        UpdateCloseButton();
        // Not awaited: text and arrows change at once, and the picture follows when it has loaded.
        UpdateImageAsync(index).Forget();
        return true;
    }

    private void UpdateDotActive(int index)
    {
        foreach (var (i, dot) in dots.Index())
            dot.Color = i == index ? Theme.Amber : Theme.Rim;
    }

    private void UpdateArrowBtn(int index)
    {
        btnBack.SetActive(index > 0);
        btnNext.SetActive(index < MaxPageCount);
    }

    private void UpdateCloseButton() => _NoButton.SetActive(IsAlwaysShowButton || _currentIndex == MaxPageCount);

    private Task UpdateImageAsync(int index) => image.RefreshAddressablesAsync(Node, PagePath(index));
}
