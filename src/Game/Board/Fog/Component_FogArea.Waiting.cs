namespace Corvalis.Brambleton;

/// <summary>Fog may ask for other fog to be gone before, or for a thing to be found. It says so with a lock, and with a picture of the thing.</summary>
public sealed partial class Component_FogArea
{
    const float SecondsOfArrow = 3;
    const string Arrow = "TapArrow_Root";

    SceneObject? _arrow;
    ThingPicture? _wanted;

    /// <summary>Whether a lock hangs on it that says what has to come first.</summary>
    public bool isHaveFogLock { get; private set; }

    /// <summary>Whether it answers a touch.</summary>
    public bool IsBeClicked => isIslandFog && IsFogAreaVisibility && !m_inCompletionPhase;

    /// <summary>What can be paid for lets the land below shine through: mist on the island, and land for sale everywhere.</summary>
    public bool IsThin { get; private set; }

    bool IsPaid => m_fogGoal is { m_received: true };

    /// <summary>The fog that has to lift before.</summary>
    Component_FogArea? Earlier =>
        DemonIslandFogDefinition.TryGetDefinition(m_fogGroup) is { RequestFogGroupId: not FogGroupID.NONE and var group }
        && _board.m_fogMap.FogAreas.GetValueOrDefault(group) is var area && area && !area.m_inCompletionPhase ? area : null;

    /// <summary>What has to be found before.</summary>
    MatchObjectDefinition? Missing => DemonIslandFogDefinition.TryGetDefinition(m_fogGroup)?.MissingPiece;

    /// <summary>Whether all that it asks for has come, and nobody has been told so yet.</summary>
    public bool ShouldBeUnlockable() => isHaveFogLock && IsBeClicked && !Earlier && Missing is null;

    /// <summary>Works out anew whether a lock hangs on it, and whether one sees through it.</summary>
    public void SetVisibilityFogAreaUpdate()
    {
        if (m_inCompletionPhase) return;
        if (!isIslandFog)
        {
            Thin();
            return;
        }
        if (IsPaid && !IsAnyPremiumType)
        {
            Unfog(); // the game ended while it lifted
            return;
        }
        isHaveFogLock = !IsAnyPremiumType && (Earlier || Missing is not null);
        if (!isHaveFogLock) m_fogGoal?.UpdateIslandFogsCount(IsAnyIslandPremiumType);
        Thin();
        ShowWanted();
        UpdateCountText();
    }

    /// <summary>Leads the player's eyes to it.</summary>
    public void Point()
    {
        CameraManager.Instance.SwoopTo(SceneObject.Position.AsVector2());
        Point(Arrow, SecondsOfArrow);
    }

    /// <summary>Land that is paid for may ask for a thing first that the player hasn't found yet. Then it says so.</summary>
    bool TryAskForPiece()
    {
        if (Missing is not { } piece) return false;
        Turns.Ask(Moment.Free, () => UIManager.ShowUIFloatingText(Terms.Say("UI/DemonIsland/LandUnlockTip", piece.Name)));
        return true;
    }

    void Point(string arrow, float seconds)
    {
        if (_arrow) _arrow.Destroy();
        _arrow = Templates.Find(arrow)?.Copy(SceneObject);
        if (_arrow && seconds > 0) DelayInvoke.DelayDo(() => { if (_arrow) _arrow.Destroy(); }, seconds);
    }

    void Thin()
    {
        bool isThin = IsFogAreaVisibility && (isIslandFog ? !isHaveFogLock : IsAnyPremiumType && IsReady);
        if (IsThin == isThin) return;
        IsThin = isThin;
        _board.m_fogMap.TellThatOneHasThinned();
    }

    /// <summary>What has to be found first hangs below its sign.</summary>
    void ShowWanted()
    {
        const float Size = .8f, Below = .95f;

        var piece = isHaveFogLock ? Missing : null;
        if (_wanted) _wanted.SceneObject.Destroy();
        if (piece is null || ObjectTemplates.PictureOf(piece.PrefabName) is not { } sprite) return;
        float scale = Size / MathF.Max(sprite.Box.Width, sprite.Box.Height);
        var made = new SceneObject("Wanted", SceneObject) { LocalPosition = new(-sprite.Box.MidX * scale, sprite.Box.MidY * scale - Below, -.1f), Scale = new(scale) };
        _wanted = made.Add<ThingPicture>(it => (it.Sprite, it.Layer, it.Order) = (sprite, BoardLayer.Texts, -1));
    }
}
