namespace Corvalis.Brambleton.Engine;

/// <summary>Mixes all that sounds. The loudspeaker fetches the mix on a thread of its own; without one, all is silent.</summary>
public static class Mixer
{
    public const int Rate = 44100;
    public const int Channels = 2;

    const int MostVoices = 32;
    const int MostOfOneTake = 4;

    static Lock _gate = new();
    static List<Voice> _voices = [];
    static Limiter _limiter = new(Channels);
    static bool _isHeard;

    /// <summary>How many sounds are heard just now.</summary>
    public static int Voices
    {
        get
        {
            lock (_gate) return _voices.Count;
        }
    }

    public static Voice Play(Recording recording, float volume = 1, float pitch = 1, bool loops = false, double delay = 0, Voice? before = null)
    {
        var voice = new Voice(recording, volume, pitch, loops, delay, before);
        lock (_gate)
        {
            StopOldest(MostOfOneTake, it => it.Recording == recording);
            StopOldest(MostVoices, static _ => true);
            _voices.Add(voice);
        }
        return voice;
    }

    /// <summary>Writes the next moments, left and right by turns.</summary>
    public static void Fill(Span<float> mix)
    {
        mix.Clear();
        lock (_gate)
        {
            _isHeard = true;
            foreach (var voice in _voices) voice.Mix(mix);
            _voices.RemoveAll(static voice => voice.IsOver);
        }
        _limiter.Run(mix);
    }

    /// <summary>Without a loudspeaker, sounds end all the same.</summary>
    internal static void NextFrame()
    {
        lock (_gate)
        {
            if (_isHeard || _voices.Count == 0) return;
            foreach (var voice in _voices) voice.Pass(1.0 / Clock.Rate);
            _voices.RemoveAll(static voice => voice.IsOver);
        }
    }

    /// <summary>Makes room for one more. What loops, such as music, stays.</summary>
    static void StopOldest(int most, Func<Voice, bool> counts)
    {
        int count = _voices.Count(voice => !voice.IsStopped && counts(voice));
        foreach (var voice in _voices)
        {
            if (count < most) return;
            if (voice.Loops || voice.IsStopped || !counts(voice)) continue;
            voice.Stop();
            count--;
        }
    }
}
