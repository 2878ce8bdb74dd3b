using XUtils;

namespace Corvalis.Brambleton;

/// <summary>Leads the view to a thing, or to a place. What the player sees already needs none of that.</summary>
public sealed class UI_TutorCameraControl : UI_TutorAtomBaseData
{
    /// <summary>So many pixels above the middle, the owl's card covers nothing.</summary>
    const float RoomForOwl = 165;

    public enum Filter
    {
        None,
        MonsterHomeWithSleeper,
        LootOrbWithChallengeReward,
    }

    /// <summary>The template of the thing; empty for a place.</summary>
    public string focusItem = "";

    /// <summary>Its kind, in place of a template.</summary>
    public CategoryID focusCategory;

    /// <summary>Which one of several.</summary>
    public Filter filter;

    /// <summary>The place, as a cell.</summary>
    public Vector2 endPos;

    /// <summary>How near the view goes; 0 leaves that as it is.</summary>
    public float endSize;

    /// <summary>0 jumps there.</summary>
    public float tweenTime;

    public float delayAutoNextTutorTime;

    public override bool HoldsView => true;

    /// <summary>Who tells about it next would stand before it, if it lay in the middle.</summary>
    static bool IsTipNext => UI_TutorManager.CurrentRunningTutorData_?.dataList_.Skip(UI_TutorManager.CurrentRunningDataIndex_ + 1)
        .FirstOrDefault(static step => step is not (UI_TutorDoAction or UI_TutorDelayTime)) is UI_TutorShowTips;

    public static bool IsMoving => Tween.IsRunning(CameraManager.Instance.SceneObject, nameof(UI_TutorCameraControl));

    public override void OnBeginTutor()
    {
        if (CameraManager.Exists && !TryMove())
        {
            UI_TutorManager.GoNextTutor();
            return;
        }
        GoNextAfter(delayAutoNextTutorTime + tweenTime);
    }

    /// <returns>False when the thing isn't there.</returns>
    bool TryMove()
    {
        var target = Board.MapGridToWorld(endPos.X + .5f, endPos.Y + .5f);
        if (focusItem != "" || focusCategory != default)
        {
            var thing = FindOne();
            if (!thing) return false;
            target = thing.DrawnObjectPosition2D;
        }
        var camera = CameraManager.Instance;
        float room = IsTipNext ? RoomForOwl : 0;
        if (endSize > 0 || !camera.IsInSight(target) || room > 0 && camera.Camera.ToScreen(target).Y > Screen.Middle.Y - room)
            Move(target - new Vector2(0, room * 2 * (endSize > 0 ? endSize : camera.Zoom) / Screen.UsualHeight), endSize, tweenTime);
        return true;
    }

    /// <summary>Goes there if some of the points can't be seen, or only below the buttons at the edges.</summary>
    public static void BringIntoView(Vector2[] points)
    {
        const float Seconds = .4f;
        if (!Array.TrueForAll(points, CameraManager.Instance.IsInSight)) Move(points.Aggregate(Vector2.Add) / points.Length, zoomTo: 0, Seconds);
    }

    static void Move(Vector2 target, float zoomTo, float seconds)
    {
        var camera = CameraManager.Instance;
        camera.ReleaseForTutor(); // it may be on its way to something else
        var (start, zoom) = (camera.Position2D, camera.Zoom);
        Tween.Value(camera.SceneObject, nameof(UI_TutorCameraControl), seconds, share =>
        {
            camera.Position2D = Vector2.Lerp(start, target, share);
            if (zoomTo > 0) camera.Zoom = float.Lerp(zoom, zoomTo, share);
        }, Ease.Soft);
    }

    /// <summary>Where none fits the filter, any will do.</summary>
    DrawnObject? FindOne()
    {
        var fitting = Find(focusItem, focusCategory, filter);
        if (fitting.Count > 0 || filter == Filter.None) return fitting.FirstOrDefault();
        EngineLog.Notice(filter == Filter.MonsterHomeWithSleeper ? "未能找到任何有精灵休息的房屋！" : "未能找到任何有挑战奖励的战利品球！");
        return Find(focusItem, focusCategory, Filter.None).FirstOrDefault();
    }

    /// <summary>Things that the player could touch.</summary>
    public static List<DrawnObject> Find(string template, CategoryID category, Filter filter)
    {
        var found = (category != default
            ? Tools.GetDrawnObjectsByCategoryID(category, OwnedOnly: true)
            : Tools.GetDefAvailableObject(template, removeDead: true, removeInFog: true)) ?? [];
        return filter == Filter.None ? found : found.FindAll(it => Fits(it, filter));
    }

    static bool Fits(DrawnObject thing, Filter filter) => filter switch
    {
        Filter.MonsterHomeWithSleeper => thing.Home != null && thing.Home.HasSleeper,
        _ => thing.IsLoot && thing.CustomLootBundle is { IsLevelReward: true } loot && loot.InstanceLoot.Exists(static it => it.m_prefabName == "Dragon_Grass_1_Root"),
    };
}
