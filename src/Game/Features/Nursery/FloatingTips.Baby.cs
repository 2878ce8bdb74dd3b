/*
 * Makes what hangs over the cub's home: a sign that says how many stars are wanted, or a menu of
 * up to two round buttons. CreateInfoTips chooses between them by name, and for the menu
 * CheckBabyMenuItem then shows and places the buttons. Stars and lesson are read only when that
 * method is called, so a menu already open follows a change only through another call. A tap on a
 * button moves its lesson on, if that is running, and then opens the panel.
 */
namespace Corvalis.Brambleton;

/// <remarks>What is told, and can be done, at the little one's home.</remarks>
public sealed partial class FloatingTips
{
    /// <summary>
    /// InLevel_UIEventHandler asks with these very strings; another name ends in the error and
    /// null.
    /// </summary>
    const string UnlockTip = "Prefabs/Plume/InWorld/WorldUI_GlobalUnlockTips", BabyMenu = "BabyHomeEnterPanel";

    static readonly Vector2 OverTheHouse = new(0, 2.9f);

    BabyMenuButton? babyTask, babyCloth;

    static Vector2 BabyHome => Islet.At(2, 2.5f) + OverTheHouse;

    /// <returns>Null where there is no such tip.</returns>
    public static FloatingTips? CreateInfoTips(string prefabName)
    {
        switch (prefabName)
        {
            case UnlockTip:
                string words = Terms.Say("Script/ToUnlockBabyHome", BabyHomeKeeper.StarsWanted);
                // The sign is measured in pixels and divided into world units, with .2 to spare.
                // The foot is half the height, here .45.
                Vector2 size = new(WidthOfSign(words) / MarkerRenderer.PixelsPerUnit + .2f, .9f), foot = new(0, size.Y / 2);
                // The point is raised by the foot while it is kept on the screen, and lowered by
                // the same amount afterwards.
                var tip = Create(prefabName, FloatingText.KeepOnScreen(BabyHome + foot, size) - foot, size, (canvas, box) => PaintWords(canvas, box, words));
                tip.AutoHideWhenTimeOut = true;
                return tip;
            case BabyMenu:
                // The menu paints nothing itself; the buttons are its children and bring their own
                // pictures and colliders.
                var menu = Create(prefabName, BabyHome, new(.1f), static (_, _) => { });
                menu.babyTask = BabyMenuButton.Create(menu.SceneObject, "1f4cb", menu.Event_BabyHomeClick);
                menu.babyCloth = BabyMenuButton.Create(menu.SceneObject, "1f455", menu.Event_BabyClothClick);
                // Comes after both buttons are made, since it returns at once while one is
                // missing.
                menu.CheckBabyMenuItem();
                return menu;
            default:
                EngineLog.Error($"Prefab Lost :{prefabName}");
                return null;
        }
    }

    /// <summary>Each comes with its number of stars, or with the lesson that shows it.</summary>
    public void CheckBabyMenuItem()
    {
        if (!babyTask || !babyCloth) return;
        babyTask.SceneObject.Active = IsOpen(TutorStep.Tip_BabyHome, BabyHomeKeeper.StarsWanted);
        babyCloth.SceneObject.Active = IsOpen(TutorStep.Tip_BabySuit, BabyHomeKeeper.StarsWantedForSuit);
        const float Apart = .75f;
        // Two buttons stand at -.75 and .75, which leaves .3 between them at a width of 1.2. A
        // single one moves to the middle.
        bool areBoth = babyTask.SceneObject.Active && babyCloth.SceneObject.Active;
        babyTask.SceneObject.LocalPosition = new(areBoth ? -Apart : 0, 0, 0);
        babyCloth.SceneObject.LocalPosition = new(areBoth ? Apart : 0, 0, 0);
    }

    public void Event_BabyHomeClick()
    {
        // Only this button's own lesson is moved on; during another one the tap just opens the
        // panel.
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_BabyHome) UI_TutorManager.GoNextTutor();
        BabyTaskSystem.ShowBabyTaskSystem();
    }

    public void Event_BabyClothClick()
    {
        if (UI_TutorManager.currentTutorStep == TutorStep.Tip_BabySuit) UI_TutorManager.GoNextTutor();
        InLevel_UIEventHandler.ClickBabyBtn(null);
    }

    /// <summary>
    /// While its lesson runs the button shows whatever the stars are. A lesson still pending hides
    /// it even with enough stars; after that the stars decide, and the exact number is enough.
    /// </summary>
    static bool IsOpen(TutorStep lesson, int stars) =>
        UI_TutorManager.currentTutorStep == lesson || (!UI_TutorManager.IsPending(lesson) && LevelDataManager.TotalStarsEarned >= stars);

    /// <summary>
    /// In pixels: the text and 56 more. Both the tip's size and the glass are taken from it, so
    /// they stay in step.
    /// </summary>
    static float WidthOfSign(string words) => Style.Measure(words) + 56;

    static void PaintWords(SKCanvas canvas, SKRect box, string words)
    {
        float width = WidthOfSign(words);
        var glass = SKRect.Create(box.MidX - width / 2, box.MidY - 30, width, 60);
        canvas.Glass(glass, 30);
        canvas.Write(words, glass, Style);
    }

    /// <summary>A way from the little one's home to what can be done there.</summary>
    sealed class BabyMenuButton : Component, IGameObjectInputListener
    {
        static readonly Vector2 ButtonSize = new(1.2f);

        Action _clicked = null!;

        public static BabyMenuButton Create(SceneObject menu, string picture, Action clicked)
        {
            var made = new SceneObject(nameof(BabyMenuButton), menu);
            made.Add<Collider>(static it => it.Size = ButtonSize);
            made.Add<MarkerRenderer>(it => (it.Size, it.Paint) = (ButtonSize, (canvas, box) =>
            {
                var face = box.Inset(8);
                // The face is square, so a radius of half its width makes it a circle.
                canvas.Candy(face, face.Width / 2, Tokens.Paper);
                canvas.Picture(picture, face.Inset(18), 4);
            }));
            return made.Add<BabyMenuButton>(it => it._clicked = clicked);
        }

        public void On_GameObject_Tapped() => _clicked();
    }
}
