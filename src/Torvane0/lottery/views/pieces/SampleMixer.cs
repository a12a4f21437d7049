using Fenmoor.Shared.Audio;

namespace Fenmoor.SharedOutGame.Sample.Lottery.Scripts.View;

/// <summary>The lottery's mixer, which follows the player's volume for sound effects.</summary>
[Template(SampleConst.Mixer, BuiltIn = true)]
public sealed class SampleMixer() : MixerRoot(SampleConst.Group.SE.Root, SampleConst.Group.SE.Reel)
{
    protected override void OnUpdate() => Mixer.Groups[0].Decibels = AudioMixerOperator.ConvertVolume2dB(GAM.I?.SeVolume ?? 1);
}
