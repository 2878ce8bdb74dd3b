namespace Corvalis.Brambleton;

/// <summary>What the buttons of book and shop do.</summary>
public static class Component_UIButtonEventHandler
{
    /// <summary>A merge that was asked for in the book is done on the board behind it: nothing stands still then, and the book doesn't open again.</summary>
    public static bool ElfBookBlockFastMerge { get; set; }

    public static void DragonBookButton_Pressed()
    {
        if (ElfBookBlockFastMerge) return;
        UIManager.Instance.OpenUIPanel(Doors.Book, UILayer.Normal);
    }

    /// <summary>Leads to what the banner over the button speaks of.</summary>
    public static void UberShop_Buton_Pressed()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        bool hasBanner = Game.InAHomeArea && hud.Obj_EggButtonSpendBannerTransitioner.IsShowing;
        UIManager.Show(Doors.Shop, hasBanner ? hud.BannerPage : "");
    }
}
