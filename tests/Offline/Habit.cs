namespace Corvalis.Brambleton.Tests;

/// <summary>What somebody who looks in each day does about one feature. It is found by itself, so that a feature can go together with its tests.</summary>
abstract class Habit
{
    public static IReadOnlyList<Habit> All { get; } =
        [.. typeof(Habit).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Habit)) && !type.IsAbstract).OrderBy(static type => type.Name).Select(static type => (Habit)Activator.CreateInstance(type)!)];

    /// <summary>How much of a visit it may take. He does what takes no time first.</summary>
    public virtual float Share => 0;

    /// <returns>What there is to take, and how; null when there is nothing.</returns>
    public abstract (string Gift, Action Take)? Look(Resident player);
}
