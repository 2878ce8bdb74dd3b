namespace Corvalis.Brambleton;

/// <summary>The first tasks at home lead from one thing to the next.</summary>
sealed class NewcomersFeature() : Feature(order: 10)
{
    protected internal override void OnFogLifted(FogGroupID fog)
    {
        string? task = fog switch { FogGroupID.A => "ClickCoins", FogGroupID.B => "ElfHarvest", _ => null };
        if (task is not null) Game.WhenNothingShows(() => NewTutorTaskSystem.AddNewTaskFromCoding(task));
    }
}
