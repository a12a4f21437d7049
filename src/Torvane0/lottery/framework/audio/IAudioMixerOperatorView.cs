/*
 * Takes reports of groups that are not registered and of fades requested while one is running; the
 * operator makes them before it returns its answer.
 */
namespace Fenmoor.Shared.Audio;

/// <summary>Where an <see cref="AudioMixerOperator"/> reports misuse.</summary>
public interface IAudioMixerOperatorView
{
    void ShowViewInvalidAccess(IAudioMixerOperatorView? view);

    void ShowViewInvalidGroup(string requestGroup);

    void ShowViewInvalidGroups(IEnumerable<string> requestGroups);

    void ShowViewInvalidPath(string requestPath);

    void ShowViewOverlappedFade(string group);

    void ShowViewOverlappedCrossFade(string outGroup, string inGroup);
}
