/*
 * Asks a yes-or-no question about one creature and hands the answer to whoever asked. Show keeps
 * the callback, fills in picture and text and opens the panel; both buttons end in Answer, which
 * closes it and passes on true or false. It holds one question at a time, and Hide by itself
 * answers nothing.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A part of a panel that asks whether somebody shall be woken.</summary>
public sealed class Component_WakeDragon : UIAssembly
{
    readonly Component_Plume_UITransition transition;
    readonly UILabel dragonDescriptionLabel = Text();
    readonly Component_Plume_DrawnObjectIcon dragonIcon = new(160);

    Action<bool>? callback;

    public Component_WakeDragon()
    {
        Whole = Column(Gap, dragonIcon, dragonDescriptionLabel, Row(Gap,
            Button(Paper, "Script/Button_Cancel", OnCancel, 220), Button(Green, "Script/Button_Okay", OnConfirm, 220)));
        Whole.SceneObject.Active = false;
        transition = new(Whole);
    }

    /// <param name="callback">Told once whether he wants to.</param>
    public void Show(Monster monster, Action<bool> callback)
    {
        this.callback = callback;
        dragonIcon.Show(monster.Definition.PrefabName);
        dragonDescriptionLabel.Text = Terms.Say("Script/RV_Wake_GetDialog_Body_2", monster.ShownName, monster.MonsterDef?.WorkCapacity);
        transition.Show();
    }

    public void Hide() => transition.Hide();

    public void OnConfirm() => Answer(true);

    public void OnCancel() => Answer(false);

    void Answer(bool isWanted)
    {
        Hide();
        // The field is emptied before the call, so a callback may call Show again without losing
        // its new question, and a second click while the panel closes finds null and tells nobody.
        var asked = callback;
        callback = null;
        asked?.Invoke(isWanted);
    }
}
