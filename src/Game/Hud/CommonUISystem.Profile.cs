namespace Corvalis.Brambleton;

/// <remarks>The player's own picture on the HUD, which leads to his profile.</remarks>
public sealed partial class CommonUISystem
{
    const string FirstPicture = "Profile_picture_4";

    /// <summary>Set once he has looked at his profile.</summary>
    const string HasLooked = "EP_SPB", HasBeenAsked = "EP_SOB";

    /// <summary>The ten faces that he can choose from, and then those of neighbours who have theirs for themselves.</summary>
    static readonly string[] Faces =
    [
        "1f43b", "1f430", "1f989", "1f98a", "1f994", "1f42d", "1f43c", "1f438", "1f431", "1f43a",
        "1f996", "1f422", "1f9a1", "1f434", "1f98b", "1f95a", "1f413", "1f9a6", "1f40c", "1fabf",
    ];

    /// <summary>Shows who is at home here.</summary>
    public void ShowOrHide_CommonBtn()
    {
        SetPlayerInfo();
        RefreshProfilePip();
    }

    /// <summary>The picture that he has chosen.</summary>
    internal static string OwnPicture => QVServices.GetFriendService()?.GetMyUserModel()?.ProfilePicUrl ?? FirstPicture;

    public void SetPlayerInfo() => SetProFilePicUrl(OwnPicture);

    public void SetProFilePicUrl(string profile)
    {
        if (profile == "") DEBUG.LogWarning("string is null or empty");
        mainPanel.plume_profile.Picture = FaceOfPicture(profile);
    }

    /// <summary>Nobody is bothered with it on his first day.</summary>
    internal void RefreshProfilePip() =>
        mainPanel.plume_profile.Badge.Text = (LocalDB.GetLoginDayCount() != 1 || !LocalDB.isNewDay) && Prefs.GetInt(HasLooked) == 0 ? "!" : "";

    internal void OpenProfile()
    {
        if (Game.InAHomeArea && Prefs.GetInt(HasBeenAsked) == 0)
        {
            Prefs.SetInt(HasBeenAsked, 1);
            QVAnalyticsHelper.FirebaseTrackEvent("user_unknown");
        }
        if (mainPanel.plume_profile.Badge.Text != "") Prefs.SetInt(HasLooked, 1);
        RefreshProfilePip();
        UIManager.Instance.OpenUIPanel(Doors.Profile, UILayer.Normal);
    }

    /// <summary>Whoever has chosen none has the first.</summary>
    internal static string FaceOfPicture(string? profile) => FaceOf(profile ?? "") ?? FaceOf(FirstPicture)!;

    internal static string? FaceOf(string profile) =>
        int.TryParse(profile.AsSpan(profile.LastIndexOf('_') + 1), out int number) ? Faces.ElementAtOrDefault(number - 1) : null;
}
