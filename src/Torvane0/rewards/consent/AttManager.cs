/*
 * Gives the game one place to ask about tracking consent. Popup calls go on to AttPopupManager,
 * while the status queries answer with constants and the request calls do nothing.
 * AttPopupAsObservable emits only when OnRequestAuthorizationFinished is called, so ShowAttPopup
 * and OnAttRequest bring no answer to wait for.
 */
namespace Torvane0.ATT.Runtime;

public sealed record AttStatusDto(AttStatus attStatus, bool isAuthorizationTriggered);

/// <summary>Reports the tracking consent. This platform has no system prompt, so tracking always counts as allowed.</summary>
public sealed class AttManager : MWSingletonMonoBehaviour<AttManager>
{
    private readonly Subject<AttStatusDto> _attPopupSubject = new();

    public Observable<AttStatusDto> AttPopupAsObservable => _attPopupSubject;

    public void SetMasterData(AttMasterData attMasterData) => AttPopupManager.I.SetMasterData(attMasterData);

    public void ShowAttPopupPrePermission() => AttPopupManager.I.ShowPopupPrePermission();

    public void ShowAttPopupAlert() => AttPopupManager.I.ShowPopupAlert();

    /// <param name="status">The name of an <see cref="AttStatus"/>.</param>
    public void OnRequestAuthorizationFinished(string status)
    {
        // The match is case-sensitive: "AUTHORIZED" is recognised, but "authorized" becomes OTHER
        // and is published with the flag false.
        var answer = Enum.TryParse<AttStatus>(status, out var known) ? known : AttStatus.OTHER;
        _attPopupSubject.OnNext(new(answer, answer == AttStatus.AUTHORIZED));
    }

    public AttStatus GetAttStatus() => AttStatus.AUTHORIZED;

    public string GetIdfa() => "";

    public int GetIosVersion() => 0;

    public void ShowAttPopup() { }

    public void OnAttRequest() { }

    public void OpenTrackingSettings() { }
}
