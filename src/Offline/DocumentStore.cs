namespace Corvalis.Brambleton.Offline;

/// <summary>Keeps the documents of the player's account in a folder, each in a file of its own.</summary>
sealed class DocumentStore(string folder, Identity identity)
{
    const string Empty = "{}";

    string Folder => Path.Combine(folder, identity.Account);

    public void Connect() => VantorSdkListener.Post("onFirestoreConnected", $$"""{"id":"{{identity.Account}}"}""");

    public void Read(string name) => VantorSdkListener.Post("onFirestoreReadData", $"{name}|{TextOf(name) ?? Empty}");

    /// <summary>The readers of schedules look for a second name.</summary>
    public void ReadSchedule(string document) =>
        VantorSdkListener.Post("onFirestoreReadData", $"configs|{document}|{Schedules.TextOf(document) ?? Empty}");

    /// <summary>Most documents come again as they were.</summary>
    public void Write(string name, string json)
    {
        try
        {
            if (TextOf(name) != json) WholeFile.Write(PathOf(name), json);
            VantorSdkListener.Post("onFirestoreSetSuccess", name);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"The copy of {name} could not be written: {e.Message}");
            VantorSdkListener.Post("onFirestoreSetFail", name);
        }
    }

    public void Delete(string name)
    {
        if (File.Exists(PathOf(name))) File.Delete(PathOf(name));
        VantorSdkListener.Post("onFirestoreDeleteSuccess", name);
    }

    public void Clear()
    {
        if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
    }

    string? TextOf(string name) => File.Exists(PathOf(name)) ? File.ReadAllText(PathOf(name)) : null;

    /// <summary>No name leads out of the folder.</summary>
    string PathOf(string name) => Path.Combine(Folder, Uri.EscapeDataString(name) + ".json");
}
