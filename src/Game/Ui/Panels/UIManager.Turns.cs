namespace Corvalis.Brambleton;

/// <remarks>Whoever has a word for the player at home that can wait takes his turn. One speaks at a time, the most important first, and before and after him there is time to play.
/// What the player has found out by himself meanwhile isn't said any more.</remarks>
public sealed partial class UIManager
{
    /// <summary>A day begins with play, whoever comes home looks around first, and nobody is spoken to while he is just closing what he has read.</summary>
    const float SecondsBetweenWords = 30, SecondsToBegin = 60, SecondsToLookAround = 20, SecondsToGoOn = 3;

    static List<(string Who, int Turn, Func<bool> IsDue, Action Speak)> _speakers = [];

    /// <summary>When somebody has spoken last; null before the player has come home for the first time.</summary>
    static double? _latestWord;

    static double _latestArrival;

    /// <param name="who">Nobody waits twice.</param>
    /// <param name="turn">The lowest comes first.</param>
    /// <param name="isDue">Asked when his turn comes, which may be much later.</param>
    public static void SpeakInTurn(string who, int turn, Func<bool> isDue, Action speak)
    {
        if (!_speakers.Exists(it => it.Who == who)) _speakers.Add((who, turn, isDue, speak));
    }

    /// <summary>Called now and then while the player is at home.</summary>
    internal static void GiveTurn()
    {
        if (_speakers.Count == 0 || !IsTimeForWords) return;
        _speakers.RemoveAll(static it => !it.IsDue());
        if (_speakers.Count == 0) return;
        var next = _speakers.MinBy(static it => it.Turn);
        _speakers.Remove(next);
        CountWord();
        HushArrows();
        ShowByItself(next.Speak);
    }

    /// <summary>Somebody else speaks now.</summary>
    internal static void HushArrows()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        hud.KeepsArrowToLevels = false;
        hud.Headline_DragonsAsleep_WorldMapArrowReminder.HideImmediate();
    }

    static bool IsTimeForWords => !IsBusy && IsResting && HasSeenIt && CountRecent() < MostWindows
        && Clock.Time > _latestArrival + SecondsToLookAround && Clock.Time > _latestWindow + SecondsToGoOn && Clock.Time > _latestWord + SecondsBetweenWords;

    /// <summary>Somebody speaks, or has just finished.</summary>
    internal static void CountWord() => _latestWord = Clock.Time;
}
