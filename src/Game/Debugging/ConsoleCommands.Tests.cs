namespace Corvalis.Brambleton;

/// <remarks>What shows whether everything works.</remarks>
public static partial class ConsoleCommands
{
    public static void TestShop() => UIManager.Instance.OpenUIPanel(UIPanel_TestShop.Path, UILayer.Normal);

    /// <summary>The pictures of all that there is on the island.</summary>
    public static void IslandThings() => UIManager.Instance.OpenUIPanel(UIPanel_Discovery_Test.Path);

    public static void ShowFPS() => FPSCounterMB.Toggle();

    /// <param name="framesPerSecond">0 to be fast again.</param>
    /// <param name="spikeEverySeconds">0 if it shall never stand still.</param>
    public static void SlowDown(float framesPerSecond, float spikeEverySeconds) => LowFramerateSimulator.Simulate(framesPerSecond, spikeEverySeconds);

    /// <summary>Whether this machine reads and writes as saved games need it.</summary>
    public static void SelfTest() => Brambleton.SelfTest.Run();
}
