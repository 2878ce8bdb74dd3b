using static Corvalis.Brambleton.BabyHomeKeeper;

namespace Corvalis.Brambleton;

/// <remarks>Whoever lives on the islet beside the home camp.</remarks>
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>The little one, once it is there.</summary>
    public Component_OssoBabyClothes? BabyOsso { get; private set; }

    /// <summary>Closes the little one's home.</summary>
    public SceneObject? BabyHomeCpt1LockedObj { get; private set; }

    static bool IsBabyHomeLocked => Game.GameState == GameStateID.InFriendCamp
        ? FirestoreSocialDataManager.VisitUserData is { totalStar: < StarsWanted }
        : UI_TutorManager.IsPending(TutorStep.Tip_BabyHome) || LevelDataManager.TotalStarsEarned < StarsWanted;

    public void LoadBabyHome()
    {
        if (BabyHomeCpt1LockedObj) return;
        BabyHomeCpt1LockedObj = Templates.Find(Consts.BabyHomePath)?.Copy(HomeAreaDecoration).Find("babyHome/Chapter_1");
        LockBabyHome();
        if (Game.GameState == GameStateID.InFriendCamp && !IsBabyHomeLocked) LoadBabyRoot();
    }

    /// <summary>The little one comes, dressed as the player likes it.</summary>
    public static void LoadBabyRoot()
    {
        var scene = Instance;
        if (!scene.BabyOsso) scene.BabyOsso = Templates.Find(Consts.BabyRootPath)?.Copy().Get<Component_OssoBabyClothes>();
        if (!scene.BabyOsso) return;
        if (BabyHomeKeeper.Exists) BabyHomeKeeper.Instance.SetBabyRoot();
        ClothesChangeManager.ReloadClothesData();
        scene.UpdateHomeBabyClothes();
    }

    public void UpdateHomeBabyClothes()
    {
        if (BabyOsso) BabyOsso.ShowLocalClothes();
    }

    /// <summary>Whoever lives there is woken by the player's stars, and first of all by a lesson.</summary>
    public void LockBabyHome()
    {
        if (BabyHomeCpt1LockedObj) BabyHomeCpt1LockedObj.Active = IsBabyHomeLocked;
    }

    public void OpenBabyHome()
    {
        if (BabyHomeCpt1LockedObj) BabyHomeCpt1LockedObj.Active = false;
    }
}
