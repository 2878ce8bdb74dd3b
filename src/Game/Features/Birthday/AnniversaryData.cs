namespace Corvalis.Brambleton;

/// <summary>What a birthday asks for, and what can be had for its candles.</summary>
public sealed class AnniversaryData
{
    /// <summary>Four of them each day.</summary>
    public List<AnniversaryTaskItem> AnniversaryTaskNormalItems = [];

    /// <summary>One of them each day. They count down: the first one comes last.</summary>
    public List<AnniversaryTaskItem> AnniversaryTaskChallengeItems = [];

    /// <summary>Each of them every day.</summary>
    public List<AnniversaryTaskItem> AnniversaryTaskRegularItems = [];

    public List<AnniversaryShopItem> ChristmasShopItems = [];
}

public sealed class AnniversaryTaskItem
{
    public int TaskID;

    /// <summary>What counts, and to what it has to be done: one kind of object, or any of a category.</summary>
    public GameActionTypeID GoalType;
    public string GoalPrefabName = "";
    public CategoryID TargetCategory;

    public string iconPrefab = "";
    public string Key_Title = "";
    public int TimesToComplete = 1;

    /// <summary>In candles.</summary>
    public int reward;

    public Deed Deed => new(GoalType, GoalPrefabName, TargetCategory);

    /// <summary>What it asks for, in the player's language.</summary>
    public string Title => new Goal { m_locKey_text = Key_Title, PrefabName = GoalPrefabName, TargetCategory = TargetCategory, TimesToComplete = TimesToComplete }.Text;
}

public sealed class AnniversaryShopItem
{
    public const int Unlimited = 999;

    /// <summary>What was bought is saved under this number, from 0 to 19.</summary>
    public int index;

    public string prefabName = "";

    /// <summary>How many there are in one birthday.</summary>
    public int buyTimeLimit = Unlimited;

    /// <summary>In candles.</summary>
    public int itemCost;

    public int BuyTimesLeft
    {
        get => Prefs.GetInt(Consts.AnniversaryShop_BuyTime + index, buyTimeLimit);
        set => Prefs.SetInt(Consts.AnniversaryShop_BuyTime + index, value);
    }

    public bool Affordable => UI_Birthday_Shop_Btn.Tokens >= itemCost;
}

/// <summary>One of the birthday's tasks of today.</summary>
public sealed class AnniversaryTask(int itemId, AnniversaryTaskItem data) : SavedTask(
    itemId, data.TimesToComplete, Consts.AnniversaryTask_ProgressTimes, Consts.AnniversaryTask_ItemCompleted, Consts.AnniversaryTask_ItemReceived)
{
    public AnniversaryTaskItem Data => data;

    protected override void OnComplete() => UI_Birthday_Shop_Btn.UpdatePip();
}
