/*
 * Offers a suitcase as an extra prize for a level and answers from VictoryChestManager whether
 * there is room, or room to be made by taking a ready one. Find picks the prize, Take stores it,
 * and OnOffered brings the HUD button into the level.
 */
namespace Corvalis.Brambleton;

/// <summary>Won levels give a suitcase, as long as there is room for it.</summary>
sealed class SuitcasePrize : ExtraPrize
{
    protected override bool IsOn => VictoryChestManager.FeatureIsActive;

    public override bool HasRoom => VictoryChestManager.IsThereFreeSpace();

    public override bool CanMakeRoom => Array.Exists(VictoryChestManager.chestsInventory, static chest => chest.GetState() == VictoryChestState.Ready);

    /// <summary>
    /// False just when a locked suitcase lies there and none is being unlocked.
    /// </summary>
    public override bool IsKnown => !Array.Exists(VictoryChestManager.chestsInventory, static chest => chest.GetState() == VictoryChestState.Locked) || VictoryChestManager.IsUnlockingInProgress;

    /// <summary>
    /// The level has one list for each size, and the player's current tier is the index into it.
    /// </summary>
    public override MatchObjectDefinition? Find(LevelData level, bool isBig) =>
        MatchObjectDefinition.GetDefinition((isBig ? level.TimedChests_BigSize : level.TimedChests_BasicSize)?[VictoryChestManager.GetCurrentTierIndex()]);

    public override void Take(MatchObjectDefinition prize) => VictoryChestManager.AddNewChestToInventory(prize.PrefabName);

    public override void ShowOthers() => UIManager.Instance.OpenUIPanel(Component_Plume_ModalVictoryChestRoom.Path, UILayer.PopupNear);

    public override void OnOffered()
    {
        if (!HasRoom) return;
        Component_Plume_VictoryChestsEntryButton.ShowChestHUD(shouldShowInLevel: true, showFront: true, enableButton: false);
        Component_Plume_VictoryChestsEntryButton.ShowChestHUDTween(1);
    }
}
