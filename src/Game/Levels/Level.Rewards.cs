namespace Corvalis.Brambleton;

/// <remarks>What the player has won elsewhere comes to him in a large parcel.</remarks>
public sealed partial class Level
{
    const float SizeOfParcel = 1.5f;

    /// <summary>Where a parcel comes down that needs no cell: in the middle of the first land.</summary>
    static readonly Vector2 PlaceAtHome = new(22.3f, 16);

    /// <summary>What has come by boat, and the lesson about that, go first.</summary>
    const float SecondsUntilParcel = 2.5f;

    const float SecondsUntilPendingRewards = 1;

    /// <summary>Whether something that was won or given still waits to be unloaded, and would find room.</summary>
    internal static bool HasPrizesToUnload => !Board.Instance.BoardTooFullFor()
        && (GoodsShipManager.HasPostHere || DrawnObject.CategoryObjects.GetValueOrDefault(CategoryID.LootOrbs)?.Exists(static it => it.m_customLootBundle is { IsLevelReward: true }) == true);

    /// <summary>At home, drops the rewards that have waited for the player.</summary>
    public void TakeHomeRewardItemList(bool isAdReward)
    {
        if (Data.IsAHomeArea) RewardItem.TakeHomeRewardItemDrop(isAdReward);
    }

    /// <summary>They come once the player can see it.</summary>
    void TakePendingRewards() => Turns.Ask(Moment.Free, () =>
    {
        if (Game.CurrentLevel == this && Game.GameState == GameStateID.InLevel) Data.Place.TakePresents(this);
    });

    /// <summary>They are off the list with the next save, which has them on the board.</summary>
    void BringHomeItems_CheckForAndDrop()
    {
        if (!Data.IsAHomeArea) return;
        Component_Plume_LevelLootWorldButton.ClearLevelLootCount();
        if (QVSaveLoad.LoadBringHomeData() is not { m_drawnObjectsData: { Count: > 0 } items } waiting) return;
        BringHomeItems_Drop(items, waiting.m_fromType, SecondsUntilParcel);
        Game.SaveLevelOrCamp(.3f);
    }

    /// <summary>What the island has given comes by ship, if the player wants ships.</summary>
    /// <param name="delay">Seconds until he sees a parcel.</param>
    public static void BringHomeItems_Drop(List<SaveData_DrawnObject> items, BringHomeFromType fromType, float delay = 0)
    {
        if (fromType == BringHomeFromType.DemonIsland && Game.GoodsShipOn)
        {
            GoodsShipManager.CollectToShip(RewardFromType.IslandReward, [.. items.Select(static item => new ShipCollectData { prefabName = item.m_prefabName })]);
            return;
        }
        var orb = CreateLevelLootOrb(items);
        if (!orb) return;
        orb.SetLabel(fromType == BringHomeFromType.DemonIsland ? "SceneUI/DemonIsland/RewardTitle" : "Script/Level_OrbRewardsLable");
        orb.CustomLootBundle.IsLevelReward = true;
        DropLevelLootOrb(orb, delay);
    }

    public static DrawnObject? CreateLevelLootOrb(List<SaveData_DrawnObject> items)
    {
        var orb = LootOrb.Create(items);
        if (orb) orb.ScaleRestingScale(SizeOfParcel);
        return orb;
    }

    /// <param name="delay">Seconds until the player sees it.</param>
    public static void DropLevelLootOrb(DrawnObject orb, float delay = 0)
    {
        orb.AttachParticles("ParticleRoot_LevelLootOrb");
        if (orb.RequiresCellPlacement)
        {
            orb.SetRootPosition(GuiManager.GetScreenCenterInWorldSpace().AsVector2());
            Globals.SwoopDropToFreeMetaCell(orb);
        }
        else
        {
            orb.SetRootPosition(PlaceAtHome + Vector2.UnitY);
            orb.SwoopOffGridTo(PlaceAtHome);
        }
        if (delay > 0)
        {
            orb.MainInitialization(); // from now on it is saved
            orb.m_root.Active = false;
        }
        DelayInvoke.DelayDo(() =>
        {
            if (!orb) return;
            if (orb.m_metaCell is { } block && Callers.FindRoom(block.Center, Callers.Parcel, orb) is { } room) Globals.SwoopDropToMetaCell(orb, new(room), orb.Position2D);
            orb.m_root.Active = true; // a lesson may wait for it
            Turns.Ask(Moment.Free, () =>
            {
                if (orb) CameraManager.Instance.Greet(orb);
            });
        }, delay);
    }
}
