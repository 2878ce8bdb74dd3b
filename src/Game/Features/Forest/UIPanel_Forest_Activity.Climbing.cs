/*
 * Plays the climb as routines over a run whose stage ForestManager has already changed. Arrive
 * sets the boxes out for the stage the run stands at; a tap then goes through OnBoxOpenCallBack
 * and Pick to AfterOpenBox, which leads to OfferRevive, OfferSecond or ContinueToNext. NextLevel
 * closes the circle by setting out fresh boxes on the new floor. Begin keeps the running steps in
 * _sequence, and boxes and the Continue button refuse taps until it is done. Ask decides which
 * question stands at the lower edge, and its buttons start the next leg.
 */
namespace Corvalis.Brambleton;

/// <remarks>From a tap on a suitcase to the next floor. The rules have decided and kept everything before the first picture moves.</remarks>
public sealed partial class UIPanel_Forest_Activity
{
    const float SecondsForFilm = 3;

    /// <summary>Comes to where the climb stands.</summary>
    IEnumerator<Wait?> Arrive()
    {
        // OnShowEnd begins this only when there is a run, so it is not null here.
        var run = Run!;
        if (run.IsFinalLevel)
        {
            OpenTop();
            yield break;
        }
        yield return Wait.Seconds(.4f);
        Slide(isIn: true);
        ShowGoals();
        yield return Wait.Seconds(.5f);
        ShowBoxes();
        // Without an open case this falls back to box 0, which the default stage does not use.
        var open = boxItemList[run.OpenCase?.Place ?? 0];
        switch (run.Stage)
        {
            case ForestStage.Yawn:
                open.ShowYawn();
                yield return Wait.Seconds(.8f);
                yield return Wait.For(StartRoutine(OfferRevive()));
                break;
            case ForestStage.Awake:
                open.ShowYawn(isHis: false);
                Ask(_pick);
                break;
            case ForestStage.Cottage:
                if (run.OpenCase is { } found) open.ShowFound(found.PrefabName, found.Num);
                else open.Open();
                OfferSecond();
                break;
            default:
                Ask(_pick);
                break;
        }
    }

    void ShowBoxes()
    {
        for (int i = 0; i < boxItemList.Length; i++)
        {
            // Four boxes get .1, .3, .5 and .7, so they come in one after another.
            boxItemList[i].Close();
            boxItemList[i].PopIn(.1f + .2f * i);
        }
    }

    void OnBoxOpenCallBack(int index)
    {
        // A tap counts only when no steps are running and the box is still closed. On a plain
        // floor or after a revival it picks at once; in a cottage the price is checked first, and
        // the pick waits for the answer in the confirmation panel.
        if (_sequence is { IsDone: false } || Run is not { } run || boxItemList[index].IsOpen) return;
        if (run.Stage is ForestStage.Floor or ForestStage.Awake) Pick(index, second: run.Stage == ForestStage.Awake);
        else if (run.Stage == ForestStage.Cottage && Currencies.CanAffordOrTip(CurrencyID.Premium, run.CurLevelData.extraRewardPrice, useInfoText: true)
            && OpenOver(UIPanel_Forest_GemConfirm.Path) is UIPanel_Forest_GemConfirm question) question.SetCallBack(() => Pick(index, second: true));
    }

    void Pick(int index, bool second)
    {
        // The sequence is tested again because the confirmation may be answered much later than
        // the tap. It is tested before CompleteCurLevel, which changes the run, so no pick is made
        // that could not be shown. A null result means nothing was opened and nothing plays.
        if (_sequence is not { IsDone: false } && ForestManager.CompleteCurLevel(second, index) is { } pick) Begin(AfterOpenBox(boxItemList[index], pick));
    }

