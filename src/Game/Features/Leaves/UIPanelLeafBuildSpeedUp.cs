/*
 * Offers the ways to finish a leaf building early, and carries out the one that is picked.
 * InitUIState must hand over the site first; until then OnUpdate does nothing. After that,
 * OnUpdate has ShowWays set prices and buttons anew every Clock.Rate frames, and closes the panel
 * once the site is gone, done or nearly done. The button handlers look at the site again, because
 * it can vanish while the panel is open.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Hurries a building of leaves: for dew, for a film, and at the very end for nothing.</summary>
[Panel(Path)]
public sealed class UIPanelLeafBuildSpeedUp : PopupUIBase
{
    public const string Path = "Prefabs/Plume/MapleLeaf/UIPanel_MapleLeaf_BuildTips";

    const float DewForAMinute = .7f, DelayOfSave = .3f;
    const int LastSeconds = 2;

    readonly UICommonIconItem _thing = new(220, isNamed: true);
    readonly UILabel _note = Text(size: Lead);
    readonly UIPrice gemBtn;
    readonly UIButton videoBtn, freeBtn;
    Component_LeafConstructible? leafConstructible;
    bool _isAsked;

    public UIPanelLeafBuildSpeedUp()
    {
        gemBtn = new(OnGemBuild, 260);
        videoBtn = Button(Blue, "UI/Leaf/Film", OnWatchVideo, 300);
        freeBtn = Button(Green, "UI/Leaf/Free", OnFreeBuild, 300);
        Window("UI/Leaf/Hurry", 860, close: OnClose, content: Column(Far,
            _thing, new UICountdown(() => leafConstructible is var site && site ? Math.Max(0, site.SecondsLeft) : 0), _note, Row(Gap, videoBtn, gemBtn, freeBtn)));
    }

    /// <summary>
    /// Needs a live site. It rounds up, so any time left costs at least 1: 90 seconds are 1.5
    /// minutes, times 0.7 makes 1.05, which costs 2.
    /// </summary>
    int Price => (int)MathF.Ceiling(leafConstructible!.SecondsLeft / 60f * DewForAMinute);

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public void InitUIState(Component_LeafConstructible constructible)
    {
        (leafConstructible, _isAsked) = (constructible, true);
        _thing.InitIcon(constructible.SceneObject.Get<DrawnObject>()!.Definition.PrefabName, 0);
        ShowWays();
    }

    /// <summary>While one thinks about it, it gets cheaper.</summary>
    protected override void OnUpdate()
    {
        if (!_isAsked) return;
        if (!leafConstructible || leafConstructible.Done || leafConstructible.SecondsLeft < LastSeconds) OnClose();
        else if (Clock.Frame % Clock.Rate == 0) ShowWays();
    }

    void ShowWays()
    {
        var site = leafConstructible!;
        bool isFree = site.SecondsLeft <= Component_LeafConstructible.FreeBuildMaxSeconds;
        (freeBtn.SceneObject.Active, gemBtn.SceneObject.Active) = (isFree, !isFree);
        videoBtn.SceneObject.Active = site.CanWatchVideo && AdManager.CanShowAD();
        if (!isFree) gemBtn.Ask(CurrencyID.Premium, Price);
        // The note depends on whether the film button shows, so that has to be settled above.
        _note.Text = Terms.Find(!videoBtn.SceneObject.Active ? "UI/Leaf/HurryNote"
            : site.SecondsLeft < Component_LeafConstructible.WatchVideoReduceSeconds ? "UI/Leaf/FilmEnds" : "UI/Leaf/FilmHelps");
    }

    void OnGemBuild()
    {
        if (!leafConstructible || leafConstructible.Done) return;
        // Read once, so that the sum paid and the sum recorded agree while the clock runs on.
        int price = Price;
        if (price <= 0 || !Currencies.CanAffordOrTip(CurrencyID.Premium, price, useInfoText: true)) return;
        // The building is finished by the callback given to the deal; if the deal fails, nothing
        // is recorded and the panel stays.
        if (!Deal.Buy(CurrencyID.Premium, price, EnumEconSpendType.SPEEDUP, leafConstructible.BuildingComplete)) return;
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.MapleBuildSpeedUp, price);
        OnClose();
    }

    void OnFreeBuild()
    {
        if (leafConstructible) leafConstructible.BuildingComplete();
        Game.SaveLevelOrCamp(DelayOfSave);
        OnClose();
    }

    void OnWatchVideo() => AdManager.PlayAd(ADTag.Default, () =>
    {
        // A film takes a while, so by now the panel or the site may be gone, or the building done.
        if (!this || !leafConstructible || leafConstructible.Done) return;
        leafConstructible.WatchVideoSuccess();
        OnClose();
    });

    void OnClose()
    {
        // Stops OnUpdate from asking to close again.
        _isAsked = false;
        UIManager.Instance.CloseUIPanel(this);
    }
}
