using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <remarks>When ships are seen, and how.</remarks>
public static partial class GoodsShipManager
{
    const string RobinNewNest = "Elf_Midsummer_Robin_NewNest";

    /// <summary>Preference: the player has seen a ship arrive with a flourish.</summary>
    const string KnowsShips = "Ship_Known";

    const float SecondsBetweenShips = .2f;
    const float SecondsUntilPopup = .1f;

    /// <summary>In units: each ship lies so much higher than the last one.</summary>
    const float BetweenShips = .5f;

    /// <summary>Points that shouldn't lie in fog, from the foot of a ship, as shares of its size. Some lie before it, where clouds would rise over it.</summary>
    static readonly Vector2[] Outline = [new(0, -.2f), new(-.4f, -.1f), new(.4f, -.1f), new(-.4f, .8f), new(.4f, .8f)];

    /// <summary>The last one that has arrived with a flourish.</summary>
    static FullScreenGoodsShip? currentFullScreenShip;

    static string Here => Game.CurrentLevelID;

    /// <summary>Shows each ship that has something for this place.</summary>
    public static void CheckCurrentLevelAllGoodsShip()
    {
        if (!Game.GoodsShipOn || Game.GameState == GameStateID.InFriendCamp) return;
        LoadOnOneShip();
        ShowShips(static _ => true, ignoreGoodsShip: false);
    }

    /// <summary>A nest that replaces a broken one comes even to those who want no ships.</summary>
    public static void CheckRobinNewNestInGoodsShip() =>
        ShowShips(static level => level.GetFirstData()?.prefabName == RobinNewNest, ignoreGoodsShip: true);

    /// <summary>Puts a ship on the board.</summary>
    /// <param name="fromFullScreenShip">Whether the player has just tapped it ashore: it needs no second tap.</param>
    /// <param name="posYOffsetIdx">How many steps it lies above the middle of the screen.</param>
    /// <param name="ignoreGoodsShip">Whether it comes though the player wants no ships.</param>
    public static void GenerateWorldShip(GoodsShipData? shipData, bool fromFullScreenShip, bool showTween, int posYOffsetIdx, bool ignoreGoodsShip)
    {
        if ((!ignoreGoodsShip && !Game.GoodsShipOn) || !IsDue(shipData, nameof(GenerateWorldShip))) return;
        bool unloads = fromFullScreenShip || shipData.IsBought;
        if (TryLoadOnShipHere(shipData, unloads)) return;
        var made = DrawnObject.Create(GoodsShipObjPrefabName);
        if (!made) return;
        if (!made.ShipRoot)
        {
            made.DestroyDrawnObject_Immediate(); // nothing is lost: the goods wait for a ship that can carry them
            return;
        }
        Enlist(shipData);
        if (shipData == currentCollectShipData) ResetCurrentShipData();
        made.SetRootPosition(FindBerth(made, NearestRoom(GuiManager.GetScreenCenterInWorldSpace().AsVector2() + new Vector2(0, BetweenShips * posYOffsetIdx))));
        made.ShipData = shipData;
        made.ShipRoot.InitData(shipData);
        made.ShipRoot.Arrive(showTween, unloads);
        Game.SaveLevelOrCamp(.3f);
    }

    /// <summary>Announces a ship with a flourish. It comes to the board when the player has seen it, or at once if he is busy, or has just seen enough.</summary>
    /// <param name="generateShipObj">Whether it comes to the board at all.</param>
    /// <param name="waitObjFly">Whether icons still fly into it.</param>
    public static void GenerateFullScreenShip(GoodsShipData? shipData, bool generateShipObj, bool waitObjFly, bool ignoreGoosShipOn)
    {
        if ((!ignoreGoosShipOn && !Game.GoodsShipOn) || !IsDue(shipData, nameof(GenerateFullScreenShip))) return;
        Enlist(shipData);
        DelayInvoke.DelayDo(() =>
        {
            if (waitObjFly) ShowFullScreenShip(shipData, generateShipObj, waitObjFly: true);
            else Turns.Ask(Moment.Free, () =>
            {
                if (!generateShipObj || Patience.HasRoom && Calm.HasSettled && !IsEveryday(shipData)) Patience.ShowByItself(() => ShowFullScreenShip(shipData, generateShipObj, waitObjFly: false));
                else if (IsWaiting(shipData.GetOwnedLevel(Here))) GenerateWorldShip(shipData, fromFullScreenShip: false, showTween: true, posYOffsetIdx: 0, ignoreGoosShipOn);
            });
        }, SecondsUntilPopup, ignoreTimeScale: true);
    }

