namespace Fenmoor.Shared.Utility;

/// <summary>A plain object that exists once, made when it is first asked for. Main thread only.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    private static T? _instance;

    public static T Instance => _instance ??= new T();

    public static bool IsInit => _instance is not null;

    /// <summary>Forgets the instance. Whoever still holds it, the <see cref="Locator"/> included, can go on using it.</summary>
    public virtual void Destroy() => _instance = null;
}
