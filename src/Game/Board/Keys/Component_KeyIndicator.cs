/*
 * Builds the sign over a keyhole and answers taps on it. Create nests a scene object under the
 * keyhole, with a collider and a child that shows the wanted sprite; OnCreated adds the painted
 * bubble that MakeDead and MakeAlive fade. A tap passes the fog's id on to the popup, and the two
 * pending methods start and end one particle effect.
 */
namespace Corvalis.Brambleton;

/// <summary>Hangs over a keyhole, and shows what fits as if the keyhole thought of it. A tap tells it in words.</summary>
public sealed class Component_KeyIndicator : Component, IGameObjectInputListener
{
    const string Pending = "ParticleRoot_KeyholePendingMatch";
    const float Size = 1.3f, WantedSize = .74f;

    FogGroupID fogGroupId;
    MarkerRenderer _sign = null!;
    SceneObject? pendingUnlockParticles;

    public static Component_KeyIndicator Create(SceneObject keyhole, float height, FogGroupID fog, Sprite wanted)
    {
        // Half the size on top of height puts the sign's lower edge at height: for 1, the middle
        // lies at 1.65.
        var made = new SceneObject(PrefabDB.kPrefabName_CloudDungeon_Key, keyhole) { LocalPosition = new(0, height + Size / 2, -2) };
        made.Add<Collider>(static it => it.Size = new(Size));
        // The longer side becomes .74 and the other keeps its proportion: a 2 by 1 sprite gets a
        // scale of .37 and measures .74 by .37.
        float scale = WantedSize / MathF.Max(wanted.Box.Width, wanted.Box.Height);
        var thing = new SceneObject("Wanted", made) { LocalPosition = new(-wanted.Box.MidX * scale, wanted.Box.MidY * scale + .1f, -.1f), Scale = new(scale) };
        thing.Add<Picture>(it => (it.Sprite, it.Layer) = (wanted, BoardLayer.Texts));
        return made.Add<Component_KeyIndicator>(it => it.fogGroupId = fog);
    }

    /// <summary>On sleeping land, there is less to be seen of it.</summary>
    public void MakeDead() => _sign.Alpha = .5f;

    public void MakeAlive() => _sign.Alpha = 1;

    public void ShowInfoPopup() => Modal_MysticCloudLock.Show(fogGroupId);

    /// <summary>The key is held over it.</summary>
    public void ValidUnlockPending()
    {
        // Repeated calls must not stack effects; if creation gave nothing, the next call tries
        // again.
        if (pendingUnlockParticles) return;
        pendingUnlockParticles = Globals.CreateFromPrefab(Pending);
        if (pendingUnlockParticles) (pendingUnlockParticles.Parent, pendingUnlockParticles.LocalPosition) = (SceneObject, default);
    }

    public void ValidUnlockPending_Ended()
    {
        if (pendingUnlockParticles) pendingUnlockParticles.Destroy();
        pendingUnlockParticles = null;
    }

    void IGameObjectInputListener.On_GameObject_Tapped() => ShowInfoPopup();

    protected override void OnCreated() => _sign = SceneObject.Add<MarkerRenderer>(static it =>
        (it.Size, it.Paint) = (new(Size), PaintThought));

    static void PaintThought(SKCanvas canvas, SKRect box)
    {
        var face = SKRect.Create(box.Left + 14, box.Top + 6, box.Width - 28, box.Height - 36);
        // Painted before the face, which covers its top 4 units; the tip ends 22 below the face.
        canvas.Polygon(Tokens.Yellow.Edge, new(box.MidX - 16, face.Bottom - 4), new(box.MidX + 16, face.Bottom - 4), new(box.MidX, box.Bottom - 8));
        canvas.Candy(face, 30, Tokens.Paper);
        canvas.Picture("1f511", SKRect.Create(face.Right - 30, face.Bottom - 34, 42, 42), shadow: 3);
    }
}
