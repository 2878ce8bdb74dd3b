namespace Corvalis.Brambleton;

/// <summary>The levels that share one button; empty where there is none. Players of the B test get the B levels.</summary>
public sealed class LevelIndexInfo
{
    public string Level = "";
    public string Challenge = "";
    public string LevelB = "";
    public string ChallengeB = "";

    public static readonly SheetColumns<LevelIndexInfo> Columns = new()
    {
        { "Level ID", d => ref d.Level, Presence.Required },
        { "Challenge Level ID", d => ref d.Challenge },
        { "Level ID_B", d => ref d.LevelB },
        { "Challenge Level ID_B", d => ref d.ChallengeB },
    };

    public string ActiveLevel => LevelManager.Level_BTest && LevelB != "" ? LevelB : Level;

    /// <summary>Empty where the level has no challenge.</summary>
    public string ActiveChallenge => LevelManager.Level_BTest && LevelB != "" ? ChallengeB : Challenge;

    public IEnumerable<string> All => new[] { Level, Challenge, LevelB, ChallengeB }.Where(id => id != "");
}
