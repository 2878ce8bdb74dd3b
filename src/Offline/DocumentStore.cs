namespace Corvalis.Brambleton.Offline;

/// <summary>Keeps the documents of the player's account in a folder, each in a file of its own.</summary>
sealed class DocumentStore(string folder, Identity identity)
{
    const string Empty = "{}";

    bool _isForgotten;

    string Folder => Path.Combine(folder, identity.Account);

    public void Connect() => VantorSdkListener.Post("onFirestoreConnected", $$"""{"id":"{{identity.Account}}"}""");

    public void Read(string name) => Try("onFirestoreReadFail", $"{name}|", () =>
        VantorSdkListener.Post("onFirestoreReadData", $"{name}|{TextOf(name) ?? Empty}"));

    /// <summary>The readers of schedules look for a second name.</summary>
    public void ReadSchedule(string document) =>
        VantorSdkListener.Post("onFirestoreReadData", $"configs|{document}|{Schedules.TextOf(document) ?? Empty}");

    /// <summary>Most documents come again as they were.</summary>
    public void Write(string name, string json) => Try("onFirestoreSetFail", name, () =>
    {
        if (!_isForgotten && TextOf(name) != json) WholeFile.Write(PathOf(name), json);
        VantorSdkListener.Post("onFirestoreSetSuccess", name);
    });

    public void Delete(string name) => Try("onFirestoreDeleteFail", name, () =>
    {
        if (File.Exists(PathOf(name))) File.Delete(PathOf(name));
        VantorSdkListener.Post("onFirestoreDeleteSuccess", name);
    });

    /// <summary>What the game still sends in this run is not kept.</summary>
    public void Forget()
    {
        _isForgotten = true;
        if (Directory.Exists(Folder)) Directory.Delete(Folder, recursive: true);
    }

    /// <summary>A document that can't be reached is no missing one, so the game hears of it.</summary>
    static void Try(string failure, string answer, Action work)
    {
        try
        {
            work();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"{failure}: {e.Message}");
            VantorSdkListener.Post(failure, answer);
        }
    }

    string? TextOf(string name) => File.Exists(PathOf(name)) ? File.ReadAllText(PathOf(name)) : null;

    /// <summary>No name leads out of the folder.</summary>
    string PathOf(string name) => Path.Combine(Folder, Uri.EscapeDataString(name) + ".json");
}
