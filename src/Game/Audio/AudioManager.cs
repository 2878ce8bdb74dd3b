namespace Corvalis.Brambleton;

/// <summary>Plays the clips of the board and of the interface.</summary>
public sealed partial class AudioManager : Singleton<AudioManager>
{
    readonly Dictionary<int, Component_PlayingAudio> m_loopedSounds = [];
    readonly List<Component_PlayingAudio> m_playingAudio = [];
    int m_currentLoopClipGuid = 1;

    /// <summary>The player's volume for effects, from 0 to 1.</summary>
    public float Volume = .5f;

    /// <summary>How many sounds run that end by themselves.</summary>
    public int PlayingCount => m_playingAudio.Count;

    /// <summary>Sounds where the camera is; without one there is nobody to hear it.</summary>
    public void Play(SoundClip? clip, float percentOfBaselineVolume = 1)
    {
        if (CameraManager.Exists) PlayAt(clip, CameraManager.Instance.SceneObject.Position.AsVector2(), percentOfBaselineVolume);
    }

    public void Play(SoundClip[]? bundle, BundlePlayTypeID bundlePlayType) => Play(AudioBundle.GetClip(bundle, bundlePlayType));

    public void PlayAt(SoundClip? clip, Vector2 location, float percentOfBaselineVolume = 1) => PlayAt(clip, null, location, percentOfBaselineVolume);

    public void PlayAt(SoundClip? clip, SceneObject sourceObject) => PlayAt(clip, sourceObject, default, 1);

    public void PlayAt(SoundClip[]? bundle, BundlePlayTypeID bundlePlayType, SceneObject sourceObject, float percentOfBaselineVolume = 1) =>
        PlayAt(AudioBundle.GetClip(bundle, bundlePlayType), sourceObject, default, percentOfBaselineVolume);

    public void PlayAt(SoundClip[]? bundle, BundlePlayTypeID bundlePlayType, Vector2 location, float percentOfBaselineVolume = 1) =>
        PlayAt(AudioBundle.GetClip(bundle, bundlePlayType), null, location, percentOfBaselineVolume);

    public void PlayAt_ItemLevelBased(
        SoundClip[]? bundle, BundlePlayTypeID bundlePlayType, SceneObject sourceObject, int itemLevel, float percentOfBaselineVolume = 1) =>
        PlayAt(AudioBundle.GetClip(bundle, bundlePlayType, itemLevel), sourceObject, default, percentOfBaselineVolume);

    public void PlayAt_ItemLevelBased(
        SoundClip[]? bundle, BundlePlayTypeID bundlePlayType, Vector2 location, int itemLevel, float percentOfBaselineVolume = 1) =>
        PlayAt(AudioBundle.GetClip(bundle, bundlePlayType, itemLevel), null, location, percentOfBaselineVolume);

    /// <summary>All sounds that end by themselves are as loud as the player wants them, whatever the caller asks: clips are mixed when they are made.</summary>
    public void PlayAt(SoundClip? clip, SceneObject? sourceObject, Vector2 location, float percentOfBaselineVolume)
    {
        if (clip is null) return;
        var player = MakePlayer();
        m_playingAudio.Add(player);
        if (sourceObject) player.Init(clip, sourceObject, Volume);
        else player.Init(clip, location, Volume);
    }

    /// <summary>An interface has no place in the world, and sounds have no direction.</summary>
    public void PlayAtGui(SoundClip? clip, SceneObject guiObject) => PlayAt(clip, null, default, 1);

    /// <returns>The number by which it can be stopped.</returns>
    public int LoopAt(SoundClip? clip, SceneObject sourceObject, bool killSoundWhenSourceDies) =>
        LoopAt(clip, sourceObject, killSoundWhenSourceDies, default);

    public int LoopAt(SoundClip[]? bundle, SceneObject sourceObject, bool killSoundWhenSourceDies) =>
        LoopAt(AudioBundle.GetClip(bundle, BundlePlayTypeID.Random), sourceObject, killSoundWhenSourceDies, default);

    /// <summary>Goes on until it is stopped, since there is nothing that could die.</summary>
    public int LoopAt(SoundClip? clip, Vector2 location) => LoopAt(clip, null, false, location);

    public int LoopAt(SoundClip[]? bundle, Vector2 location) =>
        LoopAt(AudioBundle.GetClip(bundle, BundlePlayTypeID.Random), null, false, location);

    public int LoopAt(SoundClip? clip, SceneObject? sourceObject, bool killSoundWhenSourceDies, Vector2 location)
    {
        int id = ++m_currentLoopClipGuid;
        var player = MakePlayer();
        m_loopedSounds[id] = player;
        player.InitLoop(clip, sourceObject, location, id, killSoundWhenSourceDies && sourceObject);
        return id;
    }

    public void StopLoop(int loopedClipID)
    {
        if (m_loopedSounds.TryGetValue(loopedClipID, out var player)) player.KillAudioManually();
    }

    /// <summary>A player tells that its sound has ended, or that it is gone.</summary>
    public void AudioStopped(Component_PlayingAudio playingAudioComponent)
    {
        if (playingAudioComponent.IsLooped) m_loopedSounds.Remove(playingAudioComponent.LoopID);
        else m_playingAudio.Remove(playingAudioComponent);
    }

    public void SetVolume(float vol) => Volume = vol;

    public static void PlayDialogOpenedSound() => Sounds.Play(static it => it.SFX_Bundle_PageFlipSound?.ElementAtOrDefault(0));

    public static void PlayDialogClosedSound() => Sounds.Play(static it => it.SFX_Bundle_PageFlipSound?.ElementAtOrDefault(1));

    protected override void OnCreated() => FillSlots();

    static Component_PlayingAudio MakePlayer() => new SceneObject("AudioPlayer3D").Add<Component_PlayingAudio>();
}
