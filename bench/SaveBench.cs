/*
 * Times how long saving the camp takes, beside SQLite writing the same rows without the game.
 * SaveCamp lets the game write its database into a temporary folder; CommitBare then reads the
 * rows out of it and commits them to a second one. The level saved is whichever is open, so
 * FrameBench.Run, which opens the full board, has to come first and also supplies the time that
 * Compare needs.
 */
using System.Diagnostics;
using Microsoft.Data.Sqlite;

namespace Corvalis.Brambleton.Bench;

/// <summary>A save of the whole home camp, beside a bare commit of the same bytes.</summary>
static class SaveBench
{
    const int Saves = 30;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("brambleton-");
        try
        {
            // Must come before the bare commit, which reads the database that this leaves behind.
            var (held, saved) = SaveCamp(folder.FullName);
            double bare = CommitBare(Path.Combine(folder.FullName, QVSyncManagerSQLite.DB_NAME + ".db"), Path.Combine(folder.FullName, "bare.db"));
            Row.Print("Camp save, until it is on the disk", saved, bare);
            FrameBench.Compare("Camp save, time that the game stands still", held);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>
    /// Held is the time of the call to SaveCamp alone; Saved runs on by the clock until Flush has
    /// returned. Both are medians over all the saves, so a few slow ones hardly matter.
    /// </summary>
    static (double Held, double Saved) SaveCamp(string folder)
    {
        using var saves = QVSyncManagerSQLite.Open(folder);
        var (held, saved) = (new double[Saves], new double[Saves]);
        for (int i = 0; i < Saves; i++)
        {
            long start = Stopwatch.GetTimestamp();
            held[i] = ThreadTime.Of(static () => QVSaveLoad.SaveCamp(Game.CurrentLevel!));
            saves.Flush();
            saved[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        return (held.Median(), saved.Median());
    }

    static double CommitBare(string saved, string path)
    {
        // Read before the clock starts, so that reading doesn't count as part of a commit.
        var files = ReadAll(saved);
        // Without pooling the file is closed along with the connection; a pooled one would stay
        // open, and on Windows the folder couldn't be deleted.
        using var connection = new SqliteConnection($"Data Source={path};Pooling=False");
        connection.Open();
        // With synchronous = FULL a commit waits for the disk, as a fair partner to a flushed save
        // must. The exclusive lock is kept from one commit to the next.
        Run("PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = TRUNCATE; PRAGMA synchronous = FULL; CREATE TABLE storage (file TEXT PRIMARY KEY, data)");
        var times = new double[Saves];
        for (int i = 0; i < Saves; i++)
        {
            long start = Stopwatch.GetTimestamp();
            using var transaction = connection.BeginTransaction();
            // From the second round on the keys exist already, so REPLACE is needed: a plain
            // INSERT would break the primary key. All rows share one transaction and so one wait
            // for the disk.
            foreach (var (file, data) in files) Run("INSERT OR REPLACE INTO storage VALUES ($file, $data)", ("$file", file), ("$data", data));
            transaction.Commit();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        return times.Median();

        // CreateCommand takes on the connection's open transaction, so the inserts belong to it
        // without being told.
        void Run(string sql, params ReadOnlySpan<(string Name, string Value)> values)
        {
            using var command = connection.CreateCommand();
            command.CommandText = sql;
            foreach (var (name, value) in values) command.Parameters.AddWithValue(name, value);
            command.ExecuteNonQuery();
        }
    }

    static List<(string File, string Data)> ReadAll(string path)
    {
        using var connection = new SqliteConnection($"Data Source={path};Pooling=False;Mode=ReadOnly");
        connection.Open();
        using var command = connection.CreateCommand();
        command.CommandText = "SELECT file, data FROM storage";
        using var reader = command.ExecuteReader();
        var files = new List<(string, string)>();
        while (reader.Read()) files.Add((reader.GetString(0), reader.GetString(1)));
        return files;
    }
}
