namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Shows the little one's home, and opens it.</summary>
    public static void VisitNursery()
    {
        InLevel_UIEventHandler.Instance.LockBabyHome();
        InLevel_UIEventHandler.LoadBabyRoot();
        CameraManager.Instance.SwoopTo(Islet.At(2, 2));
    }

    /// <summary>So many of the little one's wishes are fulfilled; its panel settles the last of them.</summary>
    public static void FulfilWishes(int count)
    {
        for (int i = 1; i <= count && BabyTaskSystem.GetCurrentShowTaskData() is [var task, ..]; i++)
            if (i == count) task.IsPlayOver = true;
            else BabyTaskSystem.Settle(task);
    }
}
