namespace Corvalis.Brambleton;

/// <summary>The game's birthday: tasks bring coins for a shop of its own.</summary>
public sealed class UI_Birthday_Shop_Btn : HudFeature
{
    [NotBuilt]
    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action, int count) { }

    [NotBuilt]
    public void CheckStatus() { }
}
