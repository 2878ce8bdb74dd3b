namespace Corvalis.Brambleton;

/// <summary>The preferences in which events and festivals keep what the player has to do with them.</summary>
/// <param name="Current">The one that he takes part in.</param>
/// <param name="Last">The one that he was at.</param>
/// <param name="Board">The ranks that he is on.</param>
/// <param name="Settled">The one that was paid out last.</param>
/// <param name="HasRead">Whether he has seen its rules.</param>
/// <param name="IsInvited">Whether he was invited to the ranks.</param>
/// <param name="HasGoals">Whether he has got what all of its goals bring.</param>
/// <param name="HasEntered">Statistics count that once.</param>
/// <param name="Owed">What the ranks still owe him.</param>
/// <param name="Tickets">How many he has bought.</param>
/// <param name="Prefix">Of what its wheel and its chests remember.</param>
public sealed record FeastKeys(
    string Current, string Last, string Board, string LastBoard, string Start, string LastEnd, string Settled,
    string HasRead, string IsInvited, string HasGoals, string HasEntered, string Owed, string Tickets, string Prefix)
{
    public static FeastKeys Event { get; } = new(
        LocalDB.EventKey, "LstEvtLvId", "EvtRkId", "LstEvtRkId", "EvtLvStartTime", "LstEvEndTime", "E_Settled",
        "EvtLvHelpSt", "EvtLvRankHelpSt", "EvtGoalRwdSt", "Remains.Open", "InfoRankRwd", "E_VipTimes", "E_");

    public static FeastKeys Festival { get; } = new(
        LocalDB.FestivalKey, "LstFsttLvId", "FstRkId", "LstFstRkId", "FstLvStartTime", "LstFsEndTime", "F_Settled",
        "FstLvHelpSt", "FstLvRankHelpSt", "FstGoalRwdSt", "Remains.FestivalOpen", "FsInfoRkRwd", "F_VipTimes", "F_");
}
