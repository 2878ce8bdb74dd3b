using XUtils;

namespace Corvalis.Brambleton;

/// <summary>The marks under it, and those under others that it has to do with.</summary>
public partial class DrawnObject
{
    const string Flash = "Flash";

    /// <summary>What marks the object that a dragged one would act on, and that object.</summary>
    public static SceneObject? s_dropTargetHighlight;

    public static DrawnObject? s_dropTargetMostRecentTarget;

    /// <summary>The marks under it.</summary>
    public SceneObject? m_highlight;

    /// <summary>Shows where it is being sent.</summary>
    public SceneObject? m_greenDownArrow;

    public bool Highlighted => m_highlight;

    /// <summary>Whether others of its kind are shown along with it.</summary>
    bool ShowsItsKind => Game.InAHomeArea && Definition.Matchable && !IsAMonster;

    /// <summary>Whether something could be merged with it, some day.</summary>
    bool CanBeMerged => !Site && (Definition is { Matchable: true } or { IsSoulEgg: true } or { IsSoulPowerful: true } || IsCraftsmansGem);

    /// <summary>Marks its cells: green for what merges, yellow for what doesn't, brown for what can't be moved.</summary>
    /// <param name="forMatch">As a partner of a merge.</param>
    /// <param name="prefabName">Other marks than its kind would have.</param>
    public void HighlightGreen(bool forMatch = false, string prefabName = "")
    {
        RemoveHighlight(removeOther: !forMatch && prefabName == "");
        if (prefabName != "") m_highlight = Templates.Find(prefabName)?.Copy(m_root);
        else if (!Definition.Draggable) SetHighlight("Highlight_Brown", "Highlight Circle_Brown1x1");
        else if (!CanBeMerged) SetHighlight("Highlight_Yellow", "Highlight Circle_Yellow1x1");
        else
        {
            SetHighlight("Highlight_SelectedObject", "Highlight Circle");
            if (forMatch || !ShowsItsKind) return;
            foreach (var other in Tools.GetSameDrawnObjectList(this, exceptSelf: true) ?? []) other.HighlightGreen(prefabName: SizedName("Highlight_PaleGreen"));
        }
    }

    /// <param name="removeOther">Those of its kind, too.</param>
    public void RemoveHighlight(bool removeOther = false)
    {
        if (m_highlight) m_highlight.Destroy();
        m_highlight = null;
        if (removeOther) RemoveOtherHighlight();
    }

    public void RemoveOtherHighlight()
    {
        if (!ShowsItsKind) return;
        foreach (var other in DrawnObjectLists.GetValueOrDefault(Definition) ?? [])
            if (other != this) other.RemoveHighlight();
    }

    /// <summary>Points at a place for a moment.</summary>
    public void AddGreenArrow(Vector2 target)
    {
        const float Seconds = .8f, Height = .45f;
        RemoveGreenArrow();
        m_greenDownArrow = Templates.Find("GreenDownArrow_Root")?.Copy();
        if (!m_greenDownArrow) return;
        m_greenDownArrow.Position = new(target.X, target.Y + Height, 0);
        ObjectAnim.PlayGreenArrowAppear(m_greenDownArrow);
        var arrow = m_greenDownArrow;
        DelayInvoke.DelayDo(() => { if (arrow) arrow.Destroy(); }, Seconds);
    }

    public void RemoveGreenArrow()
    {
        if (m_greenDownArrow) m_greenDownArrow.Destroy();
        m_greenDownArrow = null;
    }

    /// <summary>Shows all who would merge with it.</summary>
    public void AddVisualsToPotentialMatchPartners()
    {
        RemoveOtherHighlight();
        foreach (var partner in m_matchPartners) partner.AddVisualsAsAMatchPartner(this, m_targetMetaCell);
        ObjectAnim.PlayPotentialMatch_OnOwner(this);
    }

    public void AddVisualsAsAMatchPartner(DrawnObject master, MetaCell? masterTargetMetaCell)
    {
        HighlightGreen(forMatch: true);
        ObjectAnim.PlayPotentialMatch(master, this, masterTargetMetaCell);
    }

    /// <summary>Hops now and then, so that the player finds what could merge.</summary>
    public void AddFlashToPotentialMatchObject()
    {
        if (!InFog && !Tween.IsRunning(SceneObject, Flash))
            Renderer.Play(Flash, static frame => ThingMotion.Inviting((float)frame / Clock.Rate), ThingMotion.SecondsOfInviting).Loops = true;
    }

    public void RemoveFlashFromPotentialMatchObject() => Tween.Stop(SceneObject, Flash);

    /// <summary>Marks what a dragged creature would act on, and says what would happen.</summary>
    public void ShowDropTargetHighlight(DrawnObject dropTarget, string infoText, bool hideText)
    {
        string name = dropTarget.RequiresCellPlacement ? dropTarget.SizedName("Highlight_Blue") : "Highlight Circle_Blue1x1";
        if (s_dropTargetHighlight && s_dropTargetHighlight.Name != name) s_dropTargetHighlight.Destroy();
        if (!s_dropTargetHighlight) s_dropTargetHighlight = Templates.Find(name)?.Copy();
        if (!s_dropTargetHighlight) return;

        s_dropTargetHighlight.Active = true;
        s_dropTargetHighlight.Position = dropTarget.m_root.Position;
        ShowDropTargetInfo(s_dropTargetHighlight, hideText ? "" : infoText, dropTarget.TopOverRoot);
        s_dropTargetMostRecentTarget = dropTarget;
    }

    public static void HideDropTargetHighlightAndInfo()
    {
        if (s_dropTargetHighlight) s_dropTargetHighlight.Active = false;
    }

    static void ShowDropTargetInfo(SceneObject highlight, string text, float height)
    {
        var words = highlight.GetAll<WordsRenderer>().FirstOrDefault();
        if (!words) words = new SceneObject("Info", highlight).Add<WordsRenderer>(static it =>
            (it.Layer, it.Style) = (BoardLayer.Texts, new(Tokens.Body, Tokens.White, Tokens.Blue.Edge)));
        words.Text = text;
        words.SceneObject.LocalPosition = new(0, height, 0);
    }

    /// <summary>What needs no cells gets a circle.</summary>
    void SetHighlight(string name, string circle) =>
        m_highlight = Templates.Find(RequiresCellPlacement ? SizedName(name) : circle)?.Copy(m_root);

    string SizedName(string name) => $"{name}{Definition.WidthInTiles}x{Definition.HeightInTiles}";
}
