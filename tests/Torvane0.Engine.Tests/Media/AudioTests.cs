/*
 * Checks playback without a sound device: sources advance with the stepped loop, an output mix is
 * filled by hand to look at its samples, and the codec is compared with the tone it packed. The
 * output is static, so it has to be detached after a test.
 */
namespace Torvane0.Engine.Tests;

public class AudioTests : EngineTest
{
    private const int Rate = 6000;

    /// <summary>
    /// One second of a sine with a period of 50 samples and a peak of 16000.
    /// </summary>
    private static readonly short[] Tone = [.. Enumerable.Range(0, Rate).Select(i => (short)(16000 * Math.Sin(i * Math.Tau / 50)))];

    private readonly AudioClip _second = new("tone", SoundCodec.Encode(Tone, 1, Rate));
    private readonly AudioSource _source;

    public AudioTests() => _source = new Node().AddComponent<AudioSource>();

    public override void Dispose()
    {
        AudioSystem.Output = null;
        base.Dispose();
    }

    /// <summary>
    /// A frame moves 6000 / 60 = 100 samples. From 4500, 30 frames reach 7500, which a loop wraps
    /// to 1500; a sound that ends goes back to 0.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 30, true, 3000)]
    [InlineData(false, 0, 60, false, 0)]
    [InlineData(false, 4500, 15, false, 0)]
    [InlineData(true, 4500, 30, true, 1500)]
    public void ASourceAdvancesAndEndsWithNoDeviceAndInFrozenTime(bool loop, int from, int frames, bool playing, int position)
    {
        Time.Scale = 0;
        (_source.Clip, _source.Loop, _source.TimeSamples) = (_second, loop, from);
        _source.Play();

        GameLoop.Step(frames);

        Assert.Equal((playing, position), (_source.IsPlaying, _source.TimeSamples));
    }

    [Fact]
    public void OneShotsOverlapAtTheVolumeOfTheirSourceAndGroupUntilTheNodeIsHidden()
    {
        var output = AudioSystem.Output = new OutputMix(Rate);
        var mixer = new AudioMixer("SE");
        // About -6 decibels halve the volume, so the shots play at 0.8 * 0.5 = 0.4 and, at half
        // strength, 0.2. Starting together, their peaks add up to 0.6.
        mixer.Find("Master")!.Decibels = -6.0206f;
        (_source.Group, _source.Volume) = (mixer.Find("SE"), 0.8f);
        _source.PlayOneShot(_second);
        _source.PlayOneShot(_second, 0.5f);
        var heard = new float[400];

        output.Fill(heard);
        Assert.Equal(0.6 * 16000 / short.MaxValue, heard.Max(), 0.01);
        Assert.Equal([0.4, 0.2], AudioSystem.History.Select(sound => Math.Round(sound.Volume, 2)));

        _source.SetActive(false);
        output.Fill(heard);
        // Only this second fill is checked for silence, so the first may still carry the end of
        // the sound.
        output.Fill(heard);
        Assert.All(heard, sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void APackedSoundUnpacksCloselyAndACutOneIsRefused()
    {
        var errors = _second.Read().ToArray().Zip(Tone, (heard, meant) => Math.Abs(heard - meant));

        // Packing loses some detail: the average error may reach 50 on a tone that peaks at 16000.
        Assert.InRange(errors.Average(), 0, 50);
        // One missing byte at the end must already fail in the constructor, not later during
        // playback.
        Assert.Throws<InvalidDataException>(() => new AudioClip("cut", SoundCodec.Encode(Tone, 1, Rate)[..^1]));
    }
}
