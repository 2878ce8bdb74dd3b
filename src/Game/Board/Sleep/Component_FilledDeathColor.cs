namespace Corvalis.Brambleton;

/// <summary>Shows an object that is awake, but shut in by sleeping land, in its light.</summary>
public sealed class Component_FilledDeathColor : Component
{
    public void SetFillLevel(int level)
    {
        if (Component_FilledWithDeath.DeadLevels.ContainsKey(level)) Moonlight.Shine(SceneObject, level);
        else EngineLog.Error($"Component_FilledDeathColor DeadLevels dictionary doesn't yet have any notion of a dead level value of {level}");
    }

    public void RemoveFillDeathColor() => Moonlight.Shine(SceneObject, 0);
}
