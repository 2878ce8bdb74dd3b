namespace Corvalis.Brambleton;

/// <remarks>What its objects are made of.</remarks>
public partial class MatchObjectDefinition
{
    /// <summary>Makes the board object itself.</summary>
    public Func<SceneObject, DrawnObject> Class = static made => made.Add<DrawnObject>();

    /// <summary>Each adds something that its objects can do.</summary>
    public List<Func<SceneObject, Component>> Components = [];

    static void ReadClass(MatchObjectDefinition definition, ExcelCell cell) =>
        definition.Class = ComponentRecipe.Read<DrawnObject>(cell.String) ?? definition.Class;

    static void ReadComponents(MatchObjectDefinition definition, ExcelCell cell) =>
        definition.Components = [.. cell.String.Split('+').Select(ComponentRecipe.Read<Component>).OfType<Func<SceneObject, Component>>()];
}
