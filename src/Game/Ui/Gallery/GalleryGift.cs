/*
 * Shows a feast window with three icons and a button: OnRefresh fills the icons with fixed gifts,
 * and Claim sends coins and premium flying from them, then closes the window.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A gift, to see how one looks.</summary>
[Panel(Path)]
sealed class GalleryGift : PopupUIBase
{
    public const string Path = "Gallery/Gift";

    readonly UICommonIconItem[] _things = [new(), new(180, isBest: true), new()];

    readonly UIButton ClaimBtn;

    public GalleryGift() => Window("UI/Gallery/Gift", 820, isFeast: true, tone: Red, content: Column(Far,
        Row(Gap, _things), ClaimBtn = Button(Yellow, "UI/Gallery/Claim", Claim, 340)));

    public override void OnRefresh()
    {
        (string Name, int Count)[] gifts = [("Magic_Coin_1_Root", 250), ("Premium_1_Root", 5), ("Dragon_Crimson_0", 3)];
        // The loop counts gifts, so a fourth one would need a fourth icon.
        for (int i = 0; i < gifts.Length; i++) _things[i].InitIcon(gifts[i].Name, gifts[i].Count);
    }

    void Claim()
    {
        var hud = CommonUISystem.Instance.mainPanel;
        // The effects are handed icons of this panel, so they start before it closes.
        UICollectEffect.StartPlay(UICollectEffectType.sell, _things[0].SceneObject, hud.Bar_Coins.Icon, 10);
        UICollectEffect.CollectPremiumFlyAnimateOnUI(5, _things[1].SceneObject);
        UIManager.Instance.CloseUIPanel(this);
    }
}
