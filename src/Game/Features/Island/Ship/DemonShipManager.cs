namespace Corvalis.Brambleton;

/// <summary>The ship that sails between home and the island. A thing is on a board or in the hold: board and hold change in one commit.</summary>
/// <remarks>There are two holds, by where they are unloaded. What nobody has unloaded stays in its own, whatever the ship does meanwhile.</remarks>
public static class DemonShipManager
{
    /// <summary>Slots that come with each purchase.</summary>
    public const int UnlockCountByBuy = 4;

    const int SlotsAtFirst = 8;

    static readonly int[] SlotPrices = [150, 300, 500];

    public static TimeSpan ShipSpendTime => TimeSpan.FromHours(2);

    /// <summary>Where it sails to, or has arrived.</summary>
    public static ShipTypeID ShipType
    {
        get => (ShipTypeID)Prefs.GetInt(Consts.IDS_DemonShipType);
        private set => Prefs.SetInt(Consts.IDS_DemonShipType, (int)value);
    }

    /// <summary>Whether it lies here to be unloaded, or is on its way here.</summary>
    public static bool IsOurs => ShipType == Inward;

    /// <summary>Strictly after the last second of its way.</summary>
    public static bool IsShipComplete => ShipType != ShipTypeID.Idle && Now > LastShipTime + ShipSpendTime;

    public static int ShippingTimeLeft => (int)(LastShipTime + ShipSpendTime - Now).TotalSeconds;

    public static List<string> ToHomeRewardIds => Read(ShipTypeID.ToHome);

    public static List<string> ToIslandRewardIds => Read(ShipTypeID.ToIsland);

    /// <summary>What is loaded here.</summary>
    public static List<string> Outgoing => Read(Outward);

    /// <summary>What is unloaded here.</summary>
    public static List<string> Arriving => Read(Inward);

    public static int unlockShipCapacity => SlotsAtFirst + UnlockCountByBuy * buyUnlockTimes;

    /// <summary>In dew; null when it can't grow any more.</summary>
    public static int? GetMoreItemsCost => buyUnlockTimes < SlotPrices.Length ? SlotPrices[buyUnlockTimes] : null;

    /// <summary>Whether the player has seen what has arrived.</summary>
    static bool IsSeen
    {
        get => LocalDB.GetFlag(Consts.IDS_ReceivedOnce);
        set => LocalDB.SetFlag(Consts.IDS_ReceivedOnce, value);
    }

    static int buyUnlockTimes => Prefs.GetInt(Consts.IDS_BuyCapTimes);

    static ShipTypeID Outward => Game.InDemonIsland ? ShipTypeID.ToHome : ShipTypeID.ToIsland;

    static ShipTypeID Inward => Game.InDemonIsland ? ShipTypeID.ToIsland : ShipTypeID.ToHome;

    static DateTime Now => LocalDB.GetServerSecTimeByZone();

    /// <summary>When it has set sail: if a clock says that this is still to come, it was just now. If nobody can read it, the ship has arrived.</summary>
    static DateTime LastShipTime
    {
        get
        {
            var time = DateForm.Second.Past(Consts.IDS_LastSendShipTime, Now);
            if (time is null) Prefs.DeleteKey(Consts.IDS_LastSendShipTime);
            else if (time > Now) LastShipTime = (time = Now).Value;
            return time ?? default;
        }
        set => DateForm.Second.Store(Consts.IDS_LastSendShipTime, value);
    }

    public static bool CanMoveToDemonShip(MatchObjectDefinition definition) => definition.HasCategory(CategoryID.ShipCoins);

    /// <summary>The hold knows things by their names, and they come out of it as new. So who has begun her hour stays.</summary>
    public static bool CanTravel(DrawnObject thing) => CanMoveToDemonShip(thing.Definition) && thing is not WorkerObject { IsFresh: false };

    public static bool IsShipFull() => Outgoing.Count >= unlockShipCapacity;

    /// <summary>Takes a thing from the board.</summary>
    /// <returns>False if it can't travel, or there is no room.</returns>
    public static bool AddItemToShip(DrawnObject thing) => !IsShipFull() && CanTravel(thing) && Deal.Close(() =>
    {
        Write(Outward, [.. Outgoing, thing.Definition.PrefabName]);
        thing.PlayerDroppedFromDrag_ByDemonShip();
    });

    /// <summary>Gives a thing back to the board.</summary>
    /// <returns>Null when there is no room.</returns>
    public static DrawnObject? RemoveItemFromShip(string prefabName)
    {
        DrawnObject? landed = null;
        var hold = Outgoing;
        if (hold.Remove(prefabName)) Deal.Close(() =>
        {
            landed = DrawnObject.CreateInFreeCell(prefabName, allowLootOrb: false);
            if (landed) Write(Outward, hold);
        });
        return landed;
    }

