using System.Text.Json;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Content;

/// <summary>Data in the form of a tree. The game's own class says whether it is right.</summary>
static class DataBook
{
    public static Dictionary<string, JsonNode> Read(IEnumerable<AuthoredValue> files)
    {
        var data = new Dictionary<string, JsonNode>();
        foreach (var file in files)
        {
            data[file.FileName] = file.ToJson();
            if (typeof(DataAsset).Assembly.GetType($"{nameof(Corvalis)}.{nameof(Brambleton)}.{file.FileName}") is { } type) Check(file, data[file.FileName], type);
            else file.Reject($"there is no class {file.FileName} to read this into");
        }
        return data;
    }

    static void Check(AuthoredValue file, JsonNode data, Type type)
    {
        try
        {
            data.Deserialize(type, DataAsset.Form);
        }
        catch (JsonException e)
        {
            file.Find(e.Path ?? "").Reject(e.Message.Split(" Path:")[0]);
        }
    }
}
