using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>The same player has two saved games: he sees both, and says which one goes on.</summary>
[Panel(Path)]
public sealed class UIPanelCloudDataMismatch : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_SaveData_DataConflict";

    /// <summary>Whoever has done this lesson knows horns.</summary>
    const int LessonAboutHorns = 10158;

    /// <summary>In seconds. Until he is asked, he has only looked around.</summary>
    const int LongestLook = 60;

    readonly SavedGameCard grid_local;
    readonly SavedGameCard grid_cloud;

    /// <summary>The one that he sees.</summary>
    CloudCopy? _copy;

    public UIPanelCloudDataMismatch() => Window("UI/SaveData/Two", 900, Column(Far,
        Text("UI/SaveData/Which"),
        Row(Gap, grid_local = new("1f4bb", "UI/SaveData/Here", Paper, OnUseLocalData), grid_cloud = new("1f4be", "UI/SaveData/Cloud", Green, OnUseCloudData))));

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnShowBegin()
    {
        UIMostTopInteractiveMask.Instance.Close();
        UpdateDataState();
    }

    /// <summary>He has to choose.</summary>
    public override void GoBack() { }

    /// <summary>He may have played on elsewhere since he was asked. Then it is about the latest copy.</summary>
    protected override void OnUpdate()
    {
        if (QVSaveLoad.FirestoreCloudData != _copy) UpdateDataState();
    }

    void UpdateDataState()
    {
        _copy = QVSaveLoad.FirestoreCloudData;
        if (QVSaveLoad.HasAccount || _copy is not { Meta: { } there } copy)
        {
            UIManager.Instance.CloseUIPanel(this);
            return;
        }
        bool knowsHorns = !UI_TutorManager.IsPending(TutorStep.Tip_DemonIsland2);
        var here = SaveData_PlayerMetaData.GetSaveDataObject();
        Show(grid_local, here, Absence.LastPlayed ?? here.date, knowsHorns ? Currencies.IslandPower : null);
        Show(grid_cloud, there, there.utcDate + (Clock.LocalDate - Clock.UtcDate), HornsOf(copy)); // the other machine may have another clock on its wall
        (grid_local.Tone, grid_cloud.Tone) = HasMoreToLose(here.homeDragonPower, there.homeDragonPower, copy) ? (Green, Paper) : (Paper, Green);
    }

    /// <summary>Whether the town here should go on. If that can't be said, he has come for the other: it was sent since this machine has looked last.</summary>
    static bool HasMoreToLose(int pluckHere, int pluckThere, CloudCopy copy) =>
        pluckHere > 2 * pluckThere || pluckThere <= 2 * pluckHere && TimeInTown.MoreThanIn(copy) > LongestLook;

    /// <returns>Null where the island is still to come.</returns>
    static int? HornsOf(CloudCopy copy) =>
        copy.Files.GetValueOrDefault(QVSaveLoad.PlayerPrefsFileName) is { } preferences && preferences.ContainsKey(LessonAboutHorns) && preferences.GetInt(LessonAboutHorns) < 1
            ? copy.Files.GetValueOrDefault(QVSaveLoad.PLAYER)?.GetInt((int)SyncData_Player.Keys.IslandPower) : null;

    static void Show(SavedGameCard card, SaveData_PlayerMetaData garden, DateTime played, int? horns) => card.Show(
        Terms.Find("Script/Clan_Member_Last Online").Replace("{0}", UIGlobal.TellMoment(played)),
        $"{garden.homeDragonPower}", $"{garden.coinNum}", $"{garden.gemNum}", $"{horns}");

    static void OnUseLocalData() => UIPanelMismatchDataConfirm.Ask(isCloud: false, QVSaveLoad.KeepLocalCopy);

    void OnUseCloudData()
    {
        if (QVSaveLoad.FirestoreCloudData?.Meta?.versionCode <= LocalDB.GetCurrentVersionCode())
        {
            UIPanelMismatchDataConfirm.Ask(isCloud: true, QVSaveLoad.TakeOverCloudCopy);
            return;
        }
        UIManager.Instance.CloseUIPanel(this);
        Turns.Ask(new(Moment.Free, static () => UIManager.Instance.OpenUIPanel(UIPanelHighCloudDataVersion.Path, UILayer.PopupFront, ShowUIType.RemoveAll)) { ComesAnywhere = true });
    }
}
