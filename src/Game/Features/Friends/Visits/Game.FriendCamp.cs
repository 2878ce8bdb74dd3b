/*
 * Sets off for a friend's camp, first noting which kind of area the player is in, and names the
 * camp in the loading text if its name is known.
 */
namespace Corvalis.Brambleton;

public sealed partial class Game
{
    /// <summary>Visits the friend whose camp has arrived.</summary>
    public static void LoadFriendCamp()
    {
        FirestoreSocialDataManager.LastStateIn = InACommonEventArea ? 1 : InAFestivalArea ? 2 : 0;
        string text = FirestoreSocialDataManager.VisitGardenName is { } name
            ? Terms.Say("Script/Load_EnteringFriendCamp", name)
            : ScriptLocalization.Get("Script/Load_EnteringCamp");
        SetOff(GameStateID.LoadingFriendCamp, text);
    }
}
