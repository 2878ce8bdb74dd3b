namespace Corvalis.Brambleton;

/// <summary>Knows the cameras of the interface, and takes the reports of the other rooms.</summary>
public sealed partial class GuiManager : Singleton<GuiManager>
{
    /// <summary>Players see nothing of it; tests take it for an error.</summary>
    public static void ErrorMessage(string message) => EngineLog.Error(message);
}
