/*
 * Controls the loudness of a playing sound as a baseline times a share, and moves the share over
 * time. FadeIn and FadeOut start a fade, StepFade carries it on once per update, and the state
 * returns to PlayingNormally or, after a fade-out, to Paused if that was asked for. Changes of the
 * share go through Hear, which keeps it and the source's volume together.
 */
namespace Corvalis.Brambleton;

/// <remarks>It fades between shares of its volume: the player may turn that up or down meanwhile.</remarks>
public sealed partial class Component_PlayingAudio
{
    const float SoftShare = .25f;

    float m_baselineVolume;
    float _share = 1, _shareBefore, _shareAfter;
    bool m_fadeToPause;
    Timer? m_fadeTimer;

    /// <summary>However it fades, nothing is to be heard.</summary>
    public bool IsMuted => m_baselineVolume == 0;

    /// <summary>Brings back what has become soft. But what fades goes on.</summary>
    public void SetCurrentVolume(float newVolume, bool makeThisNewBaselineVolume)
    {
        if (makeThisNewBaselineVolume) SetBaseVolume(newVolume);
        // During a fade the share stays and only the new baseline is applied. Otherwise, with a
        // baseline of .5, a volume of .25 gives the share .5. A muted sound takes 1, as dividing
        // by zero would spoil the share.
        Hear(AudioState is AudioStateID.FadingIn or AudioStateID.FadingOut ? _share : IsMuted ? 1 : newVolume / m_baselineVolume);
    }

    /// <summary>
    /// Not heard until the next call of Hear.
    /// </summary>
    public void SetBaseVolume(float newVolume) => m_baselineVolume = Math.Max(0, newVolume);

    public void ResetVolume() => Hear(1);

    public void FadeIn(float fadeSeconds, bool forceToNoVolumeFirst)
    {
        if (AudioState == AudioStateID.FadingIn) return;
        bool isPaused = AudioState == AudioStateID.Paused;
        // A paused sound rises from silence even if the caller does not ask for it.
        if (isPaused || forceToNoVolumeFirst) Hear(0);
        if (isPaused) m_source.Resume();
        if (_share < 1) StartFade(AudioStateID.FadingIn, fadeSeconds, 1);
    }

    public void FadeOut(float fadeSeconds, float percentOfBaselineVolumeToFadeTo, bool pauseAfterFade)
    {
        // A second call during a fade-out ends that fade at once, with the target and the pause of
        // the first call.
        bool isDown = AudioState is AudioStateID.NotStarted or AudioStateID.Paused or AudioStateID.FadingOut;
        if (!isDown && m_source.Volume > 0)
        {
            m_fadeToPause = pauseAfterFade;
            StartFade(AudioStateID.FadingOut, fadeSeconds, percentOfBaselineVolumeToFadeTo);
            return;
        }
        if (!isDown) (_shareAfter, m_fadeToPause) = (0, false); // what is silent stays so, but goes on: whoever turns the music on again hears it
        EndFadeOut();
    }

    public void FadeToSoft(float fadeSeconds) => FadeOut(fadeSeconds, SoftShare, pauseAfterFade: false);

    public void Pause(bool fadeOut)
    {
        if (fadeOut)
        {
            FadeOut(1, 0, pauseAfterFade: true);
            return;
        }
        m_source.Pause();
        AudioState = AudioStateID.Paused;
    }

    public void UnPause(bool fadeIn)
    {
        if (fadeIn) FadeIn(1, forceToNoVolumeFirst: false);
        else AudioState = AudioStateID.PlayingNormally;
        m_source.Resume();
    }

    void StartFade(AudioStateID state, float seconds, float to)
    {
        // Starts from the present share, so a fade that is turned round at .6 goes on from .6
        // without a jump.
        AudioState = state;
        (_shareBefore, _shareAfter) = (_share, to);
        m_fadeTimer = new(seconds);
    }

    void StepFade()
    {
        if (AudioState is not (AudioStateID.FadingIn or AudioStateID.FadingOut)) return;

        bool isDone = m_fadeTimer!.IsUpdateDone(Clock.FrameTime);
        // From 1 to .25, an elapsed part of .5 gives .625.
        if (!isDone) Hear(float.Lerp(_shareBefore, _shareAfter, m_fadeTimer.PercentElapsed));
        else if (AudioState == AudioStateID.FadingOut) EndFadeOut();
        else
        {
            Hear(_shareAfter);
            AudioState = AudioStateID.PlayingNormally;
        }
    }

    void EndFadeOut()
    {
        Hear(_shareAfter);
        if (m_fadeToPause) m_source.Pause();
        AudioState = m_fadeToPause ? AudioStateID.Paused : AudioStateID.PlayingNormally;
        // Comes last, so that the music manager finds the final state.
        if (MusicManager.Exists) MusicManager.Instance.Event_FadeOutComplete();
    }

    void Hear(float share) => m_source.Volume = m_baselineVolume * (_share = share);
}
