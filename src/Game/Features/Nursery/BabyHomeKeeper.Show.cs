/*
 * Plays the bringing of one task's part as a chain of routines: the camera goes there, a button
 * waits for the tap, a light flies in, the part changes its look and the camera goes back.
 * UpadteHomeSparePart checks the task, sets CurrentPlayTask and starts PlaySparePart, which clears
 * it at the end. In between, further tasks are refused and a tap on the home leads to _place. The
 * parts come from BabyHomeSpareParts, which OnStarted fills, so nothing but an "animation" can be
 * brought before that.
 */
namespace Corvalis.Brambleton;

/// <remarks>Something is brought: the view goes there, and the player puts it into its place himself.</remarks>
public sealed partial class BabyHomeKeeper
{
    const float ZoomThere = 4.23f, ZoomNear = 2.6f;
    const float TimeToGo = 1, TimeToSparkle = 2, TimeToChange = 1.2f, TimeToLook = 1;
    /// <summary>
    /// Names the tween, so that Wobble can stop the one it has started earlier.
    /// </summary>
    const string Wobbling = "Wobble";

    /// <summary>Where the player puts it.</summary>
    Vector2 _place;

    /// <returns>False if it can't be shown just now.</returns>
    public bool UpadteHomeSparePart(string taskID)
    {
        if (CurrentPlayTask is not null || !BabyTaskSystem.taskDataDict.TryGetValue(taskID, out var task)) return false;
        // An "animation" is played by the little one itself and needs no part; other states need
        // one to change.
        if (task.afterState != "animation" && !BabyHomeSpareParts.ContainsKey(task.prefabKey)) return false;
        // Set before the routine starts, so that a second call is refused at once.
        CurrentPlayTask = task;
        InLevel_UIEventHandler.CloseBabyMenu(); // from there, he would find it ticked off already
        StartRoutine(PlaySparePart(task));
        return true;
    }

    public IEnumerator<Wait?> PlaySparePart(BabyTask_TaskData task)
    {
        SetBabyRoot();
        var part = BabyHomeSpareParts.GetValueOrDefault(task.prefabKey) ?? [];
        _place = FindPlace(task, part);
        // The five iterators are made together, but their bodies run first at MoveNext. So GoThere
        // reads the zoom when it starts, while the arguments are taken now: _place has to be found
        // before.
        foreach (var scene in (IEnumerator<Wait?>[])[GoThere(_place), WaitForPlayer(task, _place), FlyIn(_place), Change(task, part), GoBack()])
            while (scene.MoveNext()) yield return scene.Current;
        CurrentPlayTask = null;
        BabyTaskSystem.ShowBabyTaskSystem();
    }

    static IEnumerator<Wait?> GoThere(Vector2 place)
    {
        var camera = CameraManager.Instance;
        float zoom = camera.Zoom;
        camera.SwoopTo(place);
        for (float time = 0; time < TimeToGo; time += Clock.FrameTime)
        {
            camera.Zoom = float.Lerp(zoom, ZoomNear, Ease.InOut(time / TimeToGo, Ease.InQuad));
            yield return null;
        }
    }

    static IEnumerator<Wait?> GoBack()
    {
        for (float time = 0; time < TimeToGo; time += Clock.FrameTime)
        {
            CameraManager.Instance.Zoom = float.Lerp(ZoomNear, ZoomThere, time / TimeToGo);
            yield return null;
        }
    }

    /// <summary>It is put there by a tap.</summary>
    IEnumerator<Wait?> WaitForPlayer(BabyTask_TaskData task, Vector2 place)
    {
        // Set by the button and looked at once a frame. There is no time limit, so CurrentPlayTask
        // stays set until the tap.
        bool isPut = false;
        var button = WorldButton.Create(SceneObject, place + new Vector2(0, -.55f), task.spriteName, Tokens.Green, () => isPut = true);
        while (!isPut) yield return null;
        button.SceneObject.Destroy();
    }

