/*
 * Shows six steps of the long shelf, from UI_EndlessTreasure_Btn.Index on, and lets the player
 * take the first. A free step is claimed at the tap; a paid one goes to Billing, and EndlessSteps
 * raises Index when it is bought. In both cases UpdateItemTween sees that the first card is no
 * longer Button.Current, marks it as taken and has MoveUp redraw the row or close the panel. The
 * cards are UI_EndlessTreasure_Item, which the older shelf uses too.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The next six steps of the long shelf. Only the first can be reached; when it is taken, the others move up.</summary>
[Panel(Path)]
public sealed class UIPanel_EndlessTreasure_v1 : OfferPanel
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_EndlessTreasure_v1";

    const int Cards = 6;
    const float SecondsUntilMove = 1.44f, SecondsOfMove = 1.5f, SecondsBetweenCards = .1f, SecondsUntilTaps = .4f;

    readonly UI_EndlessTreasure_Item[] UI_EndlessItems;
    readonly UICountdown TimeLeftText = new(static () => Button.SecondsLeft, "UI/Offer/Ends");

    /// <summary>Cards don't react while they move.</summary>
    bool allowClick;

    /// <summary>
    /// The routine started last. Move stops it before it starts another, so that two of them don't
    /// change the cards and allowClick at the same time.
    /// </summary>
    Routine? _moving;

    public UIPanel_EndlessTreasure_v1()
    {
        UI_EndlessItems = [.. Enumerable.Range(0, Cards).Select(_ => new UI_EndlessTreasure_Item(Event_ClickBtn))];
        Window("UI/Shelf/Title", 1640, close: Event_OnConfirm, tone: Yellow, content: Column(Far,
            Row(Far, Text("UI/Shelf/Note", left: true), TimeLeftText), Row(Near, UI_EndlessItems)));
    }

    public UI_EndlessTreasure_Item FirstCard => UI_EndlessItems[0];

    /// <summary>Who has emptied it sees the last thing go.</summary>
    protected override bool IsOffered => !allowClick || Button.isOpen;

    protected override Widget Door => Button;

    static UIPanel_MainPanel Hud => CommonUISystem.Instance.mainPanel;

    static UI_EndlessTreasure_Btn Button => Hud.EndlessTreasureBtn;

    public override void OnRefresh()
    {
        ShowCards();
        QVAnalyticsHelper.TrackItems("endless", "show", 1);
    }

    /// <summary>He may come back from paying, or from anywhere else while the cards moved.</summary>
    public override void OnShowBegin()
    {
        Hud.SetPremiumBtnDepth(showFront: true, enableBtn: true);
        // If the first step was taken in the meantime, the cards move up. If not, but taps are
        // still off, the panel is new or was left during a move; LetCardsIn then brings the cards
        // in and turns taps on again.
        if (FirstCard.Step != Button.Current) UpdateItemTween();
        else if (!allowClick) Move(LetCardsIn());
        Hud.PlayPremiumBtnInAnim();
    }

    public override void OnHideBegin()
    {
        Hud.SetPremiumBtnDepth(showFront: false, enableBtn: true);
        Hud.PlayPremiumBtnOutAnim();
    }

    /// <summary>The first step was taken: the others move up.</summary>
    public void UpdateItemTween()
    {
        if (!SceneObject.ActiveInTree || FirstCard.Step == Button.Current) return;
        // This also keeps IsOffered true after the last step, while Button.isOpen is already
        // false.
        allowClick = false;
        FirstCard.SetTaken();
        Move(MoveUp());
    }

    void Move(IEnumerator<Wait?> cards)
    {
        StopRoutine(_moving);
        _moving = StartRoutine(cards);
    }

    void ShowCards()
    {
        // Behind the end of the list the step is null, which hides the card. With 10 steps and
        // Index 7, three cards are filled and three are hidden.
        for (int i = 0; i < Cards; i++) UI_EndlessItems[i].InitData(Button.EndlessRewardItems.ElementAtOrDefault(UI_EndlessTreasure_Btn.Index + i), isFirst: i == 0);
    }

    void Event_ClickBtn(UI_EndlessTreasure_Item card)
    {
        if (!allowClick || card.Step is not { } step) return;
        if (card != FirstCard) card.Refuse();
        else if (!step.freeReward) Billing.PayWithPayload(Offer.Pack(step.BillingID, step.rewardGroup.groupData));
        else if (RewardItemSystem.Claim(step == Button.Current, step.rewardGroup, RewardFromType.None, card, static () => UI_EndlessTreasure_Btn.Index++)) UpdateItemTween();
    }

    IEnumerator<Wait?> LetCardsIn()
    {
        allowClick = false;
        foreach (var card in UI_EndlessItems) card.Alpha = 0;
        yield return Wait.Seconds(SecondsBetweenCards);
        // The last card comes first. The first one starts after 0.6 seconds and needs 0.4, so it
        // has arrived when taps are turned on after 1.1.
        for (int i = Cards - 1; i >= 0; i--)
        {
            UI_EndlessItems[i].Alpha = 1;
            UI_EndlessItems[i].Come(SecondsUntilTaps, isNew: i == Cards - 1);
            yield return Wait.Seconds(SecondsBetweenCards);
        }
        yield return Wait.Seconds(SecondsUntilTaps);
        allowClick = true;
    }

    IEnumerator<Wait?> MoveUp()
    {
        yield return Wait.Seconds(SecondsUntilMove);
        // This may begin a new period and set Index to 0, so it has to run before Current is read.
        Button.CheckStatus();
        if (Button.Current is null)
        {
            allowClick = true;
            Event_OnConfirm();
            yield break;
        }
        ShowCards();
        Sounds.Play("LevelReward_Unlock");
        foreach (var card in UI_EndlessItems) card.Come(SecondsOfMove / 2, isNew: card == UI_EndlessItems[^1]);
        yield return Wait.Seconds(SecondsOfMove / 2);
        allowClick = true;
    }
}

/// <summary>A step on its card.</summary>
public sealed class UI_EndlessTreasure_Item : UIAssembly
{
    /// <summary>
    /// Both movements go by this one name, so each can stop the other before it sets the position
    /// itself.
    /// </summary>
    const string Moving = "Move";
    const float CardWidth = 240, Height = 470;
    const int InAColumn = 2;

    readonly UIPrize[] _things;
    readonly UIPrice _button;
    readonly Widget _card;

    /// <param name="mostThings">Whatever a step holds is seen.</param>
    public UI_EndlessTreasure_Item(Action<UI_EndlessTreasure_Item> clicked, int mostThings = InAColumn)
    {
        void Click() => clicked(this);
        // Up to two things stand in a column and are large; more of them, like the five of the
        // older shelf, go into a grid and are smaller.
        bool isColumn = mostThings <= InAColumn;
        _things = [.. Enumerable.Range(0, mostThings).Select(_ => new UIPrize(isColumn ? 136 : 92, Click))];
        _button = new(Click, 196, 76);
        Whole = _card = new Surface(static (canvas, place) => canvas.Frame(place, 36, 9), new(20, 26, 20, 26),
            Column(Gap, Fill(Space(0)), isColumn ? Column(Gap, _things) : Grid(2, Near, _things), Fill(Space(0)), _button))
        {
            Width = CardWidth,
            Height = Height,
        };
    }

    public EndlessRewardItem? Step { get; private set; }

    /// <param name="step">Null behind the end of the shelf.</param>
    public void InitData(EndlessRewardItem? step, bool isFirst)
    {
        Step = step;
        SceneObject.Active = step is not null;
        if (step is null) return;
        var rewards = step.rewardGroup.groupData;
        for (int i = 0; i < _things.Length; i++)
        {
            _things[i].SceneObject.Active = i < rewards.Count;
            if (i < rewards.Count) _things[i].Show(rewards[i], !isFirst ? PrizeState.Locked : step.freeReward ? PrizeState.Ready : PrizeState.Coming);
        }
        if (step.freeReward) _button.Say(isFirst ? "UI/Claim" : "Script/FreeExclamation", isFirst ? Yellow : Paper);
        else _button.AskMoney(Offer.PriceOf(step.BillingID)).Button.Tone = isFirst ? Green : Paper;
        _button.Button.IsFocused = isFirst;
    }

    public void SetTaken()
    {
        // Only the look changes. Step stays until InitData sets the next one, and until then the
        // card differs from the current step.
        foreach (var thing in _things) thing.State = PrizeState.Taken;
        _button.Refuse("UI/Shelf/Taken");
        Sounds.Play("Unlocked");
    }

    /// <summary>It can't be reached yet.</summary>
    public void Refuse()
    {
        Tween.Stop(_card.SceneObject, Moving);
        // Two full swings that fade out, so the card ends where it stood. At a share of 0.125 it
        // is 8 * 1 * 0.875 = 7 to the side.
        Tween.Value(_card.SceneObject, Moving, .3f, share => _card.SceneObject.LocalPosition = new(8 * MathF.Sin(share * 4 * MathF.PI) * (1 - share), 0, 0));
        Sounds.Play("LevelRewrad_Lock");
    }

    /// <summary>Moves up to its place.</summary>
    /// <param name="isNew">It comes from outside of the window, and isn't seen before it is in there.</param>
    public void Come(float seconds, bool isNew, bool fromLeft = false)
    {
        // After the redraw a card holds what its neighbour held, so it starts one card's width
        // away, on that neighbour's side, and slides home.
        float way = fromLeft ? -CardWidth : CardWidth;
        Tween.Stop(_card.SceneObject, Moving);
        Tween.Value(_card.SceneObject, Moving, seconds, share =>
        {
            _card.SceneObject.LocalPosition = new((1 - share) * way, 0, 0);
            // For a new card this is below 0 until three quarters of the way, 0.5 at a share of
            // 0.875 and 1 at the end.
            _card.Alpha = isNew ? 4 * share - 3 : 1;
        }, Ease.OutQuad);
    }
}
