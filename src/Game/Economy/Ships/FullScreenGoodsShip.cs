/*
 * Shows the cargo of one ship as icons amid fireworks until a tap, the back action or a timer
 * closes it. OnRefresh clears the state, UpdateGoodsItem hands over the cargo, and OnClose passes
 * it on to the board and shuts the panel. Cargo and close may come in either order: whichever is
 * second lets SendOn do its work. The closing flag also ends the fireworks and makes a further
 * close do nothing.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A ship arrives with a flourish. A tap anywhere sends it to the board; what comes from the shop goes there by itself, too.</summary>
[Panel(Path)]
public sealed class FullScreenGoodsShip : PopupUIBase
{
    public const string Path = "Prefabs/Plume/Popup/UIPanel_LootBall_Reward_Claim";

    /// <summary>Preference: the day on which the owl has explained herself.</summary>
    const string LatestWord = "Ship_OwlSpoke";

    const string Sail = "Sail";
    /// <summary>
    /// UntilClosed has to stay above TimeToLeave: .6 against .3 seconds lets the ship shrink away
    /// before the panel goes.
    /// </summary>
    const float Size = 1.5f, TimeToArrive = .3f, UntilFireworks = .3f, BetweenFireworks = .3f, TimeToLeave = .3f, UntilClosed = .6f, TimeToRead = 2.5f;

    readonly UIPostBoat shipBodyObj = new();
    readonly Widget uiTipBodyObj;
    readonly UILabel _owl = Label("Ship/Owl", Lead, White, Night);
    readonly Widget[] _skies;
    GoodsShipData? shipData;
    bool updated, closing, generateShipObj;

    public FullScreenGoodsShip()
    {
        Pin(mainContainer, .5f, .58f, new UIFeast());
        _skies = [.. new (float X, float Y)[] { (.2f, .25f), (.8f, .22f), (.32f, .6f), (.7f, .62f), (.9f, .55f) }.Select(AddSky)];
        Pin(mainContainer, .5f, .58f, shipBodyObj);
        uiTipBodyObj = Column(Near, _owl, Label("Ship/Tap", Body, Tints.Rgb(0xFFEFB8), Night));
        Pin(mainContainer, .5f, .92f, uiTipBodyObj);
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate);
        bgMaskBtn.Tapped = OnClose;
    }

    /// <summary>Above the ship.</summary>
    public override float HeightOfNotices => 230;

    OwnedLevel? Cargo => shipData?.GetOwnedLevel(Game.CurrentLevelID);

    /// <summary>A tap always sends it on: there is no other way.</summary>
    public override void CheckBgMaskClickConfig() { }

    public override void GoBack() => OnClose();

    /// <summary>Only when it comes, not when a panel beside it closes.</summary>
    public override void OnRefresh()
    {
        (updated, closing) = (false, false);
        shipBodyObj.Show([]);
        shipBodyObj.SceneObject.Active = uiTipBodyObj.SceneObject.Active = false;
    }

    /// <param name="generateShip">Whether it comes to the board afterwards.</param>
    public void UpdateGoodsItem(GoodsShipData goodsShipData, bool generateShip)
    {
        // Data without any level leaves updated false, so a later call can still bring the cargo.
        // Once one is accepted, others are ignored until OnRefresh.
        if (updated || !goodsShipData.HasOwnedLevelData) return;
        (shipData, generateShipObj, updated) = (goodsShipData, generateShip, true);
        // OnClose has already run and won't send it again, so it is sent from here and the show is
        // skipped.
        if (closing) SendOn(); // the player was quicker
        else if (Cargo is { HasData: true }) StartRoutine(ShowCollectEffect());
        else EngineLog.Error("Ship Data OwnedLevel Data Error at FullScreenGoodsShip.UpdateGoodsItem");
    }

    public void OnClose()
    {
        if (closing) return;
        closing = true;
        SendOn();
        uiTipBodyObj.SceneObject.Active = false;
        Tween.Scale(shipBodyObj.SceneObject, Sail, TimeToLeave, new(.1f), Ease.InBack).Done = () => shipBodyObj.SceneObject.Active = false;
        DelayInvoke.DelayDo(() =>
        {
            if (isShowUI) UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
        }, UntilClosed, ignoreTimeScale: true);
    }

    /// <summary>Puts it on the board, where it unloads itself.</summary>
    void SendOn()
    {
        // generated turns true when a ship is loaded on the board, so cargo that lies there
        // already isn't put there twice.
        bool isWaiting = Cargo is { HasData: true, generated: false };
        if (generateShipObj && isWaiting)
            GoodsShipManager.GenerateWorldShip(shipData, fromFullScreenShip: true, showTween: true, posYOffsetIdx: -1, ignoreGoodsShip: true);
    }

    IEnumerator<Wait?> ShowCollectEffect()
    {
        GenerateIcons();
        shipBodyObj.SceneObject.Active = true;
        shipBodyObj.SceneObject.Scale = new(.3f);
        Tween.Scale(shipBodyObj.SceneObject, Sail, TimeToArrive, new(Size), Ease.OutBack);
        Sounds.Play(static it => it.SFX_Moon_RewardObtained);
        uiTipBodyObj.SceneObject.Active = !closing;
        LetOwlSpeak();
        yield return Wait.Seconds(UntilFireworks);
        // Runs beside this routine, as its loop would otherwise hold up the timer below. After an
        // early tap it ends before the first firework.
        StartRoutine(RandomShowFireWorkEffect());
        // A bought ship closes itself .3 + 2.5 = 2.8 seconds after it came; if a tap was quicker,
        // OnClose returns at once.
        if (shipData is not { IsBought: true }) yield break;
        yield return Wait.Seconds(TimeToRead);
        OnClose();
    }

    /// <summary>It is only funny once a day.</summary>
    void LetOwlSpeak()
    {
        // With no day stored the left side is null, which differs from today, so she speaks.
        _owl.SceneObject.Active = DateForm.Day.Past(LatestWord, Clock.LocalDate)?.Date != Clock.LocalDate.Date;
        if (_owl.SceneObject.Active) DateForm.Day.Store(LatestWord, Clock.LocalDate);
    }

    /// <summary>
    /// Needs cargo, which UpdateGoodsItem checks before it starts the routine. A thing without a
    /// name still keeps its entry.
    /// </summary>
    void GenerateIcons() => shipBodyObj.Show([.. Cargo!.dataList.Select(static it => it.prefabName ?? "")]);

    IEnumerator<Wait?> RandomShowFireWorkEffect()
    {
        while (!closing)
        {
            UIEffect.Play("FireworksFX", _skies[Globals.RandomInt(0, _skies.Length - 1)].SceneObject);
            yield return Wait.Seconds(BetweenFireworks);
        }
    }

    /// <summary>
    /// An empty widget that only gives the fireworks a spot to play at.
    /// </summary>
    Widget AddSky((float X, float Y) place)
    {
        var sky = Space(8);
        Pin(mainContainer, place.X, place.Y, sky);
        return sky;
    }
}
