namespace Corvalis.Brambleton;

/// <summary>Plays sounds by their names.</summary>
public sealed partial class AudioPlayer : Singleton<AudioPlayer>
{
    [NotBuilt]
    public void PlaySound(string soundName) { }
}
