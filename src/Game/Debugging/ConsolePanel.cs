/*
 * Draws the developer console and handles its keys, while the owner carries the commands out
 * through the _enter function. Typing goes to Edited, which asks DeveloperConsole for completions;
 * Enter hands the line over and keeps it for recall. Arrow, Tab and Escape keys serve the
 * completions while there are some, and otherwise the history and the closing. _found and _chosen
 * hold the state of the list, _entered and _shownEntry that of the history, and all labels are
 * made once and reused.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What a developer sees of the console: the lines, the one that he types, and below it the commands that it may become.</summary>
sealed class ConsolePanel
{
    const int MostLines = 60;
    const int MostCompletions = 8;
    const float Height = 540;
    const float Seconds = .25f;
    const string Sliding = "Slide";

    readonly SceneObject _owner;
    readonly Func<string, bool> _enter;
    readonly SceneObject _place;
    readonly UILabel[] _lines = [.. Enumerable.Range(0, MostLines).Select(static _ => Text(size: Small, color: White, left: true))];
    readonly UILabel[] _completions = [.. Enumerable.Range(0, MostCompletions).Select(static _ => Text(size: Small, left: true))];
    readonly UIScroll _output;
    readonly UITextField _field = Wide(Field("", Screen.Width));
    readonly Widget _choice;
    readonly List<string> _entered = [];
    string[] _found = [];
    int _chosen;
    int _shownEntry;

    /// <param name="enter">Carries a line out, and tells whether it can be forgotten.</param>
    public ConsolePanel(SceneObject owner, Func<string, bool> enter)
    {
        (_owner, _enter) = (owner, enter);
        (_field.Limit, _field.Changed, _field.Entered) = (1000, Edited, Enter);
        owner.Add<Interface>();
        _output = Wide(Scroll(Wide(Column(4, _lines)), Height - 130));
        for (int i = 0; i < MostCompletions; i++)
        {
            // Each handler needs its own copy; with i itself, all would see its value after the
            // loop. FirstCompletion is read at the tap, so the row stands for what it shows then.
            int index = i;
            _completions[i].Tapped = () => Complete(FirstCompletion + index);
        }
        _choice = new Surface(PaintNight, new(Gap, Near, Gap, Near), Wide(Column(2, _completions))) { Width = 620 };
        var board = new Surface(PaintNight, new(Gap, Near, Gap, Near), Wide(Column(Near, _output, _field))) { Width = Screen.Width * .9f };
        _place = Pin(owner, .5f, 0, Column(Near, board, _choice)).SceneObject;
        _place.Active = false;
        ShowCompletions("");
    }

    public bool IsOpen { get; private set; }

    public void Slide(bool isOpening)
    {
        IsOpen = isOpening;
        _place.Active = true;
        var hidden = new Vector3(0, Screen.Height, 0);
        // Starts above the screen only when no slide is under way; otherwise the console turns
        // round from where it is.
        if (isOpening && !Tween.IsRunning(_owner, Sliding)) _owner.LocalPosition = hidden;
        Tween.Stop(_owner, Sliding);
        // IsOpen is read when the movement ends, so the panel stays active after opening and is
        // switched off only after it has slid out.
        Tween.Move(_owner, Sliding, Seconds, isOpening ? default : hidden).Done = () => _place.Active = IsOpen;
        Pointer.Field = isOpening ? _field : null;
    }

    /// <summary>Shows the last lines, and stays at their end.</summary>
    public void Show(IReadOnlyList<string> lines)
    {
        // With 100 lines it starts at 40 and shows 40 to 99; with 10 it starts at 0 and hides the
        // other 50 labels.
        int first = Math.Max(0, lines.Count - MostLines);
        for (int i = 0; i < MostLines; i++)
        {
            _lines[i].SceneObject.Active = first + i < lines.Count;
            if (first + i < lines.Count) _lines[i].Text = lines[first + i];
        }
        _output.GlideTo(1, 0);
    }

    /// <summary>The keys that the field itself doesn't know.</summary>
    public void Update()
    {
        foreach (var key in Input.Keys)
            switch (key)
            {
                // The cases with completions have to stand before the plain ones, or the arrows
                // and Escape would never reach the list.
                case Key.Up or Key.Down when _found.Length > 0:
                    Choose(_chosen + (key == Key.Up ? -1 : 1));
                    break;
                case Key.Up or Key.Down:
                    Recall(_shownEntry + (key == Key.Up ? -1 : 1));
                    break;
                case Key.Tab when _found.Length > 0:
                    Complete(_chosen);
                    break;
                case Key.Escape when _found.Length > 0:
                    ShowCompletions("");
                    break;
                case Key.Escape:
                    Slide(isOpening: false);
                    break;
            }
    }

    void Enter()
    {
        string line = _field.Text;
        ShowCompletions("");
        // A line that _enter doesn't let go stays in the field to be corrected, and isn't added to
        // the history.
        if (line == "" || !_enter(line)) return;
        _entered.Add(line);
        Recall(_entered.Count);
    }

    /// <summary>The letter that opens the console never stays in its line.</summary>
    void Edited(string text)
    {
        if (text.Trim('`') is var clean && clean != text) _field.Text = clean;
        // Typing leaves the history, so the next Up brings the latest line again.
        _shownEntry = _entered.Count;
        ShowCompletions(clean);
    }

    void Recall(int entry)
    {
        // One step past the last entry is allowed and means an empty field. After 3 lines, 3 is
        // empty, Up shows entry 2, and further steps stop at 0.
        _shownEntry = Math.Clamp(entry, 0, _entered.Count);
        _field.Text = _shownEntry < _entered.Count ? _entered[_shownEntry] : "";
    }

    void ShowCompletions(string start)
    {
        _found = start == "" ? [] : [.. DeveloperConsole.Complete(start)];
        _choice.SceneObject.Active = _found.Length > 0;
        Choose(0);
    }

    void Choose(int index)
    {
        // The inner Max keeps the upper bound at 0 for an empty list; with -1, Clamp would throw.
        _chosen = Math.Clamp(index, 0, Math.Max(0, _found.Length - 1));
        // With 8 rows and entry 9 chosen, the first is 9 - 8 + 1 = 2, so entries 2 to 9 are seen
        // and the chosen one is at the bottom.
        int first = FirstCompletion;
        for (int i = 0; i < MostCompletions; i++)
        {
            bool isThere = first + i < _found.Length;
            _completions[i].SceneObject.Active = isThere;
            if (!isThere) continue;
            _completions[i].Text = _found[first + i];
            _completions[i].Style = new(Small, first + i == _chosen ? Green.Light : White, IsLeft: true);
        }
    }

    /// <summary>The list moves on when the chosen one would leave it.</summary>
    int FirstCompletion => Math.Max(0, _chosen - MostCompletions + 1);

    void Complete(int index)
    {
        // The space lets arguments follow at once. The index must lie within _found, which holds
        // for Tab and for visible rows.
        _field.Text = $"{_found[index]} ";
        // Gives the keys back to the field, so that typing can go on after a tap on the list.
        Pointer.Field = _field;
        ShowCompletions("");
    }

    static void PaintNight(SKCanvas canvas, SKRect place) => canvas.Box(place, 24, Night.WithAlpha(235));
}
