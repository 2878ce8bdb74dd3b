/*
 * Keeps two yes-or-no marks in Prefs, where only a stored 1 counts as yes, and recognises one
 * particular refusal of the back end.
 */
namespace Corvalis.Brambleton;

/// <summary>Remembers whether an older version has mended which devices belong to the player.</summary>
public static class QVCloudSaveFix
{
    const string KEY_CLOUD_SAVE_FIX_APPLIED = "cloud_save_fix_applied", KEY_VELMARC_ID_MAPPED_ON_LAUNCH = "velmarc_id_was_already_mapped_on_launch";

    public static bool canApplyFix => Prefs.GetInt(KEY_VELMARC_ID_MAPPED_ON_LAUNCH) == 1;

    public static bool didApplyFix => Prefs.GetInt(KEY_CLOUD_SAVE_FIX_APPLIED) == 1;

    public static void SetCanApplyFix(bool can) => Set(KEY_VELMARC_ID_MAPPED_ON_LAUNCH, can);

    public static void SetDidApplyFix(bool did) => Set(KEY_CLOUD_SAVE_FIX_APPLIED, did);

    /// <summary>
    /// A refusal without a readable type gives null, and so false.
    /// </summary>
    public static bool IsUserDataNotFoundException(GameBackendServiceException reason) => QVCloudHandler.BackendResponse.TypeOf(reason) == "ERROR_USER_DATA_NOT_FOUND";

    static void Set(string key, bool value)
    {
        Prefs.SetInt(key, value ? 1 : 0);
        // Written out at once, so the mark outlasts a sudden end of the game.
        Prefs.Save();
    }
}
