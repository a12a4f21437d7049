/*
 * Carries chat lines, notices and emotion words between clients. The public methods send a remote
 * call to the others and then run the same handler here, so sender and receivers show a message
 * through the same code. Words are limited by _signalInterval, which PlaySignal sets and
 * UpdateMe(Direction) counts down.
 */
namespace Torvane0.Ingame;

public enum ChatNotifyType { All, Local }

partial class PlayerChara
{
    private const float SignalCoolSeconds = 3;
    private const double SignalShownSeconds = 1;

    private float _signalInterval;

    /// <summary>The word being said; null when silent.</summary>
    public EmotionWordEntity? EmotionWord { get; set; }

    public void Chat(string? message, ChatColorType colorType, ChatNotifyType type) => Chat("", message, colorType, type);

    public void Chat(string? speaker, string? message, ChatColorType colorType, ChatNotifyType type)
    {
        if (string.IsNullOrEmpty(message))
            return;

        // The speaker is joined in before sending, so receivers get the finished line: "A" and
        // "hi" become "A: hi".
        string line = string.IsNullOrEmpty(speaker) ? message : $"{speaker}: {message}";
        if (type == ChatNotifyType.All)
            RPC(nameof(NotifyChat), CallTarget.Others, line, (int)colorType);
        NotifyChat(line, colorType);
    }

    [RemoteCall]
    public void NotifyChat(string? message, ChatColorType colorType)
    {
        GameLogController.Instance.IfAlive()?.AddLog(message ?? "", colorType);
        PhotonService.Count_RPC++;
    }

    [RemoteCall]
    public void NotifyMessage(string? message)
    {
        ShowNotification(message ?? "");
        PhotonService.Count_RPC++;
    }

    /// <summary>Says a word to everybody; false while the last one is too recent.</summary>
    public bool PlaySignal(EmotionWordEntity emotionWord)
    {
        if (_signalInterval > 0)
            return false;

        _signalInterval = SignalCoolSeconds;
        // Only the id travels; each client looks the word up in its own master data.
        RPC(nameof(PlaySignal), CallTarget.Others, emotionWord.id);
        PlaySignal(emotionWord.id);
        return true;
    }

    [RemoteCall]
    public void PlaySignal(int emotionWordId)
    {
        PhotonService.Count_RPC++;
        // The dead are silent, except in the five-player escape, where they can still call for a
        // rescue.
        if (IsDead && !IsDravikFive)
            return;

        EmotionWord = MasterDatas.List<EmotionWordEntity>().Get(emotionWordId);
        if (Skin.Voice.Length > 0)
            PlaySe(Skin.Voice);
        if (CanvasController.Instance.IfAlive() is { } canvas)
            PrefabsType.SpeakBalloon.InstantiateThis<SpeakBalloon>(canvas.CharaUICanvas)?.Target = this;
        // The word is cleared after 1 second, well within the sender's 3 seconds of cool time, so
        // this timer doesn't cut off the sender's next word.
        After(SignalShownSeconds, () => EmotionWord = null);
    }
}
