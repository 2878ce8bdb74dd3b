/*
 * Plays the mixer's sound through SDL. The constructor opens a stream to the default device, and
 * from then on SDL calls Fetch whenever it wants more, which Mixer.Fill supplies. Muting pauses
 * the device, so that nothing is fetched meanwhile.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Corvalis.Brambleton.Desktop;

/// <summary>Lets one hear what the game plays. Without a sound card it does nothing.</summary>
sealed unsafe class Loudspeaker : IDisposable
{
    /// <summary>
    /// Null when there is no sound; all other uses check for that first.
    /// </summary>
    readonly SDL_AudioStream* _stream;

    public Loudspeaker()
    {
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = Mixer.Channels, freq = Mixer.Rate };
        if (OperatingSystem.IsLinux() && !Directory.Exists("/dev/snd"))
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "pipewire,pulseaudio"u8); // ALSA would complain aloud that there is no card
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Fetch, 0);
        // SDL opens such a device paused, so without the resuming nothing would be heard.
        if (_stream == null) EngineLog.Notice("There is no sound card, so the game is silent.");
        else SDL_ResumeAudioStreamDevice(_stream);
    }

    /// <summary>While it is muted, all sounds wait.</summary>
    public bool IsMuted
    {
        get;
        set
        {
            // Without a stream the value stays false, whatever is set.
            if (value == field || _stream == null) return;
            field = value;
            if (value) SDL_PauseAudioStreamDevice(_stream);
            else SDL_ResumeAudioStreamDevice(_stream);
        }
    }

    public void Dispose()
    {
        if (_stream != null) SDL_DestroyAudioStream(_stream);
    }

    /// <summary>
    /// SDL calls this through a bare function pointer, on a thread of its own, while the game goes
    /// on. No exception may leave it, as that would end the process.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fetch(nint userData, SDL_AudioStream* stream, int wanted, int total)
    {
        Span<float> mix = stackalloc float[1024];
        // Wanted is in bytes, and whole blocks are given: 6000 bytes are 1500 samples, so two
        // blocks of 1024 go in. The surplus waits in the stream. SDL copies the data, so the block
        // on the stack can be used again.
        for (int samples = wanted / sizeof(float); samples > 0; samples -= mix.Length)
        {
            Mixer.Fill(mix);
            fixed (float* bytes = mix) SDL_PutAudioStreamData(stream, (nint)bytes, mix.Length * sizeof(float));
        }
    }
}
