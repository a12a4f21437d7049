namespace Fenmoor.Shared.Audio;

/// <summary>Plays sounds by the name of a mixer group. Volumes run from 0 to 1, and times are seconds.</summary>
public interface IAudioMixerOperator
{
    void LoadAudio(string path);

    void LoadAudioOnScene(string path, string sceneName);

    /// <returns>The group that plays it; empty when nothing was started.</returns>
    string Play(string requestGroup, string path, bool isLoop, bool bindOnScene);

    /// <returns>A stream that emits one clip's length after it is subscribed to.</returns>
    Observable<Unit> PlayOneShot(string requestGroup, string path, bool bindOnScene);

    void Stop(string group);

    void StopAllGroup();

    void ChangeVolume(string group, float changed);

    void ChangeMixerVolume(string group, float changed);

    float FetchVolume(string group);

    void ChangeMixerExposedParameter(string name, float value);

    Observable<Unit> Fade(string group, float time, float begin, float end);

    void CancelFade();

    Observable<Unit> CrossFade(string outGroup, string inGroup, float time, float outBegin, float outEnd, float inBegin, float inEnd);

    void CancelCrossFade();
}
