namespace Corvalis.Brambleton;

/// <summary>Clouds that part over the place that the player comes to first. Behind them the view draws nearer.</summary>
public static class OpeningCloudManager
{
    const float SecondsOfClouds = 1.2f, SecondsUntilGlide = .05f, FartherOut = 1.3f;
    const string Parting = "show2";

    /// <summary>Whoever has been on the island knows this picture.</summary>
    const float SecondsUntilWords = .5f, SecondsOfIslandClouds = 4;

    /// <summary>From farther out, a full garden is only a pattern.</summary>
    const float NearGarden = 5.4f;

    /// <summary>In units. What is new and so near would be seen, but cut off.</summary>
    const float FromEdgeToMiddle = 8;

    static readonly Vector2 Doorstep = new(19.2f, 16.3f);

    /// <summary>How much of the home camp is worth a look, for each pluck: from the left and lower edge to the right and upper one.</summary>
    static readonly (int Power, Vector2 To)[] LookedAt = [(23, new(30, 23)), (230, new(34, 27)), (140000, new(37.5f, 30)), (int.MaxValue, new(44, 37))];

    static readonly Vector2 LookedAtFrom = new(4, 9);

    /// <summary>Each lasts, so that all clouds of a form share their picture.</summary>
    static readonly Action<SKCanvas, SKRect>[] Forms = [.. Enumerable.Range(0, 3).Select(Form)];

    /// <summary>They gather behind the loading screen.</summary>
    public static bool HaveGathered { get; set; }

    /// <summary>Where the view rests once they are gone.</summary>
    public static Vector2 CameraEndPos => _end ?? CameraManager.Instance.Position2D;

    static Vector2? _end;

    /// <summary>Parts them for the first place of a run. A newcomer's view is his lesson's, which doesn't wait for them.</summary>
    public static void Play()
    {
        if (!HaveGathered || IsTaught)
        {
            if (HaveGathered) Part(SecondsOfClouds);
            End();
            return;
        }
        var camera = CameraManager.Instance;
        float zoom = Game.InAHomeArea ? MathF.Min(camera.Zoom, NearGarden) : camera.Zoom;
        _end = FindSight(camera.Position2D);
        camera.Zoom = MathF.Min(zoom * FartherOut, camera.zoomMax);
        Part(SecondsOfClouds);
        DelayInvoke.DelayDo(() => Glide(zoom), SecondsUntilGlide, ignoreTimeScale: true); // by then all have come who may want the view
    }

    /// <summary>Parts them over the island, and shows newcomers around.</summary>
    public static void PlayForDemonIslandTutor()
    {
        Part(SecondsOfIslandClouds);
        DelayInvoke.DelayDo(static () => UIManager.ShowUIFloatingText(Terms.Find("Tut/Body/SD_DemonIsland")), SecondsUntilWords);
    }

    static bool IsTaught => UI_TutorManager.IsTutoring || UI_TutorManager.IsPending(TutorStep.SD_DragonEggs);

    /// <summary>What has waited for a free view gets its turn.</summary>
    static void End()
    {
        _end = null;
        if (QVSaveLoad.IsLookingForCopies) CommonUISystem.Instance.StartRoutine(EndLater());
        else LetOthersCome();
    }

    /// <summary>Nobody is given things in a garden before he has said whether he goes on with it or with another.</summary>
    static IEnumerator<Wait?> EndLater()
    {
        yield return Wait.Until(static () => !QVSaveLoad.IsLookingForCopies);
        LetOthersCome();
    }

    static void LetOthersCome() => CommonUISystem.Instance.IsOpeningCloudShowing = false;

    /// <summary>The player, or a creature on its way to some fog, may want the view for himself.</summary>
    static void Glide(float zoom)
    {
        if (!CameraManager.Exists || IsTaught || Game.IsFlyDragonToUnFog)
        {
            End();
            return;
        }
        var camera = CameraManager.Instance;
        var (start, startZoom) = (camera.Position2D, camera.Zoom);
        Tween.Value(camera.SceneObject, Parting, SecondsOfClouds, share =>
        {
            if (Input.IsDown || Input.Wheel != 0) Tween.Stop(camera.SceneObject, Parting); // nothing slips away under his hand
            else (camera.Position2D, camera.Zoom) = (Vector2.Lerp(start, CameraEndPos, share), float.Lerp(startZoom, zoom, share));
        }, Ease.Soft);
        DelayInvoke.DelayDo(End, SecondsOfClouds, ignoreTimeScale: true);
    }

    /// <summary>Whoever left his view at the edge of nowhere is shown what is new.</summary>
    static Vector2 FindSight(Vector2 place)
    {
        if (!Game.InAHomeArea) return place;
        var to = Array.Find(LookedAt, static it => DrawnObject.TotalDragonPower <= it.Power).To;
        bool isWorthALook = place.X >= LookedAtFrom.X && place.Y >= LookedAtFrom.Y && place.X <= to.X && place.Y <= to.Y;
        if (!isWorthALook && Board.Instance.GetCell(place) is not { Fogged: false }) return Feature.Sight ?? Doorstep;
        var begin = PlaceToBegin.FindNear(place) ?? place;
        return Feature.Sight is { } news && Vector2.Distance(news, begin) < FromEdgeToMiddle ? news : begin;
    }

    /// <summary>They cover the screen, and drift apart.</summary>
    static void Part(float seconds)
    {
        const float Width = 1080, Height = 972, Way = 1.9f;
        var top = new SceneObject("OpeningCloud", UIManager.GetUIParent(UILayer.Tip));
        for (int i = 0; i < 15; i++)
        {
            var cloud = new Drawing(Width, Height, Forms[i % Forms.Length]) { Softness = .5f };
            var place = new Vector2((i % 5 - 2) * 430, (i / 5 - 1) * 380 + (i % 2 * 120));
            Kit.Pin(top, .5f, .5f, cloud);
            Tween.Value(cloud.SceneObject, Parting, seconds, share =>
            {
                cloud.SceneObject.LocalPosition = new(place * (1 + share * Way) + new Vector2(MathF.Sign(place.X + 1) * share * 300, 0), 0);
                cloud.Alpha = Math.Clamp(2 * (1 - share), 0, 1);
            }, Ease.Linear);
        }
        DelayInvoke.DelayDo(top.Destroy, seconds, ignoreTimeScale: true);
    }

    static Action<SKCanvas, SKRect> Form(int number) => (canvas, place) =>
    {
        canvas.Save();
        canvas.Translate(place.MidX, place.MidY + place.Height * .05f);
        canvas.Scale(place.Width / 2);
        FogPainter.Paint(new(canvas), number);
        canvas.Restore();
    };
}
