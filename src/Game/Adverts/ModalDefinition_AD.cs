namespace Corvalis.Brambleton;

/// <summary>Asks whether the player wants to watch a film, and says what for.</summary>
/// <param name="watched">Runs when he has seen it.</param>
/// <param name="saved">The time that it saves.</param>
public class ModalDefinition_AD(
    string title, string text, ADTag tag, Action watched, Action? cancelled = null, TimeSpan saved = default) : ModalDialogDefinition(Path)
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_AdConfirm";

    public static void Ask(string title, string text, ADTag tag, Action watched, TimeSpan saved = default, UILayer layer = UILayer.Tip) =>
        UIManager.Show(new ModalDefinition_AD(Terms.Find(title), Terms.Find(text), tag, watched, saved: saved), uiLayer: layer, hideFirstUI: layer == UILayer.Normal);

    public string titleStr => title;
    public string DescStr => text;
    public ADTag adTag => tag;
    public Action clickPlayBtnCB => watched;
    public Action? clickCancelBtnCB => cancelled;
    public TimeSpan timeSpan => saved;

    /// <summary>Seconds until the film begins by itself; null where the player has to say so.</summary>
    public virtual float? SecondsUntilFilm => null;
}

/// <summary>The same, for whoever has asked for it already: it waits only as long as he may change his mind.</summary>
public sealed class ModalDefinition_AutoAD(string title, string text, ADTag tag, Action watched, Action? cancelled = null)
    : ModalDefinition_AD(title, text, tag, watched, cancelled)
{
    public override float? SecondsUntilFilm => 1;
}
