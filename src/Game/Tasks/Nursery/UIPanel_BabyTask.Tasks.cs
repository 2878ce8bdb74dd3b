/*
 * Builds the rows of the nursery's task list and plays the settling of finished tasks.
 * RefreshTaskItems makes the rows and remembers each by task ID; CheckCurrentList finds them there
 * to tick them off and let a picture piece fly. The buttons lead to Bring, which closes the panels
 * and finishes a task, or to WatchFilm, which pays for an advert.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <remarks>The wishes themselves. One that was brought is ticked off, and uncovers its piece.</remarks>
public sealed partial class UIPanel_BabyTask
{
    const string FilmId = "AD_BabyTask", FilmReward = "Magic_Coin_3_Root";
    const float TimeToTick = .9f, TimeToSee = 1.1f;

    static readonly TimeSpan BetweenFilms = TimeSpan.FromMinutes(1);

    readonly Dictionary<string, UIEntry> taskUIList = [];

    public void RefreshTaskItems(List<BabyTask_TaskData> tasks)
    {
        _tasks.Clear();
        taskUIList.Clear();
        // The same entry goes into the column and the dictionary. Both were emptied above, so no
        // lookup can reach a row of the former list.
        foreach (var task in tasks) _tasks.Add(Wide(taskUIList[task.taskID] = MakeEntry(task)));
        if (tasks.Count == 0) _tasks.Add(Wide(MakeNote("1f4a4", "BabyTask/ComingSoon")));
        if (AdManager.EnableWatchAD && AdManager.CanShowAD()) _tasks.Add(Wide(MakeFilm()));
    }

    /// <summary>Settles one after the other what was brought. It is saved first, so whoever leaves misses only the picture.</summary>
    public IEnumerator<Wait?> CheckCurrentList()
    {
        yield return Wait.Seconds(.2f);
        // Searches afresh on each round, because settling changes the tasks; it ends when none has
        // IsPlayOver set.
        while (BabyTaskSystem.GetCurrentShowTaskData().Find(static task => task.IsPlayOver) is { } task)
        {
            var chapter = BabyTaskSystem.GetChapterData(task.ChapterID)!;
            int piece = BabyTaskSystem.Settle(task);
            // A task without a row is settled all the same, only without tick, sound or waiting.
            if (taskUIList.TryGetValue(task.taskID, out var entry))
            {
                entry.State = PrizeState.Taken;
                if (AudioManager.Exists) AudioManager.Instance.Play(AudioManager.Instance.SFX_QuestComplete);
                yield return Wait.Seconds(TimeToTick);
                // The piece is an index into the picture's fragments; a negative one means that
                // nothing flies.
                if (piece >= 0) UICollectEffect.StartPlay(UICollectEffectType.BattlePass, entry.SceneObject, pictureFragmentArray[piece].SceneObject, 1);
                yield return Wait.Seconds(TimeToSee);
            }
            RefreshAllPanel();
            // The finished picture and its text stay for three seconds before the panel is
            // refreshed again.
            if (!chapter.IsFinishedPicture) continue;
            SetChapterInfo(chapter);
            Toast.ShowTip(Terms.Find(chapter.describleKey), InfoTextColorID.Green);
            yield return Wait.Seconds(3);
            RefreshAllPanel();
        }
    }

    UIEntry MakeEntry(BabyTask_TaskData task)
    {
        var button = new UIPrice(() => Bring(task), 250);
        // Until it can be received, the button shows the stars, such as 12/20 for 12 earned of 20
        // wanted.
        if (task.IsCanReceive) button.Say("BabyTask/CompleteTask", Green);
        else button.Count("2b50", $"{LevelDataManager.TotalStarsEarned}/{task.starCondition}");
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

    /// <summary>A film in between is worth a few pennies.</summary>
    UIEntry MakeFilm()
    {
        var watch = new UIPrice(WatchFilm, 250).Say("Script/RV_VideoRewards_Button", Blue);
        // Asked only when the row is built, so the button changes with the next refresh and not by
        // itself.
        watch.Button.IsEnabled = AdManager.JustifyCanWatchADNow(FilmId, BetweenFilms);
        var film = new UIEntry(new UISlot("1f3ac", 100), null, watch);
        film.Title.Text = Terms.Find("BabyTask/Film");
        return film;
    }

    void WatchFilm() => AdManager.PlayAd_WithInterval(ADTag.BabyTask, FilmId, BetweenFilms, () =>
    {
        Deal.Close(static () => RewardItemSystem.GiveReward([new(FilmReward, 1)], RewardFromType.RewardAd));
        // The panel may be gone when the film ends; the reward is given before this check and
        // doesn't depend on it.
        if (this) RefreshTaskItems(BabyTaskSystem.GetCurrentShowTaskData());
    });

    /// <summary>All panels close, so that the home can be seen.</summary>
    static void Bring(BabyTask_TaskData task)
    {
        // Such a task is left to CheckCurrentList, so a tap while it is being ticked does nothing.
        if (task.IsPlayOver) return;
        UIManager.Instance.CloseAllUI(closed: () => BabyTaskSystem.FinishTaskData(task.taskID));
    }
}
