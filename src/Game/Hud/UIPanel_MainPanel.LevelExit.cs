/*
 * Adds the button that opens the level options, and has OnUpdate keep it visible only while
 * Game.InAwayLevel is true.
 */
using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

public sealed partial class UIPanel_MainPanel
{
    UIHudButton btn_Level_Exit;

    [MemberNotNull(nameof(btn_Level_Exit))]
    void BuildLevelExit() => Kit.Pin(SceneObject, 0, 1, btn_Level_Exit = new("26fa", "HUD/Camp", Event_ExitBtn, 148));

    /// <summary>There is nowhere to leave to from home.</summary>
    protected override void OnUpdate()
    {
        // Active is set only when it differs, so an unchanged state costs a comparison and no
        // assignment.
        if (btn_Level_Exit.SceneObject.Active != Game.InAwayLevel) btn_Level_Exit.SceneObject.Active = Game.InAwayLevel;
    }

    static void Event_ExitBtn() => CommonUISystem.Instance.Modal_LevelOptions.Show();
}
