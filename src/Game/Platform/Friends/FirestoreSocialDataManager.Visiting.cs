using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>The garden whose guest the player is, or was last.</remarks>
public static partial class FirestoreSocialDataManager
{
    /// <summary>Where the visit began.</summary>
    public static Place LastStateIn { get; set; } = Place.Nowhere;

    /// <summary>Whose garden it is.</summary>
    public static string VisitFirebaseId { get; private set; } = "";

    public static SaveData_PlayerMetaData? VisitUserData { get; set; }

    public static string? VisitGardenName => VisitUserData?.gardenName;

    public static SaveData_OwnedMonsters? VisitMonstersData
    {
        get => OwnedMonsterManager.Hosts;
        set => OwnedMonsterManager.Hosts = value;
    }

    /// <summary>What the little one wears there; null if nobody knows.</summary>
    public static SaveData_ClothesData? VisitBabyClothesData { get; private set; }

    public static int VisitLikesCount { get; set; }

    /// <summary>Whether the player has liked it already.</summary>
    public static bool VisitLikesClicked { get; set; }

    /// <summary>How much of what this friend asks for the player had at home when he left.</summary>
    public static int VisitHasHelpItemCount { get; private set; }

    /// <summary>Whether a friend calls for help, and the player has all that it takes. Whoever hasn't isn't sent there in vain.</summary>
    public static bool CanHelp(string friendUid) => TaskAssistCount < TaskAssistMaxCount && MsgHelpDic.TryGetValue(friendUid, out var call)
        && (Game.GameState == GameStateID.InFriendCamp ? VisitHasHelpItemCount : CountAtHome(call)) >= call.NeedCount;

    /// <summary>Asks whether the player really wants to.</summary>
    /// <param name="opType">0 to visit somebody, 1 to leave him, 2 to give him up.</param>
    /// <param name="name">Of his garden, or his own.</param>
    /// <param name="dot">Where it was asked.</param>
    /// <param name="cb">Gives him up.</param>
    /// <param name="avatar">The name of his picture, if he is no friend.</param>
    public static void SocialConfirm(string friendUid, int opType, string name, int dot, Action? cb, string? avatar = null) =>
        UIManager.Instance.OpenUIPanel(new FriendConfirmModalDefinition(friendUid, opType, name, dot, cb, avatar), UILayer.Normal);

    /// <summary>Fetches somebody's garden, and goes there.</summary>
    public static void RequestVisitCamp(string friendUid)
    {
        if (friendUid == "")
        {
            EngineLog.Error("RequestVisitCamp:::uid is null");
            return;
        }
        bool isAsked = Ask("social-view_data", new() { ["firebase_id"] = friendUid, ["doc_names"] = $"{Consts.LEVEL_HOME},_ownedMonsters,PlayerMetaData,ChangeClothes" },
            answer => Game.IsChangingScenes || TakeVisit(friendUid, answer), static outcome =>
            {
                UIMostTopInteractiveMask.Instance.Close();
                if (outcome != Outcome.Taken) Toast.ShowTip(Terms.Find("UI/DataLoadingFailed"));
            }, LateAnswer.Booked);
        if (!isAsked) return;
        VisitFirebaseId = friendUid;
        UIMostTopInteractiveMask.Instance.Open(UsualPatience);
    }

    static bool TakeVisit(string friendUid, JsonObject answer)
    {
        if (DataOf(answer) is not { } data || Unpack(data[Consts.LEVEL_HOME]) is not { } level || Unpack(data["_ownedMonsters"]) is not { } creatures) return false;
        VisitMonstersData = SaveData_OwnedMonsters.From(creatures);
        SaveData_Level.CurrentLoadedData = SaveData_Level.From(level);
        if (data["PlayerMetaData"] is not JsonObject person) return false;
        VisitUserData = SaveData_PlayerMetaData.From(TreeOf(person));
        VisitBabyClothesData = Unpack(data["ChangeClothes"]) is { } clothes ? SaveData_ClothesData.From(clothes) : null;
        (VisitLikesClicked, VisitLikesCount) = (FlagOf(data["is_click"]), IntOf(data["likes"]));
        if (VisitUserData.userExtraInfo is { } info)
        {
            info.likeCount = VisitLikesCount;
            if (data["tag"] is { } tag) info.friendTag = TextOf(tag);
            if (data["friendcount"] is { } friends) info.friendCount = IntOf(friends);
        }
        VisitHasHelpItemCount = CountHelp(friendUid);
        Game.LoadFriendCamp();
        return true;
    }

    /// <summary>A call that nobody can follow any more is forgotten.</summary>
    static int CountHelp(string friendId)
    {
        if (!MsgHelpDic.TryGetValue(friendId, out var call)) return 0;
        if (!call.HelpCompleted && LocalDB.GetServerSecTimeNow() < call.EndTime) return CountAtHome(call);
        MsgHelpDic.Remove(friendId);
        return 0;
    }

    static int CountAtHome(TaskHelpData call) => DrawnObject.GetDefObject(FriendsWish.Current?.ThingOf(call.QuestID) ?? "")?.Count(static it => !it.Dead) ?? 0;

    /// <returns>Null for what is no packed document.</returns>
    static QVSyncObject? Unpack(JsonNode? document)
    {
        byte[] packed = new byte[TextOf(document).Length];
        if (!Convert.TryFromBase64String(TextOf(document), packed, out int length) || !QVSaveLoad.IsGZipped(packed.AsSpan(0, length))) return null;
        return QVSaveLoad.Decompress(packed[..length]) is { } text ? QVSyncObject.ReadFromIntKeyJson(System.Text.Encoding.UTF8.GetBytes(text)) : null;
    }
}
