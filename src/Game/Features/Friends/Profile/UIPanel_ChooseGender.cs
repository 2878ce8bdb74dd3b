/*
 * Lets the player pick one of three genders and returns it to the profile page, which stores it. A
 * gender is its button's place, 0 to 2, and Reports follows the same order.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>What others may know: nothing, a man, or a woman.</summary>
[Panel(Path)]
public sealed class UIPanel_ChooseGender : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ChooseGender";

    static readonly string[] Reports = ["user_unknown", "user_male", "user_female"];

    readonly UIButton[] genderObjs;
    UIPanel_EditProfile_new? father;
    /// <summary>
    /// The value on opening and the one picked now; a report goes out only if they differ in the
    /// end.
    /// </summary>
    int sex, temp_sex;

    public UIPanel_ChooseGender()
    {
        genderObjs = [.. ((string[])["1f9d1", "1f468", "1f469"]).Select((picture, i) => Round(Paper, Icon(picture, 110), () => Show(i), 170))];
        Window("UI/Profile/Gender", 760, close: OnExitClicked, content: Column(Far, Row(Far, [.. genderObjs]), Button(Green, "Script/Button_Okay", OnExitClicked, 300)));
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    public void InitFromFather(UIPanel_EditProfile_new page, int gender)
    {
        (father, sex) = (page, gender);
        Show(gender);
    }

    void Show(int gender)
    {
        temp_sex = gender;
        // A gender outside 0 to 2 leaves all buttons in the plain tone.
        for (int i = 0; i < genderObjs.Length; i++) genderObjs[i].Tone = i == gender ? Yellow : Paper;
    }

    void OnExitClicked()
    {
        if (temp_sex != sex) QVAnalyticsHelper.FirebaseTrackEvent(Reports[temp_sex]);
        // Returned even when unchanged, so the page stores its profile again.
        if (father) father!.OnChooseGenderReturn(temp_sex);
        UIManager.Instance.CloseUIPanel(this);
    }
}
