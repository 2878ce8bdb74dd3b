using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>One goal of the place, with what it is about, and a notice beside it.</summary>
public sealed class GoalSlot : Widget
{
    readonly Component_Plume_DrawnObjectIcon _icon = new(84);
    readonly Component_Plume_DrawnObjectIcon _deed = new(52);
    readonly UIGoal _goal;

    public GoalSlot(Action tapped)
    {
        _goal = Hold(new UIGoal(Kit.Over(_icon, .8f, .85f, _deed), tapped));
        Popup = Hold(new Component_Plume_GoalProgressPopup());
    }

    public Component_Plume_GoalProgressPopup Popup { get; }

    /// <summary>Whether a tap gets there. A finished goal waits for that before it glows.</summary>
    public bool IsInReach { get; set; } = true;

    /// <summary>Shows how it looks now: open, or done.</summary>
    public void Show(Goal goal)
    {
        SceneObject.Active = true;
        _goal.State = !goal.m_completed || !IsInReach ? PrizeState.Coming : Game.Place.Lasts ? PrizeState.Ready : PrizeState.Taken;
        ShowCount(goal);
    }

    /// <summary>A finished goal says what a tap brings: its reward, or land without fog. Where nothing lasts, it comes by itself.</summary>
    public void ShowCount(Goal goal)
    {
        string finished = !Game.Place.Lasts ? "HUD/Done" : goal.IsFogGoal ? "HUD/LiftFog" : "HUD/Claim";
        _goal.Count = goal.m_completed && IsInReach ? Terms.Find(finished) : goal.CountLabelText.Replace(" ", "");
        string picture = goal is { m_completed: true, RewardPrefabName: not "" } && Game.InAnEventArea ? goal.RewardPrefabName : goal.IconPrefabName;
        _icon.SceneObject.Active = picture != "";
        if (picture != "") _icon.Show(picture, anchorToBottomOfBounds: false);
        ShowDeed(goal);
    }

    /// <summary>Where things are to be merged, it says so: to have them isn't enough.</summary>
    void ShowDeed(Goal goal)
    {
        bool isMerge = goal is { m_completed: false, GoalType: GameActionTypeID.Match, TargetCategory: not (CategoryID.NONE or CategoryID.ANY) };
        _deed.SceneObject.Active = isMerge;
        if (isMerge) _deed.Show("GoalInfo_Merge", anchorToBottomOfBounds: false);
    }

    public void Celebrate()
    {
        UIEffect.Play("ParticleRoot_GoalCompleteUI", SceneObject);
        OrrinTween.PunchScale(SceneObject, "GoalComplete", .35f, .2f);
    }

    /// <summary>A new goal flies here from the panel that has told of it.</summary>
    /// <param name="start">Where its picture was.</param>
    public void Welcome(Goal goal, Vector3 start, float delay)
    {
        const float Seconds = .8f, Height = 160, Size = 100;

        Alpha = 0;
        var icon = new Component_Plume_DrawnObjectIcon(Size);
        icon.Show(goal.IconPrefabName, anchorToBottomOfBounds: false);
        var flying = Kit.Pin(UIManager.GetUIParent(UILayer.MostTop), .5f, .5f, icon).SceneObject;
        flying.LocalPosition = start;
        DelayInvoke.DelayDo(() =>
        {
            Tween.Scale(flying, "Shrink", Seconds, new(.8f), Ease.InQuad);
            Tween.Value(flying, "Fly", Seconds, share =>
            {
                if (this) flying.LocalPosition = EMath.Parabola(start, SceneObject.Position, Height, share);
            }, Ease.InQuad).Done = () =>
            {
                flying.Destroy();
                if (this) Arrive();
            };
        }, delay, ignoreTimeScale: true);
    }

    void Arrive()
    {
        Alpha = 1;
        Celebrate();
        Sounds.Play("LevelStar");
    }

    protected override Vector2 Measure(float room) => _goal.Want(room);

    protected override void Arrange(Vector2 size)
    {
        Put(_goal, SKRect.Create(size.X, size.Y));
        var notice = Popup.Want(Screen.Width);
        Put(Popup, SKRect.Create(size.X + Near, (size.Y - notice.Y) / 2, notice.X, notice.Y));
    }
}
