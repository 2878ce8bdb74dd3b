/*
 * Plays one of the five win tunes by LevelCompleteSoundIndex: 1 to 4 pick their own, and any other
 * number, 0 as well as 5, gets the fifth.
 */
namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    /// <summary>A won level has one of five tunes.</summary>
    public void PlayLevelCompleteSound()
    {
        // Without an audio manager the win stays silent.
        if (!AudioManager.Exists) return;
        var audio = AudioManager.Instance;
        audio.Play(LevelCompleteSoundIndex switch
        {
            1 => audio.SFX_LevelComplete_1,
            2 => audio.SFX_LevelComplete_2,
            3 => audio.SFX_LevelComplete_3,
            4 => audio.SFX_LevelComplete_4,
            _ => audio.SFX_LevelComplete_5,
        });
    }
}
