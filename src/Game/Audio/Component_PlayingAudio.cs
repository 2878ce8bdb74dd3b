/*
 * Wraps one SoundSource and looks after its life from start to end. Init and InitLoop go through
 * SharedInit, which sets the source up and plays it; InitMusic has its own way, because the music
 * player is used again for further pieces. A sound that does not loop ends through EndAfter, a
 * loop through KillAudioManually. Both reach Invokable_AudioDone, which destroys the scene object,
 * and OnDestroyed then tells AudioManager to forget it.
 */
namespace Corvalis.Brambleton;

/// <summary>Lets one sound or the music play, fade and end.</summary>
public sealed partial class Component_PlayingAudio : Component
{
    /// <summary>How loud everything is before the player turns his knobs.</summary>
    public const float k_MASTER_BASELINE_VOLUME = .5f;

    /// <summary>
    /// Both markers are negative and cannot meet a real loop number, since AudioManager counts
    /// upwards from 2.
    /// </summary>
    const int k_NONE = -1;
    const int k_MUSIC = -2;

    readonly SoundSource m_source;
    SceneObject? m_attachedTo;
    bool m_autoKillIfParentDies;

    public Component_PlayingAudio() => m_source = SceneObject.Add<SoundSource>();

    public AudioStateID AudioState { get; private set; }

    /// <summary>The number of a loop.</summary>
    public int LoopID { get; private set; } = k_NONE;

    /// <summary>
    /// True for music as well, as k_MUSIC is not k_NONE.
    /// </summary>
    public bool IsLooped => LoopID != k_NONE;

    public float CurrentVolume => m_source.Volume;

    public Component_PlayingAudio Init(SoundClip clip, SceneObject sourceObject, float percentOfBaselineVolume)
    {
        AttachTo(sourceObject);
        SharedInit(clip, false, k_NONE, false, percentOfBaselineVolume);
        return this;
    }

    public Component_PlayingAudio Init(SoundClip clip, Vector2 location, float percentOfBaselineVolume)
    {
        SceneObject.Position = new(location, 0);
        SharedInit(clip, false, k_NONE, false, percentOfBaselineVolume);
        return this;
    }

    /// <summary>A loop is as loud as it was made, but silent when the player wants no effects.</summary>
    public void InitLoop(SoundClip? clip, SceneObject? sourceObject, Vector2 location, int clipLoopID, bool autoKillIfParentDies)
    {
        if (sourceObject) AttachTo(sourceObject);
        SceneObject.Position = new(location, 0);
        // The player's volume is read once, when the loop starts.
        SharedInit(clip, true, clipLoopID, autoKillIfParentDies, AudioManager.Instance.Volume > 0 ? 1 : 0);
    }

    /// <summary>Starts a piece of music after a pause.</summary>
    /// <returns>How long it takes, in seconds.</returns>
    public float InitMusic(SoundClip clip, float volume, float delay, bool fadeIn, float fadeInTime)
    {
        m_source.Clip = clip;
        m_source.Loops = true;
        m_autoKillIfParentDies = false;
        // Must come before SetCurrentVolume: if a fade of the last piece were still marked as
        // running, its share would be kept and the new piece would start too softly.
        AudioState = AudioStateID.PlayingNormally;
        SetCurrentVolume(volume, makeThisNewBaselineVolume: true);
        LoopID = k_MUSIC;
        float seconds = m_source.Play(delay);
        // FadeIn does nothing in the state FadingIn, so it too relies on the state set above.
        if (fadeIn) FadeIn(fadeInTime, forceToNoVolumeFirst: true);
        return seconds;
    }

    public void GoOnWith(SoundClip clip) => m_source.GoOnWith(clip);

    public void KillAudioManually()
    {
        AudioState = AudioStateID.Finished;
        m_source.Stop();
        // Destroying the object is also what takes a loop out of AudioManager's dictionary.
        Invokable_AudioDone();
    }

    /// <summary>The sound has ended. Only the music player stays for the next piece.</summary>
    public void Invokable_AudioDone()
    {
        AudioState = AudioStateID.Finished;
        if (LoopID != k_MUSIC) SceneObject.Destroy();
    }

    protected override void OnUpdate()
    {
        StepFade();
        // The flag is needed, as a sound that was never attached has no m_attachedTo either.
        if (m_autoKillIfParentDies && !m_attachedTo) KillAudioManually();
    }

    protected override void OnDestroyed()
    {
        // The manager may be gone before its sounds.
        if (LoopID != k_MUSIC && AudioManager.Exists) AudioManager.Instance.AudioStopped(this);
    }

    void SharedInit(SoundClip? clip, bool loop, int clipLoopID, bool autoKillIfParentDies, float percentOfBaselineVolume)
    {
        (m_source.Clip, m_source.Loops) = (clip, loop);
        // A player's volume of .5 gives .5 * .5 = .25, which becomes the full share for later
        // fades.
        m_source.Volume = m_baselineVolume = k_MASTER_BASELINE_VOLUME * percentOfBaselineVolume;
        (LoopID, m_autoKillIfParentDies) = (clipLoopID, autoKillIfParentDies);
        AudioState = AudioStateID.PlayingNormally;
        float seconds = m_source.Play();
        // A loop has no end to wait for.
        if (!loop) StartRoutine(EndAfter(seconds));
    }

    void AttachTo(SceneObject sourceObject)
    {
        m_attachedTo = sourceObject;
        SceneObject.Parent = sourceObject;
    }

    IEnumerator<Wait?> EndAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Invokable_AudioDone();
    }
}
