namespace Corvalis.Brambleton.Offline;

/// <summary>Writes down, for developers, what the game reports of its player. He himself stays unnamed.</summary>
sealed class EventDiary(string path)
{
    bool _hasBegun;

    public void Write(string method, object?[] arguments)
    {
        if (!DEBUG.IsDevelopmentBuild) return;
        string line = $"{method} {string.Join(' ', arguments)}\n".Replace(OrrinCloud.GetUUid(), "-");
        try
        {
            if (_hasBegun) File.AppendAllText(path, line);
            else File.WriteAllText(path, line);
            _hasBegun = true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DEBUG.Log($"No event can be written down: {e.Message}");
        }
    }
}
