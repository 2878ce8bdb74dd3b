/*
 * Hands out what a tap yields, either packed in parcels or laid singly on free cells. The parcel
 * way sends each parcel off by itself and adds the bonus to the last. The other way fills the
 * owner's own bundle, empties it piece by piece through Place, and clears m_tapBehaviorSuccess
 * when a piece finds no cell. Tap reads that flag afterwards, so it has to be settled before the
 * drop returns.
 */
namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    const int MostInAParcel = 5;
    const float DelayBehindPanels = .25f;

    /// <summary>Packs everything into parcels; what comes on top goes into the last. Whatever lies in the object itself goes into one.</summary>
    /// <param name="count">How often it draws, if the object is empty.</param>
    void DropLoot_UseLootOrbs(LootTable? loot = null, int count = 0)
    {
        DrawnObject? parcel = null;
        if (m_owner.HasCustomLoot) SendOff(LootOrb.Create(m_owner.CustomLootBundle));
        else
            for (int size; loot is not null && count > 0; count -= size)
            {
                size = Math.Min(Globals.RandomInt(1, MostInAParcel), count);
                SendOff(LootOrb.Create(loot, size));
            }
        // Without a parcel there is nothing to hold a bonus, so none is drawn.
        if (parcel)
            foreach (var name in DrawBonusLoot()) parcel.CustomLootBundle.AddLoot(name);
        Flasher.FlashWhite(m_owner);

        void SendOff(DrawnObject? packed)
        {
            // A parcel that could not be made is passed over, and the one before it stays the
            // last.
            if (!packed) return;
            parcel = packed;
            packed.SetRootPosition(m_owner.Position2D);
            Globals.SwoopDropToFreeMetaCell(packed);
        }
    }

    /// <summary>Puts one thing after the other on free cells, until the board is full. What is left stays in the object, and peeps out of it.</summary>
    /// <param name="count">How often it draws, if the object is empty.</param>
    void DropLoot_NotInOrbs(LootTable? loot = null, int count = 0)
    {
        // Draws only into an empty bundle. What an earlier tap left behind goes out first, and the
        // table is not drawn again on top of it.
        if (!m_owner.HasCustomLoot && loot is not null) m_owner.CustomLootBundle.AddLoot(loot, count);
        while (m_owner.HasCustomLoot && m_tapBehaviorSuccess)
        {
            var dropped = m_owner.CustomLootBundle.TryDrop_CheckFreeCells(m_owner.m_root.Position);
            // The object counts as true and null as false, so the first piece without a cell ends
            // the loop at its next check.
            m_tapBehaviorSuccess = dropped;
            if (!dropped) continue;
            Flasher.FlashWhite(m_owner);
            Place(dropped);
        }
        Leftovers.ShowIn(m_owner);
        // The bonus comes only when the whole bundle has found room. Otherwise the tap is given
        // back, and the bonus waits for a tap that succeeds.
        if (m_tapBehaviorSuccess) DropBonusLoot();
        else
        {
            m_owner.Deselect();
            RefundATap();
            if (m_owner.IsLoot) m_owner.SceneObject.Get<LootOrb>()!.ShowWhatIsLeft();
        }
    }

    void DropBonusLoot()
    {
        foreach (var name in DrawBonusLoot())
        {
            var bonus = DrawnObject.CreateAtPointAndSwoopToFreeCell(name, m_owner.Position2D, noSwoopingToCell: true);
            if (bonus) Place(bonus);
        }
    }

    List<string> DrawBonusLoot()
    {
        // Serves only to collect names; it belongs to no object. The first table is drawn whenever
        // it is set, the second only by its chance, and the list adds exact amounts: an item with
        // count 3 goes in three times.
        var bonus = new LootBundle();
        if (m_behavior.BonusLoot is { } first) bonus.AddLoot(first, m_behavior.BonusLootCount_Range.Random());
        if (m_behavior.BonusLoot_2 is { } second && Globals.Chance(m_behavior.BonusLoot_2_Chance))
            bonus.AddLoot(second, m_behavior.BonusLoot_2_CountRange.Random());
        foreach (var (item, count) in m_behavior.BonusLootList?.Items ?? [])
            for (int i = 0; i < count; i++) bonus.PrefabLoot.Add(item);
        return bonus.PrefabLoot;
    }

    void Place(DrawnObject dropped)
    {
        if (Game.InDemonIsland && dropped.HasCategory(CategoryID.mana))
            LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandClick, dropped.Definition.Score);
        if (IsGreatFind(dropped)) dropped.AttachParticles("ParticleRoot_ShopBuyImpact");
        // What needs no cell is sent off here and returns early, so it gets neither the delay nor
        // Glow.
        if (!dropped.RequiresCellPlacement)
        {
            dropped.SetRootPosition(dropped.Definition.SpawnAtSpawnersRoot ? m_owner.Position2D : m_owner.DrawnObjectPosition2D);
            Globals.SwoopDropToFreeMetaCell(dropped);
            return;
        }
        // Read before the spawn, so that Glow need not ask the owner again.
        bool isFromStar = m_owner.HasCategory(CategoryID.NormalFallenStars);
        dropped.PositionTapSpawn(m_owner, UIManager.Exists && UIManager.GetLastShowingUI() ? DelayBehindPanels : 0, Glow);

        void Glow()
        {
            // The object may be gone by the time this runs.
            if (!dropped) return;
            if (isFromStar) FloatingText.CreateInfoText(Terms.Say("HUD/Gain", dropped.Definition.Name), InfoTextColorID.Green, dropped, TextAppearLocationID.Right);
            if (Game.InDemonIsland) dropped.AttachParticles("ParticleSystem_DemonIsland_FallGlow");
            else dropped.AttachParticles("ParticleSystem_HomeLand_FallGlow", isCellCenter: true);
        }
    }

    /// <summary>
    /// Both sides must hold: an egg out of a chest counts, an egg out of anything else does not,
    /// nor does a coin out of a chest.
    /// </summary>
    bool IsGreatFind(DrawnObject dropped) =>
        (m_owner.HasCategory(CategoryID.TreasureChests) || m_owner.HasCategory(CategoryID.LootOrbs))
        && (dropped.HasCategory(CategoryID.Eggs) || dropped.HasCategory(CategoryID.Nests) || dropped.HasCategory(CategoryID.Dragons));
}
