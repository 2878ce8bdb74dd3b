namespace Corvalis.Brambleton;

/// <summary>Somebody in a list of players.</summary>
/// <param name="Avatar">The name of his picture.</param>
/// <param name="Gender">0 if he doesn't say, 1 for a man, 2 for a woman.</param>
/// <param name="AddTime">When they became friends, or were asked to.</param>
/// <param name="Likes">How many like his garden.</param>
/// <param name="OnlineTime">When he was last seen, in seconds since 1970; 0 if nobody knows.</param>
public sealed record FriendData(string UID, string Name, string Avatar, int Gender, int Power, int Star, long AddTime = 0, int Likes = 0, long OnlineTime = 0);
