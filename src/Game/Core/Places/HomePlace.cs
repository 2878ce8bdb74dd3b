/*
 * Answers for the player's own camp by overriding what Place asks: saving and stats go to
 * QVSaveLoad, merge rules to MergeRules, light and air to the current map elements.
 */
namespace Corvalis.Brambleton;

/// <summary>The player's own camp.</summary>
public class HomePlace : Place
{
    /// <summary>
    /// FriendPlace tests the same flag with the opposite state, so one home level never belongs to
    /// both at the same moment.
    /// </summary>
    protected override bool Has(LevelData level) => level.IsAHomeArea && Game.GameState != GameStateID.InFriendCamp;

    public override bool Lasts => true;

    public override void Save(Level level) => QVSaveLoad.SaveCamp(level);

    public override SaveData_HomeStats? LoadStats() => QVSaveLoad.LoadHomeStats();

    public override bool AllowsChainReactions => MergeRules.AllowsChainReactions;

    public override bool RequiresOverlap => MergeRules.RequiresOverlap;

    public override bool OnlyFives => MergeRules.OnlyFives;

    public override HudPlace Hud => HudPlace.Home;

    public override Mood? GetMood(LevelData level) => MapElementsManager.MapElementsData.Light is { } season ? Mood.Find(season) : null;

    public override string? Air => MapElementsManager.MapElementsData.Air;

    public override string GoalsTitle => "Tut/Header/Tip_HomeLevelGoal_1";
}
