/*
 * Announces a new control with a picture, a title and words, then sends a copy of the picture to
 * it. ShowTutorIcon fills the panel, hides the control and after showTime calls Fly, which closes
 * the panel and moves the copy. Target is static and is set from the call until a second after
 * arrival.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Announces something new. Its picture then flies to where it will be found.</summary>
[Panel(Path)]
public sealed class UIPanelSysUnlockedTip : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_FunctionOpen";

    const float Size = 210, SecondsToFindIt = 1;

    /// <summary>The control to which a picture is on its way, or has just come.</summary>
    public static Widget? Target { get; private set; }

    readonly UIIcon _icon = Icon("1f31f", Size, 8);
    readonly Component_Plume_DrawnObjectIcon _thing = new(Size);
    readonly UILabel tipTxt = Label("", Lead, White, Night), _words = Label("", Body, White, Night);

    public UIPanelSysUnlockedTip()
    {
        Pin(mainContainer, .5f, .45f, new UIFeast());
        Pin(mainContainer, .5f, .45f, Column(Far, _icon, _thing, tipTxt, _words));
    }

    /// <summary>Shows the control's own picture, unless another is named, and brings it to the control.</summary>
    /// <param name="done">Called when it has arrived there.</param>
    public void ShowTutorIcon(Widget target, float showTime, float flyTime, string tipLocKey, string words, string iconName, Action done)
    {
        Sounds.Play("Lootball_Reward_SceneGet");
        // Of the two pictures in the column only one is active: _thing for a name that has a match
        // definition, _icon for the others.
        bool isThing = MatchObjectDefinition.Definitions.ContainsKey(iconName);
        (_icon.SceneObject.Active, _thing.SceneObject.Active) = (!isThing, isThing);
        _icon.Alpha = _thing.Alpha = 1; // the last one has flown off
        // Without a name a UIHudButton lends its picture; for another widget the icon keeps what
        // it showed last.
        if (isThing) _thing.Show(iconName);
        else _icon.Picture = iconName != "" ? iconName : target is UIHudButton button ? button.Picture : _icon.Picture;
        tipTxt.Text = Terms.Say("UI/FunctionUnlock/Title", Terms.Find(tipLocKey));
        (_words.Text, _words.SceneObject.Active) = (Terms.Find(words), words != "");
        Target = target;
        target.SceneObject.Active = true;
        UIShelf.Bring(target);
        // Active but transparent, so that Fly can aim at its place and size. Only the end of the
        // flight makes it visible again.
        target.Alpha = 0;
        DelayInvoke.DelayDo(() => Fly(target, flyTime, isThing ? iconName : "", done), showTime);
    }

    /// <summary>Until it has arrived, nothing else can be touched.</summary>
    void Fly(Widget target, float seconds, string thing, Action done)
    {
        var layer = UI_TutorManager.Instance.UI_TutorLayer_;
        layer.AwaitTap(static () => { });
        // The copy hangs on the tutorial manager's object and not on this panel, which closes
        // while the copy is still under way.
        var flying = Pin(UI_TutorManager.Instance.SceneObject, .5f, .5f, thing != "" ? PictureOf(thing) : Icon(_icon.Picture, Size, 8)).SceneObject;
        Widget shown = thing != "" ? _thing : _icon;
        // Both are measured from the middle of the screen, and Y is turned round for the local
        // position: (300, 200) becomes (300, -200).
        var (start, end) = (shown.PlaceOnScreen - Screen.Middle, target.PlaceOnScreen - Screen.Middle);
        flying.LocalPosition = new(start.X, -start.Y, 0);
        shown.Alpha = 0;
        UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
        // A control 105 high gives a scale of 105 / 210 = .5. Time and ease match the move, so
        // both end together.
        Tween.Scale(flying, "Shrink", seconds, new(target.Size.Y / Size), Ease.InQuad);
        Tween.Move(flying, "Fly", seconds, new(end.X, -end.Y, 0), Ease.InQuad).Done = () =>
        {
            flying.Destroy();
            layer.Hide();
            target.Alpha = 1;
            DelayInvoke.DelayDo(() =>
            {
                // Another call may have set a new Target within this second, and that one must
                // stay.
                if (Target == target) Target = null;
            }, SecondsToFindIt);
            Sounds.Play("Lootball_Reward_UIget");
            done();
        };
    }

    static Component_Plume_DrawnObjectIcon PictureOf(string thing)
    {
        var picture = new Component_Plume_DrawnObjectIcon(Size);
        picture.Show(thing);
        return picture;
    }
}
