namespace Torvane0.Engine;

/// <summary>The store's in-app review prompt.</summary>
public interface IStoreReview
{
    /// <summary>Ends when the prompt has closed; false when the store declined to show it.</summary>
    Task<bool> RequestAsync();
}
