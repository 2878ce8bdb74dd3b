/*
 * Plain values that describe a player to his friends. Each text starts as an empty string and each
 * number as zero, so a fresh instance can be shown before anything is filled in.
 */
namespace Corvalis.Brambleton;

/// <summary>People, as their friends see them.</summary>
public static partial class QVUserModel
{
    public sealed partial class Player
    {
        public string Id { get; set; } = "";

        public string Name { get; set; } = "";

        /// <summary>The name of his picture.</summary>
        public string ProfilePicUrl { get; set; } = "";

        public string CampName { get; set; } = "";

        public int DragonPower { get; set; }

        public int StarCount { get; set; }

        public int Score { get; set; }

        public int DragonsDiscovered { get; set; }

        public string BestLevelId { get; set; } = "";
    }
}
