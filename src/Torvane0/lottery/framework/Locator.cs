namespace Fenmoor.Shared.Utility;

/// <summary>Finds a service by the type that it was registered under.</summary>
public sealed class Locator : Singleton<Locator>
{
    private readonly Dictionary<Type, object?> _uniqueInstances = [];

    public void Register<T>(T? instance) where T : class => _uniqueInstances[typeof(T)] = instance;

    public T? Resolve<T>() where T : class
    {
        if (!_uniqueInstances.TryGetValue(typeof(T), out var instance))
            Log.Warning($"Locator : {typeof(T).Name} not found.");
        return instance as T;
    }
}
