namespace Corvalis.Brambleton;

/// <summary>Each of its kind gets one of several pictures when it is made.</summary>
public sealed class Component_RandomizedSprite : Component
{
    /// <summary>The names of their templates, with commas between them.</summary>
    public string Sprites { get; set; } = "";

    protected override void OnStarted()
    {
        var pictures = Sprites.Split(',').Select(ObjectTemplates.PictureOf).OfType<Sprite>().ToArray();
        if (pictures.Length > 0) SceneObject.Get<Picture>()!.Sprite = Globals.RandomElement(pictures);
    }
}
