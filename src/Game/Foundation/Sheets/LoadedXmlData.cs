/*
 * Turns an XML resource into a tree of XmlDataItem nodes in one forward pass during construction.
 * Starting at the nameless Data, the current node moves down at a start tag and back to its parent
 * at an end tag. A missing resource is logged and leaves Data empty, while malformed XML throws
 * out of the constructor.
 */
using System.Xml;

namespace Corvalis.Brambleton;

/// <summary>An XML resource as a tree.</summary>
public sealed class LoadedXmlData
{
    public LoadedXmlData() { }

    public LoadedXmlData(string xmlKilnResourcePath)
    {
        if (Resources.Text(xmlKilnResourcePath) is { } text)
        {
            using var reader = XmlReader.Create(new StringReader(text));
            BuildLoadedXmlData(reader);
            return;
        }
        HadLoadError = true;
        EngineLog.Error($"Could not find resource with name: {xmlKilnResourcePath}");
    }

    /// <summary>Holds the outermost element.</summary>
    public XmlDataItem Data { get; } = new();

    /// <summary>There is no such resource.</summary>
    public bool HadLoadError { get; }

    void BuildLoadedXmlData(XmlReader reader)
    {
        var current = Data;
        while (reader.Read())
            switch (reader.NodeType)
            {
                case XmlNodeType.Text:
                    current.Text = reader.Value;
                    break;
                case XmlNodeType.EndElement:
                    current = current.Parent!;
                    break;
                case XmlNodeType.Element:
                    var added = current.Add(reader.Name);
                    // A self-closing element brings no EndElement, so going into it would hang its
                    // later siblings below it. This is asked before the attributes are visited,
                    // since on those IsEmptyElement is false.
                    if (!reader.IsEmptyElement) current = added;
                    while (reader.MoveToNextAttribute()) added.Attributes.Add(reader.Name, reader.Value);
                    break;
            }
    }
}
