using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>A kind of creature. It stands on no cell, and never sleeps with the land.</summary>
public sealed class MonsterDefinition : BeingDefinition
{
    public new static readonly string[] k_DataResourceFileNames =
        ["Monster_Definitions", "Monster_Definitions_Event", "Monster_Definitions_DemonIsland"];

    public MonsterTypeID MonsterType = MonsterTypeID.Normal;

    /// <summary>Whether it looks for something to harvest by itself.</summary>
    public bool Harvests = true;

    /// <summary>What it harvests first, if there is any.</summary>
    public CategoryID Likes;

    public float HarvestSpeedMultiplier = 1;
    public float BuildSpeedMultiplier = 1;

    /// <summary>What it can do before it has to sleep.</summary>
    public int WorkCapacity = 3;

    public MonsterDefinition() => Class = static made =>
    {
        made.Add<Component_RotatesWithMovement>();
        return made.Add<Monster>();
    };

    public new static readonly SheetColumns<MonsterDefinition> Columns = new()
    {
        { MatchObjectDefinition.Columns, static d => d },
        { "Harvests", d => ref d.Harvests, Filled },
        { "Likes", (d, cell) => d.Likes = cell.Enum<CategoryID>(), Filled },
        { "Harvest Multiplier", d => ref d.HarvestSpeedMultiplier, Filled },
        { "Walk Speed", (d, cell) => (d.WalkSpeed, d.FastSpeed) = (cell.Float, cell.Float * 2), Filled },
        { "Carry Speed", d => ref d.CarrySpeed, Filled },
        { "Type", (d, cell) => d.MonsterType = cell.Enum<MonsterTypeID>(), Filled },
        { "Work Capacity", d => ref d.WorkCapacity, Filled },
        { "Build Multiplier", d => ref d.BuildSpeedMultiplier, Filled },
    };

    public override string InfoPanelHeadlineText =>
        MonsterType == MonsterTypeID.Normal ? base.InfoPanelHeadlineText : $"{base.InfoPanelHeadlineText} {GetMonsterTypeLocalizedString()}";

    /// <summary>What it is good at; nothing for most.</summary>
    public string GetMonsterTypeLocalizedString() => MonsterType is >= MonsterTypeID.Harvester and <= MonsterTypeID.Trophy
        ? ScriptLocalization.Get($"Script/DragonType_{MonsterType}")
        : "";

    /// <summary>Reads the creature sheets; the object sheets have to be there before, for chains begin with their eggs.</summary>
    public static void LoadMonsterDefs()
    {
        foreach (var row in new ExcelTextDatabase(k_DataResourceFileNames).Rows)
        {
            if (!row["Prefab"].HasValue) continue;
            var definition = Columns.Read(row);
            definition.Type = MatchObjectDefinitionTypeID.Monster;
            definition.RequiresCellPlacement = false;
            definition.ImmuneToDeathComponent = true;
            AddDefinitionToDictionary(definition);
        }
    }
}
