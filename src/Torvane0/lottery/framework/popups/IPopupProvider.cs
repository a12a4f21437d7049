namespace Fenmoor.Shared.UI;

/// <summary>The root component of a popup that a provider opens.</summary>
public interface IPopupOperate
{
    /// <summary>Emits when the popup wants to be taken away.</summary>
    Observable<Unit> OnClose { get; }
}

public interface IPopupProvider
{
    /// <summary>Opens the template at that path above all others; null when its root is no T.</summary>
    T? Provide<T>(string prefabPath) where T : class;
}

public interface IErrorPopupProvider
{
    /// <inheritdoc cref="IPopupProvider.Provide{T}"/>
    T? Provide<T>(string prefabPath) where T : class;
}
