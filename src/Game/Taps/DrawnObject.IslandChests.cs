namespace Corvalis.Brambleton;

/// <summary>On the island, chests, castles and what was cleared away give what lies in them.</summary>
public partial class DrawnObject
{
    const string FallGlow = "ParticleSystem_DemonIsland_FallGlow";

    /// <summary>Whether one sees what it will give.</summary>
    public bool HasShowLoot => m_showLoot;

    /// <summary>Lets everything out. What lives goes home by itself, and the last thing may take its place.</summary>
    /// <returns>False when there was no room; the rest stays for another tap.</returns>
    public bool DropChestCustomLoot_NotInOrbs()
    {
        bool mayTurn = Definition.IsChest || this is ObstacleObject { ProgressEmpty: true };
        SendLivingHome();
        while (CustomLootBundle.HasPrefabLoot)
        {
            string name = CustomLootBundle.PrefabLoot[0];
            if (mayTurn && CustomLootBundle.PrefabLoot.Count == 1 && IsCanReplaceWith(name))
            {
                TurnInto(name);
                return true;
            }
            var dropped = CustomLootBundle.TryDrop_CheckFreeCells(m_root.Position);
            if (!dropped)
            {
                Deselect();
                UIManager.ShowUIFloatingText(Terms.Find("Script/Info_NotEnoughSpace"));
                return false;
            }
            dropped.AttachParticles(FallGlow);
            dropped.PositionTapSpawn(this);
        }
        PlaySound("object_drop");
        DeleteWorldUIShowLoot();
        if (mayTurn)
        {
            m_metaCell?.Anchor.TryHealIslandNeighbors();
            DestroyDrawnObject(DeathReasonID.Tapped);
        }
        else if (m_selected) Deselect();
        return true;
    }

    void SendLivingHome()
    {
        var living = CustomLootBundle.GetAllListPrefabNames().Where(static name => MatchObjectDefinition.GetDefinition(name) is { } kind
            && (kind.IsEgg || kind.HasCategory(CategoryID.Dragons) || kind.HasCategory(CategoryID.Nests))).ToList();
        if (living.Count == 0) return;
        Deal.Close(() =>
        {
            foreach (string name in living)
            {
                SaveLoad.AddItemToSavedBringHomeRewards(name, BringHomeFromType.DemonIsland);
                CustomLootBundle.RemoveLootOnce(name);
            }
        });
        if (Game.GoodsShipOn) GoodsShipManager.CreateFlyGoodsShip([.. living.Select(static name => new ShipCollectData { prefabName = name })], default);
        UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/CastleCollect_RewardTip"));
    }

    void TurnInto(string name)
    {
        m_metaCell?.Anchor.TryHealIslandNeighbors();
        CustomLootBundle.Clear();
        PlaySound("object_drop");
        DeleteWorldUIShowLoot();
        DestroyAndReplaceWith(name);
    }
}
