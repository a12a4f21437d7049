namespace Fenmoor.Shared.UI;

/// <summary>The four ways to choose something from a list.</summary>
public interface ISelectable<T>
{
    Observable<T> OnSelect { get; }

    /// <summary>Taps, less those within a second of the last that passed.</summary>
    Observable<T> OnSelectDefendChattering { get; }

    /// <summary>The first tap on each view, whatever it shows later.</summary>
    Observable<T> OnSelectOnce { get; }

    Observable<T> OnSelectByLongTap { get; }
}
