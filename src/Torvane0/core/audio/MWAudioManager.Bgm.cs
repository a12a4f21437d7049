/*
 * Plays one piece of looping music at a time, with an ambient loop beside it when the clip names
 * match. PlayBGMAsync loads a clip under a new holder node, and _bgmHolder marks the request that
 * counts: a load that ends under another holder is given up. StartBgm then fills the source,
 * resumes at the sample position that OnUpdate records in AudioService, and starts the ambient
 * loop that SetupEffectWithBgmAsync tied to this clip.
 */
using System.Collections.Concurrent;

namespace Torvane0.Audio;

partial class MWAudioManager
{
    private const float EffectVolumeRate = 0.5f;

    // A match asks for its music in every frame, so the names are joined only once.
    private static readonly ConcurrentDictionary<(string Name, BgmType Type), string> ClipNames = new();

    private string _bgmNameWithEffect = "";
    private Node? _bgmHolder;

    public float BgmVolume { get; set; }

    public Tween? FadeTweener { get; set; }

    /// <summary>
    /// The type becomes a lower-case suffix: "title" with BgmType.Main gives "title_main".
    /// </summary>
    public static string ClipName(string bgmName, BgmType type) =>
        ClipNames.GetOrAdd((bgmName, type), static key => $"{key.Name}_{key.Type.ToString().ToLowerInvariant()}");

    public bool IsBGMPlaying() => BgmSource.IsPlaying;

    /// <summary>
    /// Also stores the level, which StartBgm and SetupEffectWithBgmAsync read later; an ambient
    /// loop already set up keeps its volume.
    /// </summary>
    public void SetBGMVolume(float volume) => BgmSource.Volume = BgmVolume = volume;

    /// <summary>True when new music started; false when it was playing already, is missing, or a later request won.</summary>
    public async Task<bool> PlayBGMAsync(string bgmName, BgmType type = BgmType.Main, CancellationToken cancellationToken = default)
    {
        if (!BgmSource.IsAlive)
        {
            return false;
        }

        await MainThread.Switch(cancellationToken);
        var clipName = ClipName(bgmName, type);
        if (BgmSource.Clip?.Name == clipName)
        {
            DropOtherRequest(clipName);
            return false;
        }

        FadeTweener?.Kill();
        // Replacing the holder makes a request that is still loading fail the holder check below.
        _bgmHolder?.Destroy();
        var holder = _bgmHolder = new Node(clipName);
        var loading = AudioType.BGM.Load(holder, clipName);
        // A cancelled load becomes null instead of throwing, so a replaced request ends with
        // false; the caller's token and the source's lifetime still throw below.
        var clip = await loading.SuppressCancellation() ? null : await loading;
        cancellationToken.ThrowIfCancellationRequested();
        BgmSource.Lifetime.ThrowIfCancellationRequested();
        if (clip is null || holder != _bgmHolder || App.HasQuit)
        {
            return false;
        }

        StartBgm(clip);
        return true;
    }

    /// <summary>Plays the music and, if it is new, raises it from silence.</summary>
    public async Task FadeInAsync(string fileName, float time, BgmType type, float bgmVolume, CancellationToken cancellationToken = default)
    {
        var isNew = await PlayBGMAsync(fileName, type, cancellationToken);
        cancellationToken.ThrowIfCancellationRequested();
        if (isNew)
        {
            FadeTweener?.Kill();
            SetBGMVolume(0);
            FadeTweener = Tween.To(0, bgmVolume, time, SetBGMVolume).BoundTo(this);
        }
    }

    public void StopBGM()
    {
        BgmSource.Stop();
        // Without a clip, a new request for the same music is not taken as already playing, and
        // OnUpdate leaves the recorded position alone, so the music resumes there.
        BgmSource.Clip = null;
    }

    /// <summary>Prepares an ambient loop that starts with the music of that full clip name.</summary>
    public async Task SetupEffectWithBgmAsync(string? bgmName, string? effectName)
    {
        if (string.IsNullOrEmpty(bgmName) || string.IsNullOrEmpty(effectName))
        {
            return;
        }

        // Stored before the load, so that StartBgm recognises music that starts meanwhile; the
        // check after the load covers music that is already there.
        _bgmNameWithEffect = bgmName;
        var clip = await AudioType.Effect.Load(Node, effectName);
        Lifetime.ThrowIfCancellationRequested();
        (EffectSource.Clip, EffectSource.Volume, EffectSource.Loop) = (clip, BgmVolume * EffectVolumeRate, true);
        if (BgmSource.Clip?.Name == bgmName)
        {
            EffectSource.Play();
        }
    }

    public void RemoveEffect()
    {
        EffectSource.Stop();
        EffectSource.Clip = null;
    }

    protected override void OnUpdate()
    {
        if (BgmSource.Clip is { } clip)
        {
            AudioService.I?.Data.Value = new AudioServiceData(clip.Name, BgmSource.TimeSamples);
        }
    }

    /// <summary>The latest request wins also when it asks for what is playing: other music still loading must not replace it.</summary>
    private void DropOtherRequest(string clipName)
    {
        if (_bgmHolder is not null && _bgmHolder.Name != clipName)
        {
            _bgmHolder.Destroy();
            _bgmHolder = null;
        }
    }

    private void StartBgm(AudioClip clip)
    {
        (BgmSource.Clip, BgmSource.Volume, BgmSource.Loop) = (clip, BgmVolume, true);
        var last = AudioService.I.Data;
        if (last.Value.BgmTitle == clip.Name)
        {
            BgmSource.TimeSamples = last.Value.BgmTimeSamples;
        }
        else
        {
            // Other music makes the recorded position useless, so this piece starts from its
            // beginning.
            last.Value = default;
        }

        BgmSource.Play();
        if (clip.Name == _bgmNameWithEffect)
        {
            EffectSource.Play();
        }
    }
}
