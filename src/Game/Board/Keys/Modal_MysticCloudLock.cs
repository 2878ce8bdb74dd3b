/*
 * Shows which key a bank of fog wants, and offers to look it up, go to the shop or send a matching
 * object to the keyhole. Show stores the fog's id in a static field, since the panel is opened by
 * its path alone; the refresh and the placing then look up the keyhole afresh through that id.
 * Placing closes the window and hands over to FlyToKeyObjAndUnlockFog.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Tells what opens a bank of fog, and puts it there if it lies about.</summary>
[Panel(Path)]
public sealed class Modal_MysticCloudLock : PopupUIBase
{
    public const string Path = "Prefabs/Plume/GameUI/UIPanel_CloudLockInfo";

    static FogGroupID s_fogGroupId;

    readonly UICommonIconItem m_drawnIcon_Answer = new(210, isBest: true);
    readonly UILabel _words = Text("", left: true);
    readonly UIButton CheckBtn, _placeBtn, _shopBtn;

    public Modal_MysticCloudLock()
    {
        CheckBtn = Button(Paper, "UI/CloudLockInfo/Check", Event_CheckBtnClicked, 300);
        _placeBtn = Button(Green, "UI/CloudLockInfo/Place", Event_PlaceBtnClicked, 300);
        _shopBtn = Button(Blue, "UI/CloudLockInfo/Shop", Event_SkipShopBtnClicked, 300);
        Window("UI/CloudLockInfo/Title", 860, close: Hide, content: Column(Far,
            Wide(Row(Far, m_drawnIcon_Answer, Fill(_words))), Row(Gap, CheckBtn, _shopBtn, _placeBtn)));
    }

    static MatchObjectDefinition? Answer => CloudDungeon.FindKeyholeCellForFogId(s_fogGroupId)?.KeyObjectDefinition;

    public static void Show(Component_FogArea fogArea) => Show(fogArea.m_fogGroup);

    public static void Show(FogGroupID fogGroupId)
    {
        s_fogGroupId = fogGroupId;
        // The id must be stored first, as Answer reads it; with no keyhole or no kind of key, no
        // panel opens.
        if (Answer is not null) UIManager.Instance.OpenUIPanel(Path);
    }

    /// <summary>What has no chain has no page in the book. In an event, the shop may have it.</summary>
    public override void OnRefresh()
    {
        if (Answer is not { } key) return;
        m_drawnIcon_Answer.InitIcon(key.PrefabName, 0);
        _words.Text = Terms.Say("UI/CloudLockInfo/Body", key.Name);
        CheckBtn.SceneObject.Active = !Game.InAnEventArea && key.HasPage;
        _shopBtn.SceneObject.Active = Game.InAnEventArea;
    }

    void Hide() => UIManager.Instance.CloseUIPanel(this);

    void Event_CheckBtnClicked()
    {
        string key = Answer?.PrefabName ?? "";
        Hide();
        UIManager.Show(Doors.Finds, key);
    }

    void Event_SkipShopBtnClicked()
    {
        UIManager.Show(Doors.Shop, page: "");
        Hide();
    }

    /// <summary>The nearest that can be had flies there, and opens the fog when it arrives.</summary>
    void Event_PlaceBtnClicked()
    {
        if (CloudDungeon.FindKeyholeCellForFogId(s_fogGroupId) is not { KeyObjectDefinition: { } kind } keyhole) return;
        // Checked before the search, so that sleeping or fogged ground is given as the reason even
        // if no key lies about either.
        if (keyhole.Dead || keyhole.Fogged)
        {
            Refuse("UI/CloudLockInfo/NoLand_Tip");
            return;
        }
        // A kind without a list counts as an empty one, and MinBy then gives null. Destroyed,
        // busy, sleeping and fogged objects are passed over.
        var key = (DrawnObject.DrawnObjectLists.GetValueOrDefault(kind) ?? [])
            .Where(static it => it && it.Idle && !it.Dead && !it.InFog)
            .MinBy(it => Vector2.Distance(it.Position2D, keyhole.Center));
        if (!key)
        {
            Refuse("UI/DemonIsland/NoElement_Tip");
            return;
        }
        Hide();
        // The keyhole is the block's lower left cell: a 2 by 2 key for a keyhole at 4, 7 takes
        // columns 4 and 5, rows 7 and 8.
        key.FlyToKeyObjAndUnlockFog(new(keyhole.XIndex, keyhole.YIndex, kind.WidthInTiles, kind.HeightInTiles));
    }

    static void Refuse(string term)
    {
        UIManager.ShowUIFloatingText(Terms.Find(term));
        Sounds.Play("SelectFault");
    }
}
