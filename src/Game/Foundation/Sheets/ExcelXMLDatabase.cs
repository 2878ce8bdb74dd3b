/*
 * Reads one named worksheet out of a workbook tree and turns the rows below its header row into
 * ExcelRow objects with a cell for each header. The constructor does all of this: LoadedXmlData
 * builds the tree, then the sheet's table is found, then headers and rows are read. A failure on
 * the way is logged instead of thrown, unless DEBUG.AllowCrashIntoDataLoading is set, and Rows
 * keeps what was read before it.
 */
namespace Corvalis.Brambleton;

/// <summary>A data sheet in a workbook that was saved as XML.</summary>
public sealed class ExcelXMLDatabase
{
    public readonly List<ExcelRow> Rows = [];

    public ExcelXMLDatabase(string excelFileSavedAsXML_ResourceName, string sheetName)
    {
        // Has to be set before the parsing, which looks the sheet up by it.
        SheetName = sheetName;
        try
        {
            ParseDataFromXML(new LoadedXmlData(excelFileSavedAsXML_ResourceName));
        }
        catch (Exception exception) when (!DEBUG.AllowCrashIntoDataLoading)
        {
            EngineLog.Error($"Error trying to load xmlData file: \n{excelFileSavedAsXML_ResourceName}: {exception}");
        }
    }

    public string SheetName { get; }

    /// <summary>The cells of one column by the texts of another. A half-filled row is reported and left out.</summary>
    public UberDictionary<string, ExcelCell> GetTwoColumnDictionary(string column1, string column2) =>
        ExcelRow.GetTwoColumnDictionary(Rows, column1, column2, "ExcelXMLDatabase::GetTwoColumnDictionary()");

    void ParseDataFromXML(LoadedXmlData xml)
    {
        var workbook = xml.Data.GetFirstElementWithName("Workbook") ?? throw new InvalidDataException("It is no workbook.");
        var sheet = workbook.GetElementsWithName("Worksheet").FirstOrDefault(it => it.Attribute("ss:Name") == SheetName);
        // A missing sheet or table isn't reported; Rows just stays empty.
        if (sheet?.GetFirstElementWithName("Table") is { } table) ExtractDataFromTable(table);
    }

    void ExtractDataFromTable(XmlDataItem table)
    {
        var rows = table.GetElementsWithName("Row");
        var headers = rows[0].GetElementsWithName("Cell").Select(ReadHeader).ToList();
        foreach (var row in rows.Skip(1))
            if (row.GetElementsWithName("Cell") is { Count: > 0 } cells) Rows.Add(new([], ReadRow(cells, headers), SheetName));
    }

    /// <summary>Cells that were left out are empty; the next one then says its column.</summary>
    static OrderedDictionary<string, ExcelCell> ReadRow(IReadOnlyList<XmlDataItem> cells, List<string> headers)
    {
        var read = new OrderedDictionary<string, ExcelCell>(headers.Count);
        foreach (var cell in cells)
        {
            int column = cell.AttributeInt32("ss:Index");
            // ss:Index counts from 1 and reads as 0 where it is missing, which fills nothing. With
            // headers A to D, a first cell without an index goes to A; a next one with index 4
            // gets blanks in B and C before it and lands in D.
            FillUpTo(column - 1);
            if (column > 0 && column <= read.Count) throw new InvalidDataException($"Column {column} is filled twice.");
            Add(cell.GetTextFromFirstElementWithName("Data"));
        }
        FillUpTo(headers.Count);
        return read;

        void FillUpTo(int column)
        {
            while (read.Count < column) Add("");
        }

        // The count of cells read so far picks the header, so a row with more cells than headers
        // throws, and so does a repeated header.
        void Add(string text) => read.Add(headers[read.Count], new(text, headers[read.Count]));
    }

    static string ReadHeader(XmlDataItem cell)
    {
        var data = cell.GetFirstElementWithName("Data") ?? throw new InvalidDataException("A column has no name.");
        if (data.Attribute("ss:Type") != "String") EngineLog.Error($"Trouble parsing Excel XML sheet. Found non-string header:\n{data.Text}");
        return data.Text;
    }
}
