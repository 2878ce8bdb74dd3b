using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>A picture that is whole can be looked at in peace.</remarks>
public sealed partial class UIPanel_BabyTask
{
    const float ViewerWidth = 1180, ViewerHeight = 700;

    readonly UIIcon showPicture = Icon("1f3e1", 470, 8);
    readonly UILabel showDesc = Text(size: 32);
    readonly Widget showPictureContainer;

    public bool IsShowingPicture => showPictureContainer.SceneObject.Active;

    /// <summary>It lies over everything else until it is tapped. Whatever else was brought can be seen afterwards.</summary>
    void ShowPicture(BabyTask_ChapterData chapter)
    {
        showPicture.Picture = chapter.spriteName;
        showDesc.Text = Terms.Find(chapter.describleKey);
        showPictureContainer.SceneObject.Active = true;
    }

    Surface MakeViewer() => new(PaintMeadow, new(40, 40, 40, 40), Column(Gap, showPicture, showDesc))
    {
        Width = ViewerWidth,
        Height = ViewerHeight,
        IsSolid = true,
        Tapped = () =>
        {
            showPictureContainer.SceneObject.Active = false;
            RefreshAllPanel();
        },
    };
}
