namespace Corvalis.Brambleton;

/// <remarks>How the player's data comes into the game.</remarks>
public sealed partial class Game
{
    /// <summary>A start-up step. If what the player has can't be read, the others wait until he has said how it goes on.</summary>
    internal static void LoadGameState()
    {
        if (AreSavesDamaged || !TryLoadGameState()) Instance.StartRoutine(Rescue());
        else if (QVSaveLoad.LoadBringHomeData() is { } waiting)
            Component_Plume_LevelLootWorldButton.CurrentLevelRewardCount = waiting.m_drawnObjectsData?.Count ?? 0;
    }

    /// <summary>Other steps may be skipped when they fail. After this one, a new player's save would replace the old one.</summary>
    static bool TryLoadGameState()
    {
        try
        {
            return QVSyncManager.Instance?.LoadGameState() ?? true;
        }
        catch (Exception exception)
        {
            EngineLog.Error($"The saved games can't be opened: {exception}");
            return false;
        }
    }
}
