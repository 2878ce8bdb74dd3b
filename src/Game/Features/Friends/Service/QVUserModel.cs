using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>Somebody, as others see him.</summary>
public class QVUserModel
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

    public GSGuildRoleID GetGuildRole() => (GSGuildRoleID)GuildRole;

    public override string ToString() => $"Id: {Id}, Tag: {Tag}, Name: {Name}";

    public QVNakamaFriendApi.Stats GetStats() => new(BestLevelId, DragonPower, DragonsDiscovered, Score, StarCount);

    public static T FromNakamaUser<T>(QVNakamaFriendApi.User user) where T : QVUserModel, new() => new()
    {
        Id = user.Id,
        Name = user.DisplayName,
        CampName = user.DisplayName,
        Tag = user.Metadata.Tag,
        VelmarcId = user.Metadata.VelmarcId,
        ProfilePicUrl = user.AvatarUrl,
        DragonPower = user.Metadata.DragonPower,
        DragonsDiscovered = user.Metadata.DragonsDiscovered,
        Score = user.Metadata.Score,
        StarCount = user.Metadata.Stars,
        BestLevelId = user.Metadata.BestLevel,
        Disabled = user.Metadata.Disabled,
    };

    public sealed class Friend : QVUserModel
    {
        /// <summary>A profile of the game's own, not of a player.</summary>
        public const int Npc = KHSocialGBSModuleConsts.PlayerProfileType.NPC;

        public Friend() { }

        public Friend(QVUserModel user) =>
            (Id, ProfilePicUrl, Name, CampName, Tag, DragonPower, DragonsDiscovered, Score, StarCount, BestLevelId, VelmarcId, Disabled) =
            (user.Id, user.ProfilePicUrl, user.Name, user.CampName, user.Tag, user.DragonPower, user.DragonsDiscovered, user.Score, user.StarCount,
                user.BestLevelId, user.VelmarcId, user.Disabled);

        public bool IsHidden { get; set; }
        public bool IsBlocked { get; set; }
        public int ProfileType { get; set; }

        /// <summary>Where the friendship began.</summary>
        public string Source { get; set; } = "";

        public int Status { get; set; }

        public override bool ShouldAppear(bool isEditing)
        {
            if (Disabled) return false;
            if (!isEditing) return !IsHidden && !IsBlocked;
            return ProfileType != Npc && (IsBlocked || !BrambletonAppConfig.FRIEND_REPORTING_ENABLED);
        }
    }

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
