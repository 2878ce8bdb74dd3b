namespace Corvalis.Brambleton;

public sealed partial class UI_TutorDoAction
{
    /// <summary>The open book turns to the breed that the lesson is about.</summary>
    public static void SwitchTabViewToCrimson()
    {
        if (UIManager.GetUIByPrefabName(Doors.Book) is not ElvesBook.ElvesBookView { Controller: { } book } view)
        {
            EngineLog.Notice($"没找到！{Doors.Book}");
            return;
        }
        var tab = view.GetTab("Obj/Chain/Green Dragons");
        if (!tab) tab = book.GetDefaultActiveTab();
        if (tab) book.OnSwitchTab(tab, forceSwitch: true);
    }
}
