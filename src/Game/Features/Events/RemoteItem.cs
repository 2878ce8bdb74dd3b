using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A card of the hub: where something is on, when it begins, or what the player has won there.</summary>
public class RemoteItem : UIAssembly
{
    readonly UICard _card;
    readonly UIButton _button;
    readonly UICountdown _time;
    readonly Row rewardGroup = Row(Near);

    /// <param name="picture">The poster.</param>
    public RemoteItem(string picture, Tone tone, Action tapped, Func<long> secondsLeft)
    {
        _time = new(secondsLeft);
        Whole = _card = new(Icon(picture, 210, 10), _button = Button(Blue, "UI/GoThere", tapped), 370, 670, 280, Column(Near, _time, rewardGroup)) { Tone = tone };
    }

    /// <summary>It runs, and leads there.</summary>
    /// <param name="isForever">The island stays.</param>
    public void ShowOpen(string name, string note, bool isForever = false) => Show(name, note, "UI/GoThere", Blue, !isForever);

    /// <summary>It begins when the time is over.</summary>
    public void ShowNotice(string name, string note)
    {
        Show(name, note, "UI/Event/Soon", Grey, hasTime: true);
        _button.IsEnabled = false;
    }

    /// <summary>It is over, and something waits.</summary>
    public void ShowRank(string name, string place, params (string Name, int Count)[] rewards)
    {
        Show(name, place, "UI/Claim", Yellow, hasTime: false);
        _button.IsFocused = true;
        rewardGroup.Clear();
        foreach (var (reward, count) in rewards) rewardGroup.Add(new UIPrize(112).Show(reward, count));
    }

    void Show(string name, string note, string term, Tone tone, bool hasTime)
    {
        (_card.Title.Text, _card.Note) = (Terms.Find(name), Terms.Find(note));
        (_button.Text, _button.Tone) = (Terms.Find(term), tone);
        _time.SceneObject.Active = hasTime;
    }
}
