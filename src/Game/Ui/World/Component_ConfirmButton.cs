/*
 * Builds a button over a thing on the board and passes the player's tap on to that thing. ShowOver
 * puts collider, painting, listener and popup on one scene object; the popup places it, lets it
 * grow and closes the one open before. A tap comes back through On_GameObject_Tapped, which ends
 * in ConfirmedTap.
 */
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks over a thing whether the player means the tap.</summary>
public sealed class Component_ConfirmButton : Component, IGameObjectInputListener
{
    /// <summary>In pixels, as it is painted.</summary>
    const float Height = 80, Side = 22, Tick = 30, Between = 10, Shade = 8;

    /// <summary>
    /// In board units, unlike the pixels above.
    /// </summary>
    const float Gap = .45f;

    static readonly TextStyle Style = new(Body, White, Green.Edge);

    DrawnObject? _forObject;

    public static void ShowOver(DrawnObject obj)
    {
        string label = LabelFor(obj.Definition.TapBehavior);
        // Must add up to what Paint takes: a label 100 wide gives 100 + 30 + 10 + 2 * (22 + 8) =
        // 200 pixels.
        var size = new Vector2(Style.Measure(label) + Tick + Between + 2 * (Side + Shade), Height) / MarkerRenderer.PixelsPerUnit;
        var made = new SceneObject("WorldUI_Confirmation", Board.InWorldUIRoot);
        made.Add<Collider>(it => it.Size = size);
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (size, (canvas, box) => Paint(canvas, box, label)));
        made.Add<Component_ConfirmButton>(it => it._forObject = obj);
        made.Add<Component_WorldPopup>().Init(obj, incrementY: Gap);
    }

    public void On_GameObject_Tapped()
    {
        // Goes first, since ConfirmedTap may open a popup, which this would close.
        Component_WorldPopup.RemovePopWorldUI();
        var confirmed = _forObject;
        _forObject = null; // it can still be touched while it goes
        if (confirmed) confirmed.ConfirmedTap();
    }

    /// <summary>Says what becomes of the thing, so that nobody gives away something rare by a slip.</summary>
    static string LabelFor(OnTapBehaviorDefinition? behavior) =>
        behavior is { DieOnTap: true, Event_CustomTapFunction: null, CreationCount_Range.Max: > 0 and var gifts }
            ? Terms.Say("UI/TapConfirm/Trade", gifts)
            : Terms.Find("UI/TapConfirm/Open");

    static void Paint(SKCanvas canvas, SKRect box, string label)
    {
        var face = box.Inset(Shade);
        canvas.Candy(face, face.Height / 2, Green);
        // In a box 80 high the face spans 8 to 72 and the words 8 to 64, so both signs centre on
        // 36.
        var words = face with { Left = face.Left + Side + Tick + Between, Right = face.Right - Side, Bottom = face.Bottom - Shade };
        canvas.Sign(Sign.Tick, Boxes.Around(face.Left + Side + Tick / 2, words.MidY, Tick, Tick), Green);
        canvas.Write(label, words, Style);
    }
}
