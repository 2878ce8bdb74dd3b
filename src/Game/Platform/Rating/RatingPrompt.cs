namespace Corvalis.Brambleton;

/// <summary>Knows when the player may be asked to rate this version: once, and again some days after he has put it off. Where it can't be rated, nobody is asked.</summary>
public static class RatingPrompt
{
    const int DaysToReminder = 3;
    const int Never = int.MaxValue;

    /// <summary>A new version may ask anew.</summary>
    static string NextDay => $"Rating.{VantorSdk.GetConfig(VantorSdk.CONFIG_KEY_VERSION_NAME)}";

    static int Today => (int)(Clock.UtcDate - DateTime.UnixEpoch).TotalDays;

    public static bool IsDue => VantorSdk.CanRate() && Today >= Prefs.GetInt(NextDay);

    /// <summary>He has said "later", and it isn't later yet.</summary>
    public static bool IsPutOff => VantorSdk.CanRate() && !IsDue && Prefs.GetInt(NextDay) != Never;

    public static void Show()
    {
        if (VantorSdk.IsNetworkConnected()) UIManager.Instance.OpenUIPanel(Component_Plume_ModalRateApp.Path, UILayer.Popup, hideOpenUI: true);
    }

    public static void Rate()
    {
        Prefs.SetInt(NextDay, Never);
        VantorSdk.Rate();
    }

    public static void Decline() => Prefs.SetInt(NextDay, Never);

    public static void PutOff() => Prefs.SetInt(NextDay, Today + DaysToReminder);

    public static void Reset() => Prefs.DeleteKey(NextDay);
}
