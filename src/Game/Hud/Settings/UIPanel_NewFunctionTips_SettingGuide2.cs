/*
 * Shows one of two explanations, for binding an address or for notifications. Open brings up the
 * panel and calls SetIsEmail, which stores the choice and refreshes; OnRefresh then sets picture,
 * title and text from that one flag, so the three stay in step.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Explains what an address is good for, or what the game says while it is closed.</summary>
[Panel(Path)]
public sealed class UIPanel_NewFunctionTips_SettingGuide2 : PopupUIBase
{
    public const string Path = "Prefabs/Plume/PremiumShop/UIPanel_NewFunctionTips_SettingGuide2";

    readonly UILabel _title;
    readonly UIIcon _picture = Icon("1f514", 150, 6);
    readonly UILabel _words = Text(left: true);

    /// <summary>
    /// False until SetIsEmail is called, so an earlier refresh shows the text on notifications.
    /// </summary>
    bool _isEmail;

    public UIPanel_NewFunctionTips_SettingGuide2() => _title = Window("", 820, close: Click_Close, content: Column(Far,
        Wide(Row(Far, _picture, _words)), Button(Green, "Script/Button_GotIt", Click_Close, 320)));

    /// <summary>Explains it above the settings, which stay open.</summary>
    public static void Open(bool isEmail)
    {
        // The type test also covers null: if no panel of this class comes back, nothing more
        // happens.
        if (UIManager.Instance.OpenUIPanel(Path, UILayer.Tip, hideOpenUI: false) is UIPanel_NewFunctionTips_SettingGuide2 guide) guide.SetIsEmail(isEmail);
    }

    public void SetIsEmail(bool isEmail)
    {
        _isEmail = isEmail;
        OnRefresh();
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh()
    {
        _picture.Picture = _isEmail ? "1f4ec" : "1f514";
        _title.Text = Terms.Find(_isEmail ? "ScreenUI/Setting/BindEmailTip" : "ScreenUI/Setting/AllowNotifications");
        _words.Text = Terms.Find(_isEmail ? "ScreenUI/Setting/BindMailTip" : "ScreenUI/Setting/AllowNotificationsTip");
    }

    void Click_Close() => UIManager.Instance.CloseUIPanel(this, firstUIShowTween: false);
}
