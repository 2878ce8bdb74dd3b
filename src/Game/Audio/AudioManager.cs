namespace Corvalis.Brambleton;

/// <summary>Plays the clips of the board and of the interface.</summary>
public sealed partial class AudioManager : Singleton<AudioManager>;
