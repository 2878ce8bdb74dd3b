/*
 * Empties an object's loot bundle onto the board after a tap. DropChestCustomLoot_NotInOrbs first
 * lets SendLivingHome take out eggs, dragons and nests, then drops the rest piece by piece until
 * the bundle is empty or the board is full. A chest or a worked-off obstacle is used up by this:
 * TurnInto puts its last piece in its place, or else it is destroyed. Mines, castles and others
 * stay and wake up again. The bundle is the shared state, and whatever is still in it waits for
 * the next call.
 */
namespace Corvalis.Brambleton;

/// <summary>On the island, chests, castles and what was cleared away give what lies in them.</summary>
public partial class DrawnObject
{
    const string FallGlow = "ParticleSystem_DemonIsland_FallGlow";

    /// <summary>What lies under the first pile of all goes where the lesson on it looks.</summary>
    const string FirstPile = "DI_A_Pile_1_Obstacle", PileOfLesson = "DI_A_Pile_Tip_Obstacle";

    /// <summary>Lets everything out. What lives goes home by itself, and the last thing may take its place.</summary>
    /// <returns>False when there was no room; the rest stays for another tap.</returns>
    public bool DropChestCustomLoot_NotInOrbs()
    {
        // Only a chest, or an obstacle with no progress left, may vanish or be replaced; anything
        // else outlives its loot.
        bool mayTurn = Definition.IsChest || this is ObstacleObject { ProgressEmpty: true };
        SendLivingHome();
        // Counted after the living have been seen to, so that a later difference from it means
        // that this call has dropped something.
        int count = CustomLootBundle.PrefabLoot.Count;
        while (CustomLootBundle.HasPrefabLoot)
        {
            string name = CustomLootBundle.PrefabLoot[0];
            int left = CustomLootBundle.PrefabLoot.Count;
            // Only the very last piece can take this object's place, for a replacement ends the
            // loop and clears the bundle.
            if (mayTurn && left == 1 && IsCanReplaceWith(name))
            {
                TurnInto(name);
                return true;
            }
            var dropped = CustomLootBundle.TryDrop_CheckFreeCells(m_root.Position);
            if (!dropped)
            {
                // The bubble is taken away only if something came out; with nothing dropped it
                // still shows the truth.
                if (left != count) DeleteWorldUIShowLoot();
                Deselect();
                UIManager.ShowUIFloatingText(Terms.Find("Script/Info_NotEnoughSpace"));
                return false;
            }
            dropped.AttachParticles(FallGlow);
            // The first pile aims at fixed cells in row 4: with two pieces left at column 14,
            // otherwise at column 13. If that cell is taken or not alive, no place is given.
            dropped.PositionTapSpawn(this, place: GetPrefabName() == FirstPile && Board.Instance.GetCell(left == 2 ? 14 : 13, 4) is { EmptyAndAlive: true } cell ? new(cell) : null);
        }
        Sounds.Play("object_drop");
        DeleteWorldUIShowLoot();
        if (mayTurn)
        {
            // Healing starts from the cell under this object, so it comes before the object is
            // destroyed.
            m_metaCell?.Anchor.TryHealIslandNeighbors();
            DestroyDrawnObject(DeathReasonID.Tapped);
            return true;
        }
        if (m_selected) Deselect();
        if (this is MineObject { CanLoop: true } mine) mine.StartToEffectSpawn();
        else if (this is CastleObject castle) castle.TellWhenRested();
        WakeUp();
        return true;
    }

    void SendLivingHome()
    {
        var living = new List<string>();
        foreach (string name in CustomLootBundle.GetAllListPrefabNames())
        {
            if (MatchObjectDefinition.GetDefinition(name) is not { } kind) continue;
            if (kind.IsEgg || kind.HasCategory(CategoryID.Dragons) || kind.HasCategory(CategoryID.Nests)) living.Add(name);
            else if (kind.HasCategory(CategoryID.mana)) LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandCastle, kind.Score);
        }
        if (living.Count == 0) return;
        // The names were gathered beforehand, so the bundle is not changed while it is being read.
        // Each entry is saved and removed once, so a name listed twice goes home twice.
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
        TellLessonOfPile();
        CustomLootBundle.Clear();
        Sounds.Play("object_drop");
        DeleteWorldUIShowLoot();
        if (!Definition.IsChest) CreateDestroyAndRepalceParticle();
        bool isFirstChest = GetPrefabName() == IslandPlace.FirstChest;
        // The name was compared before this, while the object still stood here. The arrow is set
        // only if a replacement really came.
        var found = DestroyAndReplaceWith(name);
        if (found && isFirstChest) found.AddTapArrowObstacle(liveTime: 8, arrowOffset: 0);
    }

    void TellLessonOfPile()
    {
        if (GetPrefabName() == FirstPile && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_StormPort) && !UI_TutorManager.IsTutoring)
            UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_DemonIsland_StormPort);
        // TurnInto calls this before the replacement, so the last pile still counts itself: one
        // means that no other is left.
        bool isLastOfLesson = GetPrefabName() == PileOfLesson && UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1)
            && DrawnObjectLists.GetValueOrDefault(Definition) is { Count: 1 };
        if (isLastOfLesson) QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step5-1");
    }
}
