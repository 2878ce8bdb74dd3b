using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A notice beside a goal: how far it has come, or what it asks for. It goes by itself.</summary>
public sealed class Component_Plume_GoalProgressPopup : Widget
{
    const float SecondsShown = 2.5f;

    readonly UILabel m_labelCount = Label("", Body, White, Night);
    readonly Surface _ground;
    readonly Component_Plume_UITransition m_transitioner;
    bool _isCounting;

    public Component_Plume_GoalProgressPopup()
    {
        _ground = Hold(new Surface(static (canvas, place) => canvas.Glass(place, place.Height / 2), new(26, 10, 26, 10), m_labelCount));
        SceneObject.Active = false;
        m_transitioner = new(this, .15f, .25f) { m_delayTransOutBySeconds = SecondsShown, m_triggerTransOutAfterTransIn = true };
    }

    /// <summary>Once the level is won, nobody asks.</summary>
    public void Show(string countText, bool isComplete)
    {
        if (Game.CurrentLevel is { State: LevelStateID.Complete }) return;
        Tell(isComplete ? $"{Terms.Find("SceneUI/GoalProgress/Completed")} {countText}" : SoFar(countText));
        _isCounting = !isComplete;
    }

    /// <summary>The goal has gone on while the notice stands beside it.</summary>
    public void Recount(string countText)
    {
        if (_isCounting) m_labelCount.Text = SoFar(countText);
    }

    public void Tell(string words)
    {
        _isCounting = false;
        m_labelCount.Text = words;
        m_transitioner.Show();
    }

    public void HideImmediate() => m_transitioner.HideImmediate();

    static string SoFar(string countText) => $"{Terms.Find("SceneUI/GoalProgress/Progress")} {countText}";

    protected override Vector2 Measure(float room) => _ground.Want(room);

    protected override void Arrange(Vector2 size) => Put(_ground, SKRect.Create(size.X, size.Y));
}
