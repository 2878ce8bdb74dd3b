using System.Text.Json;
using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>Data in the form of a tree, such as a pass with its steps. It stands in content/data, in a file named like the class that it is read into.</summary>
public static class DataAsset
{
    const string Folder = "ORRINData";

    /// <summary>Fields and properties by their names, in small or large letters. A name that the class doesn't know is a mistake.</summary>
    public static readonly JsonSerializerOptions Form = new()
    {
        IncludeFields = true,
        PropertyNameCaseInsensitive = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter() },
    };

    /// <summary>Reads all of them once into nothing: the first time takes far longer than all others.</summary>
    public static void WarmUp()
    {
        foreach (var type in typeof(DataAsset).Assembly.GetTypes())
            if (Resources.Bytes(ResourceOf(type.Name)) is { } text) JsonSerializer.Deserialize(text, type, Form);
    }

    public static string ResourceOf(string className) => $"{Folder}/{className}";

    /// <summary>Reads the asset anew each time; null when there is none.</summary>
    public static T? Load<T>() where T : class =>
        Resources.Bytes(ResourceOf(typeof(T).Name)) is { } text ? JsonSerializer.Deserialize<T>(text, Form) : null;
}
