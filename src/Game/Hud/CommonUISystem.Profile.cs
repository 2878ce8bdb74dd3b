namespace Corvalis.Brambleton;

/// <remarks>The player's own picture on the HUD, which leads to his profile.</remarks>
public sealed partial class CommonUISystem
{
    const string FirstPicture = "Profile_picture_4";

    const string HasBeenAsked = "EP_SOB";

    /// <summary>The ten faces that he can choose from, and then those of neighbours who have theirs for themselves.</summary>
    static readonly string[] Faces =
    [
        "1f43b", "1f430", "1f989", "1f98a", "1f994", "1f42d", "1f43c", "1f438", "1f431", "1f43a",
        "1f996", "1f422", "1f9a1", "1f434", "1f98b", "1f95a", "1f413", "1f9a6", "1f40c", "1fabf",
    ];

    /// <summary>The picture that he has chosen.</summary>
    internal static string OwnPicture => QVServices.GetFriendService()?.GetMyUserModel()?.ProfilePicUrl ?? FirstPicture;

    /// <summary>Shows who is at home here.</summary>
    public void SetPlayerInfo() => SetProFilePicUrl(OwnPicture);

    public void SetProFilePicUrl(string profile)
    {
        if (profile == "") DEBUG.LogWarning("string is null or empty");
        mainPanel.plume_profile.Picture = FaceOfPicture(profile);
    }

    internal void OpenProfile()
    {
        if (Game.InAHomeArea && Prefs.GetInt(HasBeenAsked) == 0)
        {
            Prefs.SetInt(HasBeenAsked, 1);
            QVAnalyticsHelper.FirebaseTrackEvent("user_unknown");
        }
        UIManager.Instance.OpenUIPanel(Doors.Profile, UILayer.Normal);
    }

    /// <summary>Whoever has chosen none has the first.</summary>
    internal static string FaceOfPicture(string? profile) => FaceOf(profile ?? "") ?? FaceOf(FirstPicture)!;

    internal static string? FaceOf(string profile) =>
        int.TryParse(profile.AsSpan(profile.LastIndexOf('_') + 1), out int number) ? Faces.ElementAtOrDefault(number - 1) : null;
}
