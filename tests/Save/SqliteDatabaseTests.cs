/*
 * Checks the SQLite layer against a real database file in a temporary folder. xUnit makes a new
 * object of this class for each test, so neither the folder nor the logged errors are shared
 * between tests. Open builds the database from Schema, Row and Text build what is written, and
 * Read turns the stored rows into short texts to compare.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class SqliteDatabaseTests : IDisposable
{
    const string Name = "kh_db";

    readonly TemporaryFolder _folder = new();
    readonly LoggedErrors _errors = [];

    public void Dispose()
    {
        _errors.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void CommandsNameWhatWasDescribed()
    {
        Assert.Equal("CREATE TABLE IF NOT EXISTS 'storage' ('file' TEXT PRIMARY KEY, 'data' TEXT NOT NULL);", Assert.Single(Schema().GetCreateCommands()));
        Assert.Equal("SELECT * FROM storage;", new SqliteQuery("storage").GetCommandText());
        var latest = new SqliteQuery("storage") { condition = "data > 1", orderByFieldName = "file", orderType = SqliteOrderType.Descending, limit = 10 };
        Assert.Equal("SELECT * FROM storage WHERE data > 1 ORDER BY file DESC LIMIT 10;", latest.GetCommandText());
    }

    [Fact]
    public void RowsAreReplacedDeletedAndReadOnce()
    {
        using (var database = Open())
        {
            // The second key has to be stored as a plain value: both rows count as written, and
            // the same text finds its row again for the deletion below.
            Assert.Equal(2, database.ReplaceRowsInTable("storage", [Row("a", "old"), Row("b'); DROP TABLE storage; --", "x")]));
            Assert.Equal(1, database.ReplaceRowInTable("storage", Row("a", "new")));
            Assert.Equal(1, database.DeleteRowInTable("storage", Text("file", "b'); DROP TABLE storage; --")));
            // A key that isn't there gives 0, which differs from the -1 of a failed command.
            Assert.Equal(0, database.DeleteRowInTable("storage", Text("file", "c")));
        }
        using var later = Open();
        Assert.Equal(["a: new"], Read(later));
        later.ReplaceRowInTable("storage", Row("d", "x"));
        // Row d is missing although it was just written: this object has read the table once and
        // goes on answering from that.
        Assert.Equal(["a: new"], Read(later));
        Assert.Empty(_errors);
    }

    [Fact]
    public void OneBadRowKeepsAllOthersOut()
    {
        using var database = Open();
        // The null breaks NOT NULL in the second row, so row a, which came before it, has to be
        // rolled back too.
        Assert.Equal(-1, database.ReplaceRowsInTable("storage", [Row("a", "x"), Row("b", null), Row("c", "x")]));
        Assert.Empty(Read(database));
        Assert.Contains("[SQLITE] Transaction failed -- rolling back", _errors);
    }

    [Fact]
    public void NamesCannotSmuggleCommandsIn()
    {
        using var database = Open();
        database.ReplaceRowInTable("storage", Row("a", "x"));
        // Put into the statement as it stands, this name would make the condition true for each
        // row, and row a would be gone.
        Assert.Equal(-1, database.DeleteRowInTable("storage", Text("1 = 1 OR file", "b")));
        Assert.Equal(-1, database.ReplaceRowInTable("storage (file, data) VALUES ('b', 'b'); --", Row("b", "x")));
        Assert.Throws<ArgumentException>(() => database.QueryTable(new("storage; DROP TABLE storage")));
        Assert.Throws<ArgumentException>(() => SqliteUtilities.DeleteDatabaseFile(_folder.File(""), "../" + Name));
        Assert.Equal(["a: x"], Read(database));
    }

    [Fact]
    public void ADeletedDatabaseBeginsAnew()
    {
        using (var database = Open())
        {
            database.ReplaceRowInTable("storage", Row("a", "x"));
            Assert.True(database.TryCloseConnection());
            Assert.Equal(-1, database.ReplaceRowInTable("storage", Row("b", "x")));
        }
        SqliteUtilities.DeleteDatabaseFile(_folder.File(""), Name);
        using var later = Open();
        Assert.Equal(1, later.ReplaceRowInTable("storage", Row("c", "x")));
        Assert.Equal(["c: x"], Read(later));
    }

    [Fact]
    public void ASchemaFindsWhatDoesNotFit()
    {
        var table = Schema().GetTable("storage")!;
        Assert.Null(table.ValidateSchema(Row("a", "x")));
        Assert.EndsWith("field size not found", table.ValidateSchema([Text("file", "a"), Text("size", "x")]));
        Assert.EndsWith("does not match expected type String", table.ValidateSchema([new("file", SqliteFieldType.Int, 1)]));
        Assert.Null(table.ValidatePrimaryKey(Text("file", "a")));
        // The table does have a field data, so this fails for not being the key rather than for
        // being unknown.
        Assert.EndsWith("index data does not match primary key file", table.ValidatePrimaryKey(Text("data", "a")));
    }

    /// <summary>
    /// Folder and name stay the same within a test, so a second call reopens the same file.
    /// </summary>
    SqliteDatabase Open() => new(_folder.File(""), Schema());

    static SqliteSchema Schema()
    {
        var storage = new SqliteTable("storage", "file", SqliteFieldType.String);
        storage.AddField("data", SqliteFieldType.String);
        return new(Name, storage);
    }

    static SqliteField[] Row(string file, string? data) => [Text("file", file), Text("data", data)];

    static SqliteField Text(string name, string? value) => new(name, SqliteFieldType.String, value);

    /// <summary>
    /// The fields used as keys carry null, so the lookup can't depend on the value that a row
    /// holds.
    /// </summary>
    static IEnumerable<string> Read(SqliteDatabase database) =>
        database.QueryTable(new("storage"))!.rows.Select(row => $"{row.fields[Text("file", null)]}: {row.fields[Text("data", null)]}");
}
