using System.Text.Json.Nodes;

namespace Corvalis.Brambleton.Offline;

/// <summary>All that has to be remembered of the neighbours. The rest follows from names and dates.</summary>
sealed class Diary
{
    /// <summary>The day on which the player has met them.</summary>
    public int Began { get; set; }

    public Dictionary<string, Acquaintance> People { get; set; } = [];

    /// <summary>Gifts, given and taken, since the last present for them.</summary>
    public int Gifts { get; set; }

    /// <summary>The last day whose likes are counted.</summary>
    public int LikesUntil { get; set; }

    public int Likes { get; set; }

    /// <summary>Who was it since the player was last told.</summary>
    public List<string> Admirers { get; set; } = [];

    /// <summary>What the player wants help with, as he has sent it, and when he asked first.</summary>
    public JsonObject? Call { get; set; }

    public DateTime CalledAt { get; set; }
}
