/*
 * Makes glass cases, keeps their time and puts the copy in place once it is earned. CreateCase
 * decides whether a new object gets a case; OnProgressionDupeCaseCreation then starts or picks up
 * its timer. A tap opens the offer, and HandOver ends a deal, while Break ends a case whose time
 * is over. Timer, saved status and purchase are all kept under the id from GetDupeId, so these
 * steps must use the same id.
 */
namespace Corvalis.Brambleton;

/// <summary>Offers what came on top of a merge once more, in a glass case. After a while, the glass breaks.</summary>
public static partial class QVProgressionDupeController
{
    const string CaseForGems = "ProgressionDupe_Case_Gem", CaseForVideos = "ProgressionDupe_Case_Video";
    const int GemDupeCountOnceMergeLimit = 2;
    const float SecondsOfOneMerge = .5f;

    /// <summary>
    /// Window and count for cases sold for gems, shared by all objects made in that time.
    /// </summary>
    static double _endOfMerge;
    static int _casesOfMerge;

    static int Duration => Game.InAHomeArea ? BrambletonAppConfig.PROGRESSION_HOME_DUPE_DURATION : BrambletonAppConfig.PROGRESSION_EVENT_DUPE_DURATION;

    public static void CreateCase(DrawnObject mainNewObject)
    {
        var kind = mainNewObject.Definition;
        if (!ConsoleCommands.TEST_ALWAYS_PROGRESSION_DUPE && !ShouldDupe(kind)) return;
        string glass = kind.IsVideoDupe(Game.InAnEventArea) ? CaseForVideos : CaseForGems;
        // The order matters: the limit counts each time it is asked, so neither a full board nor a
        // film case uses up a place.
        if (Board.Instance.BoardTooFullFor(glass) || (glass == CaseForGems && !LimitGemDupeCountOnceMerge())) return;
        DrawnObject.CreateAndSwoopAndSetCustomLootBundle(glass, mainNewObject.DrawnCenter, kind.PrefabName);
    }

    /// <summary>A case has come to the board, or has come back with it: its time runs on while nobody plays.</summary>
    public static void OnProgressionDupeCaseCreation(DrawnObject glass)
    {
        glass.PlaySound(static audio => audio.SFX_DupeAppears);
        var timers = QVServices.GetTimerService();
        string id = GetDupeId(glass);
        // A paid case gets no new timer and no clock.
        if (ShopSaveManager.HasPurchasedProgressionDupe(id)) return;
        // Only a case without a timer gets one; a case that comes back keeps its first date and is
        // not prolonged.
        if (timers.GetTimer(id) is null)
        {
            QVServices.GetDB().SetInt(id, (int)BundleStatus.ACTIVE);
            timers.AddTimer(new(id, Clock.UtcDate, Duration), start: true);
        }
        ShowCopy(glass);
        // If the timer takes no listener, the case breaks shortly afterwards instead of staying
        // without a clock.
        if (timers.AddListener(id, (_, _, _, status) => { if (status == EnumTimerStatus.EXPIRED) Break(glass, id); })) AttachClock(glass, id);
        else DelayInvoke.DelayDo(() => Break(glass, id), SecondsOfOneMerge);
    }

    /// <summary>Asks whether the player wants it, too.</summary>
    public static void CustomCall_ProgressionDupeDialogOpen(DrawnObject glass)
    {
        string id = GetDupeId(glass);
        DEBUG.Log($">>>>>>>>>>>>>>>>>>>>>>>>>>>>>>> CustomCall_ProgressionDupeDialogOpen : {glass.GetPrefabName()} -- {glass.HasCustomLoot}");
        // Opens only while the timer runs and nothing was bought under this id, so a tap on an
        // expired or paid case does nothing.
        if (ShopSaveManager.HasPurchasedProgressionDupe(id) || QVServices.GetTimerService().GetTimer(id) is not { Status: EnumTimerStatus.STARTED }) return;
        if (GetLoot(glass) is not { } copy) return;
        Modal_ProgressionDupeOffer.Open(glass, copy);
    }

    /// <summary>
    /// The GUID keeps two cases of the same prefab apart.
    /// </summary>
    public static string GetDupeId(DrawnObject glass) => glass.GetPrefabName() + glass.GUID_String;

    /// <summary>What is in it.</summary>
    public static MatchObjectDefinition? GetLoot(DrawnObject glass)
    {
        if (glass.CustomLootBundle.PrefabLoot.FirstOrDefault() is { } name) return MatchObjectDefinition.GetDefinition(name);
        EngineLog.Error("Tried to obtain prefab from loot bundle but it was empty.");
        return null;
    }

