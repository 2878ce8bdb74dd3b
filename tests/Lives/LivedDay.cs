namespace Corvalis.Brambleton.Tests;

/// <summary>What a day has brought, and how things stand in its evening.</summary>
sealed class LivedDay(int number)
{
    readonly Dictionary<string, int> _taken = [];
    readonly List<string> _notes = [];

    public int Number => number;

    /// <summary>Those that opened by themselves on each visit, and when.</summary>
    public List<IReadOnlyList<(double Time, string Name)>> Windows { get; } = [];

    /// <summary>What he hasn't come across before: lands, levels, stars, things, people, feasts.</summary>
    public List<string> New { get; } = [];

    /// <summary>At home or on the island.</summary>
    public bool HasNewLand => New.Exists(static it => it.EndsWith(" lands") || it.EndsWith(" mists"));

    /// <summary>What today's list asked for, and was done.</summary>
    public TaskType[] Done { get; private set; } = [];

    public int Pennies { get; private set; }
    public int Dew { get; private set; }
    public int Eggs { get; private set; }
    public int SecondsLived { get; private set; }

    /// <summary>Seconds in which there was nothing to do.</summary>
    public int SecondsIdle { get; private set; }

    public int Pluck { get; private set; }

    /// <summary>From which the fog has lifted.</summary>
    public int Lands { get; private set; }

    public int Houses { get; private set; }

    /// <summary>What the next one costs.</summary>
    public int Tent { get; private set; }

    public int Levels { get; private set; }
    public int Stars { get; private set; }
    public int FreeCells { get; private set; }

    /// <summary>What home asks for that isn't done yet, and how far it is.</summary>
    public string[] Goals { get; private set; } = [];

    public int TimesTaken(string gift) => _taken.GetValueOrDefault(gift);

    /// <summary>Counts a visit that is over.</summary>
    /// <param name="lands">How many there were in fog on the first day.</param>
    /// <param name="known">What he has come across in his life so far, which grows.</param>
    public void Add(Resident player, int lands, HashSet<string> known)
    {
        (Pennies, Dew, Eggs) = (Pennies + player.Pennies, Dew + player.Dew, Eggs + player.EggsFound);
        (SecondsLived, SecondsIdle) = (SecondsLived + player.SecondsLived, SecondsIdle + player.SecondsIdle);
        foreach (var (gift, times) in player.Taken) _taken[gift] = TimesTaken(gift) + times;
        _notes.AddRange(player.Notes);
        Windows.Add(player.Windows);
        Done = [.. DailyTaskSystem.DailyTasks.Where(static task => task.Complete).Select(static task => task.Data.TaskType)];
        (Pluck, Lands, FreeCells) = (DrawnObject.TotalDragonPower, lands - Board.Instance.m_fogMap.FogAreas.Count, Board.Instance.EmptyLivingCells.Count);
        (Houses, Tent) = (Component_MonsterHome.GetAllMonsterHomes()?.Count ?? 0, Component_Plume_BuildMenu.GetBuildItemDef("LeafTent")!.GetCurrentCost());
        (Levels, Stars) = (LevelDataManager.GetNumLevelsWon(), LevelDataManager.TotalStarsEarned);
        Goals = [.. GoalManager.StarGoals!.Where(static goal => !goal.m_completed).Select(static goal => $"{goal.LocalID} {goal.CountLabelText.Replace(" ", "")}")];
        var things = DrawnObject.GetAllDrawnObjects().Where(static it => !it.Dead && !it.InFog).Select(static it => it.Definition.PrefabName);
        New.AddRange(((string[])[$"{Lands} lands", $"{Levels} levels", $"{Stars} stars", .. player.Taken.Keys, .. player.Met, .. things]).Where(known.Add));
    }

    public override string ToString() =>
        $"{Number,2}. pluck {Pluck,4}  lands {Lands,2}  houses {Houses,2}  tent {Tent,3}  levels {Levels,2}  stars {Stars,3}  free {FreeCells,3}  pennies {Pennies,4}  dew {Dew,3}  eggs {Eggs,2}  goals {string.Join(' ', Goals)}"
        + $"  {SecondsLived / 60,3} min, idle {SecondsIdle,3} s  new {New.Count,2}  windows {string.Join(" | ", Windows.Select(static visit => string.Join(' ', visit.Select(static it => $"{it.Time / 60:0.0} {it.Name}"))))}  "
        + string.Join(", ", _taken.OrderBy(static it => it.Key).Select(static it => $"{it.Key} {it.Value}").Concat(_notes));
}
