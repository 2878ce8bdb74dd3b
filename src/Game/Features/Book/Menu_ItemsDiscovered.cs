using static Corvalis.Brambleton.DiscoveryItemStateID;

namespace Corvalis.Brambleton;

/// <summary>What the player has found so far. A kind that is new to the book of the place where he is waits there to be looked up.</summary>
[Listens(nameof(Listen))]
public sealed partial class Menu_ItemsDiscovered
{
    static bool IsPlaying => Game.CurrentLevel is { State: LevelStateID.Playing };

    /// <summary>Something has come to the board; if it is new, it is found now.</summary>
    /// <param name="isEventForceLoad">It stood in an event's map.</param>
    /// <param name="isIslandForceLoad">It stood in the island's map.</param>
    public static void TryItemDiscovered(DrawnObject obj, bool isEventForceLoad = false, bool isIslandForceLoad = false)
    {
        if (Game.GameState == GameStateID.InFriendCamp) return;
        if (Game.InAnEventArea && (IsPlaying || isEventForceLoad)) FindInEvent(obj);
        else if (Game.InDemonIsland && (IsPlaying || isIslandForceLoad)) FindOnIsland(obj);
        else if (obj.Definition.IsLeafActivityBuild) TryItemDiscovered_Building(obj);
        else if (IsOfHomeBook) FindAtHome(obj);
    }

    /// <remarks>What stood in the map of an event or of the island is found before the player can do anything there.</remarks>
    static void Listen() => GameActionHandler.OnAction += static (deed, thing) =>
    {
        if (deed != GameActionTypeID.Find || !thing) return;
        bool stoodThere = thing.CreatedDuringFreshMapLoad;
        TryItemDiscovered(thing, isEventForceLoad: stoodThere, isIslandForceLoad: stoodThere);
    };

    /// <summary>A house is found when it is finished.</summary>
    public static void TryItemDiscovered_Building(DrawnObject obj)
    {
        var kind = obj.Definition;
        if (obj.Site || !IsOfHomeBook || !kind.HasChain || kind.m_discoveryState is not (NONE or Undiscovered)) return;
        kind.m_discoveryState = JustDiscoveredAndUnlockable;
        Celebrate(obj, canChangeScene: true);
        AddToNewDiscoveryList(kind);
    }

    static bool IsOfHomeBook => Game.InAHomeArea || (!Game.InAnEventArea && IsPlaying);

    static void FindInEvent(DrawnObject obj)
    {
        var kind = obj.Definition;
        if (!kind.HasChain || kind.Prediscovered) return;
        if (Game.InAFestivalArea)
        {
            if (!kind.IsFestivalChain || FestivalDiscoveryList.Contains(kind.PrefabName) || NewFestivalDiscoveryList.Contains(kind.PrefabName)) return;
            Celebrate(obj, canChangeScene: false);
            NewFestivalDiscoveryList.Add(kind.PrefabName);
            SaveNewFestivalDiscoveryList();
        }
        else
        {
            if (!kind.IsEventChain || EventDiscoveryList.Contains(kind.PrefabName) || NewEventDiscoveryList.Contains(kind.PrefabName)) return;
            Celebrate(obj, canChangeScene: false);
            NewEventDiscoveryList.Add(kind.PrefabName);
            SaveNewEventDiscoveryList();
        }
        UI_Discovery_new_Btn.Refresh();
    }

    /// <remarks>What the other book knows already isn't new here: each kind is found once, and pays once.</remarks>
    static void FindOnIsland(DrawnObject obj)
    {
        var kind = obj.Definition;
        bool isNew = kind.HasChain && kind.m_islandDiscoveryState is NONE or Undiscovered && kind.m_discoveryState == Undiscovered;
        if (!isNew || !UIPanel_Discovery_Island.ShouldDisplayInIslandDiscovery(kind)) return;

        kind.m_islandDiscoveryState = JustDiscoveredAndUnlockable;
        TellOfIslandLand(kind);
        Celebrate(obj, canChangeScene: true);
        AddToNewIslandDiscoveryList(kind);
        if (UIPanel_Discovery_new.ShouldDisplayInDiscovery(kind))
        {
            kind.m_discoveryState = JustDiscoveredAndUnlockable;
            AddToNewDiscoveryList(kind);
        }
        Game.Place.ShowNextFog(obj.SceneObject, null, hasTrail: true);
        if (kind.PrefabName == "DI_A_StormPort_4") QVAnalyticsHelper.FirebaseTrackEvent("demonisland_step9_build_stormport4");
    }

    static void FindAtHome(DrawnObject obj)
    {
        var kind = obj.Definition;
        bool isNew = kind.HasChain && kind.m_discoveryState is NONE or Undiscovered && kind.m_islandDiscoveryState == Undiscovered;
        if (!isNew || !UIPanel_Discovery_new.ShouldDisplayInDiscovery(kind)) return;

        kind.m_discoveryState = JustDiscoveredAndUnlockable;
        Celebrate(obj, canChangeScene: true);
        AddToNewDiscoveryList(kind);
        if (!UIPanel_Discovery_Island.ShouldDisplayInIslandDiscovery(kind)) return;
        kind.m_islandDiscoveryState = JustDiscoveredAndUnlockable;
        AddToNewIslandDiscoveryList(kind);
    }

    static void TellOfIslandLand(MatchObjectDefinition kind)
    {
        GameActionTypeID[] lands = kind.PrefabName switch
        {
            "DI_A_StormPort_5" => [GameActionTypeID.IslandGemLand1, GameActionTypeID.IslandPremiumLand1],
            "DI_A_StormPort_Max" => [GameActionTypeID.IslandGemLand2, GameActionTypeID.IslandPremiumLand2],
            _ => [],
        };
        foreach (var land in lands) QVAnalyticsHelper.TrackItems("demonisland_premiumland", $"unlock_{land}", 1);
    }
}
