namespace Corvalis.Brambleton;

/// <summary>Asks whether the player wants to watch a film, and says what for.</summary>
/// <param name="watched">Runs when he has seen it.</param>
/// <param name="saved">The time that it saves.</param>
public sealed class ModalDefinition_AD(
    string title, string text, ADTag tag, Action watched, Action? cancelled = null, TimeSpan saved = default) : ModalDialogDefinition(Path)
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_AdConfirm";

    /// <summary>Until there is such a question, a tap on a button with a film on it is answer enough.</summary>
    public static void Ask(string title, string text, ADTag tag, Action watched, TimeSpan saved = default, UILayer layer = UILayer.Tip)
    {
        if (UIManager.CanOpen(Path)) UIManager.Show(new ModalDefinition_AD(Terms.Find(title), Terms.Find(text), tag, watched, saved: saved), uiLayer: layer, hideFirstUI: layer == UILayer.Normal);
        else AdManager.PlayAd(tag, watched);
    }

    public string titleStr => title;
    public string DescStr => text;
    public ADTag adTag => tag;
    public Action clickPlayBtnCB => watched;
    public Action? clickCancelBtnCB => cancelled;
    public TimeSpan timeSpan => saved;
}
