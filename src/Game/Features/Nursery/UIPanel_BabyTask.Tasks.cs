/*
 * Fills the list of wishes and plays out what happens when one is brought. RefreshTaskItems builds
 * the rows and remembers them by taskID in taskUIList. A tap goes to Bring, which closes the
 * panels and has BabyTaskSystem finish the wish. CheckCurrentList settles the wishes that are
 * played over, slides their rows out and has the whole panel rebuilt. The film row goes its own
 * way in ReplaceFilm, which leaves the wishes alone.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>The wishes themselves. One that was brought is ticked off, and uncovers its piece.</remarks>
public sealed partial class UIPanel_BabyTask
{
    const float TimeToTick = .9f, TimeToSee = 1.1f, TimeToMove = .3f, WayOut = 400;

    /// <summary>
    /// Holds the rows of wishes only, not the note or the film; CheckCurrentList finds a row here
    /// and MoveUp tells wishes from other rows by it.
    /// </summary>
    readonly Dictionary<string, UIEntry> taskUIList = [];

    public void RefreshTaskItems(List<BabyTask_TaskData> tasks)
    {
        // Both are emptied together, so that no taskID leads to a row of the old list.
        _tasks.Clear();
        taskUIList.Clear();
        foreach (var task in tasks) _tasks.Add(Wide(taskUIList[task.taskID] = MakeEntry(task)));
        if (tasks.Count == 0) _tasks.Add(Wide(MakeNote("1f4a4", "BabyTask/ComingSoon")));
        if (AdManager.EnableWatchAD) _tasks.Add(Wide(new NurseryFilm(film => StartRoutine(ReplaceFilm(film)))));
    }

    /// <summary>Sits below its wishes and hopes.</summary>
    static void PaintLittleOne(SKCanvas canvas, SKRect place)
    {
        const float Scale = 220, Neck = .55f;

        canvas.Save();
        canvas.Translate(place.MidX, place.Bottom - 40);
        canvas.Scale(Scale);
        var brush = new Brush(canvas);
        BabyPainter.PaintBody(brush);
        // This comes after the scaling, so the head moves up by .55 * 220 = 121 units of the
        // panel.
        canvas.Translate(0, -Neck);
        BabyPainter.PaintHead(brush);
        canvas.Restore();
    }

    /// <summary>A film that was seen is ticked off like a wish. Another one takes its place, if there is one.</summary>
    IEnumerator<Wait?> ReplaceFilm(NurseryFilm film)
    {
        film.IsSeen = true;
        Sounds.Play(static it => it.SFX_QuestComplete);
        yield return Wait.Seconds(TimeToTick);
        // The list can be rebuilt during a wait and take the film with it, so this is asked after
        // each one.
        if (!film) yield break;
        SlideOut(film);
        yield return Wait.Seconds(TimeToMove);
        if (!film) yield break;
        film.SceneObject.Destroy();
        if (!AdManager.CanShowAD()) yield break;
        // The new row gets the same callback, so it can be replaced in its turn.
        var next = Wide(new NurseryFilm(it => StartRoutine(ReplaceFilm(it))));
        _tasks.Add(next);
        Tween.Value(next.SceneObject, nameof(ReplaceFilm), TimeToMove, share => next.Alpha = share);
    }

    /// <summary>Settles one after the other what was brought. It is saved first, so whoever leaves misses only the picture.</summary>
    public IEnumerator<Wait?> CheckCurrentList()
    {
        yield return Wait.Seconds(.2f);
        // The list is fetched anew on each round. The loop goes on only because a settled wish no
        // longer turns up here as played over.
        while (BabyTaskSystem.GetCurrentShowTaskData().Find(static task => task.IsPlayOver) is { } task)
        {
            // Taken from the wish itself and not from CurrentChapterID, so the check for a whole
            // picture below concerns the picture this wish belongs to.
            var chapter = BabyTaskSystem.GetChapterData(task.ChapterID)!;
            int piece = BabyTaskSystem.Settle(task);
            if (taskUIList.TryGetValue(task.taskID, out var entry))
            {
                entry.State = PrizeState.Taken;
                Sounds.Play(static it => it.SFX_QuestComplete);
                yield return Wait.Seconds(TimeToTick);
                Sounds.Play(static it => it.SFX_BabyTaskCircle);
                // The piece is an index into the patches; below zero there is no patch to fly to,
                // and only the tick and the slide are played.
                if (piece >= 0) UICollectEffect.StartPlay(UICollectEffectType.BattlePass, entry.SceneObject, pictureFragmentArray[piece].SceneObject, 1);
                yield return Wait.Seconds(TimeToSee);
                SlideOut(entry);
                yield return Wait.Seconds(TimeToMove);
            }
            RefreshAllPanel();
            MoveUp();
            // The viewer would cover any further ticks, so the routine goes on only while the
            // picture still has gaps.
            if (!chapter.IsFinishedPicture) continue;
            ShowPicture(chapter);
            yield break;
        }
    }

    static void SlideOut(Widget entry)
    {
        // Kept before the tween starts, so each step counts from the same place: at a share of .5
        // the row is 200 to the right and half faded.
        var place = entry.SceneObject.LocalPosition;
        Tween.Value(entry.SceneObject, nameof(SlideOut), TimeToMove, share =>
        {
            entry.SceneObject.LocalPosition = place + new Vector3(share * WayOut, 0, 0);
            entry.Alpha = 1 - share;
        }, Ease.InQuad);
    }

    /// <summary>What stands in the list now comes from one place farther down, and what is new fades in.</summary>
    void MoveUp()
    {
        foreach (var row in _tasks.SceneObject.Children)
        {
            var (entry, place) = (row.Get<Widget>()!, row.LocalPosition);
            // RefreshAllPanel has just refilled taskUIList, so every wish fades in, while the note
            // and the film only move.
            bool isNew = taskUIList.ContainsValue((entry as UIEntry)!);
            Tween.Value(row, nameof(MoveUp), TimeToMove, share =>
            {
                // At a share of 0 a row stands its own height lower, at .25 three quarters of it,
                // and at 1 in its place.
                row.LocalPosition = place - new Vector3(0, (1 - share) * entry.Size.Y, 0);
                if (isNew) entry.Alpha = share;
            }, Ease.OutQuad);
        }
    }

    UIEntry MakeEntry(BabyTask_TaskData task)
    {
        var button = new UIPrice(() => Bring(task), 250);
        // The look is fixed when the row is built, but the tap goes to Bring either way, which
        // asks the task again.
        if (task.IsCanReceive) button.Say("BabyTask/CompleteTask", Green);
        else button.Ask("2b50", task.starCondition, canPay: true, Grey);
        var entry = new UIEntry(new UISlot(task.spriteName, 100), null, button) { State = task.IsCanReceive ? PrizeState.Ready : PrizeState.Coming };
        entry.Title.Text = Terms.Find(task.description);
        return entry;
    }

    static UIEntry MakeNote(string picture, string term)
    {
        var note = new UIEntry(new UISlot(picture, 100), null);
        note.Title.Text = Terms.Find(term);
        return note;
    }

    /// <summary>All panels close, so that the home can be seen. Whoever has too few stars hears how many it takes.</summary>
    static void Bring(BabyTask_TaskData task)
    {
        // It has been brought already and only waits for CheckCurrentList to settle it.
        if (task.IsPlayOver) return;
        if (!task.IsCanReceive)
        {
            Toast.ShowTip(Terms.Find("BabyTask/NeedStar") + task.starCondition, InfoTextColorID.Red);
            return;
        }
        // Finishing is handed over as the closed callback, not done at the tap, so it doesn't run
        // under open panels.
        UIManager.Instance.CloseAllUI(closed: () => BabyTaskSystem.FinishTaskData(task.taskID));
    }
}
