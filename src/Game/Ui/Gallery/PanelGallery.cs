/*
 * Fills a scene with a row of language buttons and a grid with a button for each sample, a sample
 * being a name and an action that opens something. DefineScene registers how the scene is built,
 * and building it runs the constructor, which reads Samples once. Samples joins dialogs, panels,
 * data pages and notices, and adds screens and the features' own samples only when content is
 * loaded. The conditions in these iterators are judged while the list is built, but texts and
 * definitions inside the actions are looked up at the press.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using DialogType = Corvalis.Brambleton.GDPRDialogController.DialogType;

namespace Corvalis.Brambleton;

/// <summary>A scene from which every panel can be opened, in any language.</summary>
public sealed class PanelGallery : Component
{
    public const string Scene = "Panels";

    /// <summary>
    /// The grid is filled here once. Content, a board or goals that turn up later add no button
    /// until the scene is built again.
    /// </summary>
    public PanelGallery()
    {
        Pin(SceneObject, .5f, .5f, new Backdrop(1, static (canvas, place) => canvas.Box(place, 0, Tints.Rgb(0x7FD9DF), Tints.Rgb(0x3F9FCE))));
        Pin(SceneObject, .5f, .8f, Column(Far * 2,
            Row(Gap, [.. LanguageManager.Offered.Select(static language => Opener(Violet, language.Name, () => LanguageManager.CurrentLangaugeCode = language.Code))]),
            Grid(5, Gap, [.. Samples().Select(static sample => Opener(Green, sample.Name, sample.Open))])));
    }

    /// <summary>
    /// Interface goes on before PanelGallery, whose constructor already pins widgets to the same
    /// object.
    /// </summary>
    public static void DefineScene() => Scenes.Define(Scene, static () =>
    {
        var top = new SceneObject(Scene);
        top.Add<Interface>();
        top.Add<PanelGallery>();
    });

    /// <summary>One of each kind that can be shown in this place.</summary>
    public static IEnumerable<(string Name, Action Open)> Samples() =>
        [.. Dialogs(), .. Panels(), .. AboutData(), .. Notices(), .. HasContent ? Screens().Concat(FeatureGallery.AllSamples) : []];

    /// <summary>
    /// Each action makes its dialog anew, so Title, Body and the button texts are found in the
    /// language chosen at that moment, not in the one the scene was built in.
    /// </summary>
    static IEnumerable<(string Name, Action Open)> Dialogs()
    {
        yield return ("Message", static () => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(Title, Body)));
        yield return ("Question", static () => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(Title, Body, Yes, No, null, null, null, true, false)));
        // Nine copies of the body with an empty line between them, so that there is enough to
        // scroll.
        yield return ("LongMessage", static () => UIManager.Show(
            ModalGeneric1ButtonDefinition.Presets.Scrollable1Button(Title, string.Join("\n\n", Enumerable.Repeat(Body, 9)))));
        yield return ("AboutAThing", static () => UIGlobal.ShowDrawnObjectInfoWindow(Flower));
        yield return ("Treasure", static () => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Title, Body, Yes, No, null, null, null, true, false, Flower, showSpinningRaysForFocalObject: true)));
        yield return ("SmallPopup", static () => UIManager.Show(new UIPanelData_CommonPopupSmall(Title, Body, UIBtnType.Red, Yes, null)));
        yield return ("DoublePopup", static () => UIManager.Show(
            new UIPanelData_CommonPopupDoubleBtn(Title, Body, UIBtnType.Yellow, Yes, UIBtnType.Blue, No, null, null)));
        yield return ("OverLevels", static () => UIManager.Show(ModalGeneric1ButtonDefinitionChooseLevel.Presets.Simple1Button(Title, Body)));
        yield return ("Purchase", static () => UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmation(
            Title, Body, CurrencyID.Premium, 12, false, Flower, showSpinningRaysForFocalObject: true, static () => { }, null)));
        // GetValueOrDefault passes null on when there is no chest, where the indexer would throw.
        yield return ("Chest", static () => UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmationWithPreview(
            Title, Body, CurrencyID.Premium, 12, false, MatchObjectDefinition.Definitions.GetValueOrDefault("Treasure_Chest"), false, static () => { }, null)));
    }

    /// <summary>
    /// Two entries depend on the state of the game: Goal wants an away level, and Land wants an
    /// area that can be bought. The others are listed without a condition.
    /// </summary>
    static IEnumerable<(string Name, Action Open)> Panels()
    {
        yield return ("Settings", static () => UIManager.Show(Modal_Settings.Path));
        yield return ("Languages", static () => UIManager.Show(Modal_LanguageSelector.Path));
        yield return ("Credits", static () => UIManager.Show(Modal_Credits.Path));
        yield return ("LevelOptions", static () => CommonUISystem.Instance.Modal_LevelOptions.Show());
        yield return ("Pennies", static () => UIManager.Show(UIPanel_CoinInfo.Path));
        yield return ("Bricks", static () => UIManager.Show(UIPanel_CoinInfo.StonePath));
        yield return ("Fog", static () => UIManager.Show(new ModalDefinition_GoalFogInfo("3/9", Body, Terms.Find("UI/Challenge/ElfPower"))));
        if (Game.InAwayLevel) yield return ("Goal", static () => UIManager.Show(new ModalDialogDefinition_LevelGoalPopup()));
        // Kept in a local, so that the button opens the very area that was checked. Asking
        // LandForSale again at the press could give another one, or none.
        var land = LandForSale;
        if (land) yield return ("Land", () => UIManager.Show(new UIPanelData_PremiumLand(land)));
        yield return ("Rating", static () => UIManager.Show(Component_Plume_ModalRateApp.Path));
        yield return ("Stars", static () => UIManager.Show(UIPanel_ScoreGuide.Path));
        yield return ("NewVersion", static () => UIManager.Show(UIPanel_UpdateVersion.Path));
        yield return ("Gift", static () => UIManager.Show(GalleryGift.Path));
        yield return ("Sheet", static () => UIManager.Show(GallerySheet.Path));
        yield return ("Login", static () => UIManager.Show(UIPanelAndroidLogin.Path));
        yield return ("Code", static () => UIManager.Show(UIPanelRedeemCode.Path));
        yield return ("Email", static () => UIManager.Show(UIPanel_EmailCode.Path));
        // The figures are made up. Ticks is a signed number and SaveTime takes an unsigned one,
        // hence the cast.
        yield return ("CopyFound", static () => UIManager.Show(new CloudSaveMismatchPopupDefinition(CloudSaveMismatchPopupDefinition.Type.SAVE_FOUND, new() { SavePower = 860, SaveStars = 34, SaveTime = (ulong)Clock.LocalDate.Ticks })));
        yield return ("NoCopy", static () => UIManager.Show(new CloudSaveMismatchPopupDefinition(CloudSaveMismatchPopupDefinition.Type.LOCAL_CHOICE, new())));
        yield return ("LoggedIn", static () => UIPanel_SaveData_LogTips.Show("UI/SaveData/LogSuccess"));
        yield return ("AppleLogin", static () => UIManager.Show(UIPanelIOSLogin.Path));
        yield return ("CloudSettings", static () => UIManager.Show(Modal_CloudSaveSettings.Path));
        // Two made-up saves that differ plainly, 42 against 860. Only the second is given a date
        // and a version, and the dictionary stays empty.
        yield return ("OtherVersion", static () => Modal_CloudSaveVersionIncompatible.Show(
            new(new() { dragonPower = 42 }, new() { dragonPower = 860, date = Clock.LocalDate, appVersion = "0.9" }, new Dictionary<string, string>())));
        yield return ("NameCopy", static () => UIManager.Show(new ModalDialog_SetCloudSaveName(static _ => { })));
        yield return ("GiveUpTown", static () => UIManager.Show(UIPanelMismatchDataConfirm.Path));
        yield return ("NewerTown", static () => UIManager.Show(UIPanelHighCloudDataVersion.Path));
        yield return ("NoPost", static () => UIManager.Show(UIPanel_NoNet.Path));
        yield return ("PostLost", static () => UIManager.Show(UIPanelUploadDataToCloudFailed.Path));
        yield return ("Forget", static () => UIManager.Show(new UIPanelData_DeleteAccount_SecondConfirm(static () => { })));
        yield return ("NotForgotten", AccountDeletion.TellOfFailure);
        // The callback closes whatever panel was shown last, which is this notification as long as
        // nothing has opened over it.
        yield return ("Forgotten", static () => UIManager.Show(new UIPanelData_DeleteAccount_Notification(
            static () => UIManager.Instance.CloseUIPanel(UIManager.GetLastShowingUI()))));
    }

    static IEnumerable<(string Name, Action Open)> AboutData()
    {
        yield return ("Purse", static () => UIManager.Show(Modal_NoPurchaseModeEntry.Path));
        yield return ("PurseLock", static () => UIManager.Show(Modal_NoPurchaseModeToggle.Path));
        yield return ("Battery", static () => UIManager.Show(Modal_Battery.Path));
        yield return ("NoKnocking", static () => UIPanel_NewFunctionTips_SettingGuide2.Open(isEmail: false));
        yield return ("Adverts", static () => UIManager.Show(UIPanel_NewFunctionTips_AppleTracking.Path));
        yield return ("Privacy", static () => UIManager.Show(UIPanel_PrivacyUpdate.Path));
        yield return ("PrivacySettings", DataPolicy.Open);
        // The same dialog comes twice: here with allow and deny to choose from, and in the next
        // entry with the consent already given.
        yield return ("Consent", static () => DataPolicy.Dialogs.ShowDialog(DialogType.Consent, new() { SHOW_WITH_ALLOW_DENY = true }));
        yield return ("ConsentGiven", static () => DataPolicy.Dialogs.ShowDialog(DialogType.Consent, new() { CONSENT_STATUS = ConsentStatus.ACCEPT }));
        yield return ("CodeForData", static () => DataPolicy.Dialogs.ShowDialog(DialogType.Confirmation, new() { CONFIRMATION_EMAIL = "owl@example.com" }));
        // These types are shown without any data, so one loop serves them all. Each lambda keeps
        // its own type, because foreach has a new variable in every round, and the button is named
        // after the enum member, as in "Error".
        foreach (var type in (DialogType[])[DialogType.ShowMyData, DialogType.Success, DialogType.DeleteMyData, DialogType.DeleteMyDataConfirmation, DialogType.DeletedData, DialogType.Error])
            yield return ($"{type}", () => DataPolicy.Dialogs.ShowDialog(type));
    }

    /// <summary>They are full of real things.</summary>
    static IEnumerable<(string Name, Action Open)> Screens()
    {
        yield return ("Goals", static () => UIManager.Show(new UIPanelData_NewTask(uiIndex: 0, allGoals: true)));
        // Wants a goal that is no fog goal and can be skipped for a payment. If Find gives null,
        // the pattern fails and there is no button; otherwise the goal found now is the one shown
        // at the press.
        if (GoalManager.AllGoals.Find(static goal => goal is { IsFogGoal: false, CanPayToSkip: true }) is { } goal) yield return ("GoalInfo", () => UIManager.Show(new ModalDefinition_GoalInfo(goal, isTask: false)));
        yield return ("Pluck", static () => UIManager.Show(UIPanel_GoalFogInfo_ElfPowerPanel.Path));
        yield return ("Community", static () => UIManager.Show(UIPanel_CommunityGo.Path));
        yield return ("MorePluck", static () => UIManager.Show(UIPanel_GoalFogInfo_GoPanel.Path));
    }

    /// <summary>
    /// These go through the mask, the floating texts and the loading cover, not through a panel's
    /// path or definition as the entries above mostly do.
    /// </summary>
    static IEnumerable<(string Name, Action Open)> Notices()
    {
        yield return ("Waiting", static () => UIMostTopInteractiveMask.Instance.Open(2));
        yield return ("Notice", static () => UIManager.ShowUIFloatingText(Terms.Say("UI/MergeChallenge/NoticeTips1", 40), picture: "1f525"));
        yield return ("Toast", static () => Toast.ShowTip("UI/NotOpenTips", InfoTextColorID.Red, TextTypeID.LocKey));
        yield return ("Crossing", static () =>
        {
            var cover = CommonUISystem.Instance.uiPanel_loadPanel;
            cover.ShowLoadTransition(Terms.Find("Script/Load_EnteringLevel"), isDemonIsland: true);
            // Nothing is loaded here that could end the transition, so a delayed call lifts the
            // same cover after two seconds.
            DelayInvoke.DelayDo(cover.HideLoadTransition, 2);
        });
    }

    /// <summary>
    /// One definition answers for all content: if the chest is there, the rest counts as loaded.
    /// Samples asks this before it calls Screens, so without content the goals are not even looked
    /// at.
    /// </summary>
    static bool HasContent => MatchObjectDefinition.Definitions.ContainsKey("Treasure_Chest");

    /// <summary>
    /// This and the three texts below are borrowed from the dialog that resets a level. They are
    /// properties and not fields, so each reading finds the text again and follows a change of
    /// language.
    /// </summary>
    static string Title => Terms.Find("Script/Dialog_ResetLevel_Title");

    static string Body => Terms.Find("Script/Dialog_ResetLevel_Body");

    static string Yes => Terms.Find("Script/Button_Reset");

    static string No => Terms.Find("Script/Button_Cancel");

    /// <summary>
    /// The first area with a goal whose SkipCostGems is above zero, or null if there is no such
    /// area or no board. Board.Exists has to be asked before Instance is used. An area without a
    /// goal just fails the pattern, as one with a cost of 0 does.
    /// </summary>
    static Component_FogArea? LandForSale =>
        Board.Exists ? Board.Instance.m_fogMap.FogAreas.Values.FirstOrDefault(static area => area.m_fogGoal is { SkipCostGems: > 0 }) : null;

    /// <summary>
    /// Null when this definition is not loaded. The dialogs that take it get the null as it is.
    /// </summary>
    static MatchObjectDefinition? Flower => MatchObjectDefinition.Definitions.GetValueOrDefault("Vuzozuzazed_5");

    /// <summary>
    /// The sample's name becomes both the text on the button and the name of the widget. At a width
    /// of 300, five in a row of the grid take 1500 and the gaps between them.
    /// </summary>
    static UIButton Opener(Tone tone, string name, Action open)
    {
        var button = Button(tone, "", open, 300, height: 76);
        (button.Name, button.Text) = (name, name);
        return button;
    }
}
