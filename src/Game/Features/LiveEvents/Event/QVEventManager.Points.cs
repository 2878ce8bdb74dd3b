namespace Corvalis.Brambleton;

/// <remarks>Points come from what the player does there, and open one prize after the other.</remarks>
public static partial class QVEventManager
{
    const float TextsMutedFor = 1, SecondsToTheBar = .5f;

    /// <summary>Prizes that lie on the board, and shine as soon as the bar has shown them.</summary>
    static List<DrawnObject> _requiresHighlight = [];

    /// <summary>Adds to what the player has in it, and pays what he has reached. Nobody collects beyond the last prize.</summary>
    /// <param name="place">Where at home the prizes come from.</param>
    /// <returns>The prizes.</returns>
    public static IReadOnlyList<MatchObjectDefinition> RecieveEventCurrency(int value, Vector2 place)
    {
        if (eventDefinition is not { } current || GetEventSaveData(current) is not { } saved) return [];
        int before = current.GetEventProgress(saved.m_eventProgress).level;
        if (before == current.GetMaxLevel()) return [];
        List<MatchObjectDefinition> prizes = [];
        Deal.Close(() =>
        {
            saved.m_eventProgress += value;
            foreach (var tier in current.GetRewardTiers().Take(current.GetEventProgress(saved.m_eventProgress).level).Skip(before))
            {
                if (MatchObjectDefinition.Definitions.GetValueOrDefault(tier.rewardId) is { } prize) prizes.Add(prize);
            }
            Give(prizes.Select(static prize => prize.PrefabName), place);
        });
        if (prizes.Count > 0) Sounds.Play(static it => it.SFX_Moon_RewardObtained);
        else PlayMeterGainedProgressAudio();
        RefreshEventUI();
        return prizes;
    }

    /// <summary>Shows how far the player has come in it.</summary>
    public static void RefreshEventUI()
    {
        if (!CommonUISystem.Exists) return;
        CommonUISystem.Instance.mainPanel.LiveEventBtn.CheckStatus();
        CommonUISystem.Instance.mainPanel.EventBar.OnPlaceReady();
    }

    /// <summary>Lets the player see what has come, from what he had before.</summary>
    public static void AnimateIncrease(int before)
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.EventBar.AnimateIncrease(before, GetCurrentEventCurrency());
    }

    /// <summary>The bar is full, and what it has brought is seen.</summary>
    public static void HighlightReceivedRewards()
    {
        foreach (var prize in _requiresHighlight)
            if (prize) prize.AttachParticles("ParticleRoot_ShopBuyImpact");
        _requiresHighlight.Clear();
    }

    /// <param name="closed">Called when the player has seen it.</param>
    internal static void ShowReward(string prize, Action closed)
    {
        var kind = MatchObjectDefinition.Definitions.GetValueOrDefault(prize);
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            Terms.Find("Script/Event_Reward_Title"), Terms.Say("Script/Event_Reward_Description", 1, kind?.Name), Terms.Find("Script/Button_Okay"),
            obscureScreen: true, kind, showSpinningRaysForFocalObject: true, closed, guideDiscovery: false));
    }

    /// <summary>At home they come to the board, and from elsewhere they travel there by ship.</summary>
    internal static void Give(IEnumerable<string> things, Vector2 place)
    {
        if (!Game.IsAtHome)
        {
            GoodsShipManager.SendHome([.. things.Select(static thing => new GoodsData(GoodsType.Item, thing, 1))], RewardFromType.Default, GoodsShipType.World);
            return;
        }
        _requiresHighlight.AddRange(things.Select(thing => DrawnObject.CreateAtPointAndSwoopToFreeCell(thing, place)).OfType<DrawnObject>());
    }

    static void PlayMeterGainedProgressAudio()
    {
        if (eventDefinition?.GetLevelId() == Consts.LEVEL_HOME) Sounds.Play(static it => it.SFX_Bundle_ModularPointsBanked);
        else Sounds.Play(static it => it.SFX_Moon_GaugeUp);
    }

    static void Listen() => GameActionHandler.OnAction += OnGameAction;

    static void OnGameAction(GameActionTypeID action, DrawnObject? thing)
    {
        if (!thing || eventDefinition is not { } current || current.GetActionReward() is not { } rule || rule.Action != action) return;
        if (IsTimeUnknown || !IsPlayerInEventLevelAndEventIsPlayable(Game.CurrentLevelID) || rule.PointsFor(thing) is not (not 0 and var points)) return;
        int before = GetCurrentEventCurrency();
        RecieveEventCurrency(points, thing.Position2D);
        var text = FloatingText.CreateEventCurrencyAtLocation(thing.Position2D, points);
        if (text && CommonUISystem.Exists)
            text.FlyToPosition(GuiManager.GetWorldPositionOfGUI(CommonUISystem.Instance.mainPanel.EventBar.SceneObject).AsVector2(), SecondsToTheBar)
                .AddCompleteCallback(() => AnimateIncrease(before));
        FloatingText.MuteFor(TextsMutedFor);
    }
}
