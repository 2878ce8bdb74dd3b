namespace Corvalis.Brambleton;

/// <summary>Changes the music with the place.</summary>
public sealed partial class MusicManager : Singleton<MusicManager>;