    static IEnumerator<Wait?> FlyIn(Vector2 place)
    {
        Sounds.Play(static it => it.SFX_BabyTaskCircle);
        var flight = EffectTemplates.Find("ParticleRoot_BabyTaskProject")!.Make();
        flight.Position = new(place - new Vector2(0, 2), place.Y);
        var way = flight.Add<Component_RotationCircle>();
        way.SetTarget(place);
        while (!way.IsArrive) yield return null;
        flight.Destroy();
        EffectRenderer.Play("ParticleRoot_BabyTaskSpawn", place);
        Sounds.Play(static it => it.SFX_MonsterCreated);
        yield return Wait.Seconds(TimeToSparkle);
    }

    /// <summary>What was wished for is there, and shows what can be wished for next.</summary>
    IEnumerator<Wait?> Change(BabyTask_TaskData task, Dictionary<string, List<MarkerRenderer>> part)
    {
        if (task.afterState == "unlock") Wobble(part, isOn: false);
        // For an "animation", beforeState names what to play, and PlayAnimation says how long it
        // takes.
        float seconds = task.afterState == "animation" && BabyOsso ? BabyOsso.PlayAnimation(task.beforeState) : TimeToChange;
        if (task.afterState == "show") Apply(part, "show");
        for (float time = 0; time < seconds; time += Clock.FrameTime)
        {
            Fade(part, task.afterState, time / seconds);
            yield return null;
        }
        // The loop ends before the share gets to 1, so the last step is made here.
        Fade(part, task.afterState, 1);
        // Apply has no case for "clean" and would look for a look of that name, so it is told
        // "hide".
        Apply(part, task.afterState is "clean" ? "hide" : task.afterState);
        // The ids listed here have to be in taskDataDict, as the indexer throws on an unknown one.
        foreach (string next in task.unlockTaskIDList)
            if (BabyTaskSystem.taskDataDict[next] is { afterState: "unlock" } locked) Wobble(BabyHomeSpareParts.GetValueOrDefault(locked.prefabKey) ?? [], isOn: true);
        yield return Wait.Seconds(TimeToLook);
        Toast.ShowTip($"{Terms.Find("SceneUI/GoalProgress/Completed")}! {Terms.Find(task.Key_Button)}", InfoTextColorID.Green);
    }

    /// <summary>What stays comes, what makes way goes.</summary>
    static void Fade(Dictionary<string, List<MarkerRenderer>> part, string state, float share)
    {
        // With share .25, "show" gives each picture an alpha of .25 and "unlock" .75. With a
        // look's name, that look comes while the others go. An "animation" leaves alpha alone.
        foreach (var (look, pictures) in part)
            foreach (var picture in pictures)
            {
                bool comes = state == "show" || look == state;
                if (comes) picture.IsOn = true;
                if (state != "animation") picture.Alpha = comes ? share : 1 - share;
            }
    }

    /// <summary>A lock that can be opened next can hardly wait.</summary>
    static void Wobble(Dictionary<string, List<MarkerRenderer>> part, bool isOn)
    {
        foreach (var picture in part.GetValueOrDefault("lock") ?? [])
        {
            // A stopped tween may leave the picture tilted, and RotateBy turns from where it finds
            // it. Hence the reset.
            Tween.Stop(picture.SceneObject, Wobbling);
            picture.SceneObject.Rotation = 0;
            if (isOn) OrrinTween.RotateBy(picture.SceneObject, Wobbling, .8f, 20, LoopType.pingPong, EaseType.easeInOutQuad);
        }
    }

    Vector2 FindPlace(BabyTask_TaskData task, Dictionary<string, List<MarkerRenderer>> part)
    {
        var first = part.Values.SelectMany(static look => look).FirstOrDefault();
        if (task.afterState != "animation" && first) return first.SceneObject.Position.AsVector2();
        return BabyOsso ? BabyOsso.SceneObject.Position.AsVector2() : House;
    }
}
