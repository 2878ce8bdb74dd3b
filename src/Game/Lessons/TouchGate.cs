using System.Collections.Frozen;
using static Corvalis.Brambleton.TutorStep;

namespace Corvalis.Brambleton;

/// <summary>What the player may touch while a lesson runs. The cells are those of the home camp's and the island's maps.</summary>
public sealed class TouchGate
{
    static readonly string[] EssenceAndEggs =
    [
        "Dragon_Rock_0", "Dragon_Crimson_1_Root", "Element_SoulEgg_5", "Element_SoulEgg_6",
        "DI_Tut_Rudder_1", "DI_Item_Horn_1", "DI_Tut_Rudder_2",
    ];

    static readonly FrozenDictionary<TutorStep, TouchGate> Gates = new Dictionary<TutorStep, TouchGate>
    {
        [SD_DragonEggs] = Merge(new(19, 12, 20, 12), "Dragon_Crimson_0", partners: new(20, 11, 21, 12)),
        [SD_MergeStep1] = new() { Anchors = new(21, 12, 22, 14), Things = ["PlainGrass"], Presses = new(21, 12, 22, 14), Drags = new(22, 13, 22, 13) }, // any of the three, but the next lesson goes on in their middle
        [SD_MergeStep2] = Merge(new(22, 13, 23, 13), "Vuzozuzazed_1"),
        [SD_MergeStep3] = Merge(new(25, 14, 26, 14), "Dragon_Rock_0", partners: new(26, 14, 27, 15)),
        [Tome_Essence_drag] = new() { Things = EssenceAndEggs, Presses = new(0, 0, int.MaxValue, int.MaxValue), Drags = new(22, 12, 24, 13) },
        [Tip_SoulEgg1] = Drag(new(15, 17, 17, 18), EssenceAndEggs),
        [Tip_SoulEgg2] = Drag(new(14, 17, 17, 19), EssenceAndEggs), // wherever the first of them was merged
        [Tip_DemonIsland2] = Drag(new(38, 3, 39, 3), EssenceAndEggs, before: 11),
        [Tip_DemonIsland_Craftsman] = new() { Anchors = new(12, 5, 12, 6), Presses = new(12, 5, 12, 6), SelectsWhenAsked = true },
        [Tip_DemonIsland_Obstacle] = new() { Anchors = new(14, 5, 14, 5), Presses = new(14, 5, 14, 5), SelectsWhenAsked = true, PressesWhenAsked = true },
        [Tip_DemonIsland_Build] = new() { Things = ["DI_A_StormPort_3_Build"], SelectsWhenAsked = true, PressesWhenAsked = true },
        [Tip_DemonIsland_Mine] = new() { Things = ["DI_A_Mine_1"], SelectsWhenAsked = true, PressesWhenAsked = true },
        [Tip_DemonIsland_Castle1] = new() { Things = ["DI_A_StormPort_Max_Build"] },
        [Tip_DemonIsland_Castle2] = new() { Things = ["DI_A_StormPort_7"] },
        [Tip_DemonIsland_MagicCraftsman] = Drag(new(9, 11, 10, 11), ["DI_Item_MagicCraftsman"]),
        [Tip_DemonIsland_CraftsmanGem1] = Drag(new(10, 8, 11, 8), ["DI_Item_CraftsmanGem_4"], from: new(10, 8, 10, 8)),
        [Tip_DemonIsland_CraftsmanGem2] = Drag(new(11, 8, 12, 8), ["DI_Item_CraftsmanGem_5"], from: new(11, 8, 11, 8)),
        [Tip_DemonIsland_EvilFog] = new() { Fog = FogGroupID.DI1, SelectsWhenAsked = true, PressesWhenAsked = true },
        [Tip_DemonIsland_StormPort] = Drag(new(13, 4, 14, 4), ["DI_A_StormPort_1"], from: new(13, 4, 13, 4)),
    }.ToFrozenDictionary();

    /// <summary>The lower left cells of the blocks whose objects can be selected.</summary>
    CellSpan? Anchors { get; init; }

    /// <summary>The templates of which one can be selected.</summary>
    string[]? Things { get; init; }

    /// <summary>The fog that has to be touched.</summary>
    FogGroupID? Fog { get; init; }

    /// <summary>Where a press counts while something is selected; if it isn't said, on the things themselves.</summary>
    CellSpan? Presses { get; init; }

