using System.Diagnostics.CodeAnalysis;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>Whoever points at a counter for a moment reads what it counts, and what a button without a name is for.</remarks>
public sealed partial class UIPanel_MainPanel
{
    /// <summary>Preference: the flame has said what it counts.</summary>
    const string KnowsPluck = "HUD_PluckSaid";

    readonly UILabel _hint = Text("", Small, White);
    (Widget Counter, string Term)[] _counters;
    Surface _hintGlass;
    Over _hintPlace;
    string _hinted = "";
    Widget? _pointed;
    double _pointedSince;

    /// <summary>Where he has pressed last, until he moves away. What comes to light there, because a window has closed, isn't pointed at.</summary>
    Vector2? _pressed;

    /// <summary>A counter that says by itself what it counts, and until when.</summary>
    Widget? _speaker;
    double _speaksUntil;

    [MemberNotNull(nameof(_counters), nameof(_hintGlass), nameof(_hintPlace))]
    void BuildHints()
    {
        _counters =
        [
            (Bar_Coins, "HUD/AboutPennies"), (Bar_Stone, "HUD/AboutBricks"), (Bar_Premium, "HUD/AboutDew"), (Bar_Energy, "HUD/AboutTea"),
            (GoalContainer.StarTally_Label, "HUD/AboutStars"), (GoalContainer.ElfTally_Label, "HUD/AboutPluck"), (Obj_PointsArea, "HUD/AboutPoints"),
            (plume_profile, "UI/Profile/Title"), (recoverGameDataBtn, "UI/SaveData/Title"), (settingBtn, "ScreenUI/Setting/Title"),
            (LockScreenBtn, "Tut/Body/Tip_ScreenDragLock"),
        ];
        Obj_PointsArea.Tapped = () => LetSpeak(Obj_PointsArea); // they lead nowhere
        _hintGlass = new(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(26, 10, 26, 10), _hint) { IsSolid = false };
        Pin(.5f, .5f, border: 0, widget: _hintPlace = Over(new Backdrop(1, static (_, _) => { }) { IsSolid = false }, 0, 0, _hintGlass));
        _hintPlace.SceneObject.Active = false;
    }

    /// <summary>A newcomer sees the flame for the first time. It says by itself what it counts, before a fog asks for more of it.</summary>
    public void IntroducePluck()
    {
        if (LevelDataManager.GetNumLevelsWon() > 0 || LocalDB.GetFlag(KnowsPluck)) return;
        LocalDB.SetFlag(KnowsPluck, true);
        Turns.Ask(Moment.Free, () => LetSpeak(GoalContainer.ElfTally_Label));
    }

    void LetSpeak(Widget counter)
    {
        const double SecondsToRead = 7;

        (_speaker, _speaksUntil) = (counter, Clock.RealTime + SecondsToRead);
    }

    void ShowHint()
    {
        const double SecondsToRest = .4;

        var pointed = FindPointed(out string term);
        if (pointed != _pointed) (_pointed, _pointedSince) = (pointed, Clock.RealTime);
        bool isShown = pointed && Clock.RealTime >= _pointedSince + SecondsToRest;
        if (!pointed && _speaker && Clock.RealTime < _speaksUntil && Game.IsAtHome)
            (isShown, pointed, term) = (true, _speaker, Array.Find(_counters, it => it.Counter == _speaker).Term);
        if (!isShown) term = "";
        if (term == _hinted) return;
        _hinted = term;
        _hintPlace.SceneObject.Active = isShown;
        if (!isShown) return;
        _hint.Text = Terms.Find(term);
        var place = PlaceOf(pointed!);
        float foot = MathF.Max(PlaceOf(Bar_Energy.Below!).Bottom, InfoldBtn.Unfolded is var buttons && buttons ? PlaceOf(buttons).Bottom : 0); // the tea clock can still be read
        if (ObjectInfoBar.IsAtTop) foot = MathF.Max(foot, PlaceOf(ObjectInfoBar.Place).Bottom);
        _hintGlass.Width = null;
        _hintGlass.Width = _hintGlass.Want(Screen.Width - 2 * Near).X;
        var half = _hintGlass.Want(Screen.Width) / 2 + new Vector2(Near);
        _hintPlace.Shift = new(Math.Clamp(place.MidX, half.X, Screen.Width - half.X), MathF.Max(place.Bottom, foot) + half.Y);
    }

    Widget? FindPointed(out string term)
    {
        const float Nearby = 40;

        term = "";
        if (Input.IsDown) _pressed = Input.Pointer;
        if (_pressed is { } pressed && Vector2.Distance(Input.Pointer, pressed) < Nearby) return null;
        _pressed = null;
        foreach (var (counter, about) in _counters)
        {
            if (!Pointer.IsOver(counter)) continue;
            term = about;
            return counter;
        }
        return null;
    }
}
