using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Lets the player call a creature as he likes.</summary>
[Panel(SetDragonNamePopupDefinition.Path)]
public sealed class Modal_SetDragonName : PopupUIBase, IModalDialog
{
    /// <summary>The marks that a name may stand between.</summary>
    const string Openings = "\"„“”", Endings = "\"“”";

    readonly UILabel Header;
    readonly UILabel FirstDragonLabel = Label("Dialogs/Modal_RenameDragon_Header", Small, Soft);
    readonly UITextField Input = Field("Script/TapToSetName", 460);
    readonly Component_Plume_DrawnObjectIcon DragonIconObj = new(220);

    Monster? _currentDragon;
    Action<string>? _callback;

    public Modal_SetDragonName()
    {
        Header = Window("Dialogs/Modal_RenameDragon_Header", 640, close: Event_ClosePressed, content: Column(Far,
            DragonIconObj, FirstDragonLabel, Input, Button(Green, "Script/Button_Okay", Event_OkayPressed, 320)));
        Input.Entered = Event_OkayPressed;
    }

    /// <summary>Stands there as long as somebody has no name.</summary>
    public static string k_NO_NAME_FLAG => ScriptLocalization.Get("Script/TapToSetName");

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public override void OnShowEnd() => Pointer.Field = Input;

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        if (definition is not SetDragonNamePopupDefinition naming) return;
        if (!naming.Dragon)
        {
            EngineLog.Error("Trying to rename a dragon, but the dragon is either null or destroyed.");
            return;
        }
        (_currentDragon, _callback) = (naming.Dragon, naming.Callback);
        Header.Text = Terms.Find(naming.IsFirstDragon ? "Script/FirstDragon_Header" : "Dialogs/Modal_RenameDragon_Header");
        FirstDragonLabel.SceneObject.Active = naming.IsFirstDragon;
        DragonIconObj.Show(naming.Dragon.Definition.PrefabName);
        ResetInputDefaults();
    }

    public void ResetInputDefaults() => Input.Text = _currentDragon ? _currentDragon.ShownName : "";

    /// <summary>A name that can't be taken leaves the player where he was, with the old one.</summary>
    public void Event_OkayPressed()
    {
        if (!_currentDragon) return;
        string name = Quote(Input.Text.Trim());
        if (!name.All(static letter => char.IsLetter(letter) || char.IsDigit(letter) || char.IsPunctuation(letter) || char.IsWhiteSpace(letter)))
        {
            UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
                Terms.Find("Dialogs/Modal_RenameDragon_Header"), Terms.Find("Script/String_Not_Valid"), Terms.Find("Script/Button_Okay")), UILayer.MostTop);
        }
        else if (Input.Text != _currentDragon.ShownName && ProfanityCheck.IsProfane(name))
        {
            ResetInputDefaults();
            ProfanityCheck.ShowNameNotAllowedModal(name);
        }
        else Take(name);
    }

    public void Event_ClosePressed() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: false);

    /// <summary>Whether the player has given it.</summary>
    public static bool IsQuoted(string name) => name != "" && Openings.Contains(name[0]);

    /// <summary>Puts it between quotation marks, unless it stands there already.</summary>
    public static string Quote(string name)
    {
        if (name == "") return name;
        if (!IsQuoted(name)) name = $"\"{name}";
        return Endings.Contains(name[^1]) && name.Length > 1 ? name : $"{name}\"";
    }

    /// <summary>Takes the marks away, unless there is nothing else.</summary>
    public static string Unquote(string name) => name.Trim([.. Openings]) is { Length: > 0 } plain ? plain : name;

    /// <summary>Whoever takes its name away lets it find one itself.</summary>
    void Take(string name)
    {
        _currentDragon!.FirstName = name;
        _currentDragon.NameIfNew();
        if (_currentDragon.Selected) _currentDragon.SetLabel(_currentDragon.ShownName);
        _callback?.Invoke(_currentDragon.FirstName);
        Game.SaveLevelOrCamp();
        Event_ClosePressed();
    }
}
