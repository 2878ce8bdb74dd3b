using System.Reflection;

namespace Corvalis.Brambleton;

/// <summary>Finds the controls that lessons name by panel and field.</summary>
public static class TutorControl
{
    /// <summary>Null unless it can be seen now.</summary>
    public static Widget? Find(string path)
    {
        var (panel, name) = Split(path);
        var found = Interface.Find(name);
        return found && (panel == "" || found!.SceneObject.Top.ActiveInTree) ? found : null;
    }

    /// <summary>Whether the panel's class has such a field.</summary>
    public static bool Exists(string path)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var (panel, name) = Split(path);
        return typeof(TutorControl).Assembly.GetType($"{typeof(TutorControl).Namespace}.{panel}") is { } type
            && (type.GetField(name, Any) is not null || type.GetProperty(name, Any) is not null);
    }

    public static bool IsIn(Widget inner, Widget outer)
    {
        var widget = inner;
        while (widget && widget != outer) widget = widget.Around;
        return widget;
    }

    static (string Panel, string Name) Split(string path) =>
        path.LastIndexOf('.') is var dot and >= 0 ? (path[..dot], path[(dot + 1)..]) : ("", path);
}
