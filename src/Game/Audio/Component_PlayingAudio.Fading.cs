namespace Corvalis.Brambleton;

public sealed partial class Component_PlayingAudio
{
    const float SoftShare = .25f;

    float m_baselineVolume;
    float m_fadeFromVolume;
    float m_fadeToVolume;
    bool m_fadeToPause;
    Timer? m_fadeTimer;

    /// <summary>However it fades, nothing is to be heard.</summary>
    public bool IsMuted => m_baselineVolume == 0;

    public void SetCurrentVolume(float newVolume, bool makeThisNewBaselineVolume)
    {
        if (AudioState == AudioStateID.FadingIn) AudioState = AudioStateID.PlayingNormally; // else it would come up to the old one
        (m_fadeFromVolume, m_fadeToVolume) = (Math.Min(m_fadeFromVolume, newVolume), Math.Min(m_fadeToVolume, newVolume)); // it may fade out just now
        m_source.Volume = newVolume;
        if (makeThisNewBaselineVolume) SetBaseVolume(newVolume);
    }

    public void SetBaseVolume(float newVolume) => m_baselineVolume = Math.Max(0, newVolume);

    public void ResetVolume() => m_source.Volume = m_baselineVolume;

    /// <summary>Also fades down, if it is louder than it should be.</summary>
    public void FadeIn(float fadeSeconds, bool forceToNoVolumeFirst)
    {
        if (AudioState == AudioStateID.FadingIn) return;
        if (forceToNoVolumeFirst) m_source.Volume = 0;
        else if (m_source.Volume == m_baselineVolume) return;

        if (AudioState == AudioStateID.Paused)
        {
            m_source.Volume = 0;
            m_source.Resume();
        }
        if (m_source.Volume > m_baselineVolume) FadeOut(fadeSeconds, 1, pauseAfterFade: false);
        else StartFade(AudioStateID.FadingIn, fadeSeconds, m_baselineVolume);
    }

    public void FadeOut(float fadeSeconds, float percentOfBaselineVolumeToFadeTo, bool pauseAfterFade)
    {
        bool isDown = AudioState is AudioStateID.NotStarted or AudioStateID.Paused or AudioStateID.FadingOut;
        if (!isDown && m_source.Volume > 0)
        {
            m_fadeToPause = pauseAfterFade;
            StartFade(AudioStateID.FadingOut, fadeSeconds, m_baselineVolume * percentOfBaselineVolumeToFadeTo);
            return;
        }
        if (!isDown) (m_fadeToVolume, m_fadeToPause) = (0, false); // what is silent stays so, but goes on: whoever turns the music on again hears it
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
        AudioState = state;
        (m_fadeFromVolume, m_fadeToVolume) = (m_source.Volume, to);
        m_fadeTimer = new(seconds);
    }

    void StepFade()
    {
        if (AudioState is not (AudioStateID.FadingIn or AudioStateID.FadingOut)) return;

        bool isDone = m_fadeTimer!.IsUpdateDone(Clock.FrameTime);
        if (!isDone) m_source.Volume = float.Lerp(m_fadeFromVolume, m_fadeToVolume, m_fadeTimer.PercentElapsed);
        else if (AudioState == AudioStateID.FadingOut) EndFadeOut();
        else
        {
            m_source.Volume = m_fadeToVolume;
            AudioState = AudioStateID.PlayingNormally;
        }
    }

    void EndFadeOut()
    {
        m_source.Volume = m_fadeToVolume;
        if (m_fadeToPause) m_source.Pause();
        AudioState = m_fadeToPause ? AudioStateID.Paused : AudioStateID.PlayingNormally;
        if (MusicManager.Exists) MusicManager.Instance.Event_FadeOutComplete();
    }
}
