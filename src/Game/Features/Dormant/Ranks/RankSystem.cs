using static Corvalis.Brambleton.Engine.Kit;

namespace Corvalis.Brambleton;

/// <summary>The way onto the ladder: the player's division, and how far the next present is. It stays hidden as long as nobody can climb.</summary>
public sealed class RankSystem : HudFeature
{
    static readonly string[] Segments = ["1f331", "1f949", "1f948", "1f947", "1f3c6", "1f451"];

    readonly UIHudButton plume_RankBtn = new(Segments[0], "0", ClickRankBtn);

    /// <summary>Shines while a present waits.</summary>
    readonly Widget greenBackGroud = new Drawing(128, 128, static (canvas, place) => canvas.Box(place, place.Width / 2, Tokens.Green.Light, Tokens.Green.Full));

    public RankSystem() : base(HudGroup.Tallies, order: 900)
    {
        Whole = Over(greenBackGroud, .5f, .5f, plume_RankBtn);
        UpdateUIProgressMeter();
    }

    /// <summary>Null before there is a HUD.</summary>
    public static RankSystem? Instance => CommonUISystem.Exists ? CommonUISystem.Instance.mainPanel.RankSystem : null;

    /// <summary>What a division is shown by.</summary>
    public static string PictureOf(int division) => Segments[Math.Clamp(division, 0, Segments.Length - 1)];

    public void UpdateRedTipNumber() => plume_RankBtn.News = StageActivity.Instance.GetStageReceiveCount();

    /// <param name="progress">1 if a present waits, more if there is none left.</param>
    public void SetMainUIBtnProgress(string picture, float progress)
    {
        (plume_RankBtn.Picture, plume_RankBtn.Progress, plume_RankBtn.Caption) = (picture, progress, $"{StageActivity.Instance.CurentScore}");
        greenBackGroud.Alpha = progress == 1 ? 1 : 0;
    }

    public void UpdateUIProgressMeter()
    {
        SetMainUIBtnProgress(PictureOf(StageActivity.Instance.CurentStage), StageActivity.Instance.GetProgressMeterValue());
        UpdateRedTipNumber();
    }

    /// <summary>For whoever opens the ladder: it is there at home and on the island.</summary>
    public void ShowOrHideSystem() => SceneObject.Active = !Game.InAwayLevel;

    static void ClickRankBtn() => UIManager.Instance.OpenUIPanel(UIPanel_Rank.Path);
}

public sealed partial class UIPanel_MainPanel
{
    public RankSystem RankSystem { get; } = new();
}
