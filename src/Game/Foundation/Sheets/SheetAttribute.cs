namespace Corvalis.Brambleton;

/// <summary>Names the sheet that a class reads through its static <c>Columns</c>. The rows stand in content/sheets, in a file with the sheet's name.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class SheetAttribute(string name) : Attribute
{
    public string Name => name;
}
