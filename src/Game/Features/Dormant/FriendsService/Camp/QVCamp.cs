/*
 * Shows a friend's garden to look at, with a card about him and buttons to invite, report or
 * leave. DefineScene registers the scene, and once it is loaded, LoadCamp gets the user and the
 * camp data. LoadCamp fills the card, lays the land, puts the things and the chosen creatures on
 * it and sets the camera. LayLand has to run before the creatures come, because it fills
 * visibleIndices, from which their destinations are drawn. The card lives in the UI layer, apart
 * from the scene object of the camp.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A friend's garden in a scene of its own: his land, things that only stand there, and some creatures that stroll about.</summary>
public sealed partial class QVCamp : Component
{
    public const string Scene = "Scene_Camp";

    const float PictureSize = 136;

    readonly Component_Plume_CampProfilePic photoImage = new(PictureSize);
    readonly UILabel nameLabel = Label("", Lead, left: true);
    readonly UIFact dragonPowerLabel = new("1f525"), scoreLabel = new("1f3c5"), starsLabel = new("2b50");
    readonly UIButton inviteButton, reportButton;
    readonly Widget inviteSent = UIPrize.TickMark(64);
    readonly SceneObject _hud = new(nameof(QVCamp), UIManager.GetUIParent(UILayer.Background));

    /// <summary>
    /// An empty user stands in until LoadCamp sets the real one, so the buttons' handlers never
    /// meet null.
    /// </summary>
    QVUserModel user = new();
    QVFriendCamp? friendCampData;

    public QVCamp()
    {
        reportButton = Round(Paper, "!", OnReportClicked, 64);
        inviteButton = Button(Green, "UI/Friend/Ask", InviteFriendFromCamp, 240, height: 80);
        var card = new Surface(static (canvas, place) => canvas.Frame(place, 44, 9), new(170, 18, 30, 22),
            Row(Far, Column(4, nameLabel, Row(Gap, dragonPowerLabel, scoreLabel, starsLabel)), inviteButton, inviteSent, reportButton));
        Pin(_hud, 0, 0, Over(card, 0, .5f, photoImage, dx: 80));
        Pin(_hud, 0, 1, new UIHudButton("26fa", "HUD/Camp", QuitCamp, 148));
        // Stays hidden until LoadCamp has filled it.
        _hud.Active = false;
    }

    /// <summary>The squares that can be seen, row by row.</summary>
    public List<QVIndex> visibleIndices { get; } = [];

    /// <summary>Those that lie under fog.</summary>
    public List<QVIndex> foggedIndices { get; } = [];

    public static void DefineScene()
    {
        // A scene is defined once and reused by later visits; the builder passed here makes the
        // level scene and adds the camp to it.
        if (!Scenes.Exists(Scene)) Scenes.Define(Scene, static () =>
        {
            GameScenes.BuildLevelScene();
            new SceneObject(Scene).Add<QVCamp>();
        });
    }

    public void LoadCamp(QVUserModel i_user, QVFriendCamp i_campData)
    {
        (user, friendCampData) = (i_user, i_campData);
        (nameLabel.Text, dragonPowerLabel.Text, scoreLabel.Text, starsLabel.Text) = (user.CampName, $"{user.DragonPower}", $"{user.Score}", $"{user.StarCount}");
        photoImage.Init(user.ProfilePicUrl, null);
        // Reads the user, so it has to follow the assignment above.
        ShowInvitation();
        LayLand(i_campData);
        // A missing list counts as empty. The results of Show aren't needed, as things only stand
        // there.
        foreach (var thing in i_campData.level.m_drawnObjectsData ?? []) Show(thing);
        foreach (var creature in ChooseDragons(i_campData.monsters.OwnedMonsters.Values)) ShowCreature(creature);
        ShowView();
        _hud.Active = true;
        MusicManager.Instance.StopTrack();
        // StartMusic is static, so the delayed call doesn't depend on this camp still being there.
        DelayInvoke.DelayDo(StartMusic, 2);
        Sounds.Play(static it => it.SFX_Moon_RewardObtained);
    }

    public static void StartMusic() => MusicManager.Instance.StartTrack();

    /// <summary>
    /// The button gives way to the tick at once, before the service has answered. If it fails,
    /// ShowInvitation works the state out again.
    /// </summary>
    public void InviteFriendFromCamp()
    {
        (inviteButton.SceneObject.Active, inviteSent.SceneObject.Active) = (false, true);
        QVServices.GetFriendService()?.InviteFriend(user, KHSocialGBSModuleConsts.FriendSources.IN_GAME, _ =>
        {
            Sounds.Play(static it => it.SFX_Friend_AddFriend);
        }, () =>
        {
            QVFriendUtils.ShowGenericError();
            // The answer may come after the camp was left, and then there is no card to update.
            if (this) ShowInvitation();
        });
    }

    public void OnReportClicked() => QVFriendUtils.ShowBlockOrReportUser(user);

    public static void QuitCamp()
    {
        Game.Request_LoadHome();
        MusicManager.Instance.StopTrack();
        StartMusic();
    }

    /// <summary>A corner of any square that can be seen.</summary>
    public QVDestination GetDragonDestination()
    {
        // Needs at least one visible square, which ShowCreature makes sure of before it hands this
        // method on.
        var square = visibleIndices.Random();
        return new(Place(Board.MapGridToWorld(square.x, square.y)));
    }

    /// <summary>
    /// The card hangs under the UI parent and not under this object, so it has to be destroyed
    /// separately.
    /// </summary>
    protected override void OnDestroyed() => _hud.Destroy();

    /// <summary>What is farther up lies behind.</summary>
    static Vector3 Place(Vector2 position) => new(position, position.Y);

    void ShowInvitation()
    {
        bool isFriend = user is QVUserModel.Friend;
        inviteButton.SceneObject.Active = !isFriend;
        // Without a friends' service the comparison with true gives false, and the tick stays
        // hidden.
        inviteSent.SceneObject.Active = !isFriend && QVServices.GetFriendService()?.HasInviteBeenSent(user) == true;
    }

    /// <summary>The board lays the land as it does for a visit, but gets nothing to put on it.</summary>
    void LayLand(QVFriendCamp camp)
    {
        // A camp without a map stops here, before the board is touched.
        var level = Game.CurrentLevel = new(Consts.LEVEL_HOME, camp.map ?? throw new InvalidDataException("The home has no map."));
        var board = Board.Instance;
        FirestoreSocialDataManager.VisitMonstersData = null;
        // The board reads its data from this static field. The empty list keeps it from making the
        // things itself, as LoadCamp creates them for drawing only.
        SaveData_Level.CurrentLoadedData = new() { m_boardData = camp.level.m_boardData, m_drawnObjectsData = [] };
        board.LoadNewBoard(level, level.m_mapData);
        // Only after LoadNewBoard, which needs the data.
        SaveData_Level.DisposeLoadedData();
        board.SceneObject.Add<LandView>();
        board.SceneObject.Add<FogView>();
        // Fog is asked first, so a fogged square is listed as fogged even if it has no cell. A
        // clear square without a cell is in neither list.
        foreach (var square in QVIndex.Enumerate(QVIndex.zero, new(board.m_widthInCells, board.m_heightInCells)))
            if (board.m_fogMap.FoggedAt(square.x, square.y)) foggedIndices.Add(square);
            else if (board.GetCell(square.x, square.y) is not null) visibleIndices.Add(square);
    }

    /// <returns>Null for what isn't shown: the ship, empty parcels, and kinds that are gone.</returns>
    static DrawnObject? Show(SaveData_DrawnObject saved)
    {
        if (saved.Definition is not { } kind || kind.PrefabName == MapElementsManager.DailyQuestPrefabName) return null;
        bool isParcel = kind.PrefabName.StartsWith("Loot_Orb", StringComparison.Ordinal);
        // Checks the first loot name before anything is created, so an empty parcel leaves no
        // object behind.
        if (isParcel && MatchObjectDefinition.GetDefinition(saved.m_customLootData?.m_lootPrefabNames?.FirstOrDefault()) is null) return null;
        var shown = DrawnObject.Create(kind.PrefabName, isIcon: true);
        if (!shown) return null;
        shown.InitAsDrawOnly();
        // Uses the saved position as it is, without fitting it to a square.
        shown.SetRootPosition(saved.m_position);
        if (isParcel) shown.CustomLootBundle.InitFromSaveData(saved.m_customLootData!);
        if (saved.m_wasDeadWhenSaved) Moonlight.Shine(shown.m_root, deadLevel: 1);
        return shown;
    }

    /// <summary>
    /// Adds turning, flying and strolling to what Show makes, each as a component of its own.
    /// </summary>
    void ShowCreature(SaveData_DrawnObject saved)
    {
        const float Speed = 2, SpeedFactor = .65f;

        var shown = Show(saved);
        // Where no square is visible, the creature is still shown but stays in place, since it
        // would have nowhere to go.
        if (!shown || visibleIndices.Count == 0) return;
        shown.SceneObject.Add<QVRotator>();
        shown.SceneObject.Add<QVFlying>().Init(.22f, 2, new(0, 1)).StartFlying();
        var wanderer = shown.m_root.Add<QVWanderer>();
        // The destination is passed as a method and not as a value, so that each call draws
        // another random square.
        wanderer.Init(Speed, SpeedFactor, new(2.5f, 5.5f), GetDragonDestination);
        wanderer.StartWandering();
    }

    /// <summary>
    /// Starts from one fixed position and size for every camp. The bounds come from the board, so
    /// the land has to be laid first.
    /// </summary>
    static void ShowView()
    {
        InputManager.allowDrag = true;
        var view = CameraManager.Instance;
        view.InitFromSaveData(new() { m_position = new(7.10374f, 12.29979f, -10), m_orthographicSize = 8.104266f });
        (view.isLocked, view.zoomMin, view.zoomMax, view.bounds) = (false, 3, 9, Board.Instance.m_bounds);
        view.PrepareForPlay();
    }
}
