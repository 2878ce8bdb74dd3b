/*
 * Lays out one card for each slot of the chest inventory and the free film chest beside them.
 * Showing the panel brings the dew button to the front and begins each card anew, and hiding it
 * undoes the change to the button.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Where suitcases wait: one opens with time, and dew or a film makes it shorter.</summary>
[Panel(Path)]
public sealed class Component_Plume_ModalVictoryChestRoom : PopupUIBase
{
    public const string Path = Doors.Suitcases;

    readonly Component_Plume_VictoryChestRoom_ChestItem[] chestItems;
    readonly FreeVideoChest _freeChest = new();

    public Component_Plume_ModalVictoryChestRoom()
    {
        // Cards are made once and hold only an index, so the inventory must keep its length while
        // the panel lives.
        chestItems = [.. Enumerable.Range(0, VictoryChestManager.chestsInventory.Length).Select(static i => new Component_Plume_VictoryChestRoom_ChestItem(i))];
        Sheet(null, Column(Far, Ribbon("UI/ChestRoom/Title", Violet, 480), Row(Gap, [.. chestItems, _freeChest])), Hide);
    }

    public override float HeightOfNotices => 270;

    public override void OnShowBegin()
    {
        CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(showFront: true, enableBtn: false);
        if (!UI_TutorManager.IsTutoring) UI_TutorManager.MarkDone(TutorStep.Tip_UnlockChest); // he has found the way himself
        foreach (var item in chestItems) item.Begin();
        _freeChest.InitData();
    }

    public override void OnHideBegin() => CommonUISystem.Instance.mainPanel.SetPremiumBtnDepth(showFront: false, enableBtn: true);

    /// <summary>
    /// Redraws all cards, because starting or collecting one chest can change what the others
    /// offer.
    /// </summary>
    public void RefreshChests()
    {
        foreach (var item in chestItems) item.SetChest();
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);
}
