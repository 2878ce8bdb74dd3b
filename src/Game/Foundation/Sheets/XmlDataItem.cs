/*
 * Forms the tree that LoadedXmlData fills through Add and that ExcelXMLDatabase searches by name.
 * Children are grouped by name, so order is kept among those alike but not between different
 * names. Looking up an absent element or attribute gives null, an empty list or empty text instead
 * of throwing, but text that is no whole number throws when it is converted.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>One element of an XML text. The root is none itself: it holds the outermost element.</summary>
public sealed class XmlDataItem(string name = "", XmlDataItem? parent = null)
{
    /// <summary>The elements in it, by their names.</summary>
    public UberDictionary<string, List<XmlDataItem>> DataItems => field ??= new("DataItems", "XmlDataItem");

    public UberDictionary<string, string> Attributes => field ??= new("Attributes", "XmlDataItem");

    public string Name => name;

    public XmlDataItem? Parent => parent;

    /// <summary>The last piece of text in it.</summary>
    public string Text { get; set; } = "";

    public XmlDataItem? GetFirstElementWithName(string elementName) => GetElementsWithName(elementName).FirstOrDefault();

    /// <summary>In their order.</summary>
    public IReadOnlyList<XmlDataItem> GetElementsWithName(string elementName) =>
        DataItems.TryGetValue(elementName, out var found) ? found : [];

    public string GetTextFromFirstElementWithName(string elementName) => GetFirstElementWithName(elementName)?.Text ?? "";

    /// <summary>
    /// An absent or empty element throws a FormatException here, since empty text is no number;
    /// AttributeInt32 gives 0 for an absent attribute.
    /// </summary>
    public int GetTextAsIntFromFirstElementWithName(string elementName) => ToInt32(GetTextFromFirstElementWithName(elementName));

    public string? Attribute(string attribute) => Attributes.TryGetValue(attribute, out string? value) ? value : null;

    public int AttributeInt32(string attribute) => Attribute(attribute) is { } value ? ToInt32(value) : 0;

    /// <summary>
    /// The first child of a name starts its list; later ones join it, as the Row elements of a
    /// table do.
    /// </summary>
    internal XmlDataItem Add(string child)
    {
        var added = new XmlDataItem(child, this);
        if (DataItems.TryGetValue(child, out var alike)) alike.Add(added);
        else DataItems.Add(child, [added]);
        return added;
    }

    static int ToInt32(string value) => int.Parse(value, CultureInfo.InvariantCulture);
}
