/*
 * Tells the player that there is no connection; the button and the window's own close both end in
 * OnClose, which only removes the panel and starts no new attempt.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Nobody answers out there. The game goes on without.</summary>
[Panel(Path)]
public sealed class UIPanel_NoNet : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_NoNet";

    public UIPanel_NoNet() => Window("UI/Net/Title", 820, close: OnClose, content: Column(Far,
        Wide(Row(Far, Messenger(), Fill(Text("UI/Net/Body", left: true)))), Button(Green, "Script/Button_Okay", OnClose, 320)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal);

    void OnClose() => UIManager.Instance.CloseUIPanel(this);
}
