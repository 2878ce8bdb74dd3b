using System.Reflection;

namespace Corvalis.Brambleton;

/// <summary>Finds the controls that lessons name by panel and field.</summary>
public static class TutorControl
{
    /// <summary>Null while its panel isn't open. The HUD has controls that are still hidden, too; one that lies in a drawer comes out.</summary>
    public static Widget? Find(string path)
    {
        var control = Look(path);
        if (control) UIShelf.Bring(control);
        return control;
    }

    static Widget? Look(string path)
    {
        var (panelName, name) = Split(path);
        var panels = UIManager.GetAllShowingUI().Append<Component>(CommonUISystem.Instance.mainPanel);
        var panel = panels.FirstOrDefault(it => it.GetType().Name == panelName);
        return panel == null ? null : Member(panel.GetType(), name) switch
        {
            FieldInfo field => field.GetValue(panel) as Widget,
            PropertyInfo property => property.GetValue(panel) as Widget,
            _ => null,
        };
    }

    /// <summary>Whether the panel's class has such a control.</summary>
    public static bool Exists(string path)
    {
        var (panel, name) = Split(path);
        return typeof(TutorControl).Assembly.GetType($"{typeof(TutorControl).Namespace}.{panel}") is { } type && Member(type, name) is not null;
    }

    static MemberInfo? Member(Type panel, string name)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        return (MemberInfo?)panel.GetField(name, Any) ?? panel.GetProperty(name, Any);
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
