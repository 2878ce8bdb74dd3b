namespace Corvalis.Brambleton;

/// <summary>Mends what old versions have left in saved games, once for each player.</summary>
public static class RemoveOreSystem
{
    const int LastVersionWithOre = 22, NewNests = 2;
    const string Site = "BuildSite_A_Root", NewNest = "Elf_Midsummer_Robin_NewNest", Craftsman = "DI_Item_MagicCraftsman";

    /// <summary>They hatch the wrong thing.</summary>
    static readonly string[] _wrongNests = ["Elf_Midsummer_Robin_Nest", "Elf_Midsummer_Robin2_Nest"];

    /// <summary>Ore is no longer found on boards. Who had some is given dew for it, and told so until he has taken it.</summary>
    public static void CheckStats()
    {
        if (LocalDB.GetLastVersionCode() is >= 1 and <= LastVersionWithOre)
        {
            Prefs.SetInt(Component_Plume_UIPanel_CompensateTips.ReceiveGem, 0);
            CheckAndDeleteOre();
        }
        if (Prefs.GetInt(Component_Plume_UIPanel_CompensateTips.ReceiveGem, 1) > 0) return;
        Turns.Ask(Moment.Free, static () => UIManager.Instance.OpenUIPanel(Component_Plume_UIPanel_CompensateTips.Path, UILayer.Tip));
    }

    public static void CheckAndDeleteOre()
    {
        DrawnObject[] sites = [.. DrawnObject.GetDefObject(Site) ?? []];
        foreach (var ore in DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.StoneStorage).ToArray()) ore.DestroyDrawnObject(DeathReasonID.None);
        foreach (var site in sites.Where(static site => site.SceneObject.GetAll<Component_Constructible>().Any(static it => it.Target?.HasCategory(CategoryID.StoneStorage) == true)))
            site.DestroyDrawnObject(DeathReasonID.None);
    }

    public static void CheckErrorNestStats()
    {
        if (LocalDB.GetFlag(LocalDB.ErrorNestRemoveState))
        {
            GoodsShipManager.CheckRobinNewNestInGoodsShip();
            return;
        }
        if (_wrongNests.Sum(static nest => TakeFromBoard(nest) + GoodsShipManager.RemoveItemFromAllGoodsShip(nest)) > 0)
            Globals.ClaimGoodsReward([new(GoodsType.Item, NewNest, NewNests)], RewardFromType.None);
        LocalDB.SetFlag(LocalDB.ErrorNestRemoveState, true);
    }

    /// <summary>Craftsmen work on the island only, so they go there.</summary>
    public static void CheckErrorWorkerStats()
    {
        if (LocalDB.GetFlag(LocalDB.ErrorWorkerRemoveState)) return;
        int count = TakeFromBoard(Craftsman) + GoodsShipManager.RemoveItemFromHomeGoodsShip(Craftsman);
        if (count > 0) Level.SaveIslandRewardItemList([new(GoodsType.Item, Craftsman, count)]);
        LocalDB.SetFlag(LocalDB.ErrorWorkerRemoveState, true);
    }

    /// <returns>How many there were, in parcels, too.</returns>
    static int TakeFromBoard(string kind)
    {
        DrawnObject[] things = [.. DrawnObject.GetDefObject(kind) ?? []];
        foreach (var thing in things) thing.DestroyDrawnObject(DeathReasonID.Error);
        return things.Length + DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs).Sum(parcel => parcel.CustomLootBundle.RemoveLoot(kind, out int count) ? count : 0);
    }
}
