using System.Reflection;
using Corvalis.Brambleton.Offline;

namespace Corvalis.Brambleton.Tests;

public sealed class ReadableTests : IDisposable
{
    readonly TemporaryFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    public static TheoryData<string> Languages => [.. LanguageManager.LocalizedLanguageNameToCode.Select(static language => language.Code)];

    /// <summary>Whatever can be opened at home, in the smallest window: no word is cut, none lies beyond the edge, and each letter is in a font.</summary>
    [Theory]
    [MemberData(nameof(Languages))]
    public void EveryPanelCanBeReadInTheSmallestWindow(string language)
    {
        using var run = new GameRun(_folder.Path, now: new(2026, 5, 4, 9, 0, 0), world: () => OfflineWorld.Open(_folder.Path, static _ => { }));
        LanguageManager.CurrentLangaugeCode = language;
        run.Enter();
        Screen.Fit(new(640, 600));
        List<string> unreadable = [];
        int seen = 0;
        foreach (var (name, open) in (IEnumerable<(string, Action)>)[.. PanelGallery.Samples(), .. Panels()])
        {
            UIManager.Instance.CloseAllUI();
            run.Step(2);
            open();
            run.Step(30);
            if (UIManager.HasUI) seen++;
            unreadable.AddRange(Interface.FindUnreadable().Select(words => $"{name}: {words}"));
        }
        run.TakeErrors(); // some want to be told what to show
        Assert.InRange(seen, 200, int.MaxValue);
        Assert.Empty(unreadable);
    }

    static IEnumerable<(string Name, Action Open)> Panels() =>
        from type in typeof(PopupUIBase).Assembly.GetTypes()
        from panel in type.GetCustomAttributes<PanelAttribute>()
        select (type.Name, (Action)(() => Open(panel.Path)));

    static void Open(string path)
    {
        try
        {
            UIManager.Show(path);
        }
        catch (InvalidCastException)
        {
            // It can't be opened without being told what to show. The gallery does so.
        }
    }
}
