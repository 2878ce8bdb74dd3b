namespace Corvalis.Brambleton;

/// <summary>Asks over a thing whether the player means the tap.</summary>
public sealed class Component_ConfirmButton : Component, IGameObjectInputListener
{
    const float Width = .8f;
    const float Gap = .45f;

    DrawnObject? _forObject;

    public static void ShowOver(DrawnObject obj)
    {
        var made = new SceneObject("WorldUI_Confirmation", Board.InWorldUIRoot);
        made.Add<Collider>(it => it.Size = new(Width));
        made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (new(Width), Paint));
        made.Add<Component_ConfirmButton>(it => it._forObject = obj);
        made.Add<Component_WorldPopup>().Init(obj, incrementY: Gap);
    }

    public void On_GameObject_Tapped()
    {
        Component_WorldPopup.RemovePopWorldUI();
        var confirmed = _forObject;
        _forObject = null; // it can still be touched while it goes
        if (confirmed) confirmed.ConfirmedTap();
    }

    static void Paint(SKCanvas canvas, SKRect box)
    {
        var face = box.Inset(8);
        canvas.Candy(face, face.Width / 2, Tokens.Green);
        canvas.Sign(Sign.Tick, face.Inset(face.Width * .3f), Tokens.Green);
    }
}
