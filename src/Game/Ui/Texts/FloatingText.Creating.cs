/*
 * Makes the short texts that rise over things on the board. The public methods choose template,
 * wording, size and movement; Make then copies the template and fills in the words, and
 * FinishCreation finds a free place on the screen and starts the movement. Make has to come first,
 * because the place depends on the size of the finished words. Without a template Make logs an
 * error and returns null, and the callers then show nothing. Two static times hold back points of
 * merges and repeated notices of a full board.
 */
namespace Corvalis.Brambleton;

public sealed partial class FloatingText
{
    const float k_pointsScale = .85f;
    /// <summary>
    /// The number of points at which ScaleFor has added the whole increase: 1 point gives 1, about
    /// 725 give 2, and 525000 give 3. It is no upper limit; more points go on growing slowly.
    /// </summary>
    const float k_maxPointsPossible = 525000;
    const float k_maxScaleIncreasePointsText = 2;
    const string DragonPowerTemplate = "FloatingTextPro_DragonPower_Up";

    static readonly string[] K_CELEBRATION_TEXT_KEYS =
    [
        "Misc/Combo_3B", "Misc/Combo_3C", "Misc/Combo_4B", "Misc/Combo_4C", "Misc/Combo_5B", "Misc/Combo_6B", "Misc/Combo_8A", "Misc/Combo_8C",
    ];

    /// <summary>The real time until which merges bring no points texts.</summary>
    static double _muteUntil;

    /// <summary>
    /// Starts at negative infinity so that the first notice is let through.
    /// </summary>
    static double _fullBoardTold = double.NegativeInfinity;

    /// <summary>
    /// Replaces the time set before instead of adding to it, so a later call with fewer seconds
    /// also shortens the silence.
    /// </summary>
    public static void MuteFor(float seconds) => _muteUntil = Clock.RealTime + seconds;

    public static void CreateOverheadSpeech(string text, string template, Vector2 position, SceneObject attachTo)
    {
        var speech = Make(text, TextTypeID.Text, template);
        if (!speech) return;
        speech.SceneObject.Parent = attachTo; // before it gets its place, which would be counted from the speaker otherwise
        // FinishCreation takes the middle of the words. Half their height is added so that their
        // lower edge starts at the given position.
        FinishCreation(speech.SceneObject, position + new Vector2(0, speech.Size.Y / 2), .25f, .1f, 2, 1);
    }

    public static void CreateChainText(string textLocKey, int chainCount, Vector2 position)
    {
        // A count outside the list takes the nearest end: below 0 the first template, beyond the
        // end the last. The list mustn't be empty, or Clamp throws.
        var templates = FloatingTextManager.ChainTextPrefabs;
        Create(textLocKey, TextTypeID.LocKey, templates[Math.Clamp(chainCount, 0, templates.Length - 1)], position, 1.5f, .2f, 22, 1.2f);
    }

    /// <summary>
    /// Words and template are drawn independently of each other, so the look says nothing about a
    /// real chain.
    /// </summary>
    public static void CreateCelebrationText(Vector2 position) => CreateChainText(
        K_CELEBRATION_TEXT_KEYS[Globals.RandomInt(0, K_CELEBRATION_TEXT_KEYS.Length - 1)],
        Globals.RandomInt(0, FloatingTextManager.ChainTextPrefabs.Length - 1), position);

    public static void CreateDragonPowerUpAtLocation(Vector2 position, int deltaToShow) => CreateGain(deltaToShow, DragonPowerTemplate, position);

    public static void CreateDragonEnergyUpAtLocation(Vector2 position, int energy) => CreateGain(energy, "SceneWorldUITitle_031", position);

    public static void CreateDragonEnergyLimitLessAtLocation(Vector2 position, int secs) => CreateGain(secs, "SceneWorldUITitle_032", position);

    public static void CreateCastleExpUpAtLocation(Vector2 position, int exp) => CreateGain(exp, "SceneWorldUITitle_034", position);

    /// <summary>Points of an event of the old kind. The more there are, the longer it sounds.</summary>
    public static FloatingText? CreateEventCurrencyAtLocation(Vector2 position, int deltaToShow)
    {
        // 1 to 6 sound short, 7 and 8 medium, 9 and more long. Zero and less also fall to medium.
        Sounds.Play(deltaToShow switch
        {
            > 8 => static it => it.SFX_PointsEarned_Long_2,
            > 0 and < 7 => static it => it.SFX_PointsEarned_Short_2,
            _ => static it => it.SFX_PointsEarned_Medium,
        });
        return Create($"+{deltaToShow}", TextTypeID.Text, "FloatingTextPro_EngagementEventCurrency", position, 1, .1f, 0, 1.5f);
    }

