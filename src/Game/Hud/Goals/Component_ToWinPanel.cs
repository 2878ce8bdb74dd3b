/*
 * Shows a small panel with the picture, name and amount of what wins the level, and what it is
 * made from. The content is filled in lazily: Show calls FillIn only while m_initialized is false,
 * and ResetInfo clears that mark when the content is out of date. The transitioner does the
 * showing and hiding, and a tap on the panel hides it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Names what has to be made to win the level.</summary>
public sealed class Component_ToWinPanel : Widget
{
    readonly Component_Plume_DrawnObjectIcon m_drawnIcon_winObject = new(104);
    readonly UILabel m_label_count = Label("", Small, Soft);
    readonly UILabel _madeFrom = Label("", Small, Soft);
    readonly UILabel m_label_objectName = Label("", Lead);
    readonly Surface _ground;
    readonly Component_Plume_UITransition m_transitioner;

    bool m_initialized;

    public Component_ToWinPanel()
    {
        _ground = Hold(new Surface(static (canvas, place) => canvas.Frame(place, 40, 9), new(30, 24, 36, 24),
            Row(Gap, m_drawnIcon_winObject, Column(Near, m_label_objectName, m_label_count, _madeFrom))) { Tapped = Hide });
        SceneObject.Active = false;
        m_transitioner = new(this, .15f, .15f);
    }

    public bool IsShowing => m_transitioner.IsShowing;

    public void Show()
    {
        // The arrow that points to the goal goes as soon as he asks, even if the level turns out
        // to have none.
        BouncingArrow.Disable(HelpArrowTypeID.LevelWinGoal);
        if (!m_initialized) FillIn();
        // FillIn returns nothing, so the goal is looked up again here, and a level without one
        // never opens an empty panel.
        if (Game.CurrentLevel?.Data.LevelCompletion_PrefabName is { Length: > 0 }) m_transitioner.Show();
    }

    public void Hide() => m_transitioner.Hide();

    /// <summary>The next level is won by something else.</summary>
    public void ResetInfo() => m_initialized = false;

    /// <summary>The language has changed.</summary>
    public void Translate()
    {
        ResetInfo();
        // A hidden panel waits for the next Show to be filled in; one in view has to change at
        // once.
        if (IsShowing) FillIn();
    }

    protected override Vector2 Measure(float room) => _ground.Want(room);

    protected override void Arrange(Vector2 size) => Put(_ground, SKRect.Create(size.X, size.Y));

    void FillIn()
    {
        // Marked before the check, so a level without a goal logs its error once and not at each
        // Show, until ResetInfo.
        m_initialized = true;
        if (Game.CurrentLevel?.Data is not { LevelCompletion_PrefabName: { Length: > 0 } wanted } level)
        {
            EngineLog.Error("To Win info panel trying to show, but this level has no win objective.");
            return;
        }
        m_drawnIcon_winObject.Show(wanted, anchorToBottomOfBounds: false);
        var kind = MatchObjectDefinition.GetDefinition(wanted);
        m_label_objectName.Text = kind?.Name ?? "";
        m_label_count.Text = level.IsWonByWaking
            ? Terms.Find("SceneUI/ToLevelWin/Wake") : Terms.Say("SceneUI/ToLevelWin/Count", level.LevelCompletion_PrefabAmount);
        // What comes before it in its chain. There is none for an unknown kind, nor is it asked
        // for when the level is won by waking, and then the line is hidden.
        var before = kind is null || level.IsWonByWaking ? null : DiscoveryChain.GetPreNotNullBegin(kind);
        _madeFrom.SceneObject.Active = before is not null;
        _madeFrom.Text = Terms.Say("SceneUI/ToLevelWin/From", before?.Name);
    }
}
