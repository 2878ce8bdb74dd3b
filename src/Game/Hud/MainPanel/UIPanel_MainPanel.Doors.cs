using System.Diagnostics.CodeAnalysis;
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;
using static Corvalis.Brambleton.Shells;

namespace Corvalis.Brambleton;

/// <remarks>The ways into features that live in a panel of their own.</remarks>
public sealed partial class UIPanel_MainPanel
{
    const string Folder = "Prefabs/Plume/";
    const float LargeSize = 120;

    public UIHudButton plume_profile { get; private set; }
    public UIHudButton friendBtn { get; private set; }
    public UIHudButton mailBtn { get; private set; }
    public UI_Infold_Btn InfoldBtn { get; private set; }

    /// <summary>The right edge, with the drawer for what finds no room there.</summary>
    public UIShelf OfferShelf { get; private set; }

    UIWays _corner;

    public UIHudButton mergeAssistantBtn { get; private set; }
    public UIHudButton Obj_DragonBookButton { get; private set; }
    public UIHudButton UberShopButton { get; private set; }

    /// <summary>Says over the shop's button what waits there.</summary>
    public UILabel Label_SpendBanner { get; } = Label();
    public Component_Plume_UITransition Obj_EggButtonSpendBannerTransitioner { get; private set; }

    /// <summary>The page of the shop that it speaks of.</summary>
    public string BannerPage { get; set; } = "";

    [MemberNotNull(nameof(plume_profile), nameof(friendBtn), nameof(mailBtn), nameof(InfoldBtn), nameof(OfferShelf), nameof(_corner))]
    [MemberNotNull(nameof(mergeAssistantBtn), nameof(Obj_DragonBookButton), nameof(UberShopButton), nameof(Obj_EggButtonSpendBannerTransitioner))]
    void BuildDoors()
    {
        plume_profile = new("1f98a", "", static () => CommonUISystem.Instance.OpenProfile(), LargeSize);
        friendBtn = new("1f91d", "UI/Friend/Friends", Doors.Friends, SmallSize);
        mailBtn = new("1f48c", "UI/Mail/Title", $"{Folder}PremiumShop/UIPanel_Mail", SmallSize);
        InfoldBtn = new(friendBtn, mailBtn, saveBtn, helpBtn, HomeLockBtn);

        Widget[] offers = [.. Offers, mergeAssistantBtn = new(Magic, "HUD/Neighbour", OnMergeAssistantBtnClick)];
        var faces = offers.ToDictionary(static offer => offer, static offer => offer.SceneObject.GetAll<UIHudButton>(inactive: true).FirstOrDefault());
        var banner = Row(Gap, Column(Far, CornerTooltip(Label_SpendBanner), Space(WaySize)), Space(WaySize)); // beside the shelf
        Pin(1, 1, banner);
        Obj_EggButtonSpendBannerTransitioner = Hidden(banner);
        OfferShelf = new UIShelf(3, 3, offer => faces[offer] is var face && face ? face.News : 0, offers);
        PinToEdge(1, 1, Column(0, OfferShelf, new Drawing(0, ReachOfButtons, static (_, _) => { })));
        PinToEdge(1, 1, _corner = new UIWays(
        [
            UberShopButton = new("1f6cd-fe0f", "HUD/Shop", Component_UIButtonEventHandler.UberShop_Buton_Pressed, WaySize),
            Obj_DragonBookButton = new("1f423", "HUD/Folks", Component_UIButtonEventHandler.DragonBookButton_Pressed, LargeSize),
            .. Shelves.Reverse(),
        ]));
    }

    /// <summary>In another place, the buttons may stand elsewhere.</summary>
    public void Arrive()
    {
        OfferShelf.Arrive();
        _corner.Arrive();
    }

    /// <summary>Called when the pluck has changed, or what friends have sent.</summary>
    public void UpdateFrienState()
    {
        if (!LocalDB.AreNeighboursUp(HomePower)) return;
        friendBtn.News = FirestoreSocialDataManager.MessageCount;
        InfoldBtn.UpdatePip();
        UI_TutorManager.Teach("friends");
    }

    /// <summary>Called when letters have come or were read.</summary>
    public void UpdateMailPipState(int unReadCount)
    {
        if (Game.GameState != GameStateID.InLevel || !Game.InAHomeArea) return;
        mailBtn.News = unReadCount;
        InfoldBtn.UpdatePip();
    }
}
