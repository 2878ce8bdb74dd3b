namespace Corvalis.Brambleton;

/// <summary>What friends call each other for. The feature that has such wishes brings this along, and the game finds it by itself.</summary>
public abstract class FriendsWish
{
    static FriendsWish[]? s_all;

    /// <summary>Null if there is nothing to help with.</summary>
    public static FriendsWish? Current => (s_all ??= [.. OneOfEach.Of<FriendsWish>()]).FirstOrDefault();

    /// <returns>The template of what is wished for; empty if nobody knows the wish any more.</returns>
    public abstract string ThingOf(string questId);

    /// <summary>One that fits the player, of which a friend still needs some.</summary>
    /// <param name="draw">The same number draws the same wish.</param>
    /// <returns>Null if none fits.</returns>
    public abstract (string QuestId, int NeedCount, int TotalCount)? Draw(uint draw);
}
