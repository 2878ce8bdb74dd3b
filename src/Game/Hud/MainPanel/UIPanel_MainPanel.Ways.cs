using System.Diagnostics.CodeAnalysis;

namespace Corvalis.Brambleton;

/// <remarks>The ways out of a place: to the levels, and back home.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const float WaySize = 148;

    public UIHudButton btn_Home_ChooseLevel { get; private set; }

    /// <summary>Points to the levels while there is nothing to do at home.</summary>
    public Component_Plume_UITransition Headline_DragonsAsleep_WorldMapArrowReminder { get; private set; }

    /// <summary>Somebody needs that arrow for longer than a nap.</summary>
    public bool KeepsArrowToLevels { get; set; }

    public UIHudButton btn_Level_Exit { get; private set; }

    [MemberNotNull(nameof(btn_Home_ChooseLevel), nameof(btn_Level_Exit), nameof(Headline_DragonsAsleep_WorldMapArrowReminder))]
    void BuildWays()
    {
        PinToEdge(0, 1, Kit.Row(Tokens.Gap,
            btn_Home_ChooseLevel = new("1f5fa-fe0f", "HUD/Levels", Event_WorldMapButtonClicked, WaySize),
            btn_Level_Exit = new("26fa", "HUD/Camp", Event_ExitBtn, WaySize)));
        var arrow = Kit.Column(Tokens.Gap, new UIArrow(), Kit.Space(WaySize));
        Pin(0, 1, arrow);
        Headline_DragonsAsleep_WorldMapArrowReminder = Hidden(arrow);
    }

    /// <summary>Whether the player could go to a level now, and has tea for the way.</summary>
    bool CanLeaveHome => Game.InAHomeArea && btn_Home_ChooseLevel.SceneObject.Active && Currencies.Energy > 0;

    internal void PointToLevels() => Turns.Ask(Moment.Free, () =>
    {
        if (CanLeaveHome && LevelDataManager.WasWon(Consts.LEVEL_START_1)) Headline_DragonsAsleep_WorldMapArrowReminder.Show();
    });

    /// <summary>Somebody else speaks now.</summary>
    internal void HushArrows()
    {
        KeepsArrowToLevels = false;
        Headline_DragonsAsleep_WorldMapArrowReminder.HideImmediate();
    }

    void Event_WorldMapButtonClicked()
    {
        Headline_DragonsAsleep_WorldMapArrowReminder.HideImmediate();
        LevelManager.ShowLevelPanel(null);
    }

    static void Event_ExitBtn() => InLevel_UIEventHandler.LevelOptionsButtonClicked(challengePurchaseRejected: false);
}
