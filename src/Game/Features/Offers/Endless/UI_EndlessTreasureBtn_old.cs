using System.Globalization;
using System.Text.Json.Nodes;

namespace Corvalis.Brambleton;

/// <summary>The older shelf, whose last steps come again and again. Nobody is offered it any more, so its button is never there;
/// but what somebody has paid for there still arrives.</summary>
public sealed class UI_EndlessTreasureBtn_old() : HudFeature(HudGroup.Offers, order: 245)
{
    bool dataHasInit;

    /// <summary>After how many days it begins anew; 0 if it is closed.</summary>
    public int UpdateDay { get; private set; }

    /// <summary>Whether what is taken leaves to the right; then the first step stands there.</summary>
    public bool oldDirection { get; private set; } = true;

    public List<EndlessRewardItem> EndlessRewardItems { get; private set; } = [];

    /// <summary>Above 0 for whoever has begun with it when it was still offered.</summary>
    public long SecondsLeft
    {
        get
        {
            _ = long.TryParse(Prefs.GetString(Consts.ET_DayTime), CultureInfo.InvariantCulture, out long begun);
            var end = DateTime.FromFileTimeUtc(begun) + (Clock.LocalDate - Clock.UtcDate);
            return (long)(end.Date.AddDays(UpdateDay) - Clock.LocalDate).TotalSeconds;
        }
    }

    /// <summary>Reads the settings, once.</summary>
    public void InitData()
    {
        if (dataHasInit) return;
        dataHasInit = true;
        if (RemoteConfigData.GetRemoteConfigJsonData(RemoteConfigKey.endless_pack, ForceRequst: true) is JsonObject settings) EndlessRewardItems = Parse(settings);
    }

    /// <summary>Whoever has never bought anything is asked a day later.</summary>
    public bool IsOpen()
    {
        InitData();
        return UpdateDay > 0 && LevelDataManager.WasWon(Consts.LEVEL_START_1) && LocalDB.GetLoginDayCount() > (InnerMetrics.NumPurchasesMade < 1 ? 2 : 1);
    }

    public void Event_BtnClicked() => UIManager.Instance.OpenUIPanel(Component_UIPanel_EndlessTreasure.Path, UILayer.Normal);

    /// <summary>Its steps are members of one object: "free3", or "id" and the number of the store.</summary>
    List<EndlessRewardItem> Parse(JsonObject settings)
    {
        List<EndlessRewardItem> steps = [];
        foreach (var (name, value) in settings)
            if (name == "cycletime") UpdateDay = ReadNumber($"{value}", "无尽计费点远程下发 循环天数解析失败 已设置为默认值0");
            else if (name == "direction") oldDirection = !bool.TryParse($"{value}", out bool direction) || direction;
            else steps.Add(new(name.Contains("free") ? -1 : ReadNumber(name.Replace("id", ""), "计费点ID解析失败"), Offer.Read($"{value}", GroupLibUseType.EndlessTreasure)));
        return steps;
    }

    static int ReadNumber(string text, string complaint)
    {
        if (int.TryParse(text, CultureInfo.InvariantCulture, out int number)) return number;
        EngineLog.Error(complaint);
        return 0;
    }
}

public sealed partial class UIPanel_MainPanel
{
    public UI_EndlessTreasureBtn_old endlessTreasureBtnOld { get; } = new();
}
