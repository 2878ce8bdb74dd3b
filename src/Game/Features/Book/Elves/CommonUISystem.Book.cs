namespace Corvalis.Brambleton;

public sealed partial class CommonUISystem
{
    /// <summary>The merges that waited in the book of bramblings when the player was last told; none before the first time.</summary>
    public static int ElfBookNum { get; set; } = -1;

    /// <summary>Counts on the book's button how many merges wait now.</summary>
    public static void RefreshElvesBookPIP()
    {
        if (Game.InAHomeArea && Instance.mainPanel.Obj_DragonBookButton.SceneObject.Active) DragonBookPip.ForceUpdatePIPCount();
    }
}
