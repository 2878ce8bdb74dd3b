namespace Corvalis.Brambleton;

/// <summary>Saves a thing from a tap that would use it up: the next one is the answer. Each is asked about by itself: a yes to one candle costs no other.</summary>
static class SecondTap
{
    const float SecondsToAnswer = 10;

    static DrawnObject? _asked;
    static double _answerableUntil;

    /// <param name="words">The term that tells why he may want to keep it.</param>
    /// <returns>Whether the player still has to answer.</returns>
    public static bool IsMissing(DrawnObject thing, string words)
    {
        if (thing == _asked && Clock.RealTime < _answerableUntil)
        {
            _asked = null;
            return false;
        }
        (_asked, _answerableUntil) = (thing, Clock.RealTime + SecondsToAnswer);
        Toast.ShowTip(words, type: TextTypeID.LocKey, holds: () => thing == _asked && !thing.IsDying);
        return true;
    }
}