    public static void CreateCurrencyFloatingText(string text, CurrencyID currencyID, Vector2 position, int itemLevelForScale)
    {
        // A leading minus takes the template for losses, whatever the currency is. Level 1 is
        // shown at size 1, and each further level adds .2, so level 3 has 1.4.
        if ((text.StartsWith('-') ? FloatingTextManager.Loss : FloatingTextManager.GetCurrencyFloatingText(currencyID)) is { } template)
            Create(text, TextTypeID.Text, template, position, .5f, .1f, 6, 1 + .2f * (itemLevelForScale - 1));
        else
            EngineLog.Error($"Could not find a floating text prefab for currency ID: {currencyID}");
    }

    /// <summary>
    /// The text is shown as it is given; the points only decide its size.
    /// </summary>
    public static void CreateBonusPointsText(string text, int points, string template, Vector2 position, int pointsItemLevel) =>
        Create(text, TextTypeID.Text, template, position, .5f, .1f, 6, ScaleFor(points));

    public static void CreateObjectMatchedPointsText(int points, string template, DrawnObject overObject)
    {
        if (Clock.RealTime < _muteUntil) return;
        float scale = k_pointsScale * ScaleFor(points);
        // The inner maximum keeps the range from turning round for small texts. 1 point has scale
        // .85, half of which is less than .5, so the rise is .5; about 725 points have scale 1.7
        // and rise between .5 and .85.
        float rise = Globals.Random(.5f, MathF.Max(.5f, scale / 2));
        Create($"+{points}", TextTypeID.Text, template, TopCenterOf(overObject), rise, scale / 2, 6, scale);
    }

    /// <summary>
    /// Isn't held back by MuteFor, and its size doesn't grow with the points.
    /// </summary>
    public static void CreateDeathHealedPointsText(int points, string template, Vector2 position) =>
        Create($"+{points}", TextTypeID.Text, template, position, Globals.Random(.5f, 1), .5f, 6, 1);

    /// <summary>Once is enough for all who look for room at the same time.</summary>
    public static void TellOfFullBoard(string term, DrawnObject showOver)
    {
        const float SecondsUntilAgain = 8;
        if (Clock.RealTime < _fullBoardTold + SecondsUntilAgain) return;
        // One time serves all terms and things: after a notice at second 100, a different one
        // elsewhere is dropped too until second 108.
        _fullBoardTold = Clock.RealTime;
        CreateInfoText(Terms.Find(term), InfoTextColorID.Red, showOver);
    }

    /// <summary>A short notice at a thing.</summary>
    public static FloatingText? CreateInfoText(string text, InfoTextColorID infoColor, DrawnObject showOver) =>
        CreateInfoText(text, infoColor, showOver, TextAppearLocationID.Above);

    public static FloatingText? CreateInfoText(
        string text, InfoTextColorID infoColor, DrawnObject showOver, TextAppearLocationID textAppearLocation) =>
        CreateInfoText(text, infoColor, showOver, parentToObject: false, moveX: false, moveY: false, rotate: false, textAppearLocation);

    /// <param name="parentToObject">Goes along when the thing moves.</param>
    public static FloatingText? CreateInfoText(
        string text, InfoTextColorID infoColor, DrawnObject showOver, bool parentToObject, bool moveX, bool moveY, bool rotate,
        TextAppearLocationID textAppearLocation)
    {
        // The colour's name is part of the template's name, as in FloatingTextPro_InfoNormal_Red,
        // so each colour in use needs a template called like it.
        var words = Make(text, TextTypeID.Text, $"FloatingTextPro_InfoNormal_{infoColor}");
        if (!words) return null;
        var position = GetPositionForText(words.Size, showOver, textAppearLocation);
        if (parentToObject) words.SceneObject.Parent = showOver.m_localPositionAnimTarget;
        float rise = moveY ? Globals.Random(.5f, 1) : .2f;
        return FinishCreation(words.SceneObject, position, rise, moveX ? .5f : 0, rotate ? 6 : 0, growTo: 1);
    }

    /// <returns>Null when there is no such template.</returns>
    public static FloatingText? Create(
        string textOrLocKey, TextTypeID textType, string template, Vector2 position,
        float riseYDistance, float randomXMovement, float rotationRandomDegrees, float growToScale)
    {
        var words = Make(textOrLocKey, textType, template);
        if (!words) return null;
        // Callers give the lower edge, FinishCreation wants the middle. CreateInfoText goes there
        // directly because GetPositionForText has already counted half the height.
        position.Y += words.Size.Y / 2;
        return FinishCreation(words.SceneObject, position, riseYDistance, randomXMovement, rotationRandomDegrees, growToScale);
    }

    /// <summary>
    /// The plus is put in front without looking at the amount, so this is for gains only.
    /// </summary>
    static void CreateGain(int amount, string template, Vector2 position) =>
        Create($"+{amount}", TextTypeID.Text, template, position, 1, .1f, 0, .75f);

