namespace Corvalis.Brambleton.Desktop;

/// <summary>Finds what a play script speaks of, and says where the hand has to go.</summary>
static class PlayTargets
{
    /// <summary>Room for the HUD at the edges of the screen.</summary>
    const float Border = 200;

    /// <summary>The middle of a cell. What lies too far out is brought into view first, as a player would scroll there.</summary>
    public static Vector2 Cell((int X, int Y) cell)
    {
        if (!Board.Exists) throw new PlayMistake("There is no board.");
        if (Board.Instance.GetCell(cell.X, cell.Y) is null && !ThingAt(cell)) throw new PlayMistake($"There is no cell {cell.X} {cell.Y}.");

        if (!IsInView(OnScreen(cell))) CameraManager.Instance.CenterAt(MiddleOf(cell));
        return OnScreen(cell);
    }

    /// <summary>The first button on the paper that hangs over a thing.</summary>
    public static Vector2 ButtonOverThings
    {
        get
        {
            var paper = Board.Exists ? Board.InWorldUIRoot.Find(nameof(WorldBubble)) : null;
            if (!paper) throw new PlayMistake("Nothing hangs over any thing.");
            return CameraManager.Instance.Camera.ToScreen(paper.Find("Button")!.Position.AsVector2());
        }
    }

    /// <summary>Wherever that is: the view stays as it is.</summary>
    public static Vector2 OnScreen((int X, int Y) cell) => CameraManager.Instance.Camera.ToScreen(MiddleOf(cell));

    /// <summary>Where a press takes what stands on a cell, or flies over it: something in front may cover its middle. It is an error if the press can't do anything there.</summary>
    /// <param name="isLifted">Then there has to be something.</param>
    public static Vector2 Grip((int X, int Y) cell, bool isLifted = false)
    {
        var place = Cell(cell);
        var thing = ThingAt(cell);
        if (thing) place = Globals.GetGripOf(thing);
        var above = Pointer.FindAt(place);
        if (above) throw new PlayMistake($"A {above.GetType().Name} lies over it.");

        var touched = Globals.GetObjectUnderScreenPoint((int)place.X, (int)place.Y);
        if (isLifted && !touched) throw new PlayMistake("There is nothing to lift.");
        if (touched && MasterObjectMover.IsHeldBack(touched)) throw new PlayMistake($"{touched.Definition.PrefabName} has to wait for a lesson.");
        return place;
    }

    /// <summary>The foremost widget with a name or a text that can be seen.</summary>
    public static Widget Widget(string name)
    {
        var found = Interface.Find(name);
        if (!found) found = Interface.FindText(name.Replace('\'', '’')); // as texts are set
        return found ? found : throw new PlayMistake($"There is no {name} to be seen.");
    }

    /// <summary>What a player would tap to reach a widget: words often lie on a button, or beside the one that they name. What a feature brings to the HUD has its button within.</summary>
    public static Widget Button(string name)
    {
        var named = Widget(name);
        for (var widget = named; widget; widget = widget.Around)
            if (widget.Tapped is not null) return widget;

        var whole = named.Around;
        var inside = named.SceneObject.GetAll<Widget>();
        var beside = whole && whole is not Group ? whole.SceneObject.GetAll<Widget>() : [];
        return inside.Concat(beside).FirstOrDefault(static it => it.Tapped is not null, named);
    }

    /// <summary>Where one of a kind stands that is awake: chance may have put it anywhere.</summary>
    public static (int X, int Y) CellOf(string template)
    {
        var thing = DrawnObject.GetDefObject(template)?.Find(static it => it && !it.Dead && !it.InFog && !it.IsIcon);
        return thing ? PlayReport.CellOf(thing!) : throw new PlayMistake($"There is no {template} awake.");
    }

    public static void Expect((int X, int Y) cell, string template)
    {
        var occupant = Board.Exists ? Board.Instance.GetCell(cell.X, cell.Y)?.Occupant : null;
        string found = occupant ? occupant.Definition.PrefabName : "nothing";
        if (found != template) throw new PlayMistake($"There is {found}.");
    }

    /// <summary>A post boat hides what stands below it.</summary>
    static DrawnObject? ThingAt((int X, int Y) cell)
    {
        var above = DrawnObject.GetAllDrawnObjects().FindAll(it => it && !it.IsIcon && !it.InFog && PlayReport.CellOf(it) == cell);
        var boat = above.Find(static it => it.ShipRoot);
        var occupant = Board.Instance.GetCell(cell.X, cell.Y)?.Occupant;
        return boat ? boat : occupant ? occupant : above.FirstOrDefault();
    }

    static Vector2 MiddleOf((int X, int Y) cell) => Board.MapGridToWorld(cell.X + .5f, cell.Y + .5f);

    static bool IsInView(Vector2 place) =>
        place.X > Border && place.X < Screen.Width - Border && place.Y > Border && place.Y < Screen.Height - Border;
}
