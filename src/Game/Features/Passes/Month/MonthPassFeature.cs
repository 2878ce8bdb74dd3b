/*
 * Ties the monthly pass to the game's course. Loading restores pass and season, a new date looks
 * for a finished month, coming home asks for greetings, and the lesson starts a season. The state
 * itself lives in BattlePassActivity and CompetitionSeason.
 */
namespace Corvalis.Brambleton;

/// <summary>The pass of the month begins with its lesson.</summary>
sealed class MonthPassFeature() : Feature(order: 20)
{
    protected override IEnumerable<string> Memories => ["BP_"];

    protected internal override void OnLoaded(SaveData_PlayerData? saved)
    {
        BattlePassActivity.Initialize();
        // Needs the pass loaded first: until then IsOpen is false and MonthlyIndex isn't the saved
        // one.
        CompetitionSeason.UpdateSeason();
    }

    protected override IEnumerable<(string File, SaveRecord Record)> GetRecords() =>
        BattlePassActivity.GetSaveDataObject() is { } pass ? [(QVSaveLoad.Activity_BattlePass, pass)] : [];

    protected override IEnumerable<(string Name, Func<SaveRecord> New)> Files =>
        [(QVSaveLoad.Activity_BattlePass, static () => new SaveData_BattlePassActivity()), ("CompetitionSeason", static () => new SaveData_CompetitionSeason())];

    /// <summary>Whoever knows the pass and has none yet gets one.</summary>
    protected internal override void OnDate(int pluck)
    {
        // A null end means that no season was loaded or begun. Otherwise a changed month just sets
        // ReclaimReady, and the old prizes stay until they are settled.
        if (BattlePassActivity.IsOpen() && CompetitionSeason.SeasonEndTime is null) CompetitionSeason.BeginNext();
        else CompetitionSeason.CheckSaveDataTime();
    }

    protected internal override void OnHudReady() => BattlePassSystem.Refresh();

    protected internal override IEnumerable<Turn> GetGreetings() => BattlePassSystem.Greetings;

    protected internal override void OnHomeAgain()
    {
        foreach (var greeting in BattlePassSystem.Greetings) Turns.Ask(greeting);
    }

    protected internal override void OnLesson(TutorStep lesson)
    {
        if (lesson != TutorStep.Tip_BattlePass) return;
        CompetitionSeason.SetSeasonTimeInMonthly();
        // Empties the pass, then grants level 1.
        BattlePassActivity.Reset();
    }
}
