namespace Corvalis.Brambleton;

/// <summary>How the game makes itself heard. Before anybody can hear it, nothing happens.</summary>
public static class Sounds
{
    /// <param name="place">Where the camera is, if it isn't said.</param>
    public static void Play(Func<AudioManager, SoundClip?> clip, Vector2? place = null)
    {
        if (!AudioManager.Exists) return;
        var audio = AudioManager.Instance;
        if (place is { } at) audio.PlayAt(clip(audio), at);
        else audio.Play(clip(audio));
    }

    /// <summary>Any of the bundle's clips.</summary>
    public static void Play(Func<AudioManager, SoundClip[]?> bundle, Vector2? place = null) =>
        Play(it => AudioBundle.GetClip(bundle(it), BundlePlayTypeID.Random), place);

    /// <summary>Newer features call theirs by name.</summary>
    public static void Play(string name)
    {
        if (AudioPlayer.Exists) AudioPlayer.Instance.PlaySound(name);
    }
}
