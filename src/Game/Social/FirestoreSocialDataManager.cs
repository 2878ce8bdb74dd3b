namespace Corvalis.Brambleton;

/// <summary>The player's friends.</summary>
public static partial class FirestoreSocialDataManager
{
    [NotBuilt]
    public static void ResetSocial() { }

    /// <summary>Asks for all that the player's friends have sent.</summary>
    /// <param name="isMask">Whether nothing can be touched until the answer is there.</param>
    [NotBuilt]
    public static void RequestSocialInit(bool isMask, Action<bool>? callback) => callback?.Invoke(false);
}
