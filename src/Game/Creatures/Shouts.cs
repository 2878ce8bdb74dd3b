using static Corvalis.Brambleton.Presence;

namespace Corvalis.Brambleton;

/// <summary>What creatures say.</summary>
public static class Shouts
{
    const string k_DataResourceFileName = "Shouts";

    /// <summary>The terms of what may be said, by occasion.</summary>
    public static UberDictionary<ShoutCategoryID, List<string>> ShoutSets = new(nameof(ShoutSets), k_DataResourceFileName, ShoutCategoryID.EnemyAppear);

    /// <summary>What was said lately, the latest last. It isn't said again before all else has had its turn.</summary>
    static List<string> s_said = [];

    /// <summary>When the latest greeting was.</summary>
    static double _latestGreeting = double.NegativeInfinity;

    public static void LoadShouts()
    {
        foreach (var row in ShoutRow.Columns.ReadAll(k_DataResourceFileName).Where(static it => it.Text != ""))
        {
            if (!ShoutSets.TryGetValue(row.Category, out var set)) ShoutSets.Add(row.Category, set = []);
            set.Add(row.Text);
        }
    }

    /// <returns>Nothing where nobody has anything to say.</returns>
    public static string GetShout(ShoutCategoryID category)
    {
        if (ShoutSets.TryGetValue(category, out var set))
        {
            if (set.TrueForAll(s_said.Contains))
            {
                string latest = s_said.FindLast(set.Contains)!;
                s_said.RemoveAll(it => set.Contains(it) && (it != latest || set.Count == 1));
            }
            s_said.Add(Globals.RandomElement(set.FindAll(static it => !s_said.Contains(it)))!);
            return $"\"{ScriptLocalization.Get(s_said[^1])}\"";
        }
        EngineLog.Notice($"No shout exists of category: {category}");
        return "";
    }

    /// <summary>Something of this kind, over its head. Of two who come side by side, one greets.</summary>
    public static void Shout(ShoutCategoryID category, ShoutPrefabID style, DrawnObject obj)
    {
        const float SecondsToReadIt = 3;

        if (category == ShoutCategoryID.Hi)
        {
            if (Clock.Time < _latestGreeting + SecondsToReadIt) return;
            _latestGreeting = Clock.Time;
        }
        Shout(GetShout(category), style, obj);
    }

    public static void Shout(string text, ShoutPrefabID style, DrawnObject obj)
    {
        if (text != "") FloatingText.CreateOverheadSpeech(text, $"{style}", obj.Position2D + new Vector2(0, obj.TopOverRoot), obj.m_localPositionAnimTarget);
    }
}

/// <summary>One thing to say.</summary>
[Sheet("Shouts")]
public sealed class ShoutRow
{
    public static readonly SheetColumns<ShoutRow> Columns = new()
    {
        { "Loc Key", d => ref d.Text, Required },
        { "Category", (d, cell) => d.Category = cell.Enum<ShoutCategoryID>(), Required },
    };

    public ShoutCategoryID Category;

    /// <summary>Its term.</summary>
    public string Text = "";
}

/// <summary>When something is said.</summary>
public enum ShoutCategoryID
{
    EnemyAppear,
    UserDirect,
    BattleCry,
    Hi,
}

/// <summary>How it is written: each has a template of this name.</summary>
public enum ShoutPrefabID
{
    FloatingTextPro_ShoutRed,
    FloatingTextPro_ShoutYelloPurple,
}
