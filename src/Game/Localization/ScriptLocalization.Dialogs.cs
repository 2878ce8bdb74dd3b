/*
 * Gives callers a named property for each dialog text, so that they needn't know its key. A
 * property passes a fixed key under "Dialogs/" to Get and returns what comes back; nothing is kept
 * here, so each read is a fresh lookup. The compiler can't check the keys, as they are plain
 * strings: a property can be renamed together with its callers, but a key has to change together
 * with the text entry it names.
 */
namespace Corvalis.Brambleton;

public static partial class ScriptLocalization
{
    /// <summary>The words of dialogs about friends, and what is missing, in the player's language.</summary>
    public static class Dialogs
    {
        public static string Block_Desc => Get("Dialogs/Block_Desc");
        public static string Block_Desc2 => Get("Dialogs/Block_Desc2");
        public static string Block_Question => Get("Dialogs/Block_Question");
        public static string BoughtGems_Title => Get("Dialogs/BoughtGems_Title");
        public static string Facebook_Info_Desc => Get("Dialogs/Facebook_Info_Desc");
        public static string Facebook_Info_Title => Get("Dialogs/Facebook_Info_Title");
        public static string Friend_Block_Button => Get("Dialogs/Friend_Block_Button");
        public static string Friend_Cant_Send_Gift_Desc => Get("Dialogs/Friend_Cant_Send_Gift_Desc");
        public static string Friend_Cant_Send_Gift_Title => Get("Dialogs/Friend_Cant_Send_Gift_Title");
        /// <summary>
        /// Here and in the next three the key doesn't follow the property's name: this one reads
        /// FriendHelp10. To find the text, search for the key, and don't "correct" it to match the
        /// property.
        /// </summary>
        public static string Friend_ConfirmDelete => Get("Dialogs/FriendHelp10");
        public static string Friend_ConfirmEnterCamp => Get("Dialogs/FriendHelp6");
        public static string Friend_ConfirmExistCamp => Get("Dialogs/FriendHelp7");
        public static string Friend_FriendAccept => Get("Dialogs/FriendHelp8");
        /// <summary>
        /// The key is Friend_Deleted, without the second "Friend" of the property;
        /// Friend_FriendRequestSent below likewise reads Friend_RequestSent.
        /// </summary>
        public static string Friend_FriendDelete => Get("Dialogs/Friend_Deleted");
        public static string Friend_FriendRequestSent => Get("Dialogs/Friend_RequestSent");
        public static string Friend_NoCamp_Error => Get("Dialogs/Friend_NoCamp_Error");
        public static string Friend_NoCamp_Error_Title => Get("Dialogs/Friend_NoCamp_Error_Title");
        public static string Friend_Sent_Button => Get("Dialogs/Friend_Sent_Button");
        public static string Friend_Social_Dragon_Desc => Get("Dialogs/Friend_Social_Dragon_Desc");
        public static string Friend_Social_Dragon_Desc_Short_Daily => Get("Dialogs/Friend_Social_Dragon_Desc_Short_Daily");
        public static string Friend_Unblock_Button => Get("Dialogs/Friend_Unblock_Button");
        public static string Friends_Connection_Error => Get("Dialogs/Friends_Connection_Error");
        public static string Missing_Art_Offline_Desc => Get("Dialogs/Missing_Art_Offline_Desc");
        public static string Missing_Art_Title => Get("Dialogs/Missing_Art_Title");
        public static string Missing_Art_Title_Desc => Get("Dialogs/Missing_Art_Title_Desc");
        public static string Modal_RenameDragon_Header => Get("Dialogs/Modal_RenameDragon_Header");
        public static string Report_Detail_Placeholder => Get("Dialogs/Report_Detail_Placeholder");
        public static string Unblock_Desc2 => Get("Dialogs/Unblock_Desc2");
        public static string Unblock_Question => Get("Dialogs/Unblock_Question");
        public static string Unblock_Report_Desc => Get("Dialogs/Unblock_Report_Desc");
    }
}
