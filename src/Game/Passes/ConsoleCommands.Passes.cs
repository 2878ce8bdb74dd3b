namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Reaches so many levels of the month's pass.</summary>
    public static void PassLevels(int count)
    {
        for (int i = 0; i < count; i++) BattlePassActivity.ForceComplete(isGift: true);
    }

    public static void GoldenPass() => BattlePassActivity.OnPayGoldPass();
}
