/*
 * Turns a written line into a tutorial step while JSON is read. Read hands the string to Parse,
 * which finds the step's class by the first word, creates it and gives each further word to Set.
 * Set looks up the field by reflection, and ValueOf converts the text to the field's type. Unknown
 * words and values that don't fit end in a JsonException; writing isn't supported.
 */
using System.Collections.Frozen;
using System.Globalization;
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>
/// A step as it is written, in one line: what happens, then what the step's class wants to know, by the names of its fields.
/// <code>
/// mask leftTopCellIdx=22,13 rightCount=1 highlightPrefabName=Vuzozuzazed_1
/// do LockWorldCamera
/// </code>
/// A word alone is the first field that is still open, or switches one on.
/// </summary>
public sealed partial class TutorLine : JsonConverter<UI_TutorAtomBaseData>
{
    /// <summary>Each kind of step, and the fields that need no name.</summary>
    static readonly FrozenDictionary<string, (Type Step, string[] InOrder)> Kinds = GatherKinds().ToFrozenDictionary();

    static Dictionary<string, (Type Step, string[] InOrder)> GatherKinds()
    {
        // The order of each list decides where bare words go: after "unlock" the first fills
        // ControlName_, the second tipLocKey. With an empty list, a value needs its field's name,
        // and only switches may stand alone.
        var kinds = new Dictionary<string, (Type Step, string[] InOrder)>
        {
            ["wait"] = (typeof(UI_TutorDelayTime), [nameof(UI_TutorDelayTime.DelayTime_)]),
            ["end"] = (typeof(UI_TutorEnd), [nameof(UI_TutorEnd.delayTime)]),
            ["dusk"] = (typeof(UI_TutorShowUIMask), [nameof(UI_TutorShowUIMask.FadeInTime_)]),
            ["dawn"] = (typeof(UI_TutorHideUIMask), [nameof(UI_TutorHideUIMask.fadeOutTime)]),
            ["tip"] = (typeof(UI_TutorShowTips), [nameof(UI_TutorShowTips.tipId)]),
            ["touch"] = (typeof(UI_TutorTouchUIObjet), [nameof(UI_TutorTouchUIObjet.ControlName_)]),
            ["point"] = (typeof(UI_TutorPointAtControl), [nameof(UI_TutorPointAtControl.ControlName_)]),
            ["unlock"] = (typeof(UI_TutorShowUISysUnlocked), [nameof(UI_TutorShowUISysUnlocked.ControlName_), nameof(UI_TutorShowUISysUnlocked.tipLocKey)]),
            ["do"] = (typeof(UI_TutorDoAction), [nameof(UI_TutorDoAction.action), nameof(UI_TutorDoAction.paramValue1)]),
            ["look"] = (typeof(UI_TutorCameraControl), [nameof(UI_TutorCameraControl.focusItem)]),
            ["mask"] = (typeof(UI_TutorShowWorldMask), [nameof(UI_TutorShowWorldMask.highlightPrefabName)]),
            ["unmask"] = (typeof(UI_TutorHideWorldMask), [nameof(UI_TutorHideWorldMask.GoNextTutorTime_)]),
            ["open"] = (typeof(UI_TutorShowPanel), [nameof(UI_TutorShowPanel.PanelName)]),
            ["look-on"] = (typeof(UI_TutorAnimation), []),
            ["await"] = (typeof(UI_TutorCodeWait), [nameof(UI_TutorCodeWait.highlightPrefabName)]),
        };
        // Has to run before the dictionary is frozen, as nothing can be added afterwards.
        AddTasks(kinds);
        return kinds;
    }

    /// <summary>Newcomers get small tasks with their lessons.</summary>
    static partial void AddTasks(Dictionary<string, (Type Step, string[] InOrder)> kinds);

    /// <exception cref="JsonException">There is no such step, or it doesn't know one of the words.</exception>
    public static UI_TutorAtomBaseData Parse(string line)
    {
        // Repeated spaces do no harm, but a value can't contain one. An empty line yields no words
        // and fails at the lookup below.
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (!Kinds.TryGetValue(words.FirstOrDefault(""), out var kind)) throw new JsonException($"there is no step '{words.FirstOrDefault()}'");
        var step = (UI_TutorAtomBaseData)Activator.CreateInstance(kind.Step)!;
        var open = new Queue<string>(kind.InOrder);
        foreach (string word in words.Skip(1))
        {
            // Cuts at the first equals sign only, so "a=b=c" sets a to "b=c".
            string[] parts = word.Split('=', 2);
            // The order matters: a bare word that names a bool field switches it on, even while
            // other fields are open. A field set by name stays in the queue, so in "wait
            // DelayTime_=2 3" the 3 overwrites the 2.
            if (parts.Length == 2) Set(step, parts[0], parts[1]);
            else if (kind.Step.GetField(word)?.FieldType == typeof(bool)) Set(step, word, "true");
            else if (open.TryDequeue(out string? name)) Set(step, name, word);
            else throw new JsonException($"'{words[0]}' doesn't know what '{word}' means");
        }
        return step;
    }

    public override UI_TutorAtomBaseData Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        Parse(reader.TokenType == JsonTokenType.String ? reader.GetString()! : throw new JsonException("a step is one line of words"));

    public override void Write(Utf8JsonWriter writer, UI_TutorAtomBaseData value, JsonSerializerOptions options) => throw new NotSupportedException();

    static void Set(UI_TutorAtomBaseData step, string name, string text)
    {
        // Finds public instance fields only, by their exact case; a property wouldn't be found.
        var field = step.GetType().GetField(name, BindingFlags.Public | BindingFlags.Instance) ?? throw new JsonException($"this step has no '{name}'");
        field.SetValue(step, ValueOf(field.FieldType, text) ?? throw new JsonException($"'{text}' doesn't fit {name}"));
    }

    /// <summary>
    /// Null means that the text doesn't fit, which Set turns into an exception.
    /// </summary>
    static object? ValueOf(Type type, string text)
    {
        if (type == typeof(string)) return text;
        if (type.IsEnum) return Enum.TryParse(type, text, out object? member) ? member : null;
        if (type == typeof(bool)) return bool.TryParse(text, out bool flag) ? flag : null;
        // The invariant culture reads "0.5" alike on every device. A part that is no number
        // becomes NaN, and one such part rejects the whole text.
        float[] numbers = [.. text.Split(',', ';').Select(static part => float.TryParse(part, CultureInfo.InvariantCulture, out float number) ? number : float.NaN)];
        if (numbers.Any(float.IsNaN)) return null;
        if (type == typeof(Vector2)) return numbers is [var x, var y] ? new Vector2(x, y) : null;
        // Commas and semicolons count the same, so "22,13;23,13" gives the cells (22,13) and
        // (23,13). A number left over serves as both coordinates: "5" gives (5,5).
        if (type == typeof(List<(int, int)>)) return numbers.Chunk(2).Select(static cell => ((int)cell[0], (int)cell[^1])).ToList();
        if (numbers.Length > 1) return null;
        // The cast to object keeps the int boxed as an int; otherwise both branches would become
        // float, which an int field refuses. Fractions are cut off: "2.9" gives 2.
        return type == typeof(int) ? (object)(int)numbers[0] : numbers[0];
    }
}
