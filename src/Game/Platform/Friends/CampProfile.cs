namespace Corvalis.Brambleton;

/// <summary>What friends are told when the player has changed something about himself, and how he may call himself.</summary>
public static class CampProfile
{
    public static int GetCampScore() => Level.TryGetCampHighScore();

    /// <summary>The farthest level that he has got to.</summary>
    public static string GetBestLevelId()
    {
        var highest = WorldMapManager.Exists ? WorldMapManager.Instance.GetHighestUnlockedLevel() : null;
        return highest ? highest.ActiveLevelID : QVServices.GetFriendService()?.GetMyUserModel()?.BestLevelId ?? "";
    }

    public static void TellStats() => QVServices.GetFriendService()?.SetUserStats(
        DrawnObject.GetCampDragonPower(), LevelDataManager.TotalHomeStarsEarned, GetCampScore(), Monster.GetTotalDragonsDiscovered(), GetBestLevelId());

    public static string Clean(string name) => name.ReplaceLineEndings("").Trim();

    /// <summary>Others read it, so it holds no signs, no addresses, and nothing rude.</summary>
    public static bool IsValidCampName(string name)
    {
        name = Clean(name);
        return name != "" && HasOnlyText(name) && !ProfanityCheck.IsProfane(name, acrossWords: true)
            && !name.StartsWith("www.", StringComparison.OrdinalIgnoreCase) && !name.Contains("://", StringComparison.Ordinal)
            && !name.EndsWith(".com", StringComparison.OrdinalIgnoreCase);
    }

    /// <summary>Tells why a name can't be taken.</summary>
    public static void RefuseName(string name)
    {
        Sounds.Play(static it => it.SFX_Friend_Profile_ProfanityFound);
        if (name != "" && HasOnlyText(name)) ProfanityCheck.ShowNameNotAllowedModal(name);
        else UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Script/Setting_Edit_Profile_Title"), Terms.Find("Script/String_Not_Valid"), Terms.Find("Script/Button_Okay"), obscureScreen: true),
            UILayer.PopupFront, hideOpenUI: false);
    }

    static bool HasOnlyText(string name) => name.All(static letter => char.IsLetter(letter) || char.IsDigit(letter) || char.IsPunctuation(letter) || char.IsWhiteSpace(letter));
}
