namespace Corvalis.Brambleton;

/// <remarks>Each place has its music. It begins when there is nothing left to be read.</remarks>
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

    /// <summary>Called when the level's goal was shown.</summary>
    /// <returns>Whether there is a tip to be read first.</returns>
    public bool ShowLevelStartTipAndStartMusic()
    {
        bool isTelling = Data.LevelStartTipID == "" ? ShowChallengeTip() : Data.IsAHomeArea || TomeTip.ShowDialog(Data.LevelStartTipID);
        if (!isTelling) StartMusic();
        return isTelling;
    }

    public void TomeTipFinishedShowing()
    {
        InLevel_UIEventHandler.Instance.OnTomeTipFinish();
        StartMusic();
    }

    bool ShowChallengeTip() =>
        Data.IsChallenge && Data.GetChallengeV2Data() is { } next && TomeTip.ShowGameTip(GameTipTypeID.Tip_Challenge_Stage1 + (int)next.Difficulty);

    void RetryMusic()
    {
        if (Game.CurrentLevel == this) StartMusic();
    }
}
