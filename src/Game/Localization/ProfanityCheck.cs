namespace Corvalis.Brambleton;

/// <summary>Keeps names clean that others may read.</summary>
public static partial class ProfanityCheck
{
    [NotBuilt]
    public static bool IsProfane(string text) => false;

    [NotBuilt]
    public static void ShowNameNotAllowedModal(string name) { }
}
