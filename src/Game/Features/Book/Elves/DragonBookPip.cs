namespace Corvalis.Brambleton;

/// <summary>The count on the button of the bramblings' book: how many merges wait for the player.</summary>
[Listens(nameof(Listen))]
public static class DragonBookPip
{
    const string PointedOut = "BookPointedOut";

    const float UntilItIsSeen = .4f;

    /// <summary>After all lessons.</summary>
    const int RankOfMerges = 110;

    /// <summary>Once its lesson is over.</summary>
    public static bool ShouldDragonBookButtonBeVisible => Game.InHomeCampArea && !UI_TutorManager.IsPending(TutorStep.Tip_DragonBook);

    static void Listen() => GameActionHandler.OnAction += static (deed, thing) =>
    {
        if (deed == GameActionTypeID.Find && thing && !thing.CreatedDuringFreshMapLoad) DelayInvoke.DelayDo(() => TryUpdateDragonBookPIP(thing), UntilItIsSeen);
    };

    /// <param name="thingCreatedOrDestroyed">Only what the book shows changes the count.</param>
    public static void TryUpdateDragonBookPIP(DrawnObject thingCreatedOrDestroyed)
    {
        if (!CommonUISystem.Exists || !thingCreatedOrDestroyed || !DrawnObject.IsTypeMergeableFromDragonBook(thingCreatedOrDestroyed.Definition)) return;
        var button = CommonUISystem.Instance.mainPanel.Obj_DragonBookButton.SceneObject;
        if (!button.Active && !ShouldDragonBookButtonBeVisible) return;
        button.Active = true;
        ForceUpdatePIPCount();
    }

    /// <summary>Points to the book when there is something else to merge than the last time. Once is enough: whoever leaves it at that saves up for more.</summary>
    public static void ForceUpdatePIPCount()
    {
        if (!CommonUISystem.Exists) return;
        var hud = CommonUISystem.Instance.mainPanel;
        int count = DrawnObject.CountMergesForDragonBookPIP();
        hud.Obj_DragonBookButton.News = count;
        if (UI_TutorManager.IsPending(TutorStep.Tome_TapEggNests)) return;

        bool isFirst = CommonUISystem.ElfBookNum < 0;
        if (count == 0) hud.Headline_DragonsBook_ArrowReminder.Hide();
        else if (!isFirst && (count == CommonUISystem.ElfBookNum || !Game.InAHomeArea || UIManager.HasUI)) return;
        else if (!isFirst) Turns.Ask(new(Moment.Word, PointToBook)
        {
            Rank = RankOfMerges, IsDue = () => hud.Obj_DragonBookButton.News > 0 && !LocalDB.GetFlag(PointedOut),
        });
        CommonUISystem.ElfBookNum = count;
    }

    static void PointToBook()
    {
        LocalDB.SetFlag(PointedOut, true);
        CommonUISystem.Instance.mainPanel.PointToBook();
    }
}

public sealed partial class Modal_Settings
{
    /// <summary>Whoever waits for five now finds fewer merges in the book.</summary>
    static partial void OnSaved() => CommonUISystem.RefreshElvesBookPIP();
}