    static WordsRenderer? Make(string textOrLocKey, TextTypeID textType, string template)
    {
        // A missing template and one without a WordsRenderer both end as null here.
        var words = Templates.Find(template)?.Copy().Get<WordsRenderer>();
        if (words) words.Text = textType == TextTypeID.LocKey ? ScriptLocalization.Get(textOrLocKey) : textOrLocKey;
        else EngineLog.Error($"Could not instantiate Text from FloatingText::Create(): {textOrLocKey}");
        return words;
    }

    /// <summary>
    /// The position is the middle of the words where they would start; what is fitted to the screen
    /// is the place where they end. From height 3 with rise 1 they end at 4. If KeepOnScreen lowers
    /// that to 3.6 and Headroom changes nothing, they start at 2.6.
    /// </summary>
    static FloatingText FinishCreation(SceneObject made, Vector2 position, float rise, float drift, float rotation, float growTo)
    {
        var words = made.Get<WordsRenderer>()!;
        // Room is needed for the size they grow to, not the one they begin with.
        var size = words.Size * growTo;
        made.Rotation = Globals.Random(-rotation, rotation);
        // Words 4 wide and tilted by 22 degrees need about 1.5 more height.
        size.Y += size.X * MathF.Abs(MathF.Sin(made.Rotation * MathF.PI / 180)); // who leans is taller
        var place = KeepOnScreen(position + new Vector2(0, rise), size);
        place.Y += Headroom.Take(made, place, size);
        // Only the start moves with the new rise; the end stays at the place just found.
        rise = Headroom.ClearRise(place, size, rise);
        made.Position = new(place - new Vector2(0, rise), 0);
        var text = made.Add<FloatingText>();
        // Long words stay until they can be read, short ones no less than k_secondsToLive.
        text._timeLeft = MathF.Max(k_secondsToLive, FloatingTextPlume.SecondsToRead(words.Text));
        text.Init(rise, drift, growTo);
        return text;
    }

    /// <summary>Where the middle of words has to be, so that no side of the screen cuts them off.</summary>
    public static float KeepBetweenSides(float x, float width)
    {
        const float Margin = .3f;

        if (!CameraManager.Exists) return x;
        var camera = CameraManager.Instance.Camera;
        // Pixels divided by the zoom are units. With half a screen of 10 units, words 6 wide may
        // lie 10 - 3 - .3 = 6.7 from the camera's middle. Words wider than the screen get 0 and
        // are centred; a negative value would make Clamp throw.
        float middle = camera.SceneObject.Position.X, free = MathF.Max(0, Screen.Middle.X / camera.Zoom - width / 2 - Margin);
        return Math.Clamp(x, middle - free, middle + free);
    }

    /// <summary>Long words at the edge would be cut off, and those over a thing near the top would stand behind the bars.</summary>
    public static Vector2 KeepOnScreen(Vector2 position, Vector2 size)
    {
        const float Bars = 130; // pixels at the top
        const float Farthest = 2.5f; // units; what is farther up than this belongs to a thing that can't be seen

        if (!CameraManager.Exists) return position;
        var camera = CameraManager.Instance.Camera;
        // The highest middle at which the upper edge stays below the bars. With 540 pixels above
        // the middle, zoom 100 and height 1, it is 4.1 - .5 = 3.6 above the camera.
        float top = camera.SceneObject.Position.Y + (Screen.Middle.Y - Bars) / camera.Zoom - size.Y / 2;
        float x = KeepBetweenSides(position.X, size.X);
        // If top is 3.6, a middle at 5 comes down to 3.6, while one at 6.1 or higher keeps its
        // height, out of view. The sides are kept in both cases.
        return position.Y < top + Farthest ? UIPanel_MainPanel.KeepClear(new(x, MathF.Min(position.Y, top)), size) : new(x, position.Y);
    }

    /// <summary>The more points, the larger.</summary>
    static float ScaleFor(int points) => 1 + k_maxScaleIncreasePointsText * MathF.Log(Math.Max(1, points)) / MathF.Log(k_maxPointsPossible);

    /// <summary>
    /// The sprite's box counts downwards and the world upwards, hence the minus: a top of -1.2 lies
    /// 1.2 above the thing.
    /// </summary>
    static Vector2 TopCenterOf(DrawnObject obj) => obj.Position2D - new Vector2(0, obj.Renderer.Sprite.Box.Top);

    static Vector2 GetPositionForText(Vector2 text, DrawnObject obj, TextAppearLocationID location)
    {
        var box = obj.Renderer.Sprite.Box;
        // Gives the middle of the words, with their edge touching the box. With a top of -1 and
        // words .4 high, Above is 1.2 over the thing. An unlisted location puts them on the
        // thing's own position.
        return obj.Position2D + location switch
        {
            TextAppearLocationID.Left => new(box.Left - text.X / 2, 0),
            TextAppearLocationID.Right => new(box.Right + text.X / 2, 0),
            TextAppearLocationID.Above => new(0, -box.Top + text.Y / 2),
            TextAppearLocationID.Below => new(0, -box.Bottom - text.Y / 2),
            _ => Vector2.Zero,
        };
    }
}
