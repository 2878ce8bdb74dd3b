/*
 * Adds a stay on the island to a simulated daily visit. Look offers it once per visit while the
 * island is open, and the returned action loads the ship at home, sails, trades again ashore, lets
 * an Islander play, and comes back. Load serves both shores and chooses the cargo by where the
 * player stands.
 */
namespace Corvalis.Brambleton.Tests;

/// <summary>Once there is an island, he spends half of each visit there. Horns sail over, and pennies come home.</summary>
sealed class IslandHabit : Habit
{
    public override float Share => .5f;

    public override (string Gift, Action Take)? Look(Resident player)
    {
        if (!DemonIslandManager.IsOpen || player.TimesTaken("island") > 0) return null;
        return ("island", () =>
        {
            // Called at home, on arrival and before leaving: what one shore sends, the other can
            // take in.
            Load(player);
            player.Travel(static () => Game.LoadLevel(Consts.LEVEL_ISLAND), static () => Game.InDemonIsland);
            Load(player);
            // Half the visit: of ten minutes, five are played here.
            new Islander(player.Run).Live(player.Minutes * Share);
            if (IslandBattlePassSystem.Instance.TaskFinishedButNotReceived) IslandBattlePassSystem.Instance.ReceiveAllUnlockedReward();
            Load(player);
            string mists = $"{Board.Instance.m_fogMap.FogAreas.Count} mists";
            player.Meet(mists);
            player.Note($"{mists}, {DrawnObject.CastleUp.Count} castles");
            player.Travel(Game.Request_LoadHome, static () => Game.InAHomeArea);
        });
    }

    /// <summary>The best first: a slot holds one thing, however big.</summary>
    static void Load(Resident player)
    {
        // A finished voyage is unloaded first, since a ship that isn't idle takes no new cargo and
        // ends the method below.
        if (DemonShipManager.IsOurs && DemonShipManager.IsShipComplete) DemonShipManager.GiveRemainReward();
        player.Watch(2);
        if (DemonShipManager.ShipType != ShipTypeID.Idle) return;
        // From home go things of the mana category, from the island those of Coins.
        var cargo = GreedyPlayer.Movable.Where(static it => it.Idle && DemonShipManager.CanMoveToDemonShip(it.Definition) && it.HasCategory(Game.InDemonIsland ? CategoryID.Coins : CategoryID.mana))
            .OrderByDescending(static it => it.Definition.ItemLevel).ToArray();
        foreach (var thing in cargo) DemonShipManager.AddItemToShip(thing);
        // An empty ship stays where it is.
        if (DemonShipManager.Outgoing.Count > 0) DemonShipManager.StartShip();
        player.Watch(2);
    }
}
