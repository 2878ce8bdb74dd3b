/*
 * Lists the settings that can be asked for. RemoteConfigData turns a member into text and uses
 * that text both to ask the SDK and to find the default, so the exact spelling of a member is part
 * of the lookup.
 */
namespace Corvalis.Brambleton;

/// <summary>What the publisher can change from afar. The names are those that he knows.</summary>
public enum RemoteConfigKey
{
    showbabysystem, life_video, freeballoon_video, freechest_video, daily_video_shop, endless_pack, click_blank,
    diamond_battlepass, dupe_video, elf_life_shop, battlepass_price, seed_show, daily_video_shop_event, remains_show,
    festive_carniva, tutorials, new_version, leaf_activity, booster_pack, garden_curse, pre_data, level,
    threedays_pack, deluxe_optional_chest, eventelf, gem_purchase, quiz, buff_event, forest, battlepass_elf_return,
    entranceid, island_battlepass, island_energyshop, shop_interface, limitedpack, daily_video_shop_new,
    endless_bundle, fairy_store, daliy_shop, starter_sign_in, sign_in_rewards,
}
