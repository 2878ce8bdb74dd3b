using Corvalis.Module.Core;
using Corvalis.Module.Services.AssetBundles;

namespace Corvalis.Brambleton;

/// <remarks>What shows whether everything works.</remarks>
public static partial class ConsoleCommands
{
    public static void TestShop() => UIManager.Instance.OpenUIPanel(UIPanel_TestShop.Path, UILayer.Normal);

    /// <summary>The pictures of all that there is on the island.</summary>
    public static void IslandThings() => UIManager.Instance.OpenUIPanel(UIPanel_Discovery_Test.Path);

    public static void ShowFPS() => FPSCounterMB.Toggle();

    /// <summary>Whoever taps five, six, seven and eight times has a full purse.</summary>
    public static void ListenForKnocks() => OperationHandleTest.Toggle();

    /// <param name="framesPerSecond">0 to be fast again.</param>
    /// <param name="spikeEverySeconds">0 if it shall never stand still.</param>
    public static void SlowDown(float framesPerSecond, float spikeEverySeconds) => LowFramerateSimulator.Simulate(framesPerSecond, spikeEverySeconds);

    /// <summary>Says what stands on the board, and how many of each.</summary>
    public static void CountThings() => EngineLog.Notice(string.Join(", ", DrawnObject.GetAllDrawnObjects()
        .CountBy(static thing => Track.GetDrawnObjDisplayName(thing.Definition)).OrderByDescending(static it => it.Value).Select(static it => $"{it.Value} {it.Key}")));

    /// <summary>Has files brought that didn't come with the game, and says how large they are.</summary>
    /// <param name="names">With commas between them.</param>
    public static void FetchAssets(string names)
    {
        if (!ServiceLocator.Instance.HasService<IAssetBundleService>())
        {
            EngineLog.Notice("No server is named that has any.");
            return;
        }
        ServiceLocator.Instance.GetService<IAssetBundleService>()!.GetAssetsAsync(names.Split(','), null, static (assets, error) =>
            EngineLog.Notice($"{string.Join(", ", assets.Select(static it => $"{it.Key}: {it.Value?.Length ?? 0} bytes"))} {error}".Trim()));
    }

    /// <summary>Whether this machine reads and writes as saved games need it.</summary>
    public static void SelfTest() => Brambleton.SelfTest.Run();
}
