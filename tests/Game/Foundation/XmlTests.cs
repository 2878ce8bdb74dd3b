/*
 * Checks the XML and spreadsheet readers on files written for each case. The constructor points
 * Resources.Folder to a temporary directory, Write puts the text there under one fixed name, and
 * the readers load it by that name.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class XmlTests : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor's body, so this still gets the folder that
    /// Dispose has to put back.
    /// </summary>
    readonly string _folder = Resources.Folder;

    public XmlTests() => Resources.Folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public void ElementsKeepTheirOrderAndTheirLastWords()
    {
        var top = Read("<a x='1'><b/><c>one<d/>two</c><b y='2'><![CDATA[three]]></b></a>").GetFirstElementWithName("a")!;
        Assert.Equal(("b c", 1, 0), (string.Join(' ', top.DataItems.Keys), top.AttributeInt32("x"), top.AttributeInt32("y")));
        Assert.Equal([0, 2], top.DataItems["b"]!.Select(static b => b.AttributeInt32("y")));
        // Text after a child replaces the text before it, and CDATA is not taken as text.
        Assert.Equal(("two", ""), (top.GetTextFromFirstElementWithName("c"), top.DataItems["b"]![1].Text));
    }

    /// <summary>
    /// Index counts from 1, so 3 means column C. A row with a fault is left out whole and reported
    /// once; had it been kept empty, the result would be "||".
    /// </summary>
    [Theory]
    [InlineData("a gap", "<Cell ss:Index='3'><Data>x</Data></Cell>", "||x", 0)]
    [InlineData("nothing at the end", "<Cell><Data>x</Data></Cell><Cell/>", "x||", 0)]
    [InlineData("too many", "<Cell/><Cell/><Cell/><Cell/>", "", 1)]
    [InlineData("one column twice", "<Cell/><Cell ss:Index='1'/>", "", 1)]
    public void CellsThatWereLeftOutAreEmpty(string what, string cells, string expected, int reports)
    {
        using LoggedErrors errors = [];
        string headers = string.Concat("ABC".Select(static name => $"<Cell><Data ss:Type='String'>{name}</Data></Cell>"));
        Write($"<Workbook xmlns:ss='s'><Worksheet ss:Name='S'><Table><Row>{headers}</Row><Row/><Row>{cells}</Row></Table></Worksheet></Workbook>");
        var rows = new ExcelXMLDatabase("sheet", "S").Rows;
        // The case's name stands on both sides only to show up in the message when the test fails.
        Assert.Equal((what, expected, reports), (what, string.Join('\n', rows.Select(static row => $"{row["A"]}|{row["B"]}|{row["C"]}")), errors.Count));
    }

    public void Dispose()
    {
        // This has to come before the folder is put back, or it would delete the real resources.
        Directory.Delete(Resources.Folder, recursive: true);
        Resources.Folder = _folder;
    }

    static XmlDataItem Read(string text)
    {
        Write(text);
        // Data stands above the root element, so callers first have to ask it for the root by
        // name.
        return new LoadedXmlData("sheet").Data;
    }

    static void Write(string text) => File.WriteAllText(Path.Combine(Resources.Folder, "sheet"), text);
}
