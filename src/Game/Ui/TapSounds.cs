namespace Corvalis.Brambleton;

/// <summary>Lets taps be heard. There is one sound for one tap: where the tap itself sounds, it doesn't click.</summary>
static class TapSounds
{
    public static void Listen()
    {
        Pointer.WasTapped = Click;
        UITextField.WasTyped = static field => Play(static sounds => sounds.SFX_Friend_TextEntryCharacter, field);
        UISlider.WasSet = static slider => Play(static sounds => sounds.SFX_OtherSettingTriggered, slider);
    }

    public static void PlayToggle(bool on) => Sounds.Play(it => on ? it.SFX_OptionToggleOn : it.SFX_OptionToggleOff);

    static void Click(Widget widget)
    {
        if (SoundSource.LatestFrame != Clock.Frame) Play(static sounds => sounds.SFX_ButtonClick1, widget);
    }

    static void Play(Func<AudioManager, SoundClip?> clip, Widget widget)
    {
        if (AudioManager.Exists) AudioManager.Instance.PlayAtGui(clip(AudioManager.Instance), widget.SceneObject);
    }
}
