namespace Corvalis.Brambleton;

/// <summary>Lends its object another look as long as there is something in it.</summary>
public sealed class Component_DoubleSpring : Component
{
    Sprite _single;
    Sprite? _double;

    /// <summary>The template that has this look.</summary>
    public string Full { get; set; } = "";

    public void Show(bool isDouble)
    {
        if (_double is { } full) SceneObject.Get<DrawnObject>()!.Renderer.Sprite = isDouble ? full : _single;
    }

    protected override void OnStarted()
    {
        _single = SceneObject.Get<DrawnObject>()!.Renderer.Sprite;
        _double = PrefabDB.GetSpriteFromPrefab(Full);
        var taps = SceneObject.Get<TapsLeft_Visualizer>();
        if (!taps)
        {
            EngineLog.Error("otherSpringFriend TapsLeft_Visualizer was not existed. It needs to be. Suiciding now.");
            return;
        }
        taps.SetDoubleFriend(this);
        taps.TapAmountChanged();
    }
}
