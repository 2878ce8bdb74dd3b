namespace Corvalis.Brambleton;

/// <summary>A sound that the audio player knows by its name.</summary>
public sealed record AudioSet(string Name, SoundClip Clip, float Volume = 1, float Pitch = 1, bool Loop = false);
