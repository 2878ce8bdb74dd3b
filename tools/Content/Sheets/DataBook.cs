/*
 * Reads a folder of authored files into JSON by file name, and tries each file on the game's class
 * for it, so that a mistake is reported at the value that has it. Read gathers files and inner
 * folders, ClassOf finds the class, and Check does the trial; what fails is rejected but stays in
 * the result.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Content;

/// <summary>Data in the form of a tree. The game's own class says whether it is right.</summary>
static class DataBook
{
    /// <summary>A folder is one map, with an entry for each of its files.</summary>
    public static Dictionary<string, JsonNode> Read(string folder, Mistakes mistakes)
    {
        var data = new Dictionary<string, JsonNode>();
        foreach (var file in AuthoredFile.ReadAll(folder, mistakes)) data[file.FileName] = Read(file, ClassOf(file.FileName));
        foreach (string inner in Directory.Exists(folder) ? Directory.GetDirectories(folder) : [])
        {
            string name = Path.GetFileName(inner);
            // A folder's class must derive directly from a generic base whose second type argument
            // is the type of each entry.
            var entry = ClassOf(name)?.BaseType!.GenericTypeArguments[1];
            data[name] = new JsonObject(AuthoredFile.ReadAll(inner, mistakes).Select(file => KeyValuePair.Create(file.FileName, (JsonNode?)Read(file, entry))));
        }
        return data;
    }

    static Type? ClassOf(string name) => typeof(DataAsset).Assembly.GetType($"{nameof(Corvalis)}.{nameof(Brambleton)}.{name}");

    static JsonNode Read(AuthoredValue file, Type? type)
    {
        var data = file.ToJson();
        if (type is null) file.Reject($"there is no class to read this into");
        else Check(file, data, type);
        return data;
    }

    static void Check(AuthoredValue file, JsonNode data, Type type)
    {
        try
        {
            // The object is thrown away; only the exception matters, whose path leads to the
            // value.
            data.Deserialize(type, DataAsset.Form);
        }
        catch (JsonException e)
        {
            file.Find(e.Path ?? "").Reject(e.Message.Split(" Path:")[0]);
        }
    }
}
