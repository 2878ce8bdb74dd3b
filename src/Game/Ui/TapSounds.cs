namespace Corvalis.Brambleton;

/// <summary>Lets taps be heard. There is one sound for one tap: where the tap itself sounds, it doesn't click.</summary>
static class TapSounds
{
    public static void Listen() => Pointer.WasTapped = Click;

    public static void PlayToggle(bool on)
    {
        if (AudioManager.Exists) AudioManager.Instance.Play(on ? AudioManager.Instance.SFX_OptionToggleOn : AudioManager.Instance.SFX_OptionToggleOff);
    }

    static void Click(Widget widget)
    {
        if (AudioManager.Exists && SoundSource.LatestFrame != Clock.Frame) AudioManager.Instance.Play(AudioManager.Instance.SFX_ButtonClick1);
    }
}
