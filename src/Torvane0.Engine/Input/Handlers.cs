/*
 * Walks up from a hit node to the nearest one with an enabled component of the wanted interface,
 * and calls all such components on a node, so that a pointer can pick its target once and send it
 * several events.
 */
namespace Torvane0.Engine;

/// <summary>Finds the components that take a pointer event and calls them.</summary>
internal static class Handlers
{
    public static Node? Find<T>(Node? from, PointerEvent pointer, Func<T, PointerEvent, bool>? accepts = null) where T : class
    {
        for (var node = from; node is not null; node = node.Parent)
        {
            for (var i = 0; i < node.Components.Count; i++)
            {
                if (node.Components[i] is T handler and Component { Enabled: true } && (accepts?.Invoke(handler, pointer) ?? true))
                    return node;
            }
        }

        return null;
    }

    public static void Send<T>(Node? node, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        // Liveness and count are read again each round, since a handler may destroy the node or
        // change its components.
        for (var i = 0; node.IsAlive && i < node.Components.Count; i++)
        {
            if (node.Components[i] is not (T handler and Component { Enabled: true }))
                continue;

            try
            {
                call(handler, pointer);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }
}
