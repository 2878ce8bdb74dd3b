using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Leads to the places where players meet beside the game. Those that there aren't have no button.</summary>
[Panel(Path)]
public sealed class UIPanel_CommunityGo : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CommunityGo";

    public UIPanel_CommunityGo() => Window("UI/Community/Title", 760, close: Event_Close, content: Column(Gap, Messenger(),
        Way("Facebook", PublisherSettings.FacebookPage), Way("X", PublisherSettings.TwitterPage), Way("Instagram", PublisherSettings.InstagramPage)));

    /// <summary>Whether there is any such place.</summary>
    public static bool LeadsSomewhere => PublisherSettings.FacebookPage != "" || PublisherSettings.TwitterPage != "" || PublisherSettings.InstagramPage != "";

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    static UIButton? Way(string name, string page) => page == "" ? null : Button(Blue, name, () => Links.TryOpenPage(page), 420);

    void Event_Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
