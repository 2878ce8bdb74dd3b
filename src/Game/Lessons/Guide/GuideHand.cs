namespace Corvalis.Brambleton;

/// <summary>Who points at things on the board. Whoever stands farther down matters more, and the player most.</summary>
public enum HandOwner
{
    Tap,
    Keyhole,
    FirstLevels,

    /// <summary>The player has asked for it.</summary>
    Goal,
}

/// <summary>The one hand over the board. Whoever shows something with it loses it to those who matter as much or more: then what he shows is destroyed, and he may ask again.</summary>
public static class GuideHand
{
    static SceneObject? _shown;
    static HandOwner _owner;

    /// <summary>Not while he reads something or has won. Lessons have a hand of their own.</summary>
    public static bool IsWelcome => Game.CurrentLevel is { State: LevelStateID.Playing }
        && !Component_Plume_IsModal.AreAnyPopupsShowing && !TomeTip.AnyTutorialShowing && !UI_TutorManager.IsTutoring;

    /// <summary>Whether it shows what the player has asked for.</summary>
    public static bool IsAskedFor => _shown && _owner == HandOwner.Goal;

    public static bool IsFreeFor(HandOwner owner) => !_shown || owner >= _owner;

    /// <returns>What shows something, until it is destroyed; null while the hand isn't free.</returns>
    public static T? Take<T>(HandOwner owner) where T : Component, new()
    {
        if (!IsFreeFor(owner)) return null;
        if (_shown) _shown!.Destroy();
        (_shown, _owner) = (new("finger", CommonUISystem.Instance.mainPanel.SceneObject), owner);
        return _shown.Add<T>();
    }

    /// <summary>Shows the way of a thing.</summary>
    /// <param name="isPatient">For as long as it takes.</param>
    public static Component_FingerMove? Drag(HandOwner owner, DrawnObject thing, Vector2 to, bool isPatient = true)
    {
        var hand = Take<Component_FingerMove>(owner);
        if (!hand) return null;
        hand.SetMoveTwoTarget(thing.Position2D, to);
        if (isPatient) hand.SetStartTarget(thing);
        return hand;
    }
}
