namespace Corvalis.Brambleton;

/// <remarks>Each place has its music.</remarks>
public sealed partial class Level
{
    const float SecondsToRetry = 1.5f;

    bool m_startedMusic;

    /// <summary>As soon as the music of before makes room for it.</summary>
    public void StartMusic()
    {
        if (m_startedMusic || !MusicManager.Exists) return;
        m_startedMusic = MusicManager.Instance.StartTrack();
        if (!m_startedMusic) DelayInvoke.DelayDo(RetryMusic, SecondsToRetry);
    }

    void RetryMusic()
    {
        if (Game.CurrentLevel == this) StartMusic();
    }
}
