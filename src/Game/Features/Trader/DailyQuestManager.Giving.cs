namespace Corvalis.Brambleton;

/// <remarks>What he has asked for leaves the board and counts in the same moment. What is seen to fly is a picture.</remarks>
public static partial class DailyQuestManager
{
    const float FlightTime = 1;

    /// <summary>How much of it he could get now.</summary>
    public static int GetCountOfRequestedItemAvailableInCamp() => HasQuest ? Math.Clamp(FindRequested().Count(), 0, RemainingItemCount) : 0;

    /// <summary>What stands on the button that gives it: how much he would get, and of how much, if that isn't all.</summary>
    public static string TellGift()
    {
        int count = GetCountOfRequestedItemAvailableInCamp();
        return count < RemainingItemCount ? Terms.Say("UI/Trader/GiveOf", count, RemainingItemCount) : Terms.Say("UI/Trader/Give", count);
    }

    /// <summary>Gives him all that he asks for and the player has.</summary>
    /// <returns>How many things that was.</returns>
    public static int CollectAvailableItemsFromCamp()
    {
        var gifts = FindGifts();
        if (gifts.Count == 0) return 0;
        var (item, places) = (RequestedItem, gifts.ConvertAll(static gift => gift.Position2D));
        if (!Deal.Close(Take)) return 0;
        foreach (var place in places) FlyToShip(item, place);
        DelayInvoke.DelayDo(ShowReceived, FlightTime);
        KeepCallUpToDate();
        return gifts.Count;

        void Take()
        {
            foreach (var gift in gifts) gift.DestroyDrawnObject(DeathReasonID.PurposeFulfilled);
            _quest.collectedItemCount += gifts.Count;
            if (IsCompleted) Fulfil();
        }
    }

    /// <summary>What he would get now.</summary>
    public static List<DrawnObject> FindGifts() => [.. FindRequested().Take(GetCountOfRequestedItemAvailableInCamp())];

    /// <summary>Whoever has never dealt with him hears first what that means. Later, seeds are quickly found again, but nobody gives the last of anything else by mistake.</summary>
    public static void AskBefore(Action give)
    {
        int count = GetCountOfRequestedItemAvailableInCamp();
        var kind = MatchObjectDefinition.GetDefinition(RequestedItem);
        bool isLast = kind is { ChainPosition: > 1 } && count == FindRequested().Count(), isFirstDeal = GetNumOfHelp() == 0 && CollectedItemCount == 0;
        if (kind is null || count == 0 || !isLast && !isFirstDeal) give();
        else Ask(kind, TellQuestion(), Answer);

        void Answer()
        {
            if (RequestedItem == kind.PrefabName) give(); // at midnight, he may have wished for something else
        }

        string TellQuestion()
        {
            string question = Terms.Find(isFirstDeal ? "UI/Trader/FirstDeal" : "UI/Trader/Last");
            int missing = RemainingItemCount - count;
            return missing > 0 ? Terms.Join("{0}\n{1}", Terms.Say("UI/Trader/Missing", RemainingItemCount, missing), question) : question;
        }
    }

    /// <summary>The skipper asks before he takes something.</summary>
    public static void Ask(MatchObjectDefinition kind, string question, Action agreed) => UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
        Terms.Find("UI/Trader/Name"), question, Terms.Find("Script/Button_Okay"), Terms.Find("Script/Button_Cancel"), agreed, null, null,
        closeWithExternalTap: true, obscureScreen: true, kind, showSpinningRaysForFocalObject: false), hideFirstUI: false, uiLayer: UILayer.PopupFront);

    /// <summary>What is merging right now will be something else.</summary>
    static IEnumerable<DrawnObject> FindRequested() =>
        (DrawnObject.GetDefObject(RequestedItem) ?? []).Where(static it => !it.Dead && !it.IsDying && it.MatchState != MatchStateID.Matching);

    /// <summary>One more step of his list can be had.</summary>
    static void Fulfil()
    {
        _quest.numOfQuestsCompleted++;
        (_quest.previousQuestId, _quest.hasActiveQuest) = (_quest.questId, false);
        _quest.FinishedRewardCount++;
    }

    static void ShowReceived()
    {
        Sounds.Play(static it => it.SFX_Duzo_ItemHitsShip);
        if (shipObj) EffectRenderer.Play("ItemHitFX", shipObj.Position2D);
        if (HasQuest)
        {
            UIPanel_DailyQuest_new.UpdatePanelInfo();
            return;
        }
        Sounds.Play(static it => it.SFX_Duzo_QuestConditionComplete);
        if (UIPanel_DailyQuest_new.Opened) ShowFulfilled();
        else Turns.Ask(Moment.Free, ShowFulfilled);
    }

    /// <summary>What is offered lies over his list, and goes with it.</summary>
    static void ShowFulfilled()
    {
        Sounds.Play(static it => it.SFX_Duzo_TapCollectReward);
        UIPanel_DailyQuest_new.Show(openUI: true);
        if (IsListDone && !IsBuyVip) UIPanel_DailyQuest_new.OfferFirstClass();
    }

    static void FlyToShip(string prefabName, Vector2 place)
    {
        if (!shipObj || PrefabDB.GetSpriteFromPrefab(prefabName) is not { } sprite) return;
        var picture = new SceneObject("Gift", Board.InWorldUIRoot) { Position = new(place, shipObj.Z - 1) };
        picture.Add<Picture>(it => it.Sprite = sprite);
        Tween.Move(picture, "Fly", FlightTime, new(shipObj.Position2D, picture.Position.Z), static time => Ease.InOut(time, Ease.InCubic)).Done = picture.Destroy;
        EffectRenderer.Play("ItemTrailFX", place);
    }
}
