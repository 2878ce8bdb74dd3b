namespace Corvalis.Brambleton;

public sealed partial class Goal
{
    public string m_locKey_text = "";
    public string m_locKey_helpText = "";

    /// <summary>What it asks for, in the player's language.</summary>
    public string Text => FillIn(m_locKey_text);

    /// <summary>How one gets there, and before that, why what the player has isn't enough.</summary>
    public string HelpText => string.Join('\n', new[] { HasOlderOnes ? "Goals/Help/New" : "", HelpTerm }.Where(static term => term != "").Select(FillIn));

    /// <summary>Where things only merge on top of each other, nothing happens in a gap. And bramblings may wait for five.</summary>
    string HelpTerm => m_locKey_helpText switch
    {
        "Goals/Help/Fives" when Game.Place.RequiresOverlap => "Goals/Help/FivesOnTop",
        "Goals/Help/Hatch" or "Goals/Help/Grow" when Game.Place.OnlyFives => "UI/MergeTips/OnlyMerge5",
        var term => term,
    };

    /// <summary>What was there before the goal doesn't count, though he sees it stand.</summary>
    bool HasOlderOnes => GoalType == GameActionTypeID.Create && PrefabName != "" && !m_completed && Board.Exists
        && GoalWay.CountThere(kind => kind.PrefabName == PrefabName) > TimesDoneSoFar;

    /// <summary>"All" is a single deed, but the player sees each patch count. And pluck that still flies to the fog is his already.</summary>
    public string CountLabelText
    {
        get
        {
            var (done, wanted) = GoalType switch
            {
                GameActionTypeID.HealAllLand when Board.Exists => Board.Instance.CountWoken(),
                GameActionTypeID.DragonPower when IsFogGoal => (Math.Min(DrawnObject.TotalDragonPower, TimesToComplete), TimesToComplete),
                _ => (TimesDoneSoFar, TimesToComplete),
            };
            return $"{(m_completed ? wanted : done)} / {wanted}";
        }
    }

    /// <summary>The first kind of its category stands for all of them.</summary>
    public string GetDefinitionNameByCategoryID() => FirstOfCategory?.Name ?? "";

    internal MatchObjectDefinition? FirstOfCategory => MatchObjectDefinition.Definitions.Values.FirstOrDefault(kind => kind.Categories.Contains(TargetCategory));

    string FillIn(string term)
    {
        if (term == "") return "";
        string text = ScriptLocalization.Get(term);
        var kind = MatchObjectDefinition.Definitions.GetValueOrDefault(PrefabName) ?? Game.Place.Represent(TargetCategory);
        if (kind is not null)
        {
            string level = kind.HasVisibleLevel ? $"{kind.VisibleLevel}" : "?";
            text = text.Replace("{NAME}", kind.Name).Replace("{Lvl}", $"{ScriptLocalization.Get("Script/ObjectLevelLabel")} {level}");
            if (text.Contains("{PLURAL}")) text = text.Replace("{PLURAL}", kind.NamePlural);
        }
        return text.Replace("{#}", $"{TimesToComplete}")
            .Replace("{DNW}", ScriptLocalization.Get("Script/Goal_DoesNotWork"))
            .Replace("{NAME4}", GetDefinitionNameByCategoryID())
            .Replace("{NAME5}", kind?.ChainName ?? "")
            .Replace("{STT}", ScriptLocalization.Get("Goals/Help_SomeTimeTap"));
    }
}
