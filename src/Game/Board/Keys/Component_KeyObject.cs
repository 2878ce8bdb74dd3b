namespace Corvalis.Brambleton;

/// <summary>The silhouette of a key on its keyhole. It glimmers as soon as a key that fits is in the player's hand, and glows while that is held over it.</summary>
public sealed class Component_KeyObject : Component
{
    static readonly Look Dark = new(new(0, 0, 0, .2f), new(0, 0, 0, .12f), new(0, 0, 0, .32f));

    /// <summary>So far over it hangs its sign, in units.</summary>
    const float Above = .4f;

    Picture _picture = null!;

    bool _isPending, _isCalling;
    float _restingAlpha;

    public Component_KeyIndicator KeyIndicator { get; private set; } = null!;

    public static Component_KeyObject? Create(string keyPrefab, Vector2 place, SceneObject parent, FogGroupID fog)
    {
        if (PrefabDB.GetSpriteFromPrefab(keyPrefab) is not { } sprite) return null;
        var silhouette = new SceneObject(keyPrefab, parent) { Position = new(place, place.Y) };
        var picture = silhouette.Add<Picture>(it => (it.Sprite, it.Look) = (sprite, Dark));
        var key = silhouette.Add<Component_KeyObject>(it => it._picture = picture);
        key.KeyIndicator = Component_KeyIndicator.Create(silhouette, Above - sprite.Box.Top, fog, sprite);
        key.MakeAlive();
        return key;
    }

    /// <summary>On sleeping land there is less of it to be seen.</summary>
    public void MakeDead()
    {
        _picture.Alpha = _restingAlpha = .3f;
        KeyIndicator.MakeDead();
    }

    public void MakeAlive()
    {
        _picture.Alpha = _restingAlpha = .5f;
        KeyIndicator.MakeAlive();
    }

    public void ValidUnlockPending()
    {
        (_isPending, _picture.Look) = (true, Look.Light);
        KeyIndicator.ValidUnlockPending();
    }

    public void ValidUnlockPending_Ended()
    {
        (_isPending, _picture.Look) = (false, Dark);
        KeyIndicator.ValidUnlockPending_Ended();
    }

    /// <summary>Whoever has picked up the right thing sees at once where it belongs.</summary>
    protected override void OnUpdate()
    {
        const float Quickness = 6;
        bool calls = !_isPending && MasterObjectMover.Exists && MasterObjectMover.Instance.IsHolding(SceneObject.Name);
        if (calls) _picture.Alpha = .65f + (.35f * MathF.Sin((float)Clock.Time * Quickness));
        if (calls == _isCalling) return;
        _isCalling = calls;
        if (!_isPending) _picture.Look = calls ? Look.Light : Dark;
        if (!calls) _picture.Alpha = _restingAlpha;
    }
}
