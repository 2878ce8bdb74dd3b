/*
 * Handles taps on timed chests and puts a countdown on them when they are created. Both dialog
 * calls end in OpenBundle, which shows the offer while its timer holds and nothing is paid;
 * otherwise it fills the chest, drops the loot and destroys it. The starter vault is unlocked by
 * the tap itself and so goes straight to the loot.
 */
namespace Corvalis.Brambleton;

/// <remarks>Chests that are there for a while. Whoever comes too late finds something all the same.</remarks>
public sealed partial class Component_OnTapBehavior
{
    /// <summary>The first offer of all, in a vault. Whoever has it, has it.</summary>
    public void CustomCall_StarterPackDialogOpen()
    {
        StarterVault.Open();
        OpenBundle(KHConsts.BUNDLE__STARTER_PACK__ID, isPurchased: true);
    }

    /// <summary>From now on, the vault's time runs.</summary>
    public void CustomCall_StarterPackGoldChestOpen()
    {
        // Only a chest with custom loot starts the vault's time; the loot call follows either way.
        if (m_owner.HasCustomLoot)
        {
            QVServices.GetDB().SetInt(KHConsts.BUNDLE__STARTER_PACK__ID, (int)BundleStatus.ACTIVE);
            QVServices.GetBundleService()?.StartBundleTimer(KHConsts.BUNDLE__STARTER_PACK__ID, listen: true);
        }
        Drop_Loot_CustomLootOnly();
    }

    public void CustomCall_TimedBundleDialogOpen()
    {
        // Bundle IDs are in lower case, and the timer is looked up by this very text.
        string id = m_owner.Definition.PrefabName.ToLowerInvariant();
        OpenBundle(id, ShopSaveManager.HasPurchasedTimedBundleChest(id));
    }

    void OpenBundle(string id, bool isPurchased)
    {
        if (QVServices.GetBundleService() is not { } service || service.GetBundle(id) is not { } bundle) return;
        bool isOffered = !isPurchased && QVServices.GetTimerService().GetTimer(id) is { Status: not EnumTimerStatus.EXPIRED };
        if (isOffered)
        {
            InLevel_UIEventHandler.ShowTimedBundle(bundle);
            return;
        }
        // A paid chest gives its own bundle; an unpaid one without a live timer gives the expired
        // starter bundle. If that is missing, the chest keeps the loot it had.
        var content = isPurchased ? bundle : service.GetBundle(KHConsts.BUNDLE__STARTER_PACK_EXPIRED__ID);
        Deal.Close(() =>
        {
            if (content is not null) service.CreateLootContentsFromBundle(content, m_owner);
            if (m_owner.HasCustomLoot) DropLoot_UseLootOrbs();
            m_owner.DestroyDrawnObject();
        });
    }
}

public static partial class CustomCalls
{
    /// <summary>Counts down as long as the offer holds.</summary>
    public static void Created_GoldVault_SetCustomLootContents(DrawnObject vault) => ShowBundleTime(vault, KHConsts.BUNDLE__STARTER_PACK__ID);

    public static void Created_TimeBundleChest(DrawnObject chest) => ShowBundleTime(chest, chest.Definition.PrefabName.ToLowerInvariant());

    static void ShowBundleTime(DrawnObject chest, string id)
    {
        if (chest.IsIcon || QVServices.GetTimerService().GetTimer(id) is not { Status: EnumTimerStatus.STARTED }) return;
        // A running timer isn't begun anew, so this call only adds the listener that marks its
        // end.
        if (!QVServices.GetTimerService().HasListener(id)) QVServices.GetBundleService()?.StartBundleTimer(id, listen: true);
        chest.AttachProgressBar("Prefabs/Plume/InWorld/WorldUI_TimedownMeter").CountDown(clock => clock.Follow(QVServices.GetTimerService().GetTimer(id)));
    }
}