    static bool ShouldDupe(MatchObjectDefinition kind)
    {
        bool inEvent = Game.InAnEventArea;
        if (Game.InDemonIsland) return false;
        // Film kinds follow the rules of VideoDupeController; others need a chance set for this
        // kind of area and then a lucky draw.
        return kind.IsVideoDupe(inEvent) ? VideoDupeController.ShouldDupe(kind) : kind.HasDupeChance(inEvent) && Globals.Chance(kind.GetDupeChance(inEvent));
    }

    /// <summary>All results of a merge come at once; two cases are enough.</summary>
    static bool LimitGemDupeCountOnceMerge()
    {
        // The first case opens a window of half a second that later ones do not extend. From 10.0,
        // two cases pass, a third at 10.2 is refused, and at 10.5 the count starts anew.
        if (Clock.Time >= _endOfMerge) (_endOfMerge, _casesOfMerge) = (Clock.Time + SecondsOfOneMerge, 0);
        return ++_casesOfMerge <= GemDupeCountOnceMergeLimit;
    }

    /// <summary>The copy takes the place of its glass; where that is too small or broken, it comes down on free land. Call it within a <see cref="Deal"/>.</summary>
    public static void HandOver(DrawnObject? glass, string id, MatchObjectDefinition copy)
    {
        // Purchase and timer are settled before the glass is touched, so they hold even when the
        // glass is already gone.
        ShopSaveManager.PurchasedProgressionDupe(id);
        QVServices.GetTimerService().StopTimer(id);
        Replace(glass, copy);
    }

    static void Replace(DrawnObject? glass, MatchObjectDefinition copy)
    {
        var bought = glass && !glass.IsDying ? TakeOut(copy, glass) : null;
        // Reached when there is no living glass, or when TakeOut could not put the copy in its
        // place.
        if (!bought) bought = DrawnObject.CreateInFreeCell(copy.PrefabName);
        if (bought) Flasher.FlashWhite(bought);
    }

    /// <returns>Null if the copy needs more room than its glass did.</returns>
    static DrawnObject? TakeOut(MatchObjectDefinition copy, DrawnObject glass)
    {
        glass.Deselect();
        // Emptied before the glass is replaced or destroyed, as its loot is handed over
        // separately.
        glass.CustomLootBundle.Clear();
        var bought = glass.Definition.IsSameSize(copy) ? glass.DestroyAndReplaceWith(copy, wasConstructed: false, forceReplace: true) : null;
        if (!bought) glass.DestroyDrawnObject(DeathReasonID.Replaced);
        return bought;
    }

    /// <summary>
    /// Ends the timer and saves the expiry even if the glass is gone; only the effects and the
    /// removal need a living glass.
    /// </summary>
    static void Break(DrawnObject glass, string id)
    {
        QVServices.GetTimerService().StopTimer(id);
        QVServices.GetDB().SetInt(id, (int)BundleStatus.EXPIRED);
        if (!glass || glass.IsDying) return;
        if (DrawnObject.CheckIsVideoDupe(glass)) VideoDupeController.DisappearByOvertime();
        EffectRenderer.Play("ParticleRoot_EarthImpact", glass.Position2D);
        glass.PlaySound(static audio => audio.SFX_DupeGlassShatters);
        glass.DestroyDrawnObject();
    }

    static void AttachClock(DrawnObject glass, string id) =>
        glass.AttachProgressBar("Prefabs/Plume/InWorld/WorldUI_TimedownMeter_Dupe", verticalOffset: -.2f).CountDown(clock => clock.Follow(QVServices.GetTimerService().GetTimer(id)));

    /// <summary>Just behind the glass, as in a parcel.</summary>
    static void ShowCopy(DrawnObject glass)
    {
        const float Size = .6f;
        // Without loot or a picture for it, the glass is simply shown without a copy.
        if (GetLoot(glass) is not { } copy || PrefabDB.GetSpriteFromPrefab(copy.PrefabName) is not { } sprite) return;
        var box = glass.Renderer.Sprite.Box;
        // Fits the picture's longer side to .6 of the glass's width: for a glass 1 wide and a
        // picture 2 by 1, the scale is .3 and the longer side becomes .6.
        float scale = Size * box.Width / Math.Max(sprite.Box.Width, sprite.Box.Height);
        // Brings the centre of the scaled picture onto the centre of the glass; the signs for y
        // are the reverse of those for x.
        var place = new Vector3(box.MidX - sprite.Box.MidX * scale, sprite.Box.MidY * scale - box.MidY, .01f);
        new SceneObject("Copy", glass.SceneObject) { LocalPosition = place, Scale = new(scale) }.Add<ThingPicture>(it => it.Sprite = sprite);
    }
}
