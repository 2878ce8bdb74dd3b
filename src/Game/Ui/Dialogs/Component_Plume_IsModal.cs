namespace Corvalis.Brambleton;

/// <summary>Marks a panel that holds the board still while it shows.</summary>
public sealed class Component_Plume_IsModal : Component
{
    Level? _level;

    public static bool AreAnyPopupsShowing => Game.CurrentLevel is { ActivePausers.Count: > 0 } || UIManager.HasUI;

    protected override void OnEnabled()
    {
        _level = Game.CurrentLevel;
        _level?.ActivePausers.Add(this);
    }

    /// <summary>The place may have changed meanwhile.</summary>
    protected override void OnDisabled() => _level?.ActivePausers.Remove(this);
}
