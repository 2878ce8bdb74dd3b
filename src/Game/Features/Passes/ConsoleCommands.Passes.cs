namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Reaches so many levels of the month's pass.</summary>
    public static void PassLevels(int count)
    {
        for (int i = 0; i < count; i++) BattlePassActivity.ForceComplete(isGift: true);
    }

    public static void GoldenPass() => BattlePassActivity.OnPayGoldPass();

    /// <summary>Begins the small pass, whatever it waits for, and reaches some levels.</summary>
    public static void SmallPass(int levels = 0)
    {
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        Prefs.SetInt(Consts.MBP_UnlockBefore, 1);
        MiniBattlePassSystem.Instance.Initialize(force: true);
        if (!MiniBattlePassSystem.HasOpened) MiniBattlePassSystem.Instance.Begin();
        for (int i = 0; i < levels; i++) MiniBattlePassSystem.Instance.ForceFinishLevel();
    }
}
