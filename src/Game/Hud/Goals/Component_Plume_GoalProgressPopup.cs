using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A notice beside a goal that is done. It goes by itself. How far the others are is what the goal itself says.</summary>
public sealed class Component_Plume_GoalProgressPopup : Widget
{
    const float SecondsShown = 2.5f;

    readonly UILabel m_labelCount = Label("", Body, White, Night);
    readonly Surface _ground;
    readonly Component_Plume_UITransition m_transitioner;

    public Component_Plume_GoalProgressPopup()
    {
        _ground = Hold(new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(26, 10, 26, 10), m_labelCount));
        SceneObject.Active = false;
        m_transitioner = new(this, .15f, .25f) { m_delayTransOutBySeconds = SecondsShown, m_triggerTransOutAfterTransIn = true };
    }

    /// <summary>Says that it is done. Once the level is won, nobody asks.</summary>
    public void Show(string countText)
    {
        if (Game.CurrentLevel is { State: LevelStateID.Complete }) return;
        m_labelCount.Text = $"{Terms.Find("SceneUI/GoalProgress/Completed")} {countText}";
        m_transitioner.Show();
    }

    public void HideImmediate() => m_transitioner.HideImmediate();

    protected override Vector2 Measure(float room) => _ground.Want(room);

    protected override void Arrange(Vector2 size) => Put(_ground, SKRect.Create(size.X, size.Y));
}
