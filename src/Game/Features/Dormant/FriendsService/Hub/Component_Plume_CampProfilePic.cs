using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>Somebody's picture. It is one of the game's own; one that lies elsewhere is only fetched where the publisher allows it.</summary>
public sealed class Component_Plume_CampProfilePic : UIAssembly
{
    const string UsualPicture = "Profile_picture_9", InsteadOfMissing = "Profile_picture_4";

    readonly UIPortrait ProfilePicture;
    readonly UIPhoto _photo;
    readonly Widget Highlight;
    readonly Widget FbFrame;

    Action<string>? _onProfilePicClicked;
    string _pictureUrl = UsualPicture;
    bool _waitingToLoadPicture;

    public Component_Plume_CampProfilePic(float size = 100)
    {
        ProfilePicture = new(size, OnPictureClicked);
        _photo = new(size * .7f, size * .7f) { Picture = null };
        FbFrame = new Drawing(size, size, static (canvas, place) => canvas.Rim(place, place.Width / 2, 6, Tokens.Blue.Light, Tokens.Blue.Full));
        Highlight = UIPrize.TickMark(size * .4f);
        Whole = Over(Over(Over(ProfilePicture, .5f, .5f, _photo), .5f, .5f, FbFrame), .88f, .88f, Highlight);
        SetIsActive(false);
        Init("", null);
    }

    /// <summary>Whether the picture comes from elsewhere.</summary>
    public bool IsForeign => FbFrame.SceneObject.Active;

    /// <param name="picture">The name of one of the game's own, or an address.</param>
    /// <param name="clicked">Gets it.</param>
    public void Init(string picture, Action<string>? clicked)
    {
        (_onProfilePicClicked, _pictureUrl) = (clicked, picture == "" ? UsualPicture : picture);
        ProfilePicture.IsSolid = clicked is not null;
        bool isAddress = _pictureUrl.StartsWith("https://", StringComparison.Ordinal) && PublisherSettings.AllowsForeignPictures;
        FbFrame.SceneObject.Active = _waitingToLoadPicture = isAddress;
        _photo.Picture = null;
        ProfilePicture.Face = CommonUISystem.FaceOfPicture(_pictureUrl.Contains("://", StringComparison.Ordinal) ? InsteadOfMissing : _pictureUrl);
    }

    /// <summary>Marks it as the one that is chosen.</summary>
    public void SetIsActive(bool isChosen) => Highlight.SceneObject.Active = isChosen;

    public void OnPictureClicked()
    {
        if (_onProfilePicClicked is not { } clicked) return;
        SetIsActive(true);
        clicked(_pictureUrl);
    }

    protected override void OnUpdate()
    {
        if (!_waitingToLoadPicture) return;
        _waitingToLoadPicture = false;
        LoadProfileTexture(_pictureUrl);
    }

    /// <summary>What doesn't come, or is no picture, leaves the game's own.</summary>
    void LoadProfileTexture(string url) => OrrinHttpHelper.Instance.Download(url, bytes =>
    {
        if (this && url == _pictureUrl && bytes is not null) _photo.Picture = SKImage.FromEncodedData(bytes);
    });
}
