using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A thing of the board with its number: a reward, a ware, a prize. A tap tells about it.</summary>
public sealed class UICommonIconItem : Widget
{
    const string UnlimitedWork = "Element_UnlimitedElfEnergy_";

    /// <summary>Long names reach out beside the picture, up to so many times its size.</summary>
    const float WidestName = 1.7f;

    const float NameHeight = 40;

    readonly UILabel countLabel;
    readonly UILabel objNameLabel;
    readonly float _size;
    readonly bool _isBest;

    /// <param name="isBest">The best one of a gift glows.</param>
    /// <param name="isNamed">Its name stands below it.</param>
    public UICommonIconItem(float size = 150, bool isBest = false, bool isNamed = false)
    {
        (_size, _isBest, IsSolid, Tapped) = (size, isBest, true, OnInfo);
        drawnObjectIcon = Hold(new Component_Plume_DrawnObjectIcon(size * .78f));
        countLabel = Hold(new UILabel("", new(38, White, Tokens.Ink)));
        objNameLabel = Hold(Kit.Label("", Small));
        objNameLabel.SceneObject.Active = isNamed;
    }

    public Component_Plume_DrawnObjectIcon drawnObjectIcon { get; }

    public UILayer showInfoPanelOnLayer { get; set; } = UILayer.Tip;

    /// <summary>Whether the panel below moves in again when the player has read about the thing.</summary>
    public bool firstUIShowTweenWhenInfoPanelClose { get; set; }

    /// <summary>Whether its page in the book is offered.</summary>
    public bool guideDiscovery { get; set; } = true;

    protected override object PaintKey => (typeof(UICommonIconItem), _size, _isBest);

    /// <param name="isUnlimitedWork">Then the count is a time in seconds.</param>
    /// <returns>Null when there is nothing to show.</returns>
    public DrawnObject? InitIcon(string iconPrefabName, int count, bool isUnlimitedWork = false, bool removeParticleSystems = false)
    {
        UpdateCountLabel(count, isUnlimitedWork);
        bool hasName = !string.IsNullOrWhiteSpace(iconPrefabName);
        drawnObjectIcon.SceneObject.Active = hasName;
        if (!hasName) return null;
        if (isUnlimitedWork) iconPrefabName = UnlimitedWork + (count <= 900 ? 1 : count <= 3600 ? 2 : 3);
        var icon = DrawnObject.CreateIcon_ForPlume(
            iconPrefabName, new(drawnObjectIcon, removeParticleSystems: removeParticleSystems, changeSortingLayer: true));
        UpdateNameInfo();
        return icon;
    }

    /// <param name="isTime">Then the count is one of seconds.</param>
    public void UpdateCountLabel(int count, bool isTime = false) =>
        countLabel.Text = count <= 0 ? "" : isTime ? UIGlobal.GetFormatTime(count) : $"x{count}";

    /// <summary>The thing in its place is another one now.</summary>
    public void UpdateNameInfo() => objNameLabel.Text = drawnObjectIcon.HasDrawnObject ? drawnObjectIcon.DrawnObj!.Definition.Name : "";

    public void DestroyIcon() => drawnObjectIcon.DestroyDrawnObject();

    public DrawnObject? GetDrawnObject() => drawnObjectIcon.DrawnObj;

    /// <summary>Only its ground is left: the thing would shine through what lies over it.</summary>
    public void HideDrawnObject() => drawnObjectIcon.SceneObject.Active = countLabel.SceneObject.Active = false;

    public void ShowDrawnObject() => drawnObjectIcon.SceneObject.Active = countLabel.SceneObject.Active = true;

    public void DisableClickOnInfo() => Tapped = null;

    public void OnInfo()
    {
        var shown = GetDrawnObject();
        if (!shown)
        {
            DEBUG.Log("Trying to show info for a null DrawnObject in the UICommonIconItem.");
            return;
        }
        if (shown.PrefabName == RewardItemSystem.Dew) UIManager.ShowUIFloatingText(Terms.Find("HUD/AboutDew"));
        if (shown.IsTemporary) return; // what is no thing has nothing more to tell
        if (shown.Definition.Categories.Contains(CategoryID.Wonders))
        {
            var page = UIManager.Instance.OpenUIPanel(Doors.Wonder, UILayer.Tip, hideOpenUI: false);
            if (page) page.TurnTo(shown.Definition.PrefabName);
            return;
        }
        if (Game.InDemonIsland) guideDiscovery = false;
        var info = UIManager.Instance.OpenUIPanel(
            UIGlobal.InfoOf(shown.Definition, showRays: shown.Definition.Rarity?.Rareness > RarityID.Common, guideDiscovery: guideDiscovery), showInfoPanelOnLayer, hideOpenUI: false);
        if (info is Component_Plume_ModalDialog1ButtonPlain dialog) dialog.firstUIShowTweenWhenClose = firstUIShowTweenWhenInfoPanelClose;
    }

    protected override Vector2 Measure(float room) => objNameLabel.SceneObject.Active
        ? new(Math.Clamp(objNameLabel.Want(room).X, _size, _size * WidestName), _size + NameHeight)
        : new(_size);

    protected override void Arrange(Vector2 size)
    {
        PutAround(drawnObjectIcon, size.X / 2, _size / 2);
        Put(objNameLabel, new(0, _size, size.X, _size + NameHeight));
        float width = MathF.Min(_size - 16, countLabel.Want(_size).X);
        Put(countLabel, SKRect.Create((size.X + _size) / 2 - 12 - width, _size - 48, width, 48));
    }

    protected override void Paint(SKCanvas canvas, SKRect place) => UISlot.PaintGround(canvas, SKRect.Create((place.Width - _size) / 2, 0, _size, _size), _isBest);
}
