/*
 * Offers a social reset that returns at once and changes nothing.
 */
namespace Corvalis.Brambleton;

/// <summary>The player's friends.</summary>
public static partial class FirestoreSocialDataManager
{
    [NotBuilt]
    public static void ResetSocial() { }
}
