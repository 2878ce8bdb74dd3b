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
    const float SecondsToFollow = 60;

    static SceneObject? _shown;
    static HandOwner _owner;
    static double _takenAt;

    /// <summary>Not while he reads something or has won. Lessons have a hand of their own.</summary>
    public static bool IsWelcome => Game.CurrentLevel is { State: LevelStateID.Playing }
        && !Component_Plume_IsModal.AreAnyPopupsShowing && !TomeTip.AnyTutorialShowing && !UI_TutorManager.IsTutoring;

    /// <summary>Whether the player has just asked for what it shows. It may stay for long, as while all bramblings sleep that could do it.</summary>
    public static bool IsAskedFor => _shown && _owner == HandOwner.Goal && Clock.Time < _takenAt + SecondsToFollow;

    public static bool IsFreeFor(HandOwner owner) => !_shown || owner >= _owner;

    /// <returns>What shows something, until it is destroyed; null while the hand isn't free.</returns>
    public static T? Take<T>(HandOwner owner) where T : Component, new()
    {
        if (!IsFreeFor(owner)) return null;
        if (_shown) _shown!.Destroy();
        (_shown, _owner, _takenAt) = (new("finger", CommonUISystem.Instance.mainPanel.SceneObject), owner, Clock.Time);
        return _shown.Add<T>();
    }

    /// <summary>Whoever has shown something with it has nothing more to show.</summary>
    public static void Drop(HandOwner owner)
    {
        if (_shown && _owner == owner) _shown!.Destroy();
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