    /// <summary>What was loaded and not sent comes back to the board. What finds no room there comes in parcels.</summary>
    public static void RemoveAllItemFromShip()
    {
        if (ShipType == ShipTypeID.Idle && Outgoing is { Count: > 0 } hold) Deal.Close(() =>
        {
            Write(Outward, []);
            foreach (string name in hold) DrawnObject.CreateInFreeCell(name, "ParticleRoot_ShopBuyImpact");
        });
    }

    public static bool BuySlots() => GetMoreItemsCost is { } price
        && Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.UNLOCK, static () => Prefs.SetInt(Consts.IDS_BuyCapTimes, buyUnlockTimes + 1));

    /// <summary>The player watches it leave.</summary>
    public static void StartShip()
    {
        const float SpeedOfView = .075f;

        Deal.Close(static () => (ShipType, LastShipTime) = (Outward, Now));
        var keeper = ShipKeeper.Here;
        if (!keeper) return;
        keeper.animShowing = true;
        CameraManager.Instance.SwoopTo(keeper.Berth, keeper.StartShip, SpeedOfView);
    }

    /// <summary>Dew brings it there at once.</summary>
    /// <returns>False if he can't pay.</returns>
    public static bool FastShip(int price) =>
        Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.SPEEDUP, Arrive) && EndTrip();

    /// <summary>Calls it back, with all that is in it.</summary>
    public static void CancelShip()
    {
        Deal.Close(static () =>
        {
            Write(Inward, [.. Arriving, .. Outgoing]);
            Write(Outward, []);
            (ShipType, IsSeen) = (Inward, true); // he knows what he has loaded
            Arrive();
        });
        EndTrip();
    }

    /// <summary>Speaks of what can be done while it is at sea.</summary>
    public static void ShowGemPanel() => UIManager.Instance.OpenUIPanel(UIPanel_DemonShip_GemComplete.Path, UILayer.Normal);

    /// <summary>The first tap shows what has come, and those after it bring it to the board.</summary>
    public static void ShowRewardPanel()
    {
        if (IsSeen)
        {
            GiveRemainReward();
            return;
        }
        IsSeen = true;
        UIManager.Instance.OpenUIPanel(UIPanel_DemonShip_ReceiveReward.Path, UILayer.Normal);
    }

    /// <summary>Unloads what there is room for. The rest waits.</summary>
    public static void GiveRemainReward()
    {
        var hold = Arriving;
        DrawnObject? last = null;
        Deal.Close(() =>
        {
            for (; hold.Count > 0 && HasRoomFor(hold[0]); hold.RemoveAt(0))
                last = DrawnObject.CreateInFreeCell(hold[0], "ParticleSystem_DemonIsland_ShipReceive", shakeCameraVerticalImpact: true);
            Write(Inward, hold);
            if (hold.Count == 0) (ShipType, IsSeen) = (ShipTypeID.Idle, false);
        });
        if (last) CameraManager.Instance.SetFollowTarget(last, useGlide: true);
        if (hold.Count > 0) UIManager.ShowUIFloatingText(Terms.Find("Script/Info_NotEnoughSpace"));
        if (ShipKeeper.Here is var keeper && keeper) keeper.ShipUnload();
    }

    /// <summary>What there is no kind of any more keeps nobody waiting.</summary>
    public static bool HasRoomFor(string prefabName) =>
        MatchObjectDefinition.GetDefinition(prefabName) is not { } kind || !Board.Instance.BoardTooFullFor(kind);

    static void Arrive() => LastShipTime = Now - ShipSpendTime - TimeSpan.FromSeconds(1);

    static bool EndTrip()
    {
        if (ShipKeeper.Here is var keeper && keeper) keeper.ShipEnd();
        return true;
    }

    static List<string> Read(ShipTypeID way) => [.. Prefs.GetString(KeyOf(way)).Split(',', StringSplitOptions.RemoveEmptyEntries)];

    static void Write(ShipTypeID way, List<string> hold) => Prefs.SetString(KeyOf(way), string.Join(',', hold));

    static string KeyOf(ShipTypeID way) => way == ShipTypeID.ToHome ? Consts.IDS_ToHomeShipList : Consts.IDS_ToIslandShipList;
}

/// <summary>Where the ship sails to. Saved by number.</summary>
public enum ShipTypeID { Idle, ToHome, ToIsland }
