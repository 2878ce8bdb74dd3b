namespace Corvalis.Brambleton;

public sealed partial class UI_TutorDoAction
{
    /// <summary>The little one's home asks for a tap.</summary>
    public static void SpawnBabyHomeLayer() => CommonUISystem.babyHome_Tutor = Tutor_BabyHome.Create(BabyHomeKeeper.Middle);

    public static void UnspawnBabyHomeLayer()
    {
        if (CommonUISystem.babyHome_Tutor) CommonUISystem.babyHome_Tutor!.Destroy();
    }

    public static void CheckBabyHomeLockIcon() => InLevel_UIEventHandler.Instance.OpenBabyHome();
}

public sealed partial class CommonUISystem
{
    /// <summary>While a lesson asks for a tap on the little one's home.</summary>
    public static Tutor_BabyHome? babyHome_Tutor { get; set; }
}
