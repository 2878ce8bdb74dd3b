using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>Saved games that can't be used make way for others.</remarks>
public sealed partial class QVSyncManagerSQLite
{
    /// <summary>How the names of those begin that are to take their place, as long as nobody knows whether they are whole. Each game fills its own.</summary>
    const string NextName = "next_db";

    /// <summary>How the names of the folders begin in which the old ones are kept.</summary>
    const string KeptFolder = "damaged-";

    /// <summary>Whether there is no town in them that somebody could play. While another game plays with them, there is.</summary>
    public static bool AreDamaged(string folder)
    {
        string path = SqliteUtilities.GetPathToDatabaseFile(folder, DB_NAME);
        if (!File.Exists(path)) return true;
        try
        {
            using var store = new SaveStore(path);
            var texts = store.ReadTexts(ProtectedFiles);
            return !ProtectedFiles.All(file => texts.TryGetValue(file, out var text) && SyncObjectHasData(file, QVSyncObject.ReadFromIntKeyJson(text)));
        }
        catch (SaveStoreException trouble)
        {
            return trouble.Trouble == StoreTrouble.Damaged;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or InvalidCastException)
        {
            return true;
        }
    }

    /// <summary>Puts others in the place of saved games that can't be used. They are filled beside them, and once they are whole, all change places.
    /// The old ones are kept in a folder of their own, and preferences go on.</summary>
    /// <param name="fill">Saves what is to be there. False if that makes no sense.</param>
    /// <exception cref="SaveStoreException">There is no room for them, they aren't whole, or another game was quicker. Nothing was changed.</exception>
    public static void Replace(string folder, Func<bool> fill)
    {
        string path = SqliteUtilities.GetPathToDatabaseFile(folder, DB_NAME), next = SqliteUtilities.GetPathToDatabaseFile(folder, $"{NextName}_{Guid.NewGuid():N}");
        try
        {
            Fill(folder, next, fill);
            if (!AreDamaged(folder)) throw new SaveStoreException(StoreTrouble.InUse, path, new IOException("They are whole by now."));
            ChangePlaces(folder, next, path);
        }
        catch (Exception trouble) when (trouble is UnauthorizedAccessException or IOException and not SaveStoreException { Trouble: StoreTrouble.Damaged or StoreTrouble.InUse })
        {
            throw new SaveStoreException(StoreTrouble.NotWritable, folder, trouble.InnerException ?? trouble);
        }
        finally
        {
            DeleteFile(next);
        }
        var saves = Open(folder, path);
        foreach (string file in ProtectedFiles) saves.GetGameState(file); // whoever has filled them knows what he writes over
    }

    /// <summary>Old ones that were kept.</summary>
    static IEnumerable<string> FindDamaged(string folder) => !Directory.Exists(folder) ? [] : Directory.GetDirectories(folder, KeptFolder + "*")
        .Where(static it => DateForm.Second.Read(Path.GetFileName(it)[KeptFolder.Length..]) is not null).SelectMany(static it => Directory.GetFiles(it, DB_NAME + "*"));

    static void Fill(string folder, string next, Func<bool> fill)
    {
        var preferences = Prefs.Names.ToDictionary(static name => name, static name => Prefs.Find(name)!);
        using (var saves = Open(folder, next))
        {
            foreach (var (name, value) in preferences) Prefs.Set(name, value);
            bool makesSense = fill();
            saves.SavePreferences();
            if (!makesSense) throw new SaveStoreException(StoreTrouble.Damaged, next, new FormatException("It makes no sense."));
            if (!saves.Flush()) throw new IOException(saves._store.Trouble);
        }
        using var store = new SaveStore(next);
        if (store.ReadTexts(store.Files).Count < store.Files.Count) throw new SaveStoreException(StoreTrouble.Damaged, next, new FormatException("A part of it can't be read."));
    }

    /// <summary>If the game ends in the middle of this, the old ones are gone, and the player is asked again.</summary>
    static void ChangePlaces(string folder, string next, string path)
    {
        EngineLog.Notice("Others are whole, and take the place of the saved games.");
        string aside = Directory.CreateDirectory(Path.Combine(folder, $"{KeptFolder}{DateForm.Second.Write(Clock.LocalDate)}")).FullName;
        try
        {
            Move(folder, aside, overwrite: true);
            NewFile.Place(next, path);
        }
        catch
        {
            Move(aside, folder, overwrite: false);
            throw;
        }

        static void Move(string from, string to, bool overwrite)
        {
            foreach (string file in Directory.GetFiles(from, DB_NAME + "*"))
            {
                File.Move(file, Path.Combine(to, Path.GetFileName(file)), overwrite);
                EngineLog.Notice($"{file} is in {to} now.");
            }
        }
    }
}
