/*
 * Plays clips through one audio source per mixer group, each cached under its group's name. Setup
 * must come first: it resolves the resource provider, instantiates the mixer's template and fills
 * the cache that the other methods look in. Play and PlayOneShot also accept a pool's alias, which
 * they turn into one of its groups; the other methods need the group's own name, which is why Play
 * returns it. An unknown group is mostly reported to the view and then answered with an empty
 * result or a failing stream.
 */
using Fenmoor.Shared.Resource.Provider;
using Fenmoor.Shared.Utility;

namespace Fenmoor.Shared.Audio;

/// <summary>The lottery's sound player: one source for each group of a mixer.</summary>
public sealed partial class AudioMixerOperator : Singleton<AudioMixerOperator>, IAudioMixerOperator
{
    private const float Silence = AudioMixerGroup.SilentDecibels;

    private readonly Dictionary<string, AudioOperateContext> _audioContextCache = [];
    private List<ChannelPoolOperator> _channelPoolOperators = [];
    private IResourceProvider? _provider;
    private IAudioMixerOperatorView? _view;
    private MixerRoot? _root;

    /// <summary>
    /// Full volume gives 0 dB, 0.5 about -6 dB and 0.1 gives -20 dB. For 0 the logarithm is
    /// negative infinity, which the clamp turns into Silence.
    /// </summary>
    public static float ConvertVolume2dB(float volume) => Math.Clamp(20 * MathF.Log10(Maths.Clamp01(volume)), Silence, 0);

    /// <summary>
    /// An IResourceProvider must already be registered with the Locator; without one no mixer is
    /// loaded and no group gets a source.
    /// </summary>
    public void Setup(string mixerPath, IAudioMixerOperatorView view, IEnumerable<AudioChannelPoolConfig>? channelPoolConfigs = null)
    {
        (_view, _provider) = (view, Locator.Instance.Resolve<IResourceProvider>());
        _channelPoolOperators = [.. (channelPoolConfigs ?? []).Select(config => new ChannelPoolOperator(config))];
        // Removes the root of an earlier Setup, which would otherwise live on beside the new one
        // because it is kept across scenes.
        _root.IfAlive()?.Node.Destroy();
        _root = _provider?.Load<Template>(mixerPath)?.Instantiate<MixerRoot>().Named("AudioMixer");
        _root?.Node.KeepAcrossScenes = true;
        foreach (var group in _root?.Mixer.Groups ?? [])
        {
            var source = new Node(group.Name).AddComponent(new AudioSource { Group = group });
            _root!.Node.Add(source);
            _audioContextCache[group.Name] = new AudioOperateContext(source);
        }
    }

    /// <summary>
    /// The root outlives scene changes, so it has to be destroyed here. The next use of Instance
    /// makes a new operator that needs its own Setup.
    /// </summary>
    public override void Destroy()
    {
        _root.IfAlive()?.Node.Destroy();
        base.Destroy();
    }

    public void LoadAudio(string path) => _provider?.Load<AudioClip>(path);

    public void LoadAudioOnScene(string path, string sceneName) => _provider?.LoadOnScene<AudioClip>(path, sceneName);

    /// <summary>
    /// Starts nothing when the group is unknown, the clip fails to load or the chosen source is
    /// already playing a clip of that name. With a pool the last test covers only the group whose
    /// turn it is, so the same clip can overlap itself on the next one.
    /// </summary>
    public string Play(string requestGroup, string path, bool isLoop, bool bindOnScene)
    {
        var group = Choose(requestGroup);
        Log.Info($"Play path:{path}, group:{group}");
        if (Require(group) is not { Source: var source } context || Load(path, bindOnScene) is not { } clip
            || (source.IsPlaying && source.Clip?.Name == clip.Name))
        {
            return "";
        }

        (source.Clip, source.Loop, context.LastPlayPath) = (clip, isLoop, path);
        // The clip and loop flag are set beforehand because Play takes no arguments and uses what
        // the source holds.
        source.Play();
        return group;
    }

