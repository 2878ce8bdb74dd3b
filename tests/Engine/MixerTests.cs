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

        Hear(.2f);
        Assert.Equal(0, Mixer.Voices);
        Hear(.5f);
        Assert.All(Hear(.01f), sample => Assert.Equal(0, sample, 3));
    }

    [Fact]
    public void ALoopGoesOnUntilItIsStoppedAndWaitsWhileItIsPaused()
    {
        var voice = Mixer.Play(Tone(.05f, left: .3f, right: 0), loops: true);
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

    static float[] Hear(float seconds)
    {
        var mix = new float[(int)(seconds * Rate) * Mixer.Channels];
        Mixer.Fill(mix);
        return mix;
    }

    /// <summary>A sound that is the same all the time, as the game finds it in a file.</summary>
    static Recording Tone(float seconds, float left, float right)
    {
        int frames = (int)(seconds * Rate);
        using var file = new MemoryStream();
        using var to = new BinaryWriter(file);
        to.Write("RIFF0000WAVEfmt "u8);
        to.Write(16);
        to.Write((short)1);
        to.Write((short)2);
        to.Write(Rate);
        to.Write(Rate * 4);
        to.Write((short)4);
        to.Write((short)16);
        to.Write("data"u8);
        to.Write(frames * 4);
        for (int i = 0; i < frames; i++)
        {
            to.Write((short)(left * short.MaxValue));
            to.Write((short)(right * short.MaxValue));
        }
        return new(file.ToArray());
    }
}
