namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Begins a season in the maple corner, whatever day it is.</summary>
    public static void LeafSeason(string season)
    {
        if (Enum.TryParse<LeafActivityType>(season, out var type)) LeafActivityManager.BeginNow(type);
    }

    /// <summary>Shows the old maple.</summary>
    public static void ShowMaple() => CameraManager.Instance.SwoopTo(LeafTreeKeeper.Place);

    /// <summary>As if three things of leaves had just been merged into this one.</summary>
    public static void MergeLeaves(string prefabName)
    {
        var made = DrawnObject.CreateInFreeCell(prefabName);
        if (made) made.CheckIfLeafBuild();
    }
}