    IEnumerator<Wait?> AfterOpenBox(ForestBoxItem box, ForestPick pick)
    {
        var run = Run!;
        Ask(null);
        foreach (var it in boxItemList) it.Lock();
        Sounds.Play("get_ingredients");
        // LastRewardData is read only when the pick is not a Yawn; here and in the flight below it
        // is taken to be set.
        if (pick == ForestPick.Yawn) box.ShowYawn();
        else box.ShowFound(run.LastRewardData!.PrefabName, run.LastRewardData.Num);
        ShowGoals();
        yield return Wait.Seconds(1.6f);
        if (pick == ForestPick.Yawn)
        {
            Sounds.Play("Lower_Lose");
            yield return Wait.Seconds(.8f);
            yield return Wait.For(StartRoutine(OfferRevive()));
            yield break;
        }
        yield return Wait.Seconds(.3f);
        Fly(box, run.LastRewardData!);
        // Fly is not waited for and takes .4 seconds. In a cottage .9 lets the thing land before
        // the question comes; otherwise .2 is enough, as ContinueToNext waits another .2 before it
        // opens a box.
        yield return Wait.Seconds(pick == ForestPick.Cottage ? .9f : .2f);
        if (pick == ForestPick.Cottage) OfferSecond();
        else yield return Wait.For(StartRoutine(ContinueToNext()));
    }

    /// <summary>What was found goes into the bag; a picture of it stays.</summary>
    void Fly(ForestBoxItem box, ForestReward reward)
    {
        var thing = Kit.Pin(mainContainer, .5f, .5f, new UIPrize(150).Show(reward.PrefabName, reward.Num)).SceneObject;
        Vector3 from = box.PlaceOfThing, to = _bag.SceneObject.Position;
        thing.LocalPosition = from;
        Tween.Value(thing, "Fly", .4f, share =>
        {
            thing.LocalPosition = Vector3.Lerp(from, to, share);
            thing.Scale = new(float.Lerp(1, .4f, share));
        }, Ease.InSine).Done = () =>
        {
            thing.Destroy();
            // The run may have ended during the flight, and ShowBag needs one. Passing the name
            // makes just this prize spring up in the bag.
            if (Run is not null) ShowBag(reward.PrefabName);
        };
    }

    /// <summary>In a cottage there may be a second one.</summary>
    void OfferSecond()
    {
        foreach (var box in boxItemList)
            if (!box.IsOpen) box.Ask(Run!.CurLevelData.extraRewardPrice);
        obj_openAgain.Words.Text = Terms.Find("UI/Forest/Again");
        Ask(obj_openAgain);
    }

    void Click_Continue()
    {
        if (_sequence is { IsDone: false } || Run is not { Stage: ForestStage.Cottage }) return;
        Ask(null);
        foreach (var box in boxItemList) box.Lock();
        Begin(ContinueToNext());
    }

    /// <summary>The others show what they had, and it goes up.</summary>
    IEnumerator<Wait?> ContinueToNext()
    {
        ForestBoxItem[] closed = [.. boxItemList.Where(static box => !box.IsOpen)];
        // With three closed boxes a, b, c the order becomes a, c, b, for the reveal as well as for
        // which name each one gets. After a second pick only two are left and they keep their
        // order.
        if (closed.Length > 2) (closed[1], closed[2]) = (closed[2], closed[1]);
        foreach (var (box, name) in closed.Zip(Run!.GetShowRewards(closed.Length)))
        {
            yield return Wait.Seconds(.2f);
            Sounds.Play("get_ingredients");
            if (name == "") box.ShowYawn(isHis: false);
            else box.ShowFound(name, 0, isHis: false);
        }
        yield return Wait.Seconds(.8f);
        yield return Wait.For(StartRoutine(NextLevel()));
    }

    IEnumerator<Wait?> NextLevel()
    {
        // The run moves on before anything is animated, so CurForestLevel below is already the new
        // floor, and a panel left midway comes back there. If no run remains, the steps end here.
        ForestManager.GotoNextLevel();
        if (Run is not { } run) yield break;
        foreach (var box in boxItemList) box.PopOut();
        Slide(isIn: false);
        yield return Wait.Seconds(.4f);
        _tree.Climb(1.6f, run.CurForestLevel);
        yield return Wait.Seconds(1.6f);
        if (ForestConfig.IsSafe(run.CurForestLevel))
        {
            _tree.Enter(2.5f);
            yield return Wait.Seconds(2.5f);
            // The end is looked for only on safe floors, so this counts on IsSafe accepting the
            // final one.
            if (run.IsFinalLevel)
            {
                OpenTop();
                yield break;
            }
            _tree.Arrive(.6f);
            yield return Wait.Seconds(.5f);
        }
        // The surroundings are rebuilt while they are still slid out of view, then brought in.
        ShowFloor();
        Slide(isIn: true);
        yield return Wait.Seconds(.5f);
        ShowBoxes();
        Ask(_pick);
    }

