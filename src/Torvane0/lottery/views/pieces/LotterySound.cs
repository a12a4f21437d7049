using Fenmoor.Shared.Audio;
using Fenmoor.Shared.Utility;
using Fenmoor.SharedOutGame.Lottery.Scripts;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>The views' way to the audio operator. Without one they are silent.</summary>
internal static class LotterySound
{
    public static IAudioMixerOperator? Operator => Locator.Instance.Resolve<IAudioMixerOperator>();

    public static void Play(string path) => Operator?.PlayOneShot(SampleConst.Group.SE.Root, path, bindOnScene: false);

    public static void Play(Func<ILotteryResourceProvider, string> pick, bool bindOnScene = false)
    {
        var resources = LocatorHelper.ResourceProvider;
        Operator?.PlayOneShot(resources.SEGroupName, pick(resources), bindOnScene);
    }

    /// <summary>The answer of whichever button is tapped first, with the button sound.</summary>
    public static async Task<T> ChooseAsync<T>(CancellationToken token, params (Button Button, T Answer)[] choices)
    {
        var taps = choices.Select(choice => choice.Button.OnClick.AsObservable().Select(_ => choice.Answer));
        var answer = await taps.Merge().FirstAsync(token);
        Play(sounds => sounds.ButtonSEName);
        return answer;
    }
}
