namespace Corvalis.Brambleton;

/// <summary>The money of an event that is on.</summary>
sealed class LiveEventWords : RewardWord
{
    protected override bool Give(string word, int count, Vector2 place)
    {
        if (!word.Equals("EventToken", StringComparison.OrdinalIgnoreCase)) return false;
        QVEventManager.RecieveEventCurrency(count, place);
        return true;
    }
}
