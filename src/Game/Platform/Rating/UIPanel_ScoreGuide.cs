using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Asks once how many stars the player would give the game. Who gives all may do so in public, who gives fewer may say why.</summary>
[Panel(Path)]
public sealed class UIPanel_ScoreGuide : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_ScoreGuide";

    /// <summary>Whether he was ever asked.</summary>
    public const string FirstLike = "FirstLike";

    /// <summary>Who has come on so many days only may not know the game well enough.</summary>
    const int FirstDays = 2;

    /// <summary>After all who have something to tell him.</summary>
    const int Rank = 60;

    const string Hint = "AnimObj";
    const float SecondsOfHint = 1.6f;

    readonly UIStar[] stars = [.. Enumerable.Range(0, 5).Select(static _ => new UIStar(104, 0))];

    int score;

    public UIPanel_ScoreGuide()
    {
        for (int i = 0; i < stars.Length; i++)
        {
            int given = i + 1;
            (stars[i].Name, stars[i].Tapped) = ($"Star{given}", () => Give(given));
        }
        Window("UI/ScoreGuide/Title", 820, close: Event_Close, content: Column(Far,
            Wide(Row(Far, Messenger(), Text("UI/ScoreGuide/Tips1", left: true))),
            Row(6, stars),
            Button(Green, "Script/Button_Okay", Event_Close, 320)));
    }

    /// <summary>A level is won: a good moment to ask, once the player is home again and has brought his prizes ashore.</summary>
    public static void AskAfterWin()
    {
        if (LocalDB.GetLoginDayCount() > FirstDays && IsDue()) Turns.Ask(new(Moment.Free, static () => UIManager.Instance.StartRoutine(AskWhenUnloaded())) { IsForHome = true });

        static bool IsDue() => Prefs.GetInt(FirstLike) == 0;

        static IEnumerator<Wait?> AskWhenUnloaded()
        {
            var home = Game.CurrentLevel;
            yield return Wait.Until(() => !GoodsShipManager.HasPostHere || Game.CurrentLevel != home);
            if (Game.CurrentLevel == home) Turns.Ask(new(Moment.Offer, static () => UIManager.Instance.OpenUIPanel(Path, UILayer.Popup, hideOpenUI: true)) { Rank = Rank, IsDue = IsDue });
        }
    }

    public override void InitPanel() => SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);

    public override void OnRefresh() => Tween.Value(SceneObject, Hint, SecondsOfHint, Invite).Loops = true;

    public override void OnShowBegin() => Prefs.SetInt(FirstLike, 1);

    /// <summary>A wave runs through the stars, and rests before the next.</summary>
    void Invite(float share)
    {
        const float Growth = .14f, StepsOfWave = 9, StepsOfStar = 2;
        for (int i = 0; i < stars.Length; i++)
            stars[i].SceneObject.Scale = new(1 + Growth * MathF.Sin(MathF.PI * Math.Clamp((share * StepsOfWave - i) / StepsOfStar, 0, 1)));
    }

    void Give(int given)
    {
        Tween.Stop(SceneObject, Hint);
        Invite(0);
        score = given;
        for (int i = 0; i < stars.Length; i++) stars[i].IsWon = i < given;
        OrrinTween.PunchScale(stars[given - 1].SceneObject, "Given");
    }

    void Event_Close()
    {
        Turns.Ask(Moment.Free, score > 0 ? Thank : ShowHint);
        if (score == stars.Length) VantorSdk.Rate();
        else if (score > 0) Turns.Ask(Moment.Free, VantorSdk.IsAIHelpInitialized() ? Game.ShowAIHelp : Globals.SendFeedbackEmail_Negative);
        UIManager.Instance.CloseUIPanel(this);
    }

    static void Thank() => Toast.ShowTip("UI/ScoreGuide/Thanks", InfoTextColorID.Yellow, TextTypeID.LocKey);

    static void ShowHint() => Toast.ShowTip("UI/ScoreGuide/Tips2", InfoTextColorID.Yellow, TextTypeID.LocKey);
}
