namespace Corvalis.Brambleton;

/// <summary>Something that can be built at home.</summary>
public sealed partial class BuildMenu_ItemDefinition
{
    public MatchObjectDefinition? ObjectDef;
    public int BuildTime_Hours;
    public int BuildTime_Mins;
    public int BuildTime_Seconds;
    public int SpeedUpCost;

    [NotBuilt]
    public static void Init_LoadDefinitions() { }
}
