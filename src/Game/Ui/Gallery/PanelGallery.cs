using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A scene from which every panel of the kit can be opened, in words of any length.</summary>
public sealed class PanelGallery : Component
{
    public const string Scene = "Panels";

    static readonly (string Name, Func<string, string> Change)[] Languages =
        [("English", static words => words), ("German", TrialWords.InGerman), ("Chinese", TrialWords.InChinese)];

    public PanelGallery()
    {
        Pin(SceneObject, .5f, .5f, new Drawing(Screen.Width, Screen.Height, static (canvas, place) => canvas.Box(place, 0, Tints.Rgb(0x7FD9DF), Tints.Rgb(0x3F9FCE))));
        Pin(SceneObject, .5f, .8f, Column(Far * 2,
            Row(Gap, [.. Languages.Select(language => Opener(Violet, language.Name, () => Speak(language.Change)))]),
            Grid(4, Gap, [.. Samples().Select(sample => Opener(Green, sample.Name, sample.Open))])));
    }

    public static void DefineScene() => Scenes.Define(Scene, static () =>
    {
        var top = new SceneObject(Scene);
        top.Add<Interface>();
        top.Add<PanelGallery>();
    });

    /// <summary>One of each kind. The words come from terms, so that they change with the language.</summary>
    public static IEnumerable<(string Name, Action Open)> Samples()
    {
        string title = Word("Dialog_ResetLevel_Title"), body = Word("Dialog_ResetLevel_Body"), yes = Word("Button_Reset"), no = Word("Button_Cancel");
        yield return ("Settings", static () => UIManager.Show(Modal_Settings.Path));
        yield return ("Languages", static () => UIManager.Show(Modal_LanguageSelector.Path));
        yield return ("Credits", static () => UIManager.Show(Modal_Credits.Path));
        yield return ("LevelOptions", static () => CommonUISystem.Instance.Modal_LevelOptions.Show());
        yield return ("Message", () => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(Say(title), Say(body))));
        yield return ("Question", () => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Say(title), Say(body), Say(yes), Say(no), null, null, null, true, false)));
        yield return ("LongMessage", () => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Scrollable1Button(
            Say(title), string.Join("\n\n", Enumerable.Repeat(Say(body), 9)))));
        yield return ("AboutAThing", static () => UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.Definitions.GetValueOrDefault("Vuzozuzazed_5")));
        yield return ("SmallPopup", () => UIManager.Show(new UIPanelData_CommonPopupSmall(Say(title), Say(body), UIBtnType.Red, Say(yes), null)));
        yield return ("DoublePopup", () => UIManager.Show(new UIPanelData_CommonPopupDoubleBtn(
            Say(title), Say(body), UIBtnType.Yellow, Say(yes), UIBtnType.Blue, Say(no), null, null)));
        yield return ("OverLevels", () => UIManager.Show(ModalGeneric1ButtonDefinitionChooseLevel.Presets.Simple1Button(Say(title), Say(body))));
        yield return ("Gift", static () => UIManager.Show(GalleryGift.Path));
        yield return ("Sheet", static () => UIManager.Show(GallerySheet.Path));
        yield return ("Forget", static () => UIManager.Show(new UIPanelData_DeleteAccount_SecondConfirm(static () => { })));
        yield return ("Forgotten", static () => UIManager.Show(new UIPanelData_DeleteAccount_Notification(
            static () => UIManager.Instance.CloseUIPanel(UIManager.GetLastShowingUI()))));
        yield return ("Stars", static () => UIManager.Show(UIPanel_ScoreGuide.Path));
        yield return ("Rating", static () => UIManager.Show(Component_Plume_ModalRateApp.Path));
        yield return ("Dew", static () => QVUtils.ShowGemsAwardedPopup(120, 0, 0, is30DayOffer: true));
        yield return ("Waiting", static () => UIMostTopInteractiveMask.Instance.Open(2));
        yield return ("Notice", () => UIManager.ShowUIFloatingText(Say("UI/MergeAssist/Tips3")));
        yield return ("Toast", () => Toast.ShowTip("UI/NotOpenTips", InfoTextColorID.Red, TextTypeID.LocKey));
    }

    static string Word(string name) => $"Script/{name}";

    static string Say(string term) => Terms.Find(term);

    static UIButton Opener(Tone tone, string name, Action open)
    {
        var button = Button(tone, "", open, 340);
        (button.Name, button.Text) = (name, name);
        return button;
    }

    static void Speak(Func<string, string> change)
    {
        Terms.Find = term => change(ScriptLocalization.Get(term));
        Terms.Refresh();
    }
}
