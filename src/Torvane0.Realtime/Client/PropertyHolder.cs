namespace Torvane0.Realtime;

/// <summary>What rooms and players share: a table that every member of the room sees.</summary>
public abstract class PropertyHolder
{
    // While a write of ours is on its way, whatever else arrives for that key is older and must not show.
    private readonly Dictionary<string, int> _unconfirmed = [];

    private protected PropertyHolder(RealtimeClient client, PropertyTable properties) => (Client, Properties) = (client, properties);

    /// <summary>For reading; write with <see cref="SetCustomProperty"/>.</summary>
    public PropertyTable Properties { get; }

    private protected RealtimeClient Client { get; }

    /// <summary>Shows here at once. Only this key is sent, and the relay merges it into the table.</summary>
    public void SetCustomProperty(string key, object? value)
    {
        Properties.Put(key, value);
        if (Client.SendProperty(this, key, value))
            _unconfirmed[key] = _unconfirmed.GetValueOrDefault(key) + 1;
    }

    internal void Apply(string key, object? value, bool isOwnWrite)
    {
        if (isOwnWrite && _unconfirmed.TryGetValue(key, out int count))
            _unconfirmed[key] = count - 1;
        if (_unconfirmed.GetValueOrDefault(key) <= 0)
            Properties.Put(key, value);
    }

    internal void ForgetUnconfirmed() => _unconfirmed.Clear();
}
