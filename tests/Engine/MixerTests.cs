/*
 * Plays generated wave files through the static Mixer and examines the samples it returns. Time
 * passes for the mixer here when Hear asks for a stretch of sound, so the order and length of
 * those calls decide where a voice stands. Voices are shared state, and the tests end or stop what
 * they have started.
 */
namespace Corvalis.Brambleton.Tests;

public class MixerTests
{
    const int Rate = Mixer.Rate;

    [Fact]
    public void ACrowdOfSoundsStaysCleanAndEnds()
    {
        for (int i = 0; i < 100; i++) Mixer.Play(Tone(.2f, left: .9f, right: .9f));
        var mix = Hear(.1f);
        Assert.InRange(Mixer.Voices, 1, 32);
        Assert.InRange(mix.Max(MathF.Abs), .5f, .9f); // loud, but nothing is cut off

        // With the .1 seconds before, .3 have passed, which is longer than the tones of .2.
        Hear(.2f);
        Assert.Equal(0, Mixer.Voices);
        Hear(.5f);
        Assert.All(Hear(.01f), sample => Assert.Equal(0, sample, 3));
    }

    [Fact]
    public void ALoopGoesOnUntilItIsStoppedAndWaitsWhileItIsPaused()
    {
        var voice = Mixer.Play(Tone(.05f, left: .3f, right: 0), loops: true);
        // Half a second is ten rounds of the tone. Left and right samples alternate, so even
        // indices are left and odd ones are right.
        var mix = Hear(.5f);
        Assert.True(mix.Where((_, i) => i % 2 == 0).TakeLast(1000).Max() > .2f);
        Assert.Equal(0, mix.Where((_, i) => i % 2 == 1).Max(), 3);

        voice.IsPaused = true;
        Hear(.1f);
        Assert.False(voice.IsOver);
        Assert.All(Hear(.1f), sample => Assert.Equal(0, sample, 3));

        voice.Stop();
        Hear(.1f);
        Assert.True(voice.IsOver);
    }

    [Fact]
    public void AnotherArrangementGoesOnWhereTheFirstWas()
    {
        var first = Mixer.Play(Tone(.4f, left: .3f, right: 0, silent: .2f), loops: true);
        Hear(.15f);
        var second = Mixer.Play(Tone(.4f, left: 0, right: .3f, silent: .2f), loops: true, before: first);
        // The second voice takes over at .15, and these two calls bring it to .18. Its sound
        // begins at .2, hence .02 into the next stretch. Had it begun from zero, nothing would be
        // heard there, and the index of -1 would fall out of the range.
        Hear(.01f);
        Hear(.02f);
        var mix = Hear(.1f);
        second.Stop();
        Hear(.02f);
        Assert.Equal((true, true), (first.IsOver, second.IsOver));
        Assert.Equal(0, mix.Where((_, i) => i % 2 == 0).Max(), 3);
        Assert.InRange(Array.FindIndex(mix, static sample => sample > .1f) / 2f / Rate, .02f, .03f); // silent until .2
    }

    [Fact]
    public void APackedLoopIsSmallAndHasNoSeam()
    {
        // One second holds 441 whole waves, so the end leads smoothly into the beginning, and any
        // step between them comes from packing.
        short[] wave = [.. Enumerable.Range(0, Rate).Select(static i => (short)(9000 * Math.Cos(Math.Tau * 441 * i / Rate)))];
        byte[] file = WaveFile(1, wave), packed = PackedSound.Pack(file);
        short[] heard = PackedSound.Unpack(packed);
        Assert.True(packed.Length * 4 < file.Length);
        Assert.Equal(wave.Length, heard.Length);
        Assert.All(wave.Zip(heard), static pair => Assert.InRange(pair.First - pair.Second, -900, 900));
        Assert.InRange(heard[0] - heard[^1], -200, 200);
    }

    static float[] Hear(float seconds)
    {
        // The buffer holds a sample for each channel of a frame, not one for each frame.
        var mix = new float[(int)(seconds * Rate) * Mixer.Channels];
        Mixer.Fill(mix);
        return mix;
    }

    /// <summary>A sound that is the same all the time, as the game finds it in a file.</summary>
    static Recording Tone(float seconds, float left, float right, float silent = 0) => new(WaveFile(2, [..
        from frame in Enumerable.Range(0, (int)(seconds * Rate))
        from side in new[] { left, right }
        select (short)(frame < silent * Rate ? 0 : side * short.MaxValue)]));

    static byte[] WaveFile(short channels, short[] samples)
    {
        using var file = new MemoryStream();
        using var to = new BinaryWriter(file);
        // A plain PCM header with 16 bits a sample. With two channels a frame takes 4 bytes, and a
        // second takes Rate times 4.
        to.Write("RIFF0000WAVEfmt "u8);
        to.Write(16);
        to.Write((short)1);
        to.Write(channels);
        to.Write(Rate);
        to.Write(Rate * channels * sizeof(short));
        to.Write((short)(channels * sizeof(short)));
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(samples.Length * sizeof(short));
        foreach (short sample in samples) to.Write(sample);
        return file.ToArray();
    }
}
