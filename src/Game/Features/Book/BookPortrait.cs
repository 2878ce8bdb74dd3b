using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The left page of every book: one thing, as large as it deserves, its name, and what is said about it. Whoever is touched wakes up.</summary>
public sealed class BookPortrait : UIAssembly
{
    public const float Width = 420, Height = 650;
    const float PictureShare = .7f;

    readonly UICard _card;
    readonly UILabel _words = new("", new(Tokens.Body, Tokens.Soft)) { IsWide = true, MostLines = 4 };

    /// <param name="button">At the lower edge, where there is something to do with it.</param>
    /// <param name="stageHeight">What is left of the page belongs to the words.</param>
    public BookPortrait(Widget button, float stageHeight = 376)
    {
        Picture = new(stageHeight * PictureShare);
        Picture.IsSolid = true;
        Picture.Tapped = Touch;
        Whole = _card = new(Picture, button, Width, Height, stageHeight, _words) { Tone = Tokens.Blue };
    }

    public Component_Plume_DrawnObjectIcon Picture { get; }

    /// <param name="words">At most two short sentences.</param>
    /// <param name="below">A word under the picture: its step, how many there are.</param>
    public void Show(string prefabName, string name, string words, string below = "", bool isKnown = true)
    {
        DrawnObject.CreateIcon_ForPlume(prefabName, new(Picture, changeSortingLayer: true), IsAdjustScaleByChainSize: true);
        Picture.Filter = isKnown ? null : UI_Discovery_new_Item.Shade;
        Picture.Tapped = isKnown ? Touch : null;
        _card.Title.Text = name;
        (_words.Text, _card.Left) = (words, below);
    }

    /// <summary>Sleepers open their eyes for a while.</summary>
    void Touch()
    {
        var shown = Picture.DrawnObj;
        if (!shown) return;
        var breed = Breed.Of(shown.PrefabName);
        var gesture = shown.IsAMonster ? Gestures.Petted : Gestures.Wake;
        shown.Renderer.Play("Touched", frame => gesture.At(frame / 60f, breed), gesture.Length / breed.Tempo);
        OpenEyes(shown);
    }

    static void OpenEyes(DrawnObject sleeper)
    {
        const string Name = "Awake";
        const float Seconds = 4;

        if (Tween.IsRunning(sleeper.m_root, Name) || ObjectTemplates.PictureOf(ObjectPicture.AwakeNameOf(sleeper.PrefabName)) is not { } awake) return;
        var asleep = sleeper.Renderer.Sprite;
        sleeper.Renderer.Sprite = awake;
        Tween.Value(sleeper.m_root, Name, Seconds, static _ => { }).Done = () => sleeper.Renderer.Sprite = asleep;
    }
}
