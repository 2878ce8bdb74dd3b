using System.Collections.Frozen;

namespace Corvalis.Brambleton;

/// <summary>Lets icons fly to their place on the HUD. They are only pictures: what they stand for was booked before.</summary>
public static class UICollectEffect
{
    const string Collected = "get_xp";

    static readonly FrozenDictionary<UICollectEffectType, Kind> Kinds = new Dictionary<UICollectEffectType, Kind>
    {
        [UICollectEffectType.Premium] = new("1f4a7", "Particle/Prefabs/FX_baozha_gem"),
        [UICollectEffectType.EventScore] = new("1f3c5", "Particle/Prefabs/FX_baozha_jifen"),
        [UICollectEffectType.BattlePass] = new("2b50", "Particle/Prefabs/FX_Star_cai_New"),
        [UICollectEffectType.MiniBattlePass] = new("2b50", "Particle/Prefabs/FX_Star_cai"),
        [UICollectEffectType.sell] = new("1fa99", "Particle/Prefabs/FX_baozha_coin"),
        [UICollectEffectType.IslandBattlePass] = new("2b50", "Particle/Prefabs/FX_Star_cai"),
        [UICollectEffectType.IslandEnergy] = new("1fad6", ""),
        [UICollectEffectType.IsLevelEngergy] = new("1f375", "Particle/Prefabs/FX_baozha_maptili"),
        [UICollectEffectType.DragonUnlimitedWork] = new("1f375", "Particle/Prefabs/FX_baozha_wuxian", "get_ingredients"),
    }.ToFrozenDictionary();

    /// <param name="startPoint">Widgets or what they hang on.</param>
    /// <param name="addCount">How much there is; up to five fly one by one, ten stand for more.</param>
    /// <param name="finishCallBack">Called when the last one has arrived.</param>
    public static void StartPlay(
        UICollectEffectType type, SceneObject? startPoint, SceneObject? endPoint, int addCount, Action? finishCallBack = null)
    {
        if (startPoint && endPoint) Fly(type, startPoint.Position, endPoint, CountFor(addCount, most: 5), Arrive, finishCallBack);
    }

    /// <summary>From a thing on the board. Where a window has opened meanwhile, nothing bursts over it.</summary>
    /// <param name="start">Its point on the interface.</param>
    public static void StartPlay(
        UICollectEffectType type, Vector3 start, SceneObject endPoint, int addCount, Action? finishCallBack = null) =>
        Fly(type, start, endPoint, CountFor(addCount, most: 6), static (kind, place) => { if (!UIManager.HasUI) Arrive(kind, place); }, finishCallBack);

    /// <summary>Lets things of the board fly, as they look in a panel.</summary>
    public static void StartPlay(
        string drawnObjectName, SceneObject? startPoint, SceneObject? endPoint, int addCount, Action? finishCallBack = null)
    {
        if (!startPoint || !endPoint) return;
        if (MatchObjectDefinition.Definitions.ContainsKey(drawnObjectName))
            CollectFlight.Start(() => MakeThing(drawnObjectName), startPoint.Position, endPoint, CountFor(addCount, most: 7), static _ => { }, finishCallBack);
        else
            EngineLog.Error($"Cannot find Definition for item: {drawnObjectName}");
    }

    /// <summary>Gems fly to their bar on the HUD, which is raised over the open panel meanwhile.</summary>
    /// <param name="addReward">Books them; that happens at once.</param>
    public static void CollectPremiumFlyAnimateOnUI(int count, SceneObject flyStart, bool doDepth = true, Action? addReward = null, Action? callBack = null)
    {
        if (count < 1) return;
        addReward?.Invoke();
        var hud = CommonUISystem.Instance.mainPanel;
        if (doDepth) hud.SetPremiumBtnDepth(showFront: true, enableBtn: false);
        StartPlay(UICollectEffectType.Premium, flyStart, hud.Bar_Premium.Icon, count, () =>
        {
            if (doDepth) DelayInvoke.DelayDo(LowerBar, .5f);
            else callBack?.Invoke();
        });

        void LowerBar()
        {
            hud.SetPremiumBtnDepth(showFront: false, enableBtn: !UI_TutorManager.IsPending(TutorStep.Tip_ItemStore));
            callBack?.Invoke();
        }
    }

    /// <summary>How many icons stand for an amount of gems.</summary>
    public static int ParticlesWithPremiumNumber(int premiumNum) => premiumNum switch
    {
        <= 4 => premiumNum,
        <= 25 => 4,
        <= 200 => 5,
        _ => 6,
    };

    static int CountFor(int amount, int most) => amount > most ? 10 : Math.Max(1, amount);

    static void Fly(UICollectEffectType type, Vector3 start, SceneObject end, int count, Action<Kind, SceneObject> arrive, Action? finished)
    {
        if (Kinds.GetValueOrDefault(type) is { } kind)
            CollectFlight.Start(() => Kit.Icon(kind.Picture, 72), start, end, count, place => arrive(kind, place), finished);
        else
            finished?.Invoke();
    }

    static void Arrive(Kind kind, SceneObject place)
    {
        Sounds.Play(kind.Sound);
        if (kind.Effect != "") UIEffect.Play(kind.Effect, place);
    }

    static Widget MakeThing(string prefabName)
    {
        var icon = new Component_Plume_DrawnObjectIcon(90);
        icon.Show(prefabName);
        return icon;
    }

    sealed record Kind(string Picture, string Effect, string Sound = Collected);
}
