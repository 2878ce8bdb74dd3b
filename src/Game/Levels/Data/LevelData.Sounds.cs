namespace Corvalis.Brambleton;

public sealed partial class LevelData
{
    /// <summary>A won level has one of five tunes.</summary>
    public void PlayLevelCompleteSound() => Sounds.Play(it => LevelCompleteSoundIndex switch
    {
        1 => it.SFX_LevelComplete_1,
        2 => it.SFX_LevelComplete_2,
        3 => it.SFX_LevelComplete_3,
        4 => it.SFX_LevelComplete_4,
        _ => it.SFX_LevelComplete_5,
    });
}
