namespace Corvalis.Brambleton;

/// <summary>Panels that a feature adds to the gallery, with samples in them. It brings this along in its own folder, and the game finds it by itself.</summary>
abstract class FeatureGallery
{
    /// <summary>The panels before it have to go first.</summary>
    const float SecondsUntilShown = .4f;

    public static IEnumerable<(string Name, Action Open)> AllSamples => OneOfEach.Of<FeatureGallery>().SelectMany(static gallery => gallery.Samples);

    protected abstract IEnumerable<(string Name, Action Open)> Samples { get; }

    protected static (string Name, Action Open) Panel(string name, string path) => Panel<PopupUIBase>(name, path, static _ => { });

    /// <param name="turn">Brings it into another of its states.</param>
    protected static (string Name, Action Open) Panel<T>(string name, string path, Action<T> turn) where T : PopupUIBase => (name, () =>
    {
        var panel = UIPoolManager.Instance.Spawn(path, UIManager.GetUIParent(UILayer.Popup), notActiveNow: true)!.Get<T>()!;
        panel.SetUIInfo(path);
        panel.uiCycleType = UICycleType.Destory;
        UIManager.Instance.OpenUIPanel(panel, ShowUIType.AddFirst, hideOpenUI: true);
        DelayInvoke.DelayDo(() => turn(panel), SecondsUntilShown, ignoreTimeScale: true);
    });
}
