/*
 * Handles the three buttons of a card: info, merge and rename. A card holds just a guid and copied
 * values, so the live object is looked up with Find at each step, as it may have gone while a
 * dialog was open. A merge runs from OnMerge, which asks, to MergeConfirmed, which chooses the
 * partners anew, to Merge, which starts it on the board.
 */
using static Corvalis.Brambleton.ElvesBook.ElvesBookItem;

namespace Corvalis.Brambleton.ElvesBook;

/// <remarks>What can be done with each egg and creature.</remarks>
public sealed partial class ElvesBookController
{
    /// <summary>Tells about somebody.</summary>
    void OnInfo(ElvesBookItemView view)
    {
        // Nothing opens if the object has left the board since the card was drawn.
        var obj = Find(view.Item.guid);
        if (obj) ShowInfo(obj.Definition, obj is Monster monster ? monster.ShownName : obj.Definition.Name);
    }

    static void ShowInfo(MatchObjectDefinition kind, string header)
    {
        string body = kind is MonsterDefinition creature
            ? $"{kind.GetVisibleLevelText()} ({kind.ChainName})\n"
                + $"{ScriptLocalization.Get("Script/DragonPower")}: {kind.DragonPower}\n{ScriptLocalization.Get("Script/CampActionsLabel")}: {creature.WorkCapacity}"
            : kind.DescriptionShort_Base;
        UIManager.Instance.OpenUIPanel(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
            header, body, Terms.Find("Script/Button_Okay"), obscureScreen: true, kind, showSpinningRaysForFocalObject: false, null),
            UILayer.PopupFront, hideOpenUI: false);
    }

    void OnMerge(ElvesBookItemView view)
    {
        var item = view.Item;
        // item.merge dates from when the page was last filled, so the dialog offers the number
        // that the card was drawn with.
        string number = item.merge == MergeInfo.Merge5 ? "5" : "3";
        if (MatchObjectDefinition.GetDefinition(item.prefab) is not { } kind) return;
        string body = Terms.Find("Script/Dialog_ConfirmMerge_Body").Replace("{N}", number).Replace("{PLURAL}", kind.m_locKey_NamePlural == "" ? kind.Name : kind.NamePlural);
        // If the leader has a first name, the player is told the name that comes of leader and
        // partners together.
        if (Find(item.guid) is Monster { FirstName: not "" } leader) body += $"\n{Terms.Say("SceneUI/ElvesBook/Name", Modal_SetDragonName.Unquote(leader.NameWith(PartnersOf(leader, item))))}";
        UIManager.Instance.OpenUIPanel(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            Terms.Find("Script/MergeN").Replace("{N}", number), body,
            Terms.Find("Script/Button_Merge"), Terms.Find("Script/Button_Cancel"), () => MergeConfirmed(item), null, null,
            closeWithExternalTap: true, obscureScreen: true, kind, showSpinningRaysForFocalObject: false), UILayer.PopupFront, hideOpenUI: false);
    }

    /// <summary>The book closes, and the player watches them come together.</summary>
    public void MergeConfirmed(ElvesBookItem item)
    {
        const float Seconds = 1.5f;

        var leader = Find(item.guid);
        if (!leader)
        {
            UIManager.Instance.CloseUIPanel(View, showLastUI: false, firstUIShowTween: false);
            EngineLog.Error("merge drawnObject is null");
            return;
        }
        var partners = PartnersOf(leader, item);
        // The book counted all of this kind, but PartnersOf takes just those that can merge now.
        // With five in the book and one of them busy, three partners are found instead of four,
        // and no merge starts; the panels close all the same.
        if (partners.Count == PartnersFor(item))
        {
            Merge(leader, partners);
            Component_UIButtonEventHandler.ElfBookBlockFastMerge = true;
            DelayInvoke.DelayDo(static () => Component_UIButtonEventHandler.ElfBookBlockFastMerge = false, Seconds);
        }
        else DEBUG.LogWarning($"List of dragons to match is not the right size: {partners.Count} beside their leader, not {PartnersFor(item)}");
        UIManager.Instance.CloseAllUI();
    }

    void OnRename(ElvesBookItemView view)
    {
        if (Find(view.Item.guid) is not Monster monster) return;
        UIManager.Instance.OpenUIPanel(new SetDragonNamePopupDefinition(false, monster, name =>
        {
            // An empty name changes nothing. Otherwise the item is updated first, as the card
            // itself may be gone by now.
            if (name == "") return;
            view.Item.name = monster.ShownName;
            if (view) view.SetName(monster.ShownName);
        }), UILayer.PopupFront, hideOpenUI: false);
    }

    /// <summary>
    /// The leader isn't counted: four partners make a merge of five, two a merge of three.
    /// </summary>
    static int PartnersFor(ElvesBookItem item) => item.merge == MergeInfo.Merge5 ? 4 : 2;

    static List<DrawnObject> PartnersOf(DrawnObject leader, ElvesBookItem item) =>
        [.. DrawnObject.DrawnObjectLists[leader.Definition]!.Where(it => it != leader && it.IsMergeableFromDragonBookUI()).Take(PartnersFor(item))];

    static void Merge(DrawnObject leader, List<DrawnObject> partners)
    {
        // Whoever is in a home is brought out before the match is tried, the leader included.
        foreach (var member in partners.Prepend(leader))
            if (member is Monster monster) monster.TryEjectFromHome();
        // Partners have to be set before TryActivateMatch. If it refuses, they are cleared again
        // so that the leader keeps no leftover match, and the camera stays where it was.
        leader.MatchPartners = partners;
        if (!leader.TryActivateMatch())
        {
            leader.MatchPartners = [];
            return;
        }
        CameraManager.Instance.SetFollowTarget(leader, useGlide: true);
        CameraManager.Instance.SetCameraCenterOffset(0, 0, 0, 0);
    }

    /// <summary>
    /// Gives null for an unknown guid, for an object that is gone, and for one that fails Verify,
    /// so callers need a single check.
    /// </summary>
    static DrawnObject? Find(ulong guid) => DrawnObject.GuidMap.TryGetValue(guid, out var obj) && obj && obj.Verify() ? obj : null;
}
