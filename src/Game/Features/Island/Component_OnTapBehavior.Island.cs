/*
 * Answers taps on the island's things: tea, horns, chests, building material, rudders and
 * craftsmen. Each CustomCall method handles one kind and works on m_owner, the tapped object.
 * Those that give a currency book it first and then share FlyToIslandBar, which sends the object
 * to its bar. Chests go through a panel and a short delay before they are filled and emptied, and
 * TellIfLastOfLesson reports how far the lesson has come.
 */
namespace Corvalis.Brambleton;

/// <remarks>What is tapped on the island.</remarks>
public sealed partial class Component_OnTapBehavior
{
    /// <summary>A tap that nobody has confirmed yet is asked about here, however the player has set that.</summary>
    public void CustomCall_IslandEnergyTapped()
    {
        var thing = m_owner;
        // Without a need to confirm, or with the setting on, the tea is drunk at once. Otherwise
        // the dialog may stay open for a while, so its answer counts only if the object still
        // exists and is idle.
        if (!thing.Definition.ConfirmOnTap || Game.TapConfirmSettingOn) DrinkTea();
        else UIManager.Show(new UIPanel_DemonIsland_SecondConfirm.DemonIsland_SecondConfirmData(thing.Definition, () => { if (thing && thing.Idle) DrinkTea(); }));
    }

    void DrinkTea()
    {
        // The fraction is cut off, so a strength of 5.9 gives 5.
        int found = (int)m_owner.Strength;
        Currencies.Credit(CurrencyID.IslandEnergy, found, forceAdd: true);
        LocalDB.UpdateIslandEnergySourceInOneDay(IslandEnergySourceFrom.Item, found);
        FlyToIslandBar(Hud.Bar_IslandEnergy.Icon, $"+{found}", CurrencyID.IslandEnergy, "Particle/Prefabs/FX_baozha_tili");
    }

    /// <summary>For a while, work costs no tea.</summary>
    public void CustomCall_IslandInfiniteEnergyTapped()
    {
        // A second one is refused while the first still runs, and stays on the board instead of
        // being used up for nothing.
        if (LocalDB.IsInfiniteEnergy)
        {
            UIManager.ShowUIFloatingText(Terms.Find("UI/DemonIsland/UnlimitedVigor30_Tip"));
            return;
        }
        int seconds = (int)m_owner.Definition.Delay;
        Deal.Close(() =>
        {
            // What is stored is the end and not the length: with a delay of 1800 it lies half an
            // hour after the server's present time.
            LocalDB.UpdateDemonIslandInfiniteEnergyTime(LocalDB.GetServerSecTimeNow() + seconds);
            FlyToIslandBar(Hud.Bar_IslandEnergy.Icon, $"+{UIGlobal.GetFormatTime(seconds)}", CurrencyID.IslandEnergy, "Particle/Prefabs/FX_baozha_tili");
        });
    }

    /// <summary>A horn: the island's power.</summary>
    public void CustomCall_ManaTapped()
    {
        int power = m_owner.Definition.Score;
        Currencies.Credit(CurrencyID.IslandPower, power, forceAdd: true);
        LocalDB.UpdateIslandPowerSourceInOneDay(IslandPowerSourceFrom.IslandClick, power);
        Sounds.Play("get_ingredients");
        // Must come before the flight, while this horn is still counted among those on the board.
        TellIfLastOfLesson("DI_Item_Horn_1", "demonisland_step5-3", "DI_A_Pile_Tip_Obstacle", "DI_Tip_Chest_1");
        // Away from the island there is no power bar to fly to, so the event button is the goal.
        FlyToIslandBar(Game.InDemonIsland ? Hud.Bar_IslandPower.Icon : Hud.EventPullDataBtn.SceneObject, $"+{power}", CurrencyID.IslandPower, "Particle/Prefabs/FX_baozha_haojiao");
    }

    /// <summary>What may be in it is shown first. What it holds already comes out by itself.</summary>
    public void CustomCall_chestTapped()
    {
        // With loot left over from an earlier tap no panel opens, and nothing is rolled anew.
        if (!m_owner.CustomLootBundle.HasPrefabLoot) UIPanel_OpenChest.OpenChest(m_owner.Definition, OpenChest, ChestDefinition.GetChestObjectChancePrefabs(m_owner.Definition));
    }

