/*
 * Converts between the back end's user, the game's model and Friend, and decides which friends a
 * list shows. FromNakamaUser makes either kind of model, while Friend's constructor copies an
 * existing one. Both go property by property, so a new profile value has to be added to each.
 */
namespace Corvalis.Brambleton;

public partial class QVUserModel
{
    /// <summary>
    /// The cast is unchecked: the named roles start at 1, so 0 gives a value without a name.
    /// </summary>
    public GSGuildRoleID GetGuildRole() => (GSGuildRoleID)GuildRole;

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

        /// <summary>
        /// Hidden, blocked, source and status are not copied, so a new friend starts visible and
        /// unblocked with profile type 0.
        /// </summary>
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
            // While editing with reporting enabled, only blocked players appear; with it off,
            // hidden ones do too. The game's own people never do.
            return ProfileType != Npc && (IsBlocked || !BrambletonAppConfig.FRIEND_REPORTING_ENABLED);
        }
    }
}
