/*
 * Supplies the JSON text that stands in for each remote setting, chosen by its key in a single
 * switch.
 */
using static Corvalis.Brambleton.RemoteConfigKey;

namespace Corvalis.Brambleton;

/// <remarks>What holds until the publisher says otherwise. A feature that comes adds its own.</remarks>
public static partial class RemoteConfigData
{
    /// <summary>
    /// Keys not listed get an empty object, but entranceid gets a JSON null, so its reader must
    /// expect no object. Types differ between keys: "show" is a boolean for click_blank, a number
    /// for new_version and a string for level. Keep each as its reader expects it.
    /// </summary>
    static string DefaultOf(RemoteConfigKey key) => key switch
    {
        showbabysystem => """{"showbabysystem":true}""",
        life_video => """{"cd":60,"times":3}""",
        click_blank => """{"show":true}""",
        freechest_video => """{"show":true,"times":1,"video_cd":60,"box_cd":10800}""",
        battlepass_price => """{"payID":"23"}""",
        seed_show => """{"time":"120,300","seed_num":"2,6"}""",
        remains_show => """{"show":false,"rank":false,"open_power":50}""",
        eventelf => """{"week":0,"time":86400,"type_count":1}""",
        diamond_battlepass => """{"state":"0","unlock_power":16,"open_power":24,"start_time":"20220703","type":"1,3,2,4","plus":"1"}""",
        new_version => """{"show":0,"version":"1.5.0"}""",
        garden_curse => """{"show":"None"}""",
        level => """{"show":"true"}""",
        tutorials or gem_purchase or shop_interface or limitedpack => """{"show":false}""",
        entranceid => "null",
        _ => "{}",
    };
}
