namespace Corvalis.Brambleton;

/// <remarks>Places that others share, and what they are told of the player's own.</remarks>
public sealed partial class Game
{
    const string GuildHome = "Level_GuildHome";

    /// <summary>Goes where the player's guild meets, or home while nothing can be saved.</summary>
    public static void Request_LoadGuildHome()
    {
        EndLevel();
        if (QVSyncManager.Instance is { IsConnected: false })
        {
            EngineLog.Error("Refusing to load level: QVSyncManager is disconnected!");
            Request_LoadHome();
            return;
        }
        SetOff(GameStateID.LoadingLevel, ScriptLocalization.Get("Script/Load_FlyingToGuildHome"));
        m_nextLevelID = GuildHome;
    }

    /// <summary>Visits the friend whose camp has arrived.</summary>
    public static void LoadFriendCamp()
    {
        FirestoreSocialDataManager.LastStateIn = Place;
        string text = FirestoreSocialDataManager.VisitGardenName is { } name
            ? Terms.Say("Script/Load_EnteringFriendCamp", name)
            : ScriptLocalization.Get("Script/Load_EnteringCamp");
        SetOff(GameStateID.LoadingFriendCamp, text);
    }

    /// <summary>Friends see the best score that the home camp has ever had.</summary>
    static void ReportBetterScore()
    {
        int points = CurrentLevel!.Points;
        if (QVServices.GetFriendService() is not { } friends || !friends.HasCampProfileBeenSet()) return;
        if (friends.GetMyUserModel() is { } me && me.Score < points)
            friends.SetUserStats(me.DragonPower, me.StarCount, points, me.DragonsDiscovered, me.BestLevelId);
    }
}
