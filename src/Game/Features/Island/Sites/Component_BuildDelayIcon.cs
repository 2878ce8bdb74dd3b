using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A hammer over what is ready to be built. While all craftsmen are busy, it may show who else could help. A tap on it is one on the site.</summary>
public sealed class Component_BuildDelayIcon : Component, IGameObjectInputListener
{
    const string Hammer = "1f528", Helper = "1f477";
    const float Width = .8f, Lift = .15f;

    string _picture = "";
    Workplace _place = null!;

    /// <summary>All craftsmen are busy, but somebody else could come.</summary>
    public bool ShowsHelper => _picture == Helper;

    public static void Show(Workplace place, bool isShown)
    {
        var sign = place.m_root.Find(nameof(Component_BuildDelayIcon));
        if (!isShown)
        {
            if (sign) sign.Destroy();
            return;
        }
        string picture = UIHelper.IsCanUseBoostWR ? Helper : Hammer;
        if (sign && sign.Get<Component_BuildDelayIcon>()!._picture == picture) return;
        if (sign) sign.Destroy();
        var made = new SceneObject(nameof(Component_BuildDelayIcon), place.m_root) { LocalPosition = new(0, place.TopOverRoot + Lift, -.1f) };
        made.Add<Collider>(static it => it.Size = new(Width));
        made.Add<MarkerRenderer>(it => (it.Size, it.Swing, it.Paint) = (new(Width), .08f, (canvas, box) => Paint(canvas, box, picture)));
        made.Add<Component_BuildDelayIcon>(it => (it._picture, it._place) = (picture, place));
    }

    public void On_GameObject_Tapped()
    {
        if (_place && MasterObjectMover.CanBeSelectObject(_place)) _place.Tapped();
    }

    static void Paint(SKCanvas canvas, SKRect box, string picture)
    {
        var face = box.Inset(8);
        canvas.Candy(face, face.Width / 2, Red);
        canvas.Picture(picture, face.Inset(10), 3);
    }
}