    /// <summary>A building or a castle is fed with it.</summary>
    public void CustomCall_CastleFakeCollect()
    {
        const float Glide = .05f;

        string name = m_owner.Definition.PrefabName;
        var site = BuildObject.TryCollectSource(name);
        var castle = CastleObject.CanFeedingCastleUp(m_owner);
        // A building site goes before a castle. If neither takes it and no castle refuses it, the
        // player is shown what could be built: the digits at the end give way to Max_Build, so
        // "Stone_12" would look for "Stone_Max_Build". Without such a definition nothing happens.
        if (site)
        {
            site.CollectSource(m_owner);
            CameraManager.Instance.SwoopTo(site.Position2D, swoopSpeed: Glide);
            // The lesson moves on only if it is waiting for just this step; material given at
            // other times leaves it alone.
            if (UI_TutorManager.currentTutorStep != TutorStep.Tip_DemonIsland_Castle2) return;
            UI_TutorManager.MarkDone(TutorStep.Tip_DemonIsland_Castle2);
            UI_TutorManager.GoNextTutor();
        }
        else if (castle) castle.BeFeedingResource(m_owner);
        else if (!CastleObject.TryRefuse(m_owner) && MatchObjectDefinition.GetDefinition($"{name.TrimEnd([.. "0123456789"])}Max_Build") is { } future) UIPanel_Tip_CreatCastle.Open(future);
    }

    /// <summary>It flies to the broken ship.</summary>
    public void CustomCall_RudderTapped()
    {
        m_owner.Deselect();
        var wreck = BrokenShipKeeper.Here;
        // With no wreck there is nowhere to fly, yet the rudder is used up as if it had arrived.
        if (wreck) m_owner.TryFlyToUIAtWorldLocation(wreck.SceneObject, wreck.HitCallBack);
        else m_owner.TrySetToSetToDying(DeathReasonID.ReachedTarget);
    }

    /// <summary>Whoever is woken up is a craftsman. The lesson on them waits for this.</summary>
    public void CustomCall_TapWorker()
    {
        m_owner.WorkerFlyToUI();
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_DemonIsland_Craftsman) UI_TutorManager.GoNextTutor();
    }

    /// <summary>It is filled in the moment in which it opens, and keeps what finds no room.</summary>
    void OpenChest()
    {
        const float SecondsUntilOpen = .25f;

        // Asked before anything is rolled, so a chest on a full board stays closed and empty.
        if (Board.Instance.BoardTooFullFor())
        {
            m_owner.Deselect();
            UIManager.ShowUIFloatingText(Terms.Find("Script/Info_NotEnoughSpace"));
            return;
        }
        TellIfLastOfLesson("DI_Tip_Chest_1", "demonisland_step5-2", "DI_A_Pile_Tip_Obstacle");
        DelayInvoke.DelayDo(() =>
        {
            // In the quarter of a second the chest may have gone, or another tap may have filled
            // it. Filling it again would give its contents twice.
            if (!m_owner || m_owner.HasCustomLoot) return;
            EffectRenderer.Play("ParticleRoot_OpenChest1", m_owner.Position2D);
            // The loot has to be in the bundle before the drop below, which only hands out what it
            // finds there.
            ChestDefinition.OpenChestByTap(m_owner);
            GameActionHandler.RegisterAction(GameActionTypeID.Activate, m_owner);
            GameActionHandler.RegisterGain(GameActionTypeID.Activate, m_owner);
            m_owner.DropChestCustomLoot_NotInOrbs();
            Game.SaveLevelOrCamp();
        }, SecondsUntilOpen);
    }

    void FlyToIslandBar(SceneObject bar, string text, CurrencyID currency, string burst)
    {
        m_owner.Deselect();
        // The burst waits for the arrival; the flash and the floating text start at once from
        // where the object is.
        m_owner.TryFlyToUIAtScreenLocation(bar, () => UIEffect.Play(burst, bar));
        Flasher.FlashWhite(m_owner);
        FloatingText.CreateCurrencyFloatingText(text, currency, m_owner.Position2D, m_owner.Definition.ItemLevel);
    }

    /// <summary>Tells how far newcomers come.</summary>
    /// <param name="gone">What they have used up before.</param>
    void TellIfLastOfLesson(string last, string happened, params ReadOnlySpan<string> gone)
    {
        if (m_owner.GetPrefabName() != last || !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland_DemonShip1)) return;
        // One piece of an earlier kind still on the board means that the newcomer isn't through
        // yet, so nothing is told.
        foreach (string name in gone)
            if (DrawnObject.GetDefObject(name) is { Count: > 0 }) return;
        // The tapped piece still counts itself, so one means that it is the last.
        if (DrawnObject.GetDefObject(last) is { Count: 1 }) QVAnalyticsHelper.FirebaseTrackEvent(happened);
    }
}
