namespace Corvalis.Brambleton;

/// <summary>The game's birthday: tasks bring coins for a shop of its own.</summary>
public static partial class UI_Birthday_Shop_Btn
{
    [NotBuilt]
    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action, int count) { }
}
