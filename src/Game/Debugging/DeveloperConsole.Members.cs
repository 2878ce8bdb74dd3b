/*
 * Finds members of living components by a path of three parts, object, component and member, and
 * reads or writes them by reflection. TryMember is the way in from Enter: one word prints the
 * value, a second one sets it through Readers. Complete walks the same path to offer names,
 * depending on how many dots have been typed.
 */
using System.Reflection;

namespace Corvalis.Brambleton;

/// <remarks>Whatever stands in the scene can be looked at and changed: "Camera.CameraManager.zoomMax" says how far out the view may go,
/// and with a number behind it, that holds from now on.</remarks>
public sealed partial class DeveloperConsole
{
    const BindingFlags Public = BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase;

    /// <summary>What a line can begin with: a command, or an object, its component and a member of that.</summary>
    public static IEnumerable<string> Complete(string start)
    {
        string[] path = start.Split('.');
        var names = path.Length switch
        {
            1 => CommandNames.Concat(Scenes.Components.Select(static it => it.SceneObject.Name).Where(static name => name != "")),
            2 => ComponentsOf(path[0]).Select(NameOf),
            3 => MembersOf(path).Select(it => $"{NameOf(ComponentOf(path)!)}.{it.Name}"),
            _ => [],
        };
        // Objects may share a name, and would be offered several times without Distinct.
        return names.Where(it => it.StartsWith(start, StringComparison.OrdinalIgnoreCase)).Distinct();
    }

    /// <returns>Whether the words name a member.</returns>
    bool TryMember(string[] words)
    {
        string[] path = words[0].Split('.');
        // False sends the words on to the commands, so a misspelt member ends as an unknown
        // command.
        if (path.Length != 3 || MembersOf(path).FirstOrDefault(it => IsNamed(it.Name, path[2])) is not { } member) return false;
        var component = ComponentOf(path);
        if (words.Length == 1) PrintToConsole($"{Get(member, component)}");
        else Set(member, component, words[1]);
        return true;
    }

    static IEnumerable<Component> ComponentsOf(string objectName) => Scenes.Components.Where(it => IsNamed(it.SceneObject.Name, objectName));

    /// <summary>
    /// Among objects of the same name, the first that has such a component answers.
    /// </summary>
    static Component? ComponentOf(string[] path) => ComponentsOf(path[0]).FirstOrDefault(it => IsNamed(it.GetType().Name, path[1]));

    static IEnumerable<MemberInfo> MembersOf(string[] path)
    {
        var component = ComponentOf(path);
        // Empty if there is no component, so Complete never gets to call NameOf on null.
        return component ? component.GetType().GetMembers(Public).Where(IsReadable) : [];
    }

    /// <summary>
    /// Indexers are left out because Get passes no index.
    /// </summary>
    static bool IsReadable(MemberInfo member) =>
        member is FieldInfo || member is PropertyInfo { CanRead: true } property && property.GetIndexParameters().Length == 0;

    static string NameOf(Component component) => $"{component.SceneObject.Name}.{component.GetType().Name}";

    static bool IsNamed(string name, string wanted) => name.Equals(wanted, StringComparison.OrdinalIgnoreCase);

    static object? Get(MemberInfo member, Component? component) =>
        member is FieldInfo field ? field.GetValue(component) : ((PropertyInfo)member).GetValue(component);

    static void Set(MemberInfo member, Component? component, string text)
    {
        var type = member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;
        // A missing setter, a type without a reader and unreadable text all end here, and Enter
        // prints the message.
        if (member is PropertyInfo { CanWrite: false } || Readers.GetValueOrDefault(type)?.Invoke(text) is not { } value)
            throw new FormatException($"Failed to set variable of type {type.Name}");
        if (member is FieldInfo changed) changed.SetValue(component, value);
        else ((PropertyInfo)member).SetValue(component, value);
    }
}
