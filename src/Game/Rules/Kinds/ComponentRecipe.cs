using System.Reflection;

namespace Corvalis.Brambleton;

/// <summary>Components as entries of the content name them, with values for their properties: "Component_Nest Eggs=3 Door=.2,-.4".</summary>
public static class ComponentRecipe
{
    /// <summary>Many kinds have the same components, and to find a class by its name takes its time.</summary>
    static Dictionary<(Type, string), object?> s_read = [];

    /// <summary>Makes the component, or changes the one that is there.</summary>
    /// <returns>Null when there is no such component, which is reported.</returns>
    public static Func<SceneObject, T>? Read<T>(string text) where T : Component
    {
        if (!s_read.TryGetValue((typeof(T), text), out object? read)) s_read[(typeof(T), text)] = read = ReadAnew<T>(text);
        return (Func<SceneObject, T>?)read;
    }

    static Func<SceneObject, T>? ReadAnew<T>(string text) where T : Component
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var type = Type.GetType($"{typeof(ComponentRecipe).Namespace}.{words.FirstOrDefault()}");
        if (type is not { IsAbstract: false } || !type.IsAssignableTo(typeof(T)))
        {
            EngineLog.Error($"There is no {typeof(T).Name} {words.FirstOrDefault()}.");
            return null;
        }
        var values = words.Skip(1).Select(word => ReadValue(type, word)).ToArray();
        var make = typeof(ComponentRecipe).GetMethod(nameof(GetOrAdd), BindingFlags.NonPublic | BindingFlags.Static)!
            .MakeGenericMethod(type).CreateDelegate<Func<SceneObject, T>>();
        return made =>
        {
            var component = make(made);
            foreach (var (property, value) in values) property?.SetValue(component, value);
            return component;
        };
    }

    static C GetOrAdd<C>(SceneObject made) where C : Component, new()
    {
        var there = made.Get<C>();
        return there ? there : made.Add<C>();
    }

    static (PropertyInfo? Property, object? Value) ReadValue(Type type, string word)
    {
        string[] parts = word.Split('=');
        var property = type.GetProperty(parts[0]);
        if (property is null) EngineLog.Error($"{type.Name} has no {parts[0]}.");
        return (property, ValueOf(new(parts[^1], parts[0]), property?.PropertyType));
    }

    static object? ValueOf(ExcelCell cell, Type? type) =>
        type == typeof(float) ? cell.Float
        : type == typeof(int) ? cell.Int32
        : type == typeof(bool) ? cell.Bool
        : type == typeof(Vector2) ? cell.RangeF is { } point ? new Vector2(point.Min, point.Max) : null
        : cell.String;
}
