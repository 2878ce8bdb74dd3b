using System.Globalization;
using System.Text.RegularExpressions;

namespace Corvalis.Brambleton.Offline;

/// <summary>Writes down what the game would tell its makers, where the player can read it. He himself stays unnamed, and may switch it off.</summary>
sealed partial class EventDiary(string path)
{
    const int MostLetters = 400_000, LinesToShow = 200;

    /// <summary>Older versions wrote there.</summary>
    const string EarlierName = "events.log";

    bool _hasBegun, _isForgotten;

    /// <summary>The latest lines, and the latest first.</summary>
    public string Read() => Try("", () => File.Exists(path) ? string.Join('\n', File.ReadLines(path).TakeLast(LinesToShow).Reverse()) : "");

    /// <param name="details">Names and values in turn, with commas between them.</param>
    public void Write(string what, string details)
    {
        if (_isForgotten) return;
        bool isFirst = !_hasBegun;
        _hasBegun = true;
        if (Track.Disabled)
        {
            if (isFirst) Burn(forEver: false); // it may have been open in another program when he switched it off
            return;
        }
        string line = $"{what}: {details}".Replace($"roleId,{OrrinCloud.GetUUid()},", "").Replace(OrrinCloud.GetUUid(), "-").ReplaceLineEndings(" ").Trim(',', ' ', ':').Replace(",", ", ");
        Try(0, () =>
        {
            if (isFirst) TearOutOldPages();
            string end = isFirst && File.Exists(path) && File.ReadAllBytes(path) is [.., not (byte)'\n'] ? "\n" : ""; // of a line that was cut off, or isn't ours
            File.AppendAllText(path, string.Create(CultureInfo.InvariantCulture, $"{end}{Clock.LocalDate:yyyy-MM-dd HH:mm} {line}\n"));
            return 0;
        });
    }

    /// <summary>The player doesn't want any more of it, or nothing at all of himself to stay here.</summary>
    /// <returns>Whether nothing of it is left. It may be open in another program.</returns>
    public bool Burn(bool forEver)
    {
        _isForgotten |= forEver;
        return BurnFile(path) & BurnFile(Path.Combine(Path.GetDirectoryName(path)!, EarlierName));
    }

    static bool BurnFile(string file) => Try(false, () =>
    {
        Pages(file).Delete();
        return true;
    });

    static OwnLines Pages(string file) => new(file, Line().IsMatch);

    /// <summary>The second form is that of older versions.</summary>
    [GeneratedRegex(@"^(\d{4}-\d\d-\d\d \d\d:\d\d [\w-]+(:|$)|(track|setUser|log)\w+ )")]
    private static partial Regex Line();

    void TearOutOldPages()
    {
        if (File.Exists(path) && new FileInfo(path).Length >= MostLetters) Pages(path).Delete(share: .5f);
    }

    static T Try<T>(T otherwise, Func<T> work)
    {
        try
        {
            return work();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            DEBUG.Log($"The diary can't be opened: {e.Message}");
            return otherwise;
        }
    }
}
