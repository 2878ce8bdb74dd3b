/*
 * Puts two buttons into the HUD and keeps, in static state, the one league that the player belongs
 * to. A tap first asks OpenLeagueFlag and then opens the league panel or loads the guild home;
 * while the flag is off, a popup says that the function isn't open. The league panels call back
 * into the static methods here to found, leave, show and hide, and they read CurrentLeague to
 * decide what to display.
 */
using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The way into the player's league. Leagues are a trial that lives on this machine alone, so it stays hidden, and closed for whoever finds it.</summary>
public sealed class LeagueSystem : HudFeature
{
    readonly UIHudButton plume_LeagueBtn = new("1f6e1-fe0f", "", Click_Plume_League_Btn);
    readonly UIHudButton Plume_League_Home = new("1f3f0", "", Click_Plume_League_Home);

    public LeagueSystem() : base(HudGroup.Tallies, order: 910) => Whole = Row(Tokens.Gap, plume_LeagueBtn, Plume_League_Home);

    /// <summary>
    /// False until somebody sets it. Only the two click handlers ask it; ShowLeaguePanel opens the
    /// panel whatever it says.
    /// </summary>
    public static bool OpenLeagueFlag { get; set; }

    /// <summary>The one that the player is in.</summary>
    public static GSGuild? CurrentLeague { get; private set; }

    public static bool HasLeague => CurrentLeague is not null;

    /// <summary>
    /// The result replaces CurrentLeague even when it is null, which happens if the friend service
    /// has no user model for the player.
    /// </summary>
    public static void CreateLeague_BySelf(
        string titleName, string adDesc, string language, string userFlag, int joinMinDragonPower, bool openToView, bool requireToRequst) =>
        CurrentLeague = GSGuildManager.Instance.CreateGuild(titleName, adDesc, language, userFlag, joinMinDragonPower, openToView, requireToRequst);

    /// <summary>Founds one that the player isn't in, so that there is something to find.</summary>
    public static void CreateLeague_ForTest(
        string titleName, string adDesc, string language, string userFlag, int joinMinDragonPower, bool openToView, bool requireToRequst) =>
        GSGuildManager.Instance.CreateGuild(titleName, adDesc, language, userFlag, joinMinDragonPower, openToView, requireToRequst);

    public static void TryGetSelfLeague() => CurrentLeague = null;

    public static void ExitLeague()
    {
        if (!HasLeague)
        {
            EngineLog.Error("当前未加入任何联盟");
            return;
        }
        CurrentLeague = null;
        EngineLog.Notice("退出联盟");
    }

    public static void ShowLeaguePanel() => UIManager.Instance.OpenUIPanel(UIPanel_League.Path);

    public static void HideLeaguePanel() => Close(UIPanel_League.Path);

    public static void ShowLeagueInfoPanel(GSGuild? guild)
    {
        // The panel has to be open before it can be filled, since opening it is what yields the
        // instance.
        if (guild is not null && UIManager.Instance.OpenUIPanel(UIPanel_LeagueInfo.Path) is UIPanel_LeagueInfo panel) panel.SetLeagueInfo(guild);
    }

    public static void HideLeagueInfoPanel() => Close(UIPanel_LeagueInfo.Path);

    static void Close(string path)
    {
        // The type pattern fails on null, so closing a panel that isn't there does nothing.
        if (UIManager.GetUIByPrefabName(path) is UIPanelBase panel) panel.HideUIPanel();
    }

    static void Click_Plume_League_Btn()
    {
        if (OpenLeagueFlag) ShowLeaguePanel();
        else PopupExtension.PopupFunctionNotOpen();
    }

    static void Click_Plume_League_Home()
    {
        if (OpenLeagueFlag) Game.Request_LoadGuildHome();
        else PopupExtension.PopupFunctionNotOpen();
    }
}

public sealed partial class UIPanel_MainPanel
{
    public LeagueSystem LeagueSystem { get; } = new();
}
