/*
 * Turns a typed line into a deed. Enter splits it into words, offers them to TryMember, and hands
 * them to RunMethod if they name no member of the scene. Commands are the public static methods
 * that ConsoleCommands declares, found by reflection, so a new method there is a command at once.
 * Mistakes in a line travel as FormatException and are printed, while other exceptions go to the
 * log. Run wraps Enter and gathers in _answer what PrintToConsole gets meanwhile.
 */
using System.Collections.Frozen;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Corvalis.Brambleton;

/// <remarks>How a line becomes a command.</remarks>
public sealed partial class DeveloperConsole
{
    /// <summary>All commands by their names, in any case of letters.</summary>
    static readonly FrozenDictionary<string, MethodInfo> Commands = typeof(ConsoleCommands)
        .GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
        .Where(static method => !method.IsSpecialName)
        .ToFrozenDictionary(static method => method.Name, StringComparer.OrdinalIgnoreCase);

    /// <summary>
    /// Each reader gives null for text it can't read, which Read and Set turn into a message. A
    /// command with a parameter of another type needs an entry here first, since Read looks the
    /// type up without a check. "1,0,0,1" is opaque red, and for a bool "0" is false and "2" true.
    /// </summary>
    static readonly FrozenDictionary<Type, Func<string, object?>> Readers = new Dictionary<Type, Func<string, object?>>
    {
        [typeof(string)] = static text => text,
        [typeof(int)] = static text => int.TryParse(text, out int number) ? number : null,
        [typeof(float)] = static text => float.TryParse(text, out float number) ? number : null,
        [typeof(double)] = static text => double.TryParse(text, out double number) ? number : null,
        [typeof(Vector2)] = static text => ReadNumbers(text) is [var x, var y] ? new Vector2(x, y) : null,
        [typeof(Vector3)] = static text => ReadNumbers(text) is [var x, var y, var z] ? new Vector3(x, y, z) : null,
        [typeof(SKColor)] = static text => ReadNumbers(text) is [var red, var green, var blue, var alpha] ? (SKColor)new SKColorF(red, green, blue, alpha) : null,
        [typeof(bool)] = static text => bool.TryParse(text, out bool value) ? value : int.TryParse(text, out int number) ? number != 0 : null,
    }.ToFrozenDictionary();

    public static IEnumerable<string> CommandNames => Commands.Keys.Order(StringComparer.OrdinalIgnoreCase);

    /// <summary>Carries a line out, as if it had been typed.</summary>
    /// <returns>What was printed meanwhile.</returns>
    public string Run(string line)
    {
        // While this list exists, PrintToConsole adds to it, and copied log lines come that way
        // too.
        _answer = [];
        Enter(line);
        string answer = string.Join('\n', _answer);
        _answer = null;
        return answer;
    }

    /// <returns>Whether the line can go; one that has broken something stays, to be looked at.</returns>
    bool Enter(string line)
    {
        // give "red egg" 2 becomes three words: give, red egg and 2. Empty quotes vanish, so no
        // word is ever empty.
        string[] words = [.. Word().Matches(line).Select(static word => word.Value.Trim('"')).Where(static word => word != "")];
        // A lone "print" stays, because the pattern wants a word behind it.
        if (words is [var first, _, ..] && IsNamed(first, "print")) words = words[1..]; // answers are printed in any case
        if (words.Length == 0) return true;
        try
        {
            // Members come first but can't hide a command: they need two dots, which no method
            // name has.
            if (!TryMember(words)) RunMethod(words[0], words[1..]);
        }
        catch (FormatException mistake)
        {
            PrintToConsole(mistake.Message);
        }
        catch (Exception failure)
        {
            EngineLog.Error($"{words[0]} has failed: {failure}");
            return false;
        }
        return true;
    }

    static void RunMethod(string name, string[] words)
    {
        if (!Commands.TryGetValue(name, out var command)) throw new FormatException($"There is no command {name}.{SuggestFor(name)}");
        var parameters = command.GetParameters();
        // With one needed and one optional parameter, one or two words will do.
        if (words.Length > parameters.Length || words.Length < parameters.Count(static it => !it.HasDefaultValue)) throw new FormatException(UsageOf(command));

        object?[] values = [.. parameters.Select((it, i) => i < words.Length ? Read(words[i], it) : it.DefaultValue)];
        // Unwrapped, a FormatException from inside a command also reaches the first catch in
        // Enter, instead of arriving as a TargetInvocationException.
        command.Invoke(null, BindingFlags.DoNotWrapExceptions, null, values, null);
    }

    static object Read(string word, ParameterInfo parameter) =>
        Readers[parameter.ParameterType](word) ?? throw new FormatException($"'{word}' doesn't do for {parameter.Name}.");

    static float[] ReadNumbers(string text)
    {
        string[] parts = text.Split(',');
        // One bad part spoils all: "1,x,3" gives two numbers for three parts, hence none, and
        // can't pass for a Vector2.
        float[] numbers = [.. parts.Where(static it => float.TryParse(it, out _)).Select(float.Parse)];
        return numbers.Length == parts.Length ? numbers : [];
    }

    static string UsageOf(MethodInfo command) =>
        $"It goes so: {command.Name}{string.Concat(command.GetParameters().Select(static it => it.HasDefaultValue ? $" [{it.Name}]" : $" {it.Name}"))}";

    /// <summary>
    /// Looks for the typed text anywhere in a name, and adds nothing to the message if no name
    /// holds it.
    /// </summary>
    static string SuggestFor(string name)
    {
        string[] near = [.. CommandNames.Where(it => it.Contains(name, StringComparison.OrdinalIgnoreCase))];
        return near.Length > 0 ? $" There are {string.Join(", ", near)}." : "";
    }

    /// <summary>Quotes keep several words together; the last may be left out.</summary>
    [GeneratedRegex("\"[^\"]*\"?|[^ \"]+")]
    private static partial Regex Word();
}
