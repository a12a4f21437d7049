namespace Torvane0.Audio;

/// <summary>The sound player: one piece of music, its ambient loop, and sound effects. Reach it through <see cref="GAM.I"/>.</summary>
[Template("Prefabs/SingletonManager/MWAudioManager", BuiltIn = true)]
public sealed partial class MWAudioManager : Component
{
    private const string ButtonSeName = "common_btn";

    public AudioSource BgmSource { get; private set; } = null!;

    public AudioSource SeSource { get; private set; } = null!;

    public AudioSource EffectSource { get; private set; } = null!;

    public float SeVolume { get; set; }

    public void SetSeVolume(float volume) => SeSource.Volume = SeVolume = volume;

    public Task PlayButtonSeAsync(CancellationToken cancellationToken = default) => PlaySeAsync(ButtonSeName, false, cancellationToken);

    /// <summary>Plays on the shared source, where <see cref="StopSe"/> can reach it, and ends after the clip's length.</summary>
    public async Task PlayOneShotSeAsync(string seName, CancellationToken cancellationToken = default)
    {
        var clip = await AudioType.SE.Load(Node, seName);
        cancellationToken.ThrowIfCancellationRequested();
        if (clip is null || !SeSource.IsAlive)
        {
            return;
        }

        SeSource.Clip = clip;
        SeSource.Volume = SeVolume;
        SeSource.PlayOneShot(clip, SeVolume);
        await Wait.Seconds(clip.Length, cancellationToken);
    }

    /// <summary>Plays on a short-lived node of its own, and ends when the sound has stopped.</summary>
    public async Task PlaySeAsync(string seName, bool isLoop = false, CancellationToken cancellationToken = default)
    {
        var node = new Node(seName);
        var source = node.AddComponent<AudioSource>();
        var clip = await AudioType.SE.Load(node, seName);
        if (clip is not null && !cancellationToken.IsCancellationRequested && node.IsAlive)
        {
            node.AddComponent<DestroyAfterTime>();
            (source.Clip, source.Volume, source.Loop) = (clip, SeVolume, isLoop);
            source.Play();
            try
            {
                await Wait.While(() => source.IsPlaying, cancellationToken);
            }
            catch (OperationCanceledException) when (isLoop)
            {
                // A loop would drone on over the next screen; a single sound is left to ring out.
                node.Destroy();
                throw;
            }
        }

        node.Destroy();
        cancellationToken.ThrowIfCancellationRequested();
    }

    /// <summary>Stops the one-shots and the ambient loop. The sounds of <see cref="PlaySeAsync"/> are out of its reach.</summary>
    public void StopSe()
    {
        SeSource.Stop();
        EffectSource.Stop();
    }

    protected override Node Layout() => new(
        "",
        BgmSource = new Node("Bgm").AddComponent<AudioSource>(),
        SeSource = new Node("Se").AddComponent<AudioSource>(),
        EffectSource = new Node("Effect").AddComponent<AudioSource>());
}
