namespace Corvalis.Brambleton.Network.Game.EventsKind2;

/// <summary>What helped in the puzzle of the old competition.</summary>
public enum QVBoosterType { None, ShovelSelected, BombSelected, SwapperSelected }

/// <summary>A row of its board, as the publisher told it.</summary>
public sealed record QVLeaderboardItemVO(string Name, string Score);
