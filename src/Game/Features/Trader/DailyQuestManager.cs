namespace Corvalis.Brambleton;

/// <summary>The skipper's trade: each day he asks for something, and for each wish he gets, he pays one more step of his list.</summary>
public static partial class DailyQuestManager
{
    public const string DATA_FILE_NAME = "DailyQuests";

    const string TalkedOf = "dailytrade";

    /// <summary>What he says when he asks.</summary>
    public static readonly IReadOnlyList<string> QUEST_TEXT_KEYS = [.. Enumerable.Range(1, 10).Select(static i => $"Daily_Quest_Giver_Intro_{i:00}")];

    static SaveData_DailyQuest _quest = new();
    static List<DailyQuestData> _wishes = [];

    /// <summary>The ship in the present camp.</summary>
    public static DrawnObject? shipObj { get; internal set; }

    /// <summary>Whether he comes each day; today's shop comes with him.</summary>
    public static bool IsEnabled => _quest.isEnabled;

    /// <summary>Which wish is today's; empty when it is fulfilled, and before there is one.</summary>
    public static string OpenQuestID => HasQuest ? _quest.questId ?? "" : "";

    public static bool HasQuest => _quest.hasActiveQuest;

    public static bool IsCompleted => _quest.collectedItemCount >= _quest.requestedItemCount;

    public static string RequestedItem => _quest.requestedItemId ?? "";

    public static int RequestItemCount => _quest.requestedItemCount;

    public static int CollectedItemCount => _quest.collectedItemCount;

    public static int RemainingItemCount => RequestItemCount - CollectedItemCount;

    /// <summary>How many wishes were fulfilled, by the player or by a friend.</summary>
    public static int GetNumOfHelp() => _quest.numOfQuestsCompleted;

    public static bool HasLookedAtQuest => _quest.playerHasLookedAtQuest;

    /// <summary>What he says about his wish.</summary>
    public static string GetQuestText() => $"Script/{_quest.questTextKey}";

    public static string GetRandomQuestText() => $"Script/{QUEST_TEXT_KEYS[Globals.RandomInt(0, QUEST_TEXT_KEYS.Count - 1)]}";

    public static DailyQuestData? GetQuestDataById(string questId) => _wishes.Find(wish => wish.questId == questId);

    /// <summary>Reads all wishes and lists, and takes up what was saved.</summary>
    public static void Load(SaveData_DailyQuest? saved)
    {
        bool isNewPlayer = saved is null;
        _quest = saved ?? new();
        _quest.hasFeature = true;
        _quest.lastRefreshTime = Math.Min(_quest.lastRefreshTime, Clock.LocalDate.Ticks); // the clock may have been wrong
        _quest.LastBPRefreshTime = Math.Min(_quest.LastBPRefreshTime, Clock.LocalDate.Ticks);
        _wishes = [.. DailyQuestData.Columns.ReadAll(DATA_FILE_NAME)];
        if (GetQuestDataById(_quest.questId ?? "") is { } wish) _quest.requestedItemId = wish.requestedItemId; // he has once asked for what nobody can have
        LoadSeason(isNewPlayer);
    }

    public static SaveData_DailyQuest GetSaveDataObject() => _quest;

    /// <summary>He casts anchor, and brings new wishes and wares when it is time.</summary>
    /// <param name="forceSpawn">Whether his ship isn't there yet.</param>
    public static void OnEnterCamp(bool forceSpawn)
    {
        if (Game.GameState == GameStateID.InFriendCamp)
        {
            SpawnShip();
            return;
        }
        if (!Game.InAHomeArea || !QVSaveLoad.CanSave) return;
        _quest.numOfTimesPlayerEnteredCamp++;
        bool isNewDay = !IsEnabled || ShouldRefresh();
        _quest.isEnabled = true;
        if (forceSpawn) SpawnShip();
        if (isNewDay) RenewDay();
        else Feature.Tell(static it => it.OnShelf(isNew: false));
    }

    public static void SpawnShip()
    {
        if (!MatchObjectDefinition.ContainsKey(PrefabDB.kPrefabName_DailyQuest_Ship)) return;
        shipObj = MapElementsManager.LoadDailyQuestPrefab();
        TellShip(static ship => ship.DropAnchor());
    }

    /// <summary>It needn't be there.</summary>
    internal static void TellShip(Action<Component_DailyQuest_Ship> tell)
    {
        if (shipObj) tell(shipObj.SceneObject.Get<Component_DailyQuest_Ship>()!);
    }

    /// <summary>The ship was tapped.</summary>
    public static void OnTap() => UIPanel_DailyQuest_new.Show(openUI: true);

    /// <summary>The player knows what he wishes for.</summary>
    public static void OnQuestPopupOpen()
    {
        _quest.playerHasLookedAtQuest = true;
        if (LocalDB.GetFlag(Consts.DailyQuest_OpenThisTime)) return;
        LocalDB.SetFlag(Consts.DailyQuest_OpenThisTime, true);
        Report("open_player,1");
    }

    /// <param name="deed">What the player did, with a comma between its parts.</param>
    static void Report(string deed) =>
        VantorSdk.TrackEvent(TalkedOf, $"period,{_quest.VipRewardGroupIndex},{(deed == "" ? "" : $"{deed},")}{QVAnalyticsHelper.premiumUser}");
}
