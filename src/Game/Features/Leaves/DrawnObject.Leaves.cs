namespace Corvalis.Brambleton;

/// <remarks>What is made of leaves: it has to be built, gives leaves for the fog, and turns into something else when that is gone.</remarks>
public partial class DrawnObject
{
    /// <summary>Null once it is finished.</summary>
    public Component_LeafConstructible? leafConstructible => Site as Component_LeafConstructible;

    public Component_MapleConversion? MapleConversion;

    /// <summary>Leaves that a building has brought.</summary>
    public static DrawnObject? CreateLeafPointObj(string leafObjName, Vector2 leafBuildPos)
    {
        const float From = -.2f, To = .3f;
        var leaves = leafObjName == "" ? null : Create(leafObjName);
        if (!leaves) return null;
        leaves.SetRootPosition(leafBuildPos + new Vector2(0, From));
        leaves.SwoopOffGridTo(leafBuildPos + new Vector2(0, To));
        return leaves;
    }

    partial void OnMade() => CheckIfLeafBuild();

    /// <summary>A merge has made it. A building is still to be finished; what needs no time gives its leaves at once.</summary>
    public void CheckIfLeafBuild()
    {
        const float UntilItHasLanded = .1f;
        if (!Definition.IsLeafActivityBuild || LeafActivityManager.IsFinishAllFogMap) return;
        if (Definition.LeafActivityObjBuildSec < 0)
        {
            if (LeafActivityManager.FindSeason(Clock.LocalDate)?.type == Definition.leafActivityType) CreateLeafPointObj(Definition.LeafActivityBuildCreateObjName, Position2D);
            return;
        }
        ChainReactionDepth = 0;
        var site = SceneObject.Get<Component_LeafConstructible>();
        if (!site) return;
        site.BeginSite();
        DelayInvoke.DelayDo(() =>
        {
            if (site) site.WaitingForActivate();
        }, UntilItHasLanded);
    }

    public void LeafBuildChangeStateToBuildCompleted() => SetLeafBuildAlpha(1);

    public void SetLeafBuildAlpha(float alpha)
    {
        foreach (var picture in m_root.GetAll<Picture>(inactive: true)) picture.Alpha = alpha;
    }

    /// <summary>The last fog that wanted leaves is gone, or was gone already when the player came.</summary>
    public static void OfferMapleConversions()
    {
        if (!LeafActivityManager.IsFinishAllFogMap) return;
        foreach (var thing in GetAllDrawnObjects())
            if (thing.Definition.IsLeafActivityObject && !thing.MapleConversion) thing.TryAddMapleConversion();
    }

    /// <summary>When no fog is left that wants leaves, what is made of them can be turned into something else.</summary>
    public void TryAddMapleConversion()
    {
        MapleConversion = new SceneObject("MapleLeaf_ActivitySwitch_Popup", m_localPositionAnimTarget) { LocalPosition = new(0, TopOverRoot, -2) }
            .Add<Component_MapleConversion>();
        MapleConversion.UpdateIcon(this);
    }
}
