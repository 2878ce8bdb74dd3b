/*
 * Opens the help desk and hands it a JSON summary of the player's account, progress and device.
 * ShowAIHelp asks for the summary only once the help service is initialized; numbers go through
 * Write, so that each value is a string.
 */
using System.Globalization;
using System.Text.Json;

namespace Corvalis.Brambleton;

/// <remarks>The player's way to those who can help him.</remarks>
public sealed partial class Game
{
    const string HelpEntrance = "E001";

    /// <summary>Lets the player write to those who can help him, if there is anybody. They are told how his game stands.</summary>
    public static void ShowAIHelp()
    {
        if (VantorSdk.IsAIHelpInitialized()) VantorSdk.ShowAIHelp(HelpEntrance, AIHelpPlayerDataJson());
    }

    /// <summary>
    /// A failure in here doesn't reach the caller: help still opens, with a short error object in
    /// place of the data.
    /// </summary>
    public static string AIHelpPlayerDataJson()
    {
        try
        {
            // Read only away from home, where [2] stands in for the healed land and [0] for the
            // power; at home both are counted live. Pay is rounded up (0.99 gives 1), PlayTime
            // down to whole units of 3600 (7199 gives 1).
            int[] left = LocalDB.GetHomeDataBeforeEnterLevel();
            return JsonSerializer.Serialize(new OrderedDictionary<string, string>
            {
                ["AppId"] = OrrinCloud.Instance.GetAppid(),
                ["UserId"] = OrrinCloud.GetUUid(),
                ["FirebaseId"] = LocalDB.firebaseID,
                ["HasNotch"] = $"{VantorSdk.HasNotch()}",
                ["Level"] = Write(LevelManager.GetUnlockLevelData().maxUnlockLevelIndex),
                ["Land"] = Write(InAHomeArea ? Level.TryGetCampHealLand() : left[2]),
                ["Pay"] = Write((int)Math.Ceiling(InnerMetrics.TotalPurchasePrice)),
                ["Elf Power"] = Write(InAHomeArea ? DrawnObject.TotalDragonPower : left[0]),
                ["Gems"] = Write(Currencies.Premium),
                ["Country"] = LocalDB.GetCountryName() ?? "",
                ["Version"] = VantorSdk.GetConfig(VantorSdk.CONFIG_KEY_VERSION_NAME),
                ["LoginState"] = $"{LocalDB.loginState}",
                ["PlayTime"] = Write(LocalDB.GetUserPlayTime() / (int)TimeSpan.SecondsPerHour),
                ["Device"] = Environment.OSVersion.Platform.ToString(),
            });
        }
        catch (Exception e)
        {
            EngineLog.Error($"New Feedback Error, msg as follow:::\n{e.Message}\nstacktrace as follow:::\n{e.StackTrace}");
            return """{"message":"get AIHelpPlayerData failed!"}""";
        }
    }

    /// <summary>
    /// Invariant, so that the player's regional settings don't change how a number is written.
    /// </summary>
    static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);
}
