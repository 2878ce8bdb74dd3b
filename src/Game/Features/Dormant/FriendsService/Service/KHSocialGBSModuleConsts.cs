namespace Corvalis.Brambleton;

/// <summary>The numbers and words in which the back end speaks of friends.</summary>
public static class KHSocialGBSModuleConsts
{
    public static class PlayerProfileType
    {
        public const int DEFAULT = 0;

        /// <summary>The game's own people.</summary>
        public const int NPC = 1;
    }

    /// <summary>Where two players have met.</summary>
    public static class FriendSources
    {
        public const string IN_GAME = "INGAME", FACEBOOK = "FACEBOOK";
    }

    public static class FriendRequestResponseType
    {
        public const int ACCEPT = 0, REJECT = 1, REJECT_AND_BLOCK = 3;
    }

    public static class FriendshipStatus
    {
        public const int ACTIVE = 0, HIDDEN = 1, BLOCKED = 2, REMOVED = 3;
    }

    public static class GiftRequestStatus
    {
        public const int ACTIVE = 0, CONSUMED = 1, REJECTED = 2;
    }
}
