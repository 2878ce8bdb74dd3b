namespace Corvalis.Brambleton;

public sealed partial class Board
{
    /// <param name="place">Nowhere in particular, if it isn't said.</param>
    internal static void Sound(Func<AudioManager, SoundClip?> clip, Vector2? place = null)
    {
        if (!AudioManager.Exists) return;
        var audio = AudioManager.Instance;
        if (place is { } at) audio.PlayAt(clip(audio), at);
        else audio.Play(clip(audio));
    }
}
