using static Corvalis.Brambleton.ElvesBook.ElvesBookItem;

namespace Corvalis.Brambleton.ElvesBook;

/// <summary>Runs the book of bramblings while it is open: it follows the board, and what is asked for in the book is done there.</summary>
public sealed partial class ElvesBookController
{
    public ElvesBookController(ElvesBookView view)
    {
        View = view;
        Book = ElvesBookBuilder.BuildBook(QVSaveLoad.LoadDragonBook() ?? PersistDragonBookFirstTime());
        UpdateTabViews();
    }

    public ElvesBook Book { get; }

    public ElvesBookView View { get; }

    /// <summary>Whether something has changed while another panel was in front, such as the one in which he pays.</summary>
    public bool IsOutdated { get; private set; }

    /// <summary>Opens it where there is most to merge.</summary>
    public void Show()
    {
        View.SetTitleState(DrawnObject.TotalDragonPower, Monster.GetTotalDragonsDiscovered());
        var tab = GetDefaultActiveTab();
        if (!tab) return;
        OnSwitchTab(tab, forceSwitch: true);
        View.ScrollToTab(tab);
    }

    /// <summary>The breed with the highest step that five can merge; without one, that three can. Else the first that the player knows.</summary>
    public ElvesBookTabView? GetDefaultActiveTab(bool stopC = false)
    {
        var items = Book.GetBreeds().SelectMany(breed => Book.GetItems(breed.breedId)).Where(CanMerge).ToList();
        var best = items.Where(CanMerge5).MaxBy(static item => item.level) ?? items.MaxBy(static item => item.level);
        if (best is not null) return View.GetTab(best.breedId);
        var active = View.GetActiveTab();
        return active ? active : View.GetTabs().FirstOrDefault(static tab => tab.state == ElvesBookTabView.State.Unfocused);
    }

    /// <summary>The player has tapped a breed, or a lesson shows it.</summary>
    public void OnSwitchTab(ElvesBookTabView tab, bool forceSwitch)
    {
        if (tab == View.GetActiveTab() && !forceSwitch) return;
        if (View.SwitchTab(tab) != tab) return;
        if (Book.GetBreed(tab.BreedID) is { isSeen: false })
        {
            Book.SetSeen(tab.BreedID);
            PersistDragonBook();
        }
        UpdateItemViews(tab.BreedID);
        View.ScrollToItem(Book.GetItems(tab.BreedID).FindIndex(static item => item.merge != MergeInfo.None));
    }

    /// <summary>Something has changed on the board.</summary>
    public void RefreshCurrentTabItem()
    {
        if (!View) return;
        IsOutdated = !View.SceneObject.Active;
        if (IsOutdated) return;
        var active = View.GetActiveTab();
        var first = GetDefaultActiveTab();
        if (active) UpdateItemViews(active.BreedID);
        else if (first) OnSwitchTab(first, forceSwitch: true);
        UpdateTabViews();
    }

    public bool CanMerge5(ElvesBookItem item) => Book.GetMergeInfo(item.prefab) == MergeInfo.Merge5;

    /// <summary>Who wants to merge five isn't offered three.</summary>
    public bool CanMerge(ElvesBookItem item) =>
        Game.PreferDragonMerge5 ? CanMerge5(item) : Book.GetMergeInfo(item.prefab) != MergeInfo.None;

    /// <summary>What creatures can do stands where others have their button.</summary>
    public bool DisplayPower(ElvesBookItem item) => item.type == ElvesBookItem.Type.Dragon && !CanMerge(item);

    public ElvesBookTabView.State GetTabState(ElvesBookTab breed) =>
        breed.isDiscovered ? ElvesBookTabView.State.Unfocused : ElvesBookTabView.State.Undiscovered;

    public void ActiveEvent()
    {
        DrawnObject.OnBecomeAlive += OnObjSpawn;
        DrawnObject.OnObjectSpawn += OnObjSpawn;
        DrawnObject.OnObjectDestroy += OnObjGone;
        DrawnObject.OnMergeStart += OnObjGone;
    }

    public void DiableEvent()
    {
        DrawnObject.OnBecomeAlive -= OnObjSpawn;
        DrawnObject.OnObjectSpawn -= OnObjSpawn;
        DrawnObject.OnObjectDestroy -= OnObjGone;
        DrawnObject.OnMergeStart -= OnObjGone;
    }

    public void PersistDragonBook() => QVSaveLoad.SaveDragonBook(Book.GetSaveObj());

    /// <summary>Whoever is there already isn't new, and whom the other book knows was seen.</summary>
    public static SaveData_ElvesBook PersistDragonBookFirstTime()
    {
        var record = new SaveData_ElvesBook
        {
            discoveredBreeds = [.. ElvesBookBuilder.GetAllObjs().Select(ElvesBook.GetBreedId).Distinct()],
            seenBreeds = [.. GameData.breeds.Select(static breed => breed.id).Where(DiscoveryChain.IsDiscoveredBreed)],
        };
        QVSaveLoad.SaveDragonBook(record);
        return record;
    }

    void OnObjSpawn(DrawnObject obj)
    {
        if (Book.GetBreed(ElvesBook.GetBreedId(obj)) is not { } breed) return;
        bool wasDiscovered = breed.isDiscovered;
        if (Book.AddObj(obj, doSort: true) is null) return;
        if (!wasDiscovered) PersistDragonBook();
        RefreshCurrentTabItem();
    }

    void OnObjGone(DrawnObject obj) => Book.RemoveObj(obj);

    void UpdateTabViews() => View.ShowTabs(Book.GetBreeds(), tab =>
    {
        var items = Book.GetItems(tab.BreedID);
        tab.SetItemCount(items.Count);
        tab.SetIsMergeable(items.Exists(CanMerge));
        tab.SetIsOnSale(IsOnSale(ElvesBookBuilder.GetEggPrefab(tab.BreedID), out _));
        var active = View.GetActiveTab();
        tab.SetTabState(tab == active ? ElvesBookTabView.State.Focused : GetTabState(Book.GetBreed(tab.BreedID)!));
    }, OnSwitchTab);

    void UpdateItemViews(string breedId)
    {
        CreateFirstCardItem(View.FirstCard, breedId);
        var items = Book.GetItems(breedId);
        foreach (var item in items) item.merge = Book.GetMergeInfo(item.prefab);
        View.ShowItems(items.Count, index => new(items[index], CanMerge(items[index]), DisplayPower(items[index]), OnInfo, OnMerge, OnRename));
    }
}
