namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Climbs the tall tree, whatever day it is.</summary>
    /// <param name="floor">Where the climb begins.</param>
    public static void Climb(int floor)
    {
        ForestManager.BeginAnywhere(floor);
        UIManager.Instance.OpenUIPanel(UIPanel_Forest_Activity.Path, UILayer.Normal);
    }

    /// <summary>Climbs until a Yawn gets in the way.</summary>
    public static void ClimbToYawn()
    {
        ForestManager.ClimbUntilYawn();
        UIManager.Instance.OpenUIPanel(UIPanel_Forest_Activity.Path, UILayer.Normal);
    }

    /// <summary>Opens the forest for five days.</summary>
    public static void OpenForest() => ForestManager.OpenNow();
}
