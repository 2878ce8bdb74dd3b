namespace Corvalis.Brambleton;

/// <summary>Leads a new player through the first level.</summary>
public sealed partial class GuidePlayManager : Singleton<GuidePlayManager>
{
    [NotBuilt]
    public static int GuideStep => 1000;

    [NotBuilt]
    public static bool IsNoPlay => true;

    [NotBuilt]
    public static void SetStep(int step) { }
}