    /// <summary>Where a dragged object may go; if it isn't said, everywhere.</summary>
    CellSpan? Drags { get; init; }

    /// <summary>Where else it would merge, when nothing later depends on the place.</summary>
    CellSpan? Partners { get; init; }

    /// <summary>The step of the lesson from which on nothing can be dragged.</summary>
    int DragsBefore { get; init; } = int.MaxValue;

    /// <summary>Only while the lesson asks for a touch.</summary>
    bool SelectsWhenAsked { get; init; }

    bool PressesWhenAsked { get; init; }

    /// <summary>Whether dragging is part of the lesson.</summary>
    public bool LetsDrag => Drags is not null;

    /// <returns>Null when the lesson allows everything.</returns>
    public static TouchGate? Of(TutorStep lesson) => Gates.GetValueOrDefault(lesson);

    /// <summary>Whether a thing of home can be touched at all while this lesson runs.</summary>
    public static bool Allows(DrawnObject thing) => UI_TutorManager.currentTutorStep switch
    {
        Tip_DragonBook => false,
        SD_MergeStep1 => !UI_TutorManager.HasFirstTasks || LessonTerms.Holds("tasked") || thing.GetPrefabName() != "PlainGrass",
        _ => true,
    };

    /// <summary>Whether it can be merged though its lesson is still to come, which is then left out.</summary>
    public static bool AllowsAhead(DrawnObject thing) => KeepsPlaces
        && thing.GetPrefabName() == "Dragon_Rock_0" && UI_TutorManager.IsPending(SD_MergeStep3) && !UI_TutorManager.IsPending(SD_MergeStep2);

    /// <summary>Whether the board is bright, but a lesson will look for things where they are now.</summary>
    public static bool KeepsPlaces => Game.IsAtHome && (UI_TutorManager.IsTutoring ? UI_TutorManager.OnlyWaits : DrawnObject.IsLessonNear);

    /// <summary>Whether the running lesson is nothing but words: whoever drags on isn't held up by them, unless the view is just on its way.</summary>
    public static bool LetsPlayOn => !Game.InDemonIsland && UI_TutorManager.CurrentRunningTutorData_ is { OnlyTells: true } && !UI_TutorCameraControl.IsMoving;

    /// <summary>Whether a merge is what the lesson asks for.</summary>
    public static bool WaitsForMerge(TutorStep lesson) => lesson is
        SD_DragonEggs or SD_MergeStep1 or SD_MergeStep2 or SD_MergeStep3 or Tip_SoulEgg1 or Tip_SoulEgg2
        or Tip_DemonIsland2 or Tip_DemonIsland_CraftsmanGem1 or Tip_DemonIsland_CraftsmanGem2 or Tip_DemonIsland_StormPort;

    /// <summary>Whether it asks for a brambling on a plant.</summary>
    public static bool WaitsForHarvest(TutorStep lesson) => lesson == Tome_Essence_drag;

    public bool CanSelect(DrawnObject obj) =>
        (!SelectsWhenAsked || UI_TutorManager.IslandTouchEnableTag)
        && IsFogTouched
        && (Anchors is not { } anchors || anchors.Contains(obj.m_metaCell?.Anchor))
        && (Things is null || Things.Contains(obj.GetPrefabName()));

    public bool CanPress(Cell? cell)
    {
        if (PressesWhenAsked && !UI_TutorManager.IslandTouchEnableTag) return false;
        if (Fog is not null) return IsFogTouched;
        return Presses is { } presses ? presses.Contains(cell) : cell is { Occupied: true } && Things!.Contains(cell.Occupant!.GetPrefabName());
    }

    public bool CanDrag(Cell? cell) =>
        Drags is not { } drags || ((drags.Contains(cell) || Partners?.Contains(cell) == true) && UI_TutorManager.CurrentRunningDataIndex_ < DragsBefore);

    bool IsFogTouched => Fog is null || MasterObjectMover.Instance.ActiveFogGroup == Fog;

    /// <summary>Two alike things lie side by side, and one is put on the other.</summary>
    static TouchGate Merge(CellSpan cells, string thing, CellSpan? partners = null) => Drag(cells, [thing], from: cells, partners: partners);

    static TouchGate Drag(CellSpan cells, string[] things, CellSpan? from = null, int before = int.MaxValue, CellSpan? partners = null) =>
        new() { Anchors = from, Things = things, Presses = cells, Drags = cells, DragsBefore = before, Partners = partners };
}
