namespace Corvalis.Brambleton;

/// <summary>Arrows at controls, each of one kind. The game shows and hides them by their kinds.</summary>
public static class BouncingArrow
{
    /// <summary>What each kind points at; kinds that aren't here have no arrow yet.</summary>
    static Widget? TargetOf(HelpArrowTypeID arrow)
    {
        var hud = CommonUISystem.Instance.mainPanel;
        return arrow switch
        {
            HelpArrowTypeID.ExitLevel => hud.btn_Level_Exit,
            HelpArrowTypeID.LevelWinGoal => hud.TopLevelGoal,
            HelpArrowTypeID.MapButton or HelpArrowTypeID.InWorld_Generic => hud.btn_Home_ChooseLevel,
            HelpArrowTypeID.QuestStar => hud.GoalContainer,
            HelpArrowTypeID.ScrollLock => hud.ShownLock,
            HelpArrowTypeID.ShopButton => hud.UberShopButton,
            HelpArrowTypeID.DragonBook => hud.Obj_DragonBookButton,
            HelpArrowTypeID.Friends => hud.friendBtn,
            _ => null,
        };
    }

    static Dictionary<HelpArrowTypeID, SceneObject> Arrows = [];
    static Pointing? _latest;

    /// <summary>What a lesson has pointed at last, as long as the arrow is there.</summary>
    public static Widget? Target => _latest ? _latest!.Target : null;

    public static void Enable(HelpArrowTypeID arrow)
    {
        var target = TargetOf(arrow);
        if (Arrows.ContainsKey(arrow) || !target || !target.SceneObject.ActiveInTree) return;
        Arrows[arrow] = Make(target, seconds: float.PositiveInfinity).SceneObject;
    }

    /// <summary>For some seconds, or until the player goes on.</summary>
    public static void PointAt(Widget target) => _latest = Make(target, seconds: 8);

    static Pointing Make(Widget target, float seconds) =>
        new SceneObject(nameof(BouncingArrow), CommonUISystem.Instance.mainPanel.SceneObject).Add<Pointing>(it => (it.Target, it.End) = (target, Clock.Time + seconds));

    public static void Disable(HelpArrowTypeID arrow)
    {
        if (arrow == HelpArrowTypeID.NONE) EngineLog.Error("Cannot request to disable arrows of type NONE.");
        if (Arrows.Remove(arrow, out var shown)) shown.Destroy();
    }

    public static void SceneExitCleanup()
    {
        foreach (var arrow in Arrows.Keys.ToArray()) Disable(arrow);
    }

    /// <summary>Stands above its control, or below it where there is no room.</summary>
    sealed class Pointing : Component
    {
        const float SecondsToSeeIt = 1;

        readonly double _begin = Clock.Time;

        readonly UIArrow _above = new(), _below = new(isUp: true);

        public Pointing()
        {
            Kit.Pin(SceneObject, .5f, .5f, _above);
            Kit.Pin(SceneObject, .5f, .5f, _below);
        }

        public Widget? Target { get; set; }

        public double End { get; set; }

        protected override void OnUpdate()
        {
            if (End < double.PositiveInfinity && (Clock.Time > End || UIManager.HasUI || Input.WasPressed && Clock.Time > _begin + SecondsToSeeIt)) SceneObject.Destroy();
            bool isThere = Target && Target.SceneObject.ActiveInTree;
            bool isBelow = isThere && StandBeside(Target!);
            (_above.SceneObject.Active, _below.SceneObject.Active) = (isThere && !isBelow, isBelow);
        }

        /// <summary>Where all around is taken, it reaches into its control. Else it would seem to be its neighbour's.</summary>
        /// <returns>Whether it stands below.</returns>
        bool StandBeside(Widget target)
        {
            const float Gap = 78, Overlap = 60;

            var middle = target.PlaceOnScreen;
            var way = new Vector2(0, target.Size.Y / 2 + Gap);
            bool isBelow = middle.Y < Screen.Height / 3f || !HasRoom(middle - way) && HasRoom(middle + way);
            var place = isBelow ? middle + way : middle - way;
            if (!HasRoom(place)) place.Y += isBelow ? -Overlap : Overlap;
            (isBelow ? _below : _above).SceneObject.LocalPosition = new((place - Screen.Middle) * new Vector2(1, -1), 0);
            return isBelow;
        }

        static bool HasRoom(Vector2 place)
        {
            const float Radius = 40;
            return place.Y < Screen.Height - Radius && UIPanel_MainPanel.IsFree(place, Radius);
        }
    }
}
