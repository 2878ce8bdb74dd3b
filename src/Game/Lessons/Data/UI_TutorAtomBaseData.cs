using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>A step of a lesson. It keeps nothing of a run, for the next run uses the same step.</summary>
[JsonConverter(typeof(TutorLine))]
public abstract class UI_TutorAtomBaseData
{
    /// <summary>Whether the view is on its way to something: until that is lit, the player's hand doesn't move it.</summary>
    public virtual bool HoldsView => false;

    /// <summary>Whether what it waits for can still happen. What goes on by itself always can.</summary>
    public virtual bool CanBeDone => true;

    /// <summary>Begins it. It is over when somebody calls <see cref="UI_TutorManager.GoNextTutor"/>, which may be at once.</summary>
    public abstract void OnBeginTutor();

    /// <summary>Another step follows.</summary>
    public virtual void OnEndTutor() { }

    /// <summary>The lesson ends before it. Only what others rely on happens, and at once.</summary>
    public virtual void OnLeftOut() { }

    public UI_TutorAtomBaseData Clone() => (UI_TutorAtomBaseData)MemberwiseClone();

    /// <summary>Moves on after some seconds of game time, or at once if there are none.</summary>
    protected static void GoNextAfter(float seconds) => After(seconds, UI_TutorManager.NextFromHere());

    protected static void After(float seconds, Action action)
    {
        if (seconds > 0) DelayInvoke.DelayDo(action, seconds);
        else action();
    }
}