    public static void ShowFullScreenShip(GoodsShipData shipData, bool generateShipObj, bool waitObjFly)
    {
        if (!IsWaiting(shipData.GetOwnedLevel(Here))) return; // the player has left meanwhile
        if (UIManager.Instance.OpenUIPanel(FullScreenGoodsShip.Path, UILayer.Tip, hideOpenUI: false) is not FullScreenGoodsShip popup) return;
        currentFullScreenShip = popup;
        LocalDB.SetFlag(KnowsShips, true);
        DelayInvoke.DelayDo(() =>
        {
            if (!popup) return;
            if (shipData.HasLevelCollectedData(Here)) popup.UpdateGoodsItem(shipData, generateShipObj);
            else if (popup.isShowUI) UIManager.Instance.CloseUIPanel(popup, firstUIShowTween: false); // he leaves just now
        }, waitObjFly ? .5f : .2f, ignoreTimeScale: true);
    }

    /// <summary>What it brings comes to lie beside it, so it goes where there is room, as near as possible to where the player looks.</summary>
    static Vector2 NearestRoom(Vector2 sight) =>
        Board.Instance.EmptyLivingCells.MinBy(cell => Vector2.DistanceSquared(cell.Center, sight))?.Center ?? sight;

    /// <summary>The free place that is nearest to the wished one: a ship over another, or over a parcel, would hide what that brings, fog and buttons would hide both,
    /// and on sleeping land nothing can be put down. It rather goes to the shore, or some cells farther, than lie on a thing with which the player may be busy.</summary>
    static Vector2 FindBerth(DrawnObject ship, Vector2 wish)
    {
        const int Farthest = 8;
        const float HalfAThing = .3f, WayAround = 5;
        var callers = Callers.FindPlaces(ship);
        var things = Board.Instance.LivingCells.FindAll(static cell => cell.Occupied).ConvertAll(static cell => cell.Center + new Vector2(0, HalfAThing));
        var steps = Enumerable.Range(-Farthest, 2 * Farthest + 1);
        var berths = steps.SelectMany(_ => steps, (column, row) => wish + new Vector2(column, row) * WorldGoodsShip.Room / 2);
        return berths.OrderBy(CountHidden).ThenBy(IsAsleep).ThenBy(IsUnderButtons).ThenBy(berth => Vector2.Distance(berth, wish) + WayAround * CountThings(berth)).FirstOrDefault(IsFree, wish);

        static int CountHidden(Vector2 berth) => IsAshore(berth) ? Outline.Count(point => IsInFog(berth + point * WorldGoodsShip.Room)) : Outline.Length;

        static bool IsAshore(Vector2 berth) => Array.Exists(Outline, point => CellAt(berth, point) is { Fogged: false });

        static bool IsInFog(Vector2 place)
        {
            var tile = Board.MapWorldToGrid(place);
            return Board.Instance.m_fogMap.GetFogAreaAt((int)MathF.Floor(tile.X), (int)MathF.Floor(tile.Y));
        }

        int CountThings(Vector2 berth)
        {
            var boat = PlaceOf(berth);
            return things.Count(boat.Contains);
        }

        static Bounds PlaceOf(Vector2 berth) => Callers.PlaceOf(berth, WorldGoodsShip.Room);

        static Cell? CellAt(Vector2 berth, Vector2 point) => Board.Instance.GetCell(berth + point * WorldGoodsShip.Room);

        static bool IsUnderButtons(Vector2 berth) => !Array.TrueForAll(Outline, point => CameraManager.Instance.IsInSight(berth + point * WorldGoodsShip.Room));

        static bool IsAsleep(Vector2 berth) => Board.Instance.GetCell(berth) is { Dead: true };

        bool IsFree(Vector2 berth) => !callers.Exists(PlaceOf(berth).Intersects);
    }

    /// <summary>Several ships would cover what they come to, so one of them brings what all have for this place.</summary>
    static void LoadOnOneShip()
    {
        var waiting = AllShipDataList.FindAll(static ship => ship != currentCollectShipData
            && IsWaiting(ship.GetOwnedLevel(Here)) && !CheckHasShipData(currentLevelShipDataList, ship.guid));
        foreach (var ship in waiting.Skip(1))
        {
            var cargo = ship.GetOwnedLevel(Here)!;
            waiting[0].CollectToOwnedLevel(Here, cargo.dataList);
            ship.ownedLevelList.Remove(cargo);
        }
        AllShipDataList.RemoveAll(static ship => !ship.HasOwnedLevelData);
    }