    /// <summary>
    /// The sound starts at once, whether or not anyone subscribes; failures arrive as errors in the
    /// stream and are not thrown here.
    /// </summary>
    public Observable<Unit> PlayOneShot(string requestGroup, string path, bool bindOnScene)
    {
        var group = Choose(requestGroup);
        Log.Info($"PlayOneShot path:{path}, group:{group}");
        if (Require(group) is not { Source: var source } context)
            return Unregistered(group);
        if (Load(path, bindOnScene) is not { } clip)
            return Refusal($"fail load resource path -> {path}");

        // Taking the clip away ends the main sound and leaves earlier one-shots ringing.
        source.Clip = null;
        (source.Clip, source.Loop, context.LastPlayPath) = (clip, false, path);
        // The clip is stored on the source as well as passed here, since FetchPlayingAudioClipName
        // reads the name from the source.
        source.PlayOneShot(clip);
        return Observable.Timer(TimeSpan.FromSeconds(clip.Length));
    }

    public void Stop(string group) => Require(group)?.Source.Stop();

    public void StopAllGroup()
    {
        foreach (var context in _audioContextCache.Values)
            context.Source.Stop();
    }

    /// <summary>
    /// Sets the source's own linear volume, which is separate from the group's decibels in the
    /// mixer; FetchVolume reads back only this one.
    /// </summary>
    public void ChangeVolume(string group, float changed) => Require(group)?.Source.Volume = changed;

    public float FetchVolume(string group) => Require(group)?.Source.Volume ?? 0;

    public void ChangeMixerVolume(string group, float changed) => ChangeMixerExposedParameter(group, ConvertVolume2dB(changed));

    public void ChangeMixerExposedParameter(string name, float value) => _root?.Mixer.Find(name)?.Decibels = value;

    /// <summary>
    /// Reverses ConvertVolume2dB, so -20 dB gives 0.1; a group that the mixer lacks counts as
    /// Silence.
    /// </summary>
    public float GetMixerVolume(string group) => MathF.Pow(10, (_root?.Mixer.Find(group)?.Decibels ?? Silence) / 20);

    /// <summary>
    /// Reads the cache without Require, so asking about an unknown group gives false and no report
    /// to the view.
    /// </summary>
    public bool IsPlaying(string group) => _audioContextCache.GetValueOrDefault(group)?.Source.IsPlaying ?? false;

    public string FetchPlayingAudioClipName(string requestGroup)
    {
        Log.Info($"source isPlaying : {IsPlaying(requestGroup)}");
        return IsPlaying(requestGroup) ? _audioContextCache[requestGroup].Source.Clip?.Name ?? "" : "";
    }

    public bool IsPlayingClipOnGroup(string requestGroup, string clipPath) =>
        FetchPlayingAudioClipName(requestGroup) is { Length: > 0 } name && name == ResourcePath.Name(clipPath);

    /// <summary>
    /// The path stays after the sound has ended or been stopped, until another clip starts on the
    /// group.
    /// </summary>
    public string FetchLastPlayAudioClipPath(string requestGroup) => Require(requestGroup)?.LastPlayPath ?? "";

    private static Observable<Unit> Refusal(string reason) =>
        Observable.Throw<Unit>(new InvalidOperationException($"invalid request, {reason}"));

    private static Observable<Unit> Unregistered(string group) => Refusal($"group is unregistered group -> {group}");

    /// <summary>
    /// Each call for an alias moves its pool on by one, even if nothing is played afterwards; a
    /// name that is no alias passes through as a group.
    /// </summary>
    private string Choose(string requestGroup) =>
        _channelPoolOperators.Find(pool => pool.SameAlias(requestGroup))?.GetOperatableChannelName() ?? requestGroup;

    private AudioClip? Load(string path, bool bindOnScene) => _provider?.LoadOnScene<AudioClip>(path, bindOnScene ? Scene.Name : null);

    /// <summary>
    /// Reports a miss to the view before returning null, so callers only have to handle the null.
    /// </summary>
    private AudioOperateContext? Require(string group)
    {
        if (!_audioContextCache.TryGetValue(group, out var context))
            _view?.ShowViewInvalidGroup(group);
        return context;
    }

    private sealed record AudioOperateContext(AudioSource Source)
    {
        public string LastPlayPath { get; set; } = "";
    }
}
