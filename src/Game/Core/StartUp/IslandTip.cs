using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A picture of the island and a word about it, for the time of the crossing.</summary>
sealed class IslandTip
{
    const string Terms = "UI/DemonIsland/LoadingTips/";

    /// <summary>In the order of the tips: boat, beach, horn, craftsman, mine, rocks, castle, tea, parcel, crab.</summary>
    static readonly string[] imageTips =
        ["26f5", "1f3d6-fe0f", "1f4ef", "1f528", "26cf-fe0f", "1faa8", "1f3f0", "1fad6", "1f4e6", "1f980"];

    readonly UIIcon _picture = Icon("", 420, 12);
    readonly UILabel _title = Label("", Title, White, Night);
    readonly UILabel _text = Label("", Lead, White, Night);
    readonly Pinned _place;

    public IslandTip(SceneObject owner) => _place = Pin(owner, .5f, .3f, Column(Gap, _picture, _title, _text));

    public bool IsVisible
    {
        get => _place.SceneObject.Active;
        set => _place.SceneObject.Active = value;
    }

    public void Choose()
    {
        int index = Globals.RandomInt(0, imageTips.Length - 1);
        _picture.Picture = imageTips[index];
        _title.Text = ScriptLocalization.Get($"{Terms}Name_{index + 1:00}");
        _text.Text = ScriptLocalization.Get($"{Terms}Desc_{index + 1:00}");
    }

    /// <summary>The crossing is too short to read it, so it stays over the board until he does something, or something else is said.</summary>
    public void Linger() => Toast.ShowTip($"{_title.Text}\n{_text.Text}", holds: static () => !Input.IsDown && !Calm.IsSomethingShowing);
}
