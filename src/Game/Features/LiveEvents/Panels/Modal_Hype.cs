using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells a chosen few that something is to come which only they will have. It comes as often as the publisher says.</summary>
[Panel(Path)]
public sealed class Modal_Hype : PopupUIBase
{
    public const string Path = "Prefabs/Plume/LiveEvent/UIPanel_Hype";

    const string HYPE_SEGMENT = "VIPER_USER", HYPE_POPUP_SHOWN = "hypePopupShown", HYPE_POPUP_MAX_SHOW_COUNT = "hypePopupMaxShowCount";

    public Modal_Hype() => Window("UI/Hype/Title", 860, close: Hide, isFeast: true, content: Column(Far, Text("UI/Hype/Body", Lead), Button(Green, "Script/Button_Okay", Hide, 320, height: 104)));

    /// <param name="segments">The groups of players that the publisher has put this one into.</param>
    public static void Show(IReadOnlyList<string> segments)
    {
        int shown = QVServices.GetDB().GetInt(HYPE_POPUP_SHOWN, 0);
        if (shown >= QVServices.GetDB().GetInt(HYPE_POPUP_MAX_SHOW_COUNT, 0) || !segments.Contains(HYPE_SEGMENT)) return;
        UIManager.Instance.OpenUIPanel(Path);
        QVServices.GetDB().SetInt(HYPE_POPUP_SHOWN, shown + 1, flush: true);
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);
}
