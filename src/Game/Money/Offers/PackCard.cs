using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A pack on its card: the thing that it is about on the stage, and below that whatever else there is.</summary>
public sealed class PackCard : UIAssembly
{
    readonly Component_Plume_DrawnObjectIcon _picture;
    readonly Grid _things;
    readonly float _sizeOfThing;

    /// <param name="inARow">How many things stand side by side below the stage.</param>
    public PackCard(Action bought, float width, float height, float stageHeight = 220, int inARow = 2, float sizeOfThing = 96)
    {
        _sizeOfThing = sizeOfThing;
        _things = Grid(inARow, 8);
        Whole = Card = new(_picture = new(stageHeight * .78f), Price = new(bought), width, height, stageHeight, _things) { Tone = Violet };
    }

    public UICard Card { get; }

    public UIPrice Price { get; }

    /// <summary>"2 × Chick"; a single thing has no number.</summary>
    public static string NameOf(RewardItemSystem.RewardID reward)
    {
        string name = MatchObjectDefinition.GetDefinition(reward.name)?.Name ?? "";
        return reward.count > 1 ? $"{reward.count} × {name}" : name;
    }

    /// <param name="name">By now the player may speak another language.</param>
    public void Show(string name, RewardItemSystem.RewardID first, params IEnumerable<RewardItemSystem.RewardID> others)
    {
        Card.Title.Text = name;
        _picture.Show(RewardItemSystem.PictureOf(first));
        _things.Clear();
        foreach (var thing in others) _things.Add(new UIPrize(_sizeOfThing).Show(thing));
    }
}
