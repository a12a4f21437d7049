/*
 * Sends method calls from one copy of a networked object to the others and runs those that arrive.
 * The typed overloads reduce to a method name and an argument array, which FindReceiver matches
 * against this node's components before anything is sent. OnCall repeats the match on the
 * receiving copy, because only the name and arguments reach it.
 */
namespace Torvane0.Online;

partial class NetworkView
{
    /// <summary>
    /// Runs a <see cref="RemoteCallAttribute"/> method of this object on its copies. Offline or outside a room nothing runs, not even here.
    /// </summary>
    public void Call(Action method, CallTarget target) => Call(method.Method.Name, target);

    /// <summary>
    /// The delegate supplies only its method's name, and its target is ignored. Pass a method
    /// group: a lambda's generated name matches no marked method, so the call would only log an
    /// error.
    /// </summary>
    public void Call<T1>(Action<T1> method, CallTarget target, T1 a) => Call(method.Method.Name, target, [a]);

    public void Call<T1, T2>(Action<T1, T2> method, CallTarget target, T1 a, T2 b) => Call(method.Method.Name, target, a, b);

    public void Call<T1, T2, T3>(Action<T1, T2, T3> method, CallTarget target, T1 a, T2 b, T3 c) =>
        Call(method.Method.Name, target, a, b, c);

    public void Call<T1, T2, T3, T4>(Action<T1, T2, T3, T4> method, CallTarget target, T1 a, T2 b, T3 c, T4 d) =>
        Call(method.Method.Name, target, a, b, c, d);

    public void Call<T1, T2, T3, T4, T5>(Action<T1, T2, T3, T4, T5> method, CallTarget target, T1 a, T2 b, T3 c, T4 d, T5 e) =>
        Call(method.Method.Name, target, a, b, c, d, e);

    /// <summary>By name. The arguments are checked against the method here, so a mistake shows even when playing alone.</summary>
    public void Call(string methodName, CallTarget target, params object?[] arguments)
    {
        if (IsDestroying)
            return;
        if (FindReceiver(methodName, arguments) is null)
            Log.Error($"{Node} has no [RemoteCall] method that takes {methodName}({string.Join(", ", arguments)}).");
        else if (Shared is not null && !Multiplayer.IsOffline)
            Multiplayer.Client.Call(Shared, methodName, target, arguments);
    }

    void IObjectCopy.OnCall(string name, object?[] arguments)
    {
        if (IsDestroying)
            return;
        // The pattern matches only a non-null result, so an unknown name or unsuitable arguments
        // reach the warning.
        if (FindReceiver(name, arguments) is var (component, method))
            method.Invoke(component, arguments);
        else
            Log.Warning($"A remote call that {Node} does not have was dropped.");
    }

    private (Component, RemoteMethod)? FindReceiver(string name, object?[] arguments)
    {
        // The first match in component order wins. If two components mark the same name with the
        // same parameters, the second is not called.
        foreach (var component in Node.Components)
        {
            if (RemoteMethod.Find(component.GetType(), name, arguments) is { } method)
                return (component, method);
        }

        return null;
    }
}
