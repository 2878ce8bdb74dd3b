namespace Corvalis.Brambleton;

/// <summary>Takes commands from developers and play scripts, and shows their answers among the lines of the log. Players never have one.</summary>
public sealed partial class DeveloperConsole : Singleton<DeveloperConsole>
{
    const int MostLines = 300;

    readonly List<string> consoleOutput = [];
    ConsolePanel? _panel;
    List<string>? _answer;
    bool _hasNewLines;

    /// <summary>Somebody without a keyboard asks for the console, or wants it gone.</summary>
    public static bool ShowConsoleButtonPressed { get; set; }

    /// <summary>Whether all keys are for the console.</summary>
    public static bool IsOpen => Exists && Instance._panel is { IsOpen: true };

    /// <summary>It lies above everything else, and outlives all scenes.</summary>
    public static void Build() => new SceneObject("DeveloperConsole") { Keep = true, Depth = int.MaxValue }.Add<DeveloperConsole>();

    public static void Close()
    {
        if (IsOpen) Instance.Toggle();
    }

    public void PrintToConsole(string text)
    {
        lock (consoleOutput) // others write to the log, too
        {
            _answer?.Add(text);
            consoleOutput.AddRange(text.Split('\n'));
            if (consoleOutput.Count > MostLines) consoleOutput.RemoveRange(0, consoleOutput.Count - MostLines);
            _hasNewLines = true;
        }
    }

    protected override void OnEnabled() => EngineLog.Written += CopyLogOutput;

    protected override void OnDisabled() => EngineLog.Written -= CopyLogOutput;

    protected override void OnUpdate()
    {
        if (ShowConsoleButtonPressed || Input.Keys.Contains(Key.Backquote)) Toggle();
        if (_panel is not { IsOpen: true }) return;
        _panel.Update();
        if (_hasNewLines) ShowOutput(_panel);
    }

    void CopyLogOutput(LogLine line) => PrintToConsole($"Log Output: {line.Text}");

    void Toggle()
    {
        ShowConsoleButtonPressed = false;
        _panel ??= new(SceneObject, Enter);
        _panel.Slide(!_panel.IsOpen);
    }

    void ShowOutput(ConsolePanel panel)
    {
        lock (consoleOutput)
        {
            panel.Show(consoleOutput);
            _hasNewLines = false;
        }
    }
}
