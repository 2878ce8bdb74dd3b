using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton;

/// <summary>Where databases lie, and how they are opened.</summary>
public static partial class SqliteUtilities
{
    const string Extension = ".db";

    public static string GetPathToDatabaseFile(string folder, string name) => Path.Combine(folder, Checked(name) + Extension);

    /// <summary>A connection that gives the file free when it closes, and doesn't wait long for others.</summary>
    internal static SqliteConnection ConnectionTo(string path) =>
        new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());

    /// <summary>Names can't be parameters of a command, so they have to be plain.</summary>
    /// <exception cref="ArgumentException">The name has more than letters, digits and underscores.</exception>
    internal static string Checked(string name) =>
        name != "" && !char.IsAsciiDigit(name[0]) && name.All(unit => char.IsAsciiLetterOrDigit(unit) || unit == '_') ? name
        : throw new ArgumentException($"'{name}' can't be the name of a database, a table or a column.");
}
