/*
 * Puts two buttons side by side in a row: one sends an analytics event and opens the level panel,
 * the other passes the tap on to InLevel_UIEventHandler. BuildWays creates both, so neither may be
 * used before it has run.
 */
using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <remarks>The ways out of a place: to the levels, and back home.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const float WaySize = 148;

    public UIHudButton btn_Home_ChooseLevel { get; private set; }

    public UIHudButton btn_Level_Exit { get; private set; }

    /// <summary>
    /// Tells the compiler that both buttons are set afterwards, so a constructor that calls this
    /// needn't set them itself.
    /// </summary>
    [MemberNotNull(nameof(btn_Home_ChooseLevel), nameof(btn_Level_Exit))]
    void BuildWays() => Pin(0, 1, Kit.Row(Tokens.Gap,
        btn_Home_ChooseLevel = new("1f5fa-fe0f", "HUD/Levels", Event_WorldMapButtonClicked, WaySize) { LeadsTo = ModalChooseLevelDefinition.Path },
        btn_Level_Exit = new("26fa", "HUD/Camp", Event_ExitBtn, WaySize)));

    static void Event_WorldMapButtonClicked()
    {
        QVAnalyticsHelper.SendUIEvent("InLevel", "WorldMapButton");
        LevelManager.ShowLevelPanel(null);
    }

    static void Event_ExitBtn() => InLevel_UIEventHandler.LevelOptionsButtonClicked();
}