    static void OpenTop() => OpenOver(UIPanel_Forest_50Reward.Path);

    /// <summary>A Yawn sat in the suitcase. The first one of all is forgiven; a film helps once, and dew always.</summary>
    IEnumerator<Wait?> OfferRevive()
    {
        if (Run is not { } run) yield break;
        // Three cases: with the tutorial step pending, only the free button shows; with
        // ReviveTimes at 0 and a film allowed, price and film show; with ReviveTimes at 1, the
        // price stands alone.
        bool isTaught = UI_TutorManager.IsPending(TutorStep.Tip_Rebirth), hasFilm = !isTaught && run.ReviveTimes == 0 && ForestManager.CanVideoRevive;
        (obj_btnFree.SceneObject.Active, lab_reviveCost.SceneObject.Active, obj_btnVideo.SceneObject.Active) = (isTaught, !isTaught, hasFilm);
        obj_monster.Words.Text = Terms.Find("UI/Forest/YawnWords");
        lab_reviveCost.Ask(CurrencyID.Premium, run.GetReviveCost).Button.IsFocused = true;
        obj_btnVideo.Say("UI/Forest/Film", Tokens.Paper);
        Ask(obj_monster);
        if (isTaught) UI_TutorManager.RunTutorWithTutorStep(TutorStep.Tip_Rebirth);
        // This isn't waited for, so the sequence can end. Otherwise a player who pays within those
        // seconds would find the boxes still refusing taps.
        if (hasFilm) StartRoutine(WaitForFilm());
    }

    /// <summary>If there is none after a while, it isn't offered any more.</summary>
    IEnumerator<Wait?> WaitForFilm()
    {
        if (!AdManager.CanShowAD())
        {
            obj_btnVideo.Button.IsBusy = true;
            yield return Wait.Seconds(SecondsForFilm);
            obj_btnVideo.Button.IsBusy = false;
        }
        // Asked anew after the wait, because a film may have become ready in between. The event is
        // tracked only if the offer stays.
        if (AdManager.CanShowAD()) QVAnalyticsHelper.FirebaseTrackEvent("forest_revival_video_show");
        else obj_btnVideo.SceneObject.Active = false;
    }

    void Click_Revive()
    {
        // The stage test lets a repeated tap do nothing once the Yawn is dealt with.
        if (Run is not { Stage: ForestStage.Yawn } run || !Currencies.CanAffordOrTip(CurrencyID.Premium, run.GetReviveCost, useInfoText: true)) return;
        if (ForestManager.Revive()) PickAgain();
    }

    void Click_FreeRevive()
    {
        ForestManager.ReviveForFree(video: false);
        PickAgain();
    }

    void Click_VideoRevive()
    {
        QVAnalyticsHelper.FirebaseTrackEvent("forest_revival_video_click");
        AdManager.PlayAd(ADTag.Default, () =>
        {
            QVAnalyticsHelper.FirebaseTrackEvent("forest_revival_video_success");
            ForestManager.ReviveForFree(video: true);
            // The revival is granted even if the panel has gone during the film; only the
            // redrawing is skipped, and Arrive shows the Awake stage next time.
            if (this) PickAgain();
        });
    }

    /// <summary>He is awake. The other suitcases are still there.</summary>
    void PickAgain()
    {
        if (Run is not { Stage: ForestStage.Awake } run) return;
        foreach (var box in boxItemList)
            if (!box.IsOpen) box.Close();
        // ShowFloor hides this count when the panel opens on a Yawn, so it has to be switched on
        // again here.
        lab_safeCount.SceneObject.Active = true;
        lab_safeCount.Text = $"{run.SafeLevelCount}";
        Ask(_pick);
    }
}
