/*
 * Decides from the remote news whether to open UIPanel_UpdateVersion, and keeps what that panel
 * reads. OnStarted hands the news to Parse, which sets the flags; UpdateBtnState calls
 * TryAnnounceNewVersion once the game is loaded. Until Parse has run the flags are false, so an
 * earlier call shows nothing and a later one still can.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <remarks>Whether there is a newer game, and whether the publisher wants the player to know.</remarks>
public sealed partial class UILoadingLogin
{
    bool shouldPopup;
    bool hasNewVersion;
    bool isPopupOnce;

    /// <summary>Whether the publisher insists on it.</summary>
    public bool isForceUpdate { get; private set; }

    public string RemoteVersion { get; private set; } = "";

    /// <summary>Bad news is no news.</summary>
    public void Parse(JsonNode? news)
    {
        if (news is not JsonObject)
        {
            EngineLog.Error("new_version 没值啊");
            return;
        }
        // Text makes the number 1 and the string "1" equal. A missing value is accepted silently
        // and means no popup.
        string? show = news["show"]?.ToString();
        (shouldPopup, isForceUpdate) = (show is "1" or "2", show is "2");
        if (show is not ("0" or "1" or "2" or null)) EngineLog.Error("new_version show解析失败！");
        if (!shouldPopup || news["version"]?.ToString() is not { } version) return;

        RemoteVersion = version;
        // Compares number by number from the left: 1.10.0 is newer than 1.9.5, because 10 beats 9.
        // Equal versions give 0 and count as not newer.
        hasNewVersion = TryRead(version, "new_version version解析失败！", out int[] remote)
            && TryRead(LocalDB.GetCurrentVersionName(), "new_version version 本地解析失败!", out int[] installed)
            && remote.AsSpan().SequenceCompareTo(installed) > 0;
    }

    /// <summary>Major, minor and patch. One that can't be read counts as its place.</summary>
    static bool TryRead(string version, string complaint, out int[] numbers)
    {
        string[] parts = version.Split('.');
        bool isWhole = parts.Length == 3;
        numbers = isWhole ? [.. parts.Select(static (part, index) => ReadPart(part, index + 1))] : [];
        if (!isWhole) EngineLog.Error(complaint);
        return isWhole;
    }

    /// <summary>
    /// For "2.x.5" the middle part is logged and read as 2, giving 2.2.5.
    /// </summary>
    static int ReadPart(string part, int place)
    {
        if (int.TryParse(part, CultureInfo.InvariantCulture, out int number)) return number;
        EngineLog.Error($"new_version version ver{place}解析失败");
        return place;
    }

    void TryAnnounceNewVersion()
    {
        if (!shouldPopup || !hasNewVersion || isPopupOnce) return;
        // Set before the panel opens, so later button updates don't open it again.
        isPopupOnce = true;
        UIManager.Show(UIPanel_UpdateVersion.Path);
    }
}
