namespace Corvalis.Brambleton;

/// <summary>Hangs over a keyhole, so that nobody overlooks it. A tap tells what fits.</summary>
public sealed class Component_KeyIndicator : Component, IGameObjectInputListener
{
    const string Pending = "ParticleRoot_KeyholePendingMatch";
    const float Size = .62f;

    FogGroupID fogGroupId;
    MarkerRenderer _sign = null!;
    SceneObject? pendingUnlockParticles;

    public static Component_KeyIndicator Create(SceneObject keyhole, float height, FogGroupID fog)
    {
        var made = new SceneObject(PrefabDB.kPrefabName_CloudDungeon_Key, keyhole) { LocalPosition = new(0, height, -2) };
        made.Add<Collider>(static it => it.Size = new(Size));
        return made.Add<Component_KeyIndicator>(it => it.fogGroupId = fog);
    }

    /// <summary>On sleeping land, there is less to be seen of it.</summary>
    public void MakeDead() => _sign.Alpha = .5f;

    public void MakeAlive() => _sign.Alpha = 1;

    public void ShowInfoPopup() => Modal_MysticCloudLock.Show(fogGroupId);

    /// <summary>The key is held over it.</summary>
    public void ValidUnlockPending()
    {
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

    void IGameObjectInputListener.On_GameObject_DoubleTapped() { }

    void IGameObjectInputListener.On_GameObject_Held() { }

    void IGameObjectInputListener.On_GameObject_Released() { }

    void IGameObjectInputListener.On_GameObject_Hovered() { }

    protected override void OnCreated() => _sign = SceneObject.Add<MarkerRenderer>(static it =>
        (it.Size, it.Swing, it.Paint) = (new(Size), .08f, static (canvas, box) => canvas.Picture("1f511", box.Inset(4), shadow: 4)));
}
