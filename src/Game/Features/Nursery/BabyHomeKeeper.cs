namespace Corvalis.Brambleton;

/// <summary>Looks after the little one's home. What hangs on "babyHome" are its parts; each can have several looks.</summary>
public sealed partial class BabyHomeKeeper : Singleton<BabyHomeKeeper>, IGameObjectInputListener
{
    /// <summary>It opens to whoever has so many. Levels and home have to have more: not everybody gets to the island.</summary>
    public const int StarsWanted = 80;

    /// <summary>It has something to wear for whoever has so many.</summary>
    public const int StarsWantedForSuit = 110;

    const string Growing = "Grow";
    const int FramesBetweenLooks = 3 * Clock.Rate;

    /// <summary>The parts with their looks.</summary>
    readonly Dictionary<string, Dictionary<string, List<MarkerRenderer>>> BabyHomeSpareParts = [];

    MarkerRenderer _news = null!;
    bool _hasWish;

    /// <summary>What is being brought just now.</summary>
    public BabyTask_TaskData? CurrentPlayTask { get; private set; }

    public Component_OssoBabyAnimator? BabyOsso { get; private set; }

    /// <summary>Whether the player may dress the little one.</summary>
    public static bool HasSuits => LevelDataManager.TotalStarsEarned >= StarsWantedForSuit && !UI_TutorManager.IsPending(TutorStep.Tip_BabySuit);

    static Vector2 House => Islet.At(2, 2.5f);

    /// <summary>Where the whole house is in view.</summary>
    public static Vector2 Middle => House + new Vector2(0, .9f);

    /// <summary>The little one has come: from now on it plays here.</summary>
    public void SetBabyRoot()
    {
        var baby = InLevel_UIEventHandler.Instance.BabyOsso;
        if (!BabyOsso && baby) BabyOsso = baby.SceneObject.Get<Component_OssoBabyAnimator>();
    }

    /// <summary>Says on the roof what waits for the player in there: a wish that he can fulfil, or at least a film.</summary>
    public void ShowNews(bool hasWish, bool hasFilm)
    {
        _news.SceneObject.Active = hasWish || hasFilm;
        if (hasWish == _hasWish) return;
        _hasWish = hasWish;
        _news.Repaint();
    }

    /// <summary>The home answers a tap.</summary>
    public void Event_Scale() => OrrinTween.PunchScale(SceneObject.Find("babyHome/House")!, Growing, .35f, .04f);

    public void On_GameObject_Tapped()
    {
        if (UIManager.IsPacking) return;
        Event_Scale();
        if (CurrentPlayTask is null) InLevel_UIEventHandler.UnlockBabyTaskTip(Middle);
        else CameraManager.Instance.SwoopTo(_place); // what waits there comes first
    }

    public void On_GameObject_DoubleTapped() => On_GameObject_Tapped();

    protected override void OnCreated()
    {
        base.OnCreated();
        SceneObject.Add<Collider>(static it => (it.Middle, it.Size) = (House + new Vector2(0, 1.25f), new(2.6f, 2.9f))); // up to the news
        _news = new SceneObject("News", SceneObject) { LocalPosition = new(House + new Vector2(.9f, 2.3f), -50), Active = false }
            .Add<MarkerRenderer>(it => (it.Size, it.Swing, it.Paint) = (new(.7f), .08f, PaintNews));
    }

    protected override void OnUpdate()
    {
        if (Clock.Frame % FramesBetweenLooks == 0) BabyTaskSystem.ShowOrHideBabyTaskPip();
    }

    void PaintNews(SKCanvas canvas, SKRect box)
    {
        canvas.Candy(box.Inset(6), box.Width / 2, _hasWish ? Tokens.Red : Tokens.Paper);
        if (_hasWish) canvas.Write("!", box, new(42, Tokens.White, Tokens.Red.Edge));
        else canvas.Picture("1f3ac", box.Inset(18), 2);
    }

    protected override void OnStarted()
    {
        var home = SceneObject.Find("babyHome")!;
        foreach (var part in home.Children)
            BabyHomeSpareParts[part.Name] = part.Children.ToDictionary(static look => look.Name, static look => look.GetAll<MarkerRenderer>().ToList());
        foreach (var (part, state) in FindStates()) Apply(BabyHomeSpareParts.GetValueOrDefault(part) ?? [], state);
        BabyTaskSystem.ShowOrHideBabyTaskPip();
    }

    /// <summary>A part looks as after the last thing that was brought for it; before the first, as that has found it.</summary>
    static Dictionary<string, string> FindStates()
    {
        Dictionary<string, string> states = [];
        foreach (var task in BabyTaskSystem.taskDataDict.Values.Where(static task => task.prefabKey != "").OrderBy(static task => task.ChapterID).ThenBy(static task => task.TaskIndex))
            if (task is { IsUnlock: true, IsPlayOver: true }) states[task.prefabKey] = task.afterState;
            else states.TryAdd(task.prefabKey, task.beforeState);
        return states;
    }

    static void Apply(Dictionary<string, List<MarkerRenderer>> part, string state)
    {
        foreach (var (look, pictures) in part)
            foreach (var picture in pictures)
                picture.IsOn = state.ToLowerInvariant() switch
                {
                    "show" or "lock" => true,
                    "hide" or "unlock" => false,
                    _ => look == state,
                };
    }
}
