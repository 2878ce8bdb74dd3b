using Corvalis.Brambleton.Components.QVCompetition;
using Corvalis.Brambleton.Network.Game.EventsKind2;

namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Shows what is left of the old competition.</summary>
    public static void Competition() => QVCompetitionLeaderboardModal.Show();

    /// <param name="booster">1 digs, 2 blows up, 3 swaps.</param>
    public static void Boosters(int booster) => Component_Plume_Modal_BoosterShop.Show((QVBoosterType)booster);
}
