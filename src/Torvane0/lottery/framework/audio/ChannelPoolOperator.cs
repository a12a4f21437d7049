namespace Fenmoor.Shared.Audio;

/// <summary>One name for several mixer groups, of which there must be at least one.</summary>
public sealed record AudioChannelPoolConfig(string ChannelAlias, IReadOnlyList<string> PoolChannelNames);

/// <summary>Hands out the groups of a pool in turn.</summary>
public sealed class ChannelPoolOperator(AudioChannelPoolConfig config)
{
    private int _turn = -1;

    public AudioChannelPoolConfig Config => config;

    public bool SameAlias(string alias) => alias == config.ChannelAlias;

    public string GetOperatableChannelName() => config.PoolChannelNames[_turn = (_turn + 1) % config.PoolChannelNames.Count];
}
