/*
 * Answers whether a panel's path is one of those expected to be missing. The set is built once,
 * from rows of a folder and its names, and doesn't change afterwards. Has looks a path up there
 * and then asks PanelTemplates whether the panel is finished, so an entry loses its effect by
 * itself.
 */
using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <summary>Panels that others may open already, though they are still to come: nothing opens then, and nobody complains.
/// A name on the list counts until its class is there and not marked as not built any more.</summary>
static class PanelsToCome
{
    const string Folder = "Prefabs/Plume/";

    /// <summary>
    /// Commas and line ends both separate names. A comma at the end of a line leaves an empty
    /// entry, which is dropped. UIPanel_Mail in the row PremiumShop becomes
    /// Prefabs/Plume/PremiumShop/UIPanel_Mail.
    /// </summary>
    static readonly FrozenSet<string> All = new (string Folder, string Names)[]
    {
        ("DemonIslandUI", """
            UIPanel_Castle, UIPanel_CastleNewLevel, UIPanel_CastleUpgrade, UIPanel_DailyPassCollect_VigorShop, UIPanel_DemonIslandUnlock,
            UIPanel_DemonIsland_CloudLockInfo, UIPanel_DemonIsland_PremiumLand, UIPanel_DemonShip,
            UIPanel_DemonShip_GemComplete, UIPanel_DemonShip_ReceiveReward, UIPanel_EnergyShop, UIPanel_EnergyShop_LuckyDraw,
            UIPanel_JumpTimePopup, UIPanel_JumpTimeSceondConfirm, UIPanel_OpenChest, UIPanel_QuickBuildPack, UIPanel_Rules_CraftMan,
            UIPanel_Rules_CreatCastle, UIPanel_Rules_Horn, UIPanel_Rules_UpgradeCastle, UIPanel_Setting_Island, UIPanel_Tip_CastleReward,
            UIPanel_VideoReward_Island, UIPanel_VigorSupplyPack, UIPanel_VigorValuePack, UIPanel_WeekendVigorPack,
            UIPanel_WorkdayVigorPack, UIPanel_Worker
            """),
        ("GameUI", """
            UIPanel_ChangeClothes, UIPanel_ChooseAvatar, UIPanel_ChooseGender,
            UIPanel_ConfirmDailyPass, UIPanel_DailyQuest, UIPanel_EditProfile_new,
            UIPanel_MiracleItem_DemonIsland
            """),
        ("Popup", """
            ShowOnce, UIPanel_LootBall_Reward
            """),
        ("PremiumShop", """
            UIPanel_Friend, UIPanel_FriendConfirm, UIPanel_FriendLike, UIPanel_Friend_GameRules,
            UIPanel_Friend_QuizRules, UIPanel_Mail
            """),
    }.SelectMany(static row => row.Names.Split([',', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
        .Select(name => $"{Folder}{row.Folder}/{name}")).ToFrozenSet();

    /// <summary>
    /// The path has to match in full, folder and letter case included. For one that isn't listed,
    /// PanelTemplates isn't asked.
    /// </summary>
    public static bool Has(string path) => All.Contains(path) && !PanelTemplates.IsFinished(path);
}
