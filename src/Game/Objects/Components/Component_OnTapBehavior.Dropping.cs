namespace Corvalis.Brambleton;

public sealed partial class Component_OnTapBehavior
{
    const int MostInAParcel = 5;
    const float DelayBehindPanels = .25f;

    /// <summary>Whatever lies in the object itself comes out first, all of it.</summary>
    void SetDropCountToItemsLeftInCustomLootBundleIfAvailable()
    {
        if (m_owner.HasCustomLoot) m_lootLeftToDrop = m_owner.CustomLootBundle.Count;
    }

    /// <summary>Packs everything into parcels; what comes on top goes into the last.</summary>
    void DropLoot_UseLootOrbs(LootTable loot)
    {
        SetDropCountToItemsLeftInCustomLootBundleIfAvailable();
        DrawnObject? parcel = null;
        while (m_lootLeftToDrop > 0)
        {
            int size = Math.Min(Globals.RandomInt(1, MostInAParcel), m_lootLeftToDrop);
            if (m_owner.HasCustomLoot)
            {
                size = m_lootLeftToDrop;
                parcel = LootOrb.Create(m_owner.CustomLootBundle);
            }
            else parcel = LootOrb.Create(loot, size);
            m_lootLeftToDrop -= size;
            if (!parcel) continue;
            parcel.SetRootPosition(m_owner.Position2D);
            Globals.SwoopDropToFreeMetaCell(parcel);
        }
        if (parcel)
            foreach (var name in DrawBonusLoot()) parcel.CustomLootBundle.AddLoot(name);
        Flasher.FlashWhite(m_owner);
    }

    /// <summary>Puts one thing after the other on free cells, until the board is full.</summary>
    void DropLoot_NotInOrbs(LootTable loot)
    {
        SetDropCountToItemsLeftInCustomLootBundleIfAvailable();
        for (; m_lootLeftToDrop > 0; m_lootLeftToDrop--)
        {
            var dropped = m_owner.HasCustomLoot
                ? m_owner.CustomLootBundle.TryDrop_CheckFreeCells(m_owner.m_root.Position)
                : loot.TryDrop_CheckFreeCells(m_owner);
            if (!dropped)
            {
                m_tapBehaviorSuccess = false;
                m_owner.Deselect();
                RefundATap();
                return;
            }
            Flasher.FlashWhite(m_owner);
            Place(dropped);
        }
        foreach (var name in DrawBonusLoot())
        {
            var bonus = DrawnObject.CreateAtPointAndSwoopToFreeCell(name, m_owner.Position2D, noSwoopingToCell: true);
            if (bonus) Place(bonus);
        }
    }

    List<string> DrawBonusLoot()
    {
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
        if (IsGreatFind(dropped)) dropped.AttachParticles("ParticleRoot_ShopBuyImpact");
        if (!dropped.RequiresCellPlacement)
        {
            dropped.SetRootPosition(dropped.Definition.SpawnAtSpawnersRoot ? m_owner.Position2D : m_owner.DrawnObjectPosition2D);
            Globals.SwoopDropToFreeMetaCell(dropped);
            return;
        }
        dropped.PositionTapSpawn(m_owner, UIManager.Exists && UIManager.GetLastShowingUI() ? DelayBehindPanels : 0, Glow);

        void Glow()
        {
            if (!dropped) return;
            if (Game.InDemonIsland) dropped.AttachParticles("ParticleSystem_DemonIsland_FallGlow");
            else dropped.AttachParticles("ParticleSystem_HomeLand_FallGlow", isCellCenter: true);
        }
    }

    bool IsGreatFind(DrawnObject dropped) =>
        (m_owner.HasCategory(CategoryID.TreasureChests) || m_owner.HasCategory(CategoryID.LootOrbs))
        && (dropped.HasCategory(CategoryID.Eggs) || dropped.HasCategory(CategoryID.Nests) || dropped.HasCategory(CategoryID.Dragons));
}
