/*
 * Builds the card for one egg or creature out of its ElvesBookItem. The constructor does nearly
 * all the work: picture, scale, tone, level and footer are read from the item once, so a changed
 * item needs a new view. Only the name can be replaced later, through SetName. Taps hand this view
 * itself to one of the three callbacks, which can read the item from it.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton.ElvesBook;

/// <summary>An egg or a creature of the open breed. Those that can grow up have a button for it, the others tell what they can do.</summary>
public sealed class ElvesBookItemView : UIAssembly
{
    public const float Height = 280;
    const float Width = 216, StageHeight = 124, PictureSize = 120, ButtonHeight = 60;

    readonly UICard _card;

    public ElvesBookItemView(
        ElvesBookItem item, bool canMerge, bool displaysPower,
        Action<ElvesBookItemView> info, Action<ElvesBookItemView> merge, Action<ElvesBookItemView> rename)
    {
        Item = item;
        var picture = new Component_Plume_DrawnObjectIcon(PictureSize);
        // By visible level: 2 gives .8, 4 gives 1, 103 gives 1 + 3 / 10 = 1.3; a kind without
        // definition gets .7.
        picture.SetIconScale(ScaleOf(item.prefab));
        picture.Show(item.prefab, anchorToBottomOfBounds: false);
        // Merging goes before power, so a card with the merge button shows no numbers.
        _card = new(picture, canMerge ? MergeButton(item, () => merge(this)) : displaysPower ? Powers(item) : Space(0), Width, Height, StageHeight)
        {
            Tone = ToneOf(item.prefab),
            IsSolid = true,
            Tapped = () => info(this),
        };
        bool isCreature = item.type == ElvesBookItem.Type.Dragon;
        if (isCreature) _card.Left = Terms.Say("Script/ObjectLevelLabel_WithNumber", item.level);
        _card.Title.Style = _card.Title.Style with { Size = Body };
        SetName(item.name);
        // Only a creature gets the rename button laid over its card; for an egg the card is the
        // whole view.
        Whole = isCreature ? Over(_card, 1, 0, Round(Paper, Icon("270f-fe0f", 36, 0), () => rename(this), 60), dx: -24, dy: 24) : _card;
    }

    public ElvesBookItem Item { get; }

    /// <summary>Who has none is asked for one.</summary>
    public void SetName(string name) => _card.Title.Text = name;

    /// <summary>Whom a pass brings stands on yellow, guests of events on violet.</summary>
    internal static Tone ToneOf(string? prefab)
    {
        // A null prefab is looked up as an empty name, and what has no definition ends up blue.
        var kinds = MatchObjectDefinition.GetDefinition(prefab ?? "")?.Categories;
        if (kinds is null) return Blue;
        // Asked first, so an egg of both a pass and an event is yellow.
        if (kinds.Contains(CategoryID.BattlepassEggs)) return Yellow;
        return kinds.Contains(CategoryID.NormalEventEggs) || kinds.Contains(CategoryID.FestivalEventEggs) ? Violet : Blue;
    }

    /// <summary>Whoever has grown looks it.</summary>
    static float ScaleOf(string prefab) => MatchObjectDefinition.GetDefinition(prefab)?.VisibleLevel switch
    {
        2 or 8 => .8f,
        3 or 9 => .9f,
        4 or 10 => 1,
        >= 101 and <= 105 and var level => 1 + (level - 100) / 10f,
        _ => .7f,
    };

    static UIButton MergeButton(ElvesBookItem item, Action tapped)
    {
        var button = Button(Green, "", tapped, height: ButtonHeight);
        // Merge5 writes 5 and the other values write 3, even None, so canMerge has to agree with
        // item.merge.
        button.Words!.Text = Terms.Say("SceneUI/ElvesBook/Merge", item.merge == ElvesBookItem.MergeInfo.Merge5 ? 5 : 3);
        return button;
    }

    static Row Powers(ElvesBookItem item) => Row(8,
        Icon("1f525", 34, 2), Number(item.dragonPower), Icon("1f528", 34, 2), Number(item.dragonEnergy));

    static UILabel Number(int number)
    {
        var label = Label("", Body, Soft);
        label.Text = $"{number}";
        return label;
    }
}
