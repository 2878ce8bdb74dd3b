/*
 * Offers a grid of portraits and hands the chosen one back to the profile page. The page calls
 * InitFromFather right after opening it; each new choice moves the tick and goes to the HUD, but
 * is saved only through OnExitClicked. The close button and the okay button both lead there, so
 * there is no way to cancel.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Ten faces to choose from. The HUD shows each at once.</summary>
[Panel(Path)]
public sealed class UIPanel_ChooseAvatar : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ChooseAvatar";

    const int Count = 10;

    readonly Widget[] _marks = [.. Enumerable.Range(0, Count).Select(static _ => UIPrize.TickMark(56))];
    UIPanel_EditProfile_new? father;
    string _chosen = "";

    public UIPanel_ChooseAvatar() => Window("UI/Profile/Face", 900, close: OnExitClicked, content: Column(Far,
        Grid(5, Gap, [.. Enumerable.Range(0, Count).Select(i => Over(new UIPortrait(136, () => Choose(NameOf(i))) { Face = CommonUISystem.FaceOfPicture(NameOf(i)) }, .88f, .88f, _marks[i]))]),
        Button(Green, "Script/Button_Okay", OnExitClicked, 300)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public void InitFromFather(UIPanel_EditProfile_new page, string picture)
    {
        (father, _chosen) = (page, picture);
        Mark();
    }

    static string NameOf(int i) => $"Profile_picture_{i + 1}";

    /// <summary>The first is marked in place of one that isn't among them.</summary>
    void Mark()
    {
        // FindIndex gives -1 for an unknown picture, which Max turns into 0. _chosen keeps the
        // unknown name, so leaving without a tap hands it back unchanged.
        int place = Math.Max(0, Enumerable.Range(0, Count).ToList().FindIndex(i => NameOf(i) == _chosen));
        for (int i = 0; i < Count; i++) _marks[i].SceneObject.Active = i == place;
    }

    void Choose(string picture)
    {
        if (picture == _chosen) return;
        _chosen = picture;
        Sounds.Play(static it => it.SFX_Friend_Profile_SelectPortrait);
        CommonUISystem.Instance.SetProFilePicUrl(picture);
        Mark();
    }

    void OnExitClicked()
    {
        if (father)
        {
            // This only shows the face on the page; the next call stores it.
            father!.SetProFilePicUrl(_chosen);
            father.OnChooseAvatarReturn(_chosen);
        }
        UIManager.Instance.CloseUIPanel(this);
    }
}
