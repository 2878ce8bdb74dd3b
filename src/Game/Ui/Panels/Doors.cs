namespace Corvalis.Brambleton;

/// <summary>Panels that others lead to, and their pages. Whoever opens them with <see cref="UIManager.Show(string, string, UILayer)"/> needn't know whose they are.</summary>
public static class Doors
{
    const string Folder = "Prefabs/Plume/";

    public const string Friends = $"{Folder}PremiumShop/UIPanel_Friend";

    /// <summary>Asks before the player visits somebody, leaves him, or gives him up.</summary>
    public const string Visit = $"{Folder}PremiumShop/UIPanel_FriendConfirm";

    public const string Profile = $"{Folder}GameUI/UIPanel_EditProfile_new";

    /// <summary>That of the bramblings. Its pages are called like their templates.</summary>
    public const string Book = $"{Folder}GameUI/UIPanel_ElvesBook";

    /// <summary>That of all things. Each has its page, which is called like its template.</summary>
    public const string Finds = $"{Folder}GameUI/UIPanel_Discovery_new";

    /// <summary>Its pages are called like those of the book.</summary>
    public const string Wonder = $"{Folder}GameUI/UIPanel_MiracleItem";

    /// <summary>Its pages are called like the castles.</summary>
    public const string Castle = $"{Folder}GameUI/UIPanel_MiracleItem_DemonIsland";

    /// <summary>The shop, and what it can be asked for: cases, houses for bramblings or for pennies, and what waits for whoever has a ticket. A house has its page, which is called like its template.</summary>
    public const string Shop = $"{Folder}GameUI/UIPanel_UberShop", Dew = "Dew", Eggs = "Eggs", Cases = "Cases", Tents = "Tents", Purses = "Purses", Presents = "Presents";

    /// <summary>What a newcomer has to do, and what he gets for it.</summary>
    public const string Task = $"{Folder}GameUI/UIPanel_NewTask_Tutorial", TaskDone = $"{Folder}GameUI/UIPanel_NewTask_Complete_Tutorial";

    /// <summary>The rack on which they open.</summary>
    public const string Suitcases = $"{Folder}GameUI/UIPanel_VictoryChestRoom";

    /// <summary>All that is free each day.</summary>
    public const string Gifts = $"{Folder}PremiumShop/UIPanel_FreeRewards", Calendar = "Calendar", Films = "Films", Energy = "Energy", Return = "Return";
}
