namespace Corvalis.Brambleton;

/// <summary>A window that opens like a book, from the middle, and shuts again. Light comes out of it.</summary>
public abstract class PassBook : PopupUIBase
{
    const float SecondsToOpen = .4f, SecondsToShut = .25f;

    protected PassBook() => startScale = new(.001f, 1);

    /// <summary>What shines once it is open.</summary>
    protected abstract IEnumerable<Widget> Pictures { get; }

    public override void InitPanel()
    {
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        SetTweenTime(SecondsToOpen, SecondsToShut);
    }

    public override void OnShowEnd()
    {
        Sounds.Play("BpBook_LightBurst");
        foreach (var picture in Pictures) UIEffect.Play("ParticleRoot_StarSlam", picture.SceneObject);
    }
}
