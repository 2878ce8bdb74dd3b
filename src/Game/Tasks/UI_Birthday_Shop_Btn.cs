namespace Corvalis.Brambleton;

/// <summary>The game's birthday: tasks bring coins for a shop of its own.</summary>
[Listens(nameof(Listen))]
public sealed class UI_Birthday_Shop_Btn() : HudFeature(HudGroup.Offers, order: 60)
{
    public override void OnPlaceReady() => CheckStatus();

    [NotBuilt]
    public static void GenericSatisfyOnce_GoalChecker(GameActionTypeID action, int count) { }

    [NotBuilt]
    public void CheckStatus() { }

    /// <summary>Whether a merge brings a candle now.</summary>
    [NotBuilt]
    public static bool CheckAndUpdateAllowSpawnToken() => false;

    static void Listen() => GameActionHandler.OnCount += GenericSatisfyOnce_GoalChecker;
}

public sealed partial class UIPanel_MainPanel
{
    public UI_Birthday_Shop_Btn BirthdayShopBtn { get; } = new();
}
