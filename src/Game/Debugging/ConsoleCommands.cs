namespace Corvalis.Brambleton;

/// <summary>The commands of the developer console: each public method is one, and takes what is typed after its name.</summary>
public static partial class ConsoleCommands
{
    /// <summary>Each place with a challenge shows that in place of its level.</summary>
    public static bool TEST_CHALLENGES_MODE_ENABLED;

    /// <summary>Whatever may come out double does.</summary>
    public static bool TEST_ALWAYS_PROGRESSION_DUPE;

    public static void ToggleMatching() => DEBUG.DisableMatching = !DEBUG.DisableMatching;

    public static void ShakeCamera(float amount, float seconds) => OrrinTween.ShakeCamera(amount, seconds);

    public static void ToggleCameraDebug() => DEBUG.CameraDebugStateEnabled = DEBUG.CameraDebugCoordsEnabled = !DEBUG.CameraDebugCoordsEnabled;

    public static void WorldMapFreePan() => DEBUG.CameraBoundsUnlocked = !DEBUG.CameraBoundsUnlocked;

    public static void ToggleLevelUnlocks() => DEBUG.UnlockAllLevels = !DEBUG.UnlockAllLevels;

    public static void ToggleUI() => GuiManager.UIRoot.Active = !GuiManager.UIRoot.Active;

    /// <summary>Opens one of the panels of the gallery, wherever the player is, or any other by the end of its path.</summary>
    public static void OpenPanel(string name)
    {
        var samples = PanelGallery.Samples().ToDictionary(static sample => sample.Name, static sample => sample.Open);
        if (samples.TryGetValue(name, out var open)) open();
        else if (PanelTemplates.FindPath(name) is { } path) UIManager.Instance.OpenUIPanel(path);
        else throw new FormatException($"There is no panel {name}. In the gallery are {string.Join(", ", samples.Keys)}.");
    }

    public static void Speak(string language) => LanguageManager.CurrentLangaugeCode = language;

    /// <summary>Backwards it can't go.</summary>
    public static void TimeScale(float scale) => Clock.Scale = Math.Max(0, scale);

    /// <summary>The clock goes on by itself afterwards; in a window, the computer's takes over.</summary>
    public static void PassHours(int hours) => Clock.Step(TimeSpan.FromHours(hours).TotalSeconds);

    /// <summary>An open console would take the key for itself.</summary>
    public static void SimulateAndroidBackButtonPress()
    {
        DeveloperConsole.Close();
        Input.Strike(Key.Escape);
    }

    public static void ToggleChallengesTestMode() => TEST_CHALLENGES_MODE_ENABLED = !TEST_CHALLENGES_MODE_ENABLED;

    public static void ToggleAlwaysProgressionDupe() => TEST_ALWAYS_PROGRESSION_DUPE = !TEST_ALWAYS_PROGRESSION_DUPE;
}
