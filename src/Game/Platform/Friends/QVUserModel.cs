using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>Somebody, as others see him.</summary>
public partial class QVUserModel
{
    [JsonInclude]
    string? campName;

    public string Id { get; set; } = "";

    /// <summary>By it, others find him.</summary>
    public string Tag { get; set; } = "";

    public string Name { get; set; } = "";

    /// <summary>0 if he doesn't say.</summary>
    public int Sex { get; set; }

    /// <summary>Each garden is called something.</summary>
    [JsonIgnore]
    public string CampName
    {
        get => string.IsNullOrEmpty(campName) ? Terms.Find("UI/Main/GardenName") : campName;
        set => campName = value;
    }

    public string VelmarcId { get; set; } = "";

    /// <summary>The name of his picture.</summary>
    public string ProfilePicUrl { get; set; } = "";

    public int DragonPower { get; set; }
    public int DragonsDiscovered { get; set; }
    public int Score { get; set; }
    public int StarCount { get; set; }
    public string BestLevelId { get; set; } = "";

    /// <summary>The account is closed.</summary>
    public bool Disabled { get; set; }

    public string? GuildId { get; set; }
    public int GuildRole { get; set; }

    /// <summary>Whether he stands in a list of friends.</summary>
    /// <param name="isEditing">The list is being put in order.</param>
    public virtual bool ShouldAppear(bool isEditing) => true;

    public override string ToString() => $"Id: {Id}, Tag: {Tag}, Name: {Name}";

    /// <summary>The player himself.</summary>
    public sealed class Player : QVUserModel
    {
        public int RewardsClaimed { get; set; }
        public int InvitesSent { get; set; }

        // In seconds since 1970.
        public long InviteResetTimestamp { get; set; }
        public long GiftResetTimestamp { get; set; }

        /// <summary>Who has had a gift from him.</summary>
        public List<string> GiftRecipients { get; set; } = [];

        /// <summary>Which numbers of creatures were told to the publisher.</summary>
        public List<bool> GoogleAchieveMonsterNumber { get; set; } = [];

        [JsonIgnore]
        public int GiftsSent => GiftRecipients.Count;

        [JsonIgnore]
        public bool IsCreated => Tag != "";

        public override bool ShouldAppear(bool isEditing) => !isEditing;
    }
}
