/*
 * Shows a fixed text about adverts beside a picture. The window's close and the button both run
 * Click_Close, so the player only acknowledges the text: no choice is stored or handed back.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells what adverts know of the player.</summary>
[Panel(Path)]
public sealed class UIPanel_NewFunctionTips_AppleTracking : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_NewFunctionTips_AppleTracking";

    public UIPanel_NewFunctionTips_AppleTracking() => Window("Consent_Adverts", 820, close: Click_Close, content: Column(Far,
        Wide(Row(Far, Icon("1f4fa", 150, 6), Text("Privacy/Adverts", left: true))), Button(Green, "Script/Button_GotIt", Click_Close, 320)));

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    void Click_Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