    /// <summary>One that still lies here takes it on board, too, unless all of it comes ashore at once: another would hide more of the land, and the view would leave what the player does.</summary>
    static bool TryLoadOnShipHere(GoodsShipData shipData, bool unloads)
    {
        var cargo = shipData.GetOwnedLevel(Here)!;
        if (unloads && cargo.dataList.Count <= Board.Instance.EmptyLivingCells.Count) return false; // it is gone in a moment
        var lying = allWorldShipList.Find(static ship => ship && ship.GetFirstData(Here) is not null);
        if (!lying) return false;
        shipData.ownedLevelList.Remove(cargo);
        if (!shipData.HasOwnedLevelData) RemoveShipDataByGUID(shipData);
        if (shipData == currentCollectShipData) ResetCurrentShipData();
        lying.Load(cargo.dataList);
        Game.SaveLevelOrCamp(.3f);
        return true;
    }

    static void ShowShips(Func<OwnedLevel, bool> isMeant, bool ignoreGoodsShip)
    {
        if (Game.CurrentLevel is null) return;
        int place = 0;
        foreach (var ship in AllShipDataList.ToArray())
        {
            if (!ship.HasOwnedLevelData)
            {
                EngineLog.Error("Ship Data Error or OwnedLevel Data Error, Will Remove");
                RemoveShipDataByGUID(ship);
                continue;
            }
            if (ship.GetOwnedLevel(Here) is not { } cargo || CheckHasShipData(currentLevelShipDataList, ship.guid) || (cargo.HasData && !isMeant(cargo))) continue;
            if (!cargo.HasData)
            {
                ship.ownedLevelList.Remove(cargo);
                currentLevelShipDataList.Add(ship);
                continue;
            }
            cargo.generated = false; // if it were on the board, it would have been here before: that board is gone
            if (ship.shipType == GoodsShipType.FullScreen) ShowPopup(ship, ignoreGoodsShip);
            else ShowLater(ship, ++place, ignoreGoodsShip);
        }
    }

    static void ShowPopup(GoodsShipData ship, bool ignoreGoodsShip)
    {
        if (Game.Place.SharesPurchases) WhenNothingShows(ship, Show);
        else Show();

        void Show() => GenerateFullScreenShip(ship, generateShipObj: true, waitObjFly: false, ignoreGoodsShip);
    }

    static void ShowLater(GoodsShipData ship, int place, bool ignoreGoodsShip) => Turns.Ask(Moment.Free, () =>
        DelayInvoke.DelayDo(() =>
        {
            if (IsWaiting(ship.GetOwnedLevel(Here))) GenerateWorldShip(ship, fromFullScreenShip: false, showTween: true, place, ignoreGoodsShip);
        }, SecondsBetweenShips * place));

    static void WhenNothingShows(GoodsShipData ship, Action show) => Turns.Ask(Moment.Free, () =>
    {
        if (IsWaiting(ship.GetOwnedLevel(Here))) show();
    });

    /// <summary>What the player has fetched from the shop is only worth a flourish the first time.</summary>
    static bool IsEveryday(GoodsShipData ship) => ship.IsBought && LocalDB.GetFlag(KnowsShips);

    static bool IsWaiting(OwnedLevel? cargo) => cargo is { HasData: true, generated: false };

    /// <summary>Whether it has something for this place that isn't there yet. A ship with nothing for anybody is forgotten.</summary>
    static bool IsDue([NotNullWhen(true)] GoodsShipData? ship, string caller)
    {
        if (ship is null || !ship.HasOwnedLevelData)
        {
            RemoveShipDataByGUID(ship);
            EngineLog.Error($"Ship OwnedLevel Data Error, at GoodsShipManager.{caller}");
            return false;
        }
        if (IsWaiting(ship.GetOwnedLevel(Here))) return true;
        EngineLog.Notice($"Ship Data Generate State Error, at GoodsShipManager.{caller}");
        return false;
    }

    static void Enlist(GoodsShipData ship)
    {
        AddGoodsShipData(ship);
        if (!CheckHasShipData(currentLevelShipDataList, ship.guid)) currentLevelShipDataList.Add(ship);
    }
}
