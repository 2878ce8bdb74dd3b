using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A place in a pack for something that the player chooses.</summary>
public sealed class UI_BoosterPack_Item : UIAssembly
{
    readonly UICommonIconItem CommonIconItem;
    readonly UIButton AddBtn;

    /// <param name="chosen">Opens what can be chosen from.</param>
    public UI_BoosterPack_Item(Action chosen, float size = 112)
    {
        CommonIconItem = new(size);
        AddBtn = Round(Green, Sign.Plus, chosen, size / 2);
        Whole = Over(CommonIconItem, .5f, .5f, AddBtn);
        Show(null);
    }

    /// <param name="reward">Null until something is chosen.</param>
    /// <param name="canAdd">Whether there is anything left to choose.</param>
    public void Show(RewardItemSystem.RewardID? reward, bool canAdd = true)
    {
        CommonIconItem.DestroyIcon();
        CommonIconItem.InitIcon(reward?.name ?? "", reward?.count ?? 0);
        AddBtn.SceneObject.Active = reward is null && canAdd;
    }
}

/// <summary>The places of a pack, and what the player has chosen for them. He may choose again until he buys.</summary>
public sealed class UIChoice : UIAssembly
{
    const int InARow = 3;

    readonly UI_BoosterPack_Item[] _slots;
    readonly UIButton _again;
    readonly string _path;
    readonly Func<List<RewardItemSystem.RewardID>> _pool;
    readonly Action _changed;

    /// <param name="path">The panel to choose in.</param>
    /// <param name="changed">He has chosen something else.</param>
    public UIChoice(int count, float size, string path, Func<List<RewardItemSystem.RewardID>> pool, Action changed)
    {
        (_path, _pool, _changed) = (path, pool, changed);
        _slots = [.. Enumerable.Range(0, count).Select(_ => new UI_BoosterPack_Item(Open, size))];
        Whole = Over(Grid(InARow, Near, _slots), 1, 0, _again = Round(Blue, Icon("1f504", 26, 0), Open, 48));
        _again.SceneObject.Active = false;
    }

    public List<RewardItemSystem.RewardID> Chosen { get; private set; } = [];

    public bool IsComplete => Chosen.Count == _slots.Length;

    /// <summary>It is sold out: nothing can be chosen any more.</summary>
    public bool IsClosed
    {
        get;
        set
        {
            field = value;
            if (value) Chosen = [];
            Refresh();
        }
    }

    public void Open() => UIPanel_BoosterPack_SelectPool.Open(_path, _pool(), Chosen, _slots.Length, chosen =>
    {
        Chosen = chosen;
        Refresh();
        _changed();
    });

    public void Refresh()
    {
        for (int i = 0; i < _slots.Length; i++) _slots[i].Show(Chosen.ElementAtOrDefault(i), canAdd: !IsClosed);
        _again.SceneObject.Active = IsComplete && !IsClosed;
    }
}
