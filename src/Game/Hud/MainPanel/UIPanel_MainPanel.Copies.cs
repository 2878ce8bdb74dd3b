using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <remarks>The player's game in his account: whoever has played before gets it back, rather than being taught once more.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const string SaveDataPanel = UIPanelAndroidLogin.Path;
    const string Disk = "1f4be";

    /// <summary>Lessons that aren't to be interrupted.</summary>
    static readonly TutorStep[] Undisturbed =
    [
        Tip_EvilFog, Tome_DeadLand, Tome_Essence, SD_DragonEggs, SD_MysteryIsland, SD_MergeStep1, SD_MergeStep2, SD_TapBall, SD_MergeStep3,
        Tome_Essence_drag, SD_TapBall_02,
    ];

    public UIHudButton saveBtn { get; } = new(Disk, "HUD/Copy", OnSaveDataBtnClick, SmallSize);

    public UIHudButton recoverGameDataBtn { get; } = new(Disk, "", OnRecoverGameData, SmallSize);

    /// <summary>Says that the saves are being copied.</summary>
    public UICloudSaveTip cloudSaveTip { get; } = new();

    static bool HasAccount => LocalDB.loginState is not (UserLoginState.None or UserLoginState.Anonymous);

    /// <summary>It stands in for the settings as long as the player is taught without them. Beside them, it doesn't come and go with each lesson.</summary>
    public void CheckRecoverBtnStateWhenTutorStart(TutorStep step)
    {
        if (settingBtn.SceneObject.Active) return;
        recoverGameDataBtn.SceneObject.Active = Game.InAHomeArea && !HasAccount && !Undisturbed.Contains(step);
    }

    public void CheckRecoverBtnStateWhenTutorEnd(TutorStep step) => CheckRecoverBtnStateWhenTutorStart(step);

    static void OnRecoverGameData() => UIManager.Instance.OpenUIPanel(SaveDataPanel);

    static void OnSaveDataBtnClick()
    {
        const float SecondsUntilSaved = .5f;

        Game.SaveCurrentSceneAndPlayerData(isLeaving: false);
        if (HasAccount) UICloudSaveTip.Show(uploadWhenExitGame: false); // if nobody answers, it says that, too
        if (!HasAccount) UIManager.Instance.OpenUIPanel(SaveDataPanel);
        else if (!LocalDB.CloudDataDownloaded || !QVSaveLoad.FirestoreSigned) QVSaveLoad.SignInAnew();
        else DelayInvoke.DelayDo(QVSaveLoad.UploadAll, SecondsUntilSaved);
    }
}
