/*
 * Plays sounds by name or index from two AudioShelf objects, one for sounds and one for music. The
 * constructor fills the first with the rows of SoundTable that have no slot in AudioManager.
 * Methods that take a name turn it into an index; an unknown name becomes AudioShelf.None, which
 * the shelf passes over. The last few sounds played are remembered so that they can be stopped in
 * reverse order.
 */
namespace Corvalis.Brambleton;

/// <summary>Plays sounds by their names; the newer features use it. Its music has no track yet, since places have the music manager.</summary>
public sealed class AudioPlayer : Singleton<AudioPlayer>
{
    const int MaxLastSoundCount = 5;

    readonly AudioShelf _sounds;
    readonly AudioShelf _music;
    /// <summary>
    /// Holds indices, oldest first. A sound played twice stands here twice.
    /// </summary>
    readonly List<int> lastPlayedSounds = [];
    int curMusicId = AudioShelf.None;
    float soundVolume = .5f;
    float musicVolume = .5f;

    public AudioPlayer()
    {
        var slots = AudioManager.SlotFields().Select(slot => slot.Name).ToHashSet();
        var named = SoundTable.Players.Where(player => !slots.Contains(player.Key));
        _sounds = new(SceneObject, "Sound", [.. named.Select(player => new AudioSet(player.Key, player.Value[0]))]);
        _music = new(SceneObject, "Music", []);
    }

    public void PlaySound(string soundName) => PlaySound(_sounds.IndexOf(soundName));

    public void PlaySound(int soundId)
    {
        // Fails for an unknown index and for a destroyed sound, which then does not enter the list
        // either.
        if (!_sounds.TryMake(soundId, out var source)) return;
        if (lastPlayedSounds.Count == MaxLastSoundCount) lastPlayedSounds.RemoveAt(0);
        lastPlayedSounds.Add(soundId);
        // Set at each play, so a volume from SetSoundSourceVolume lasts only until the sound is
        // played again. At the start it is .5 * .5 = .25.
        source.Volume = soundVolume * Component_PlayingAudio.k_MASTER_BASELINE_VOLUME;
        // A loop that is already running is left alone; anything else starts anew.
        if (!source.IsPlaying || !source.Loops) source.Play();
    }

    public void StopSound(string soundName) => StopSound(_sounds.IndexOf(soundName));

    public void StopSound(int soundId) => _sounds.Change(soundId, static source => source.Stop());

    public bool IsSoundPlaying(string soundName) => _sounds.TryFind(_sounds.IndexOf(soundName), out var source) && source.IsPlaying;

    public void DestroySound(string soundName) => _sounds.Destroy(_sounds.IndexOf(soundName));

    public void SetSoundSourceVolume(string soundName, float volume) => _sounds.Change(_sounds.IndexOf(soundName), source => source.Volume = volume);

    public void SetSoundPitch(string soundName, float pitch) => _sounds.Change(_sounds.IndexOf(soundName), source => source.Pitch = pitch);

    /// <summary>Silences the last sounds, the newest first.</summary>
    public void StopLastSounds()
    {
        while (lastPlayedSounds.Count > 0) StopLastestSound();
    }

    public void StopLastestSound()
    {
        if (lastPlayedSounds.Count == 0) return;
        StopSound(lastPlayedSounds[^1]);
        lastPlayedSounds.RemoveAt(lastPlayedSounds.Count - 1);
    }

    public void PlayMusic(string musicName) => PlayMusic(_music.IndexOf(musicName));

    public void PlayMusic(int musicId)
    {
        if (!_music.TryMake(musicId, out var next)) return;
        if (curMusicId == musicId && next.IsPlaying) return;
        // Only a different piece has to be stopped; before the first one the index is None and
        // nothing happens.
        if (curMusicId != musicId) _music.Change(curMusicId, static source => source.Stop());
        next.Volume = musicVolume;
        next.Play();
        curMusicId = musicId;
    }

    public void PauseMusic() => _music.Change(curMusicId, static source => source.Pause());

    /// <summary>
    /// Takes the whole way through PlayMusic, so the volume is set again too.
    /// </summary>
    public void ResumeMusic() => PlayMusic(curMusicId);

    public void StopMusic(string musicName) => _music.Change(_music.IndexOf(musicName), static source => source.Stop());

    public int GetCurMusicId() => curMusicId;

    /// <summary>
    /// Gives -1 as long as no piece has a source.
    /// </summary>
    public float GetCurMusicVolume() => _music.TryFind(curMusicId, out var source) ? source.Volume : -1;

    public void SetSoundVolume(float volume) => _sounds.SetVolume(volume);

    public void SetMusicVolume(float volume) => _music.SetVolume(volume);

    /// <summary>
    /// Remembers the volume for later plays as well, whereas SetSoundVolume changes only sources
    /// that exist already.
    /// </summary>
    public void UpdateSoundVolume(float vol) => SetSoundVolume((soundVolume = vol) * Component_PlayingAudio.k_MASTER_BASELINE_VOLUME);

    public void UpdateMusicVolume(float vol) => SetMusicVolume(musicVolume = vol);
}
