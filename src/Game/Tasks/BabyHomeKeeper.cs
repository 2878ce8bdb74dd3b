namespace Corvalis.Brambleton;

/// <summary>Looks after the little one's home. What hangs on "babyHome" are its parts; each can have several looks.</summary>
public sealed class BabyHomeKeeper : Singleton<BabyHomeKeeper>
{
    /// <summary>It opens to whoever has so many.</summary>
    public const int StarsWanted = 500;

    /// <summary>It has something to wear for whoever has so many.</summary>
    public const int StarsWantedForSuit = 800;

    /// <summary>Whether the player may dress the little one.</summary>
    public static bool HasSuits => LevelDataManager.TotalStarsEarned >= StarsWantedForSuit && !UI_TutorManager.GetTutorState(TutorStep.Tip_BabySuit);

    /// <summary>The little one has come: from now on it plays here.</summary>
    [NotBuilt]
    public void SetBabyRoot() { }
}
