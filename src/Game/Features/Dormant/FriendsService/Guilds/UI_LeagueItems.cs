/*
 * Holds the small pieces that the league panels are built from. LeagueFlags turns a flag's name
 * into a picture string, the two item classes lay out one row each and are filled by a single Set
 * call, and UIOption is a button that steps through a fixed list of words.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A league's coat of arms, by its name: there are eight, "Alliance1" to "Alliance8".</summary>
public static class LeagueFlags
{
    const string Name = "Alliance";
    const int Count = 8;

    /// <summary>
    /// The upper bound of Next is exclusive, hence Count + 1: the numbers run from 1 to 8.
    /// </summary>
    public static string Any => $"{Name}{Globals.s_randomNumberGenerator.Next(1, Count + 1)}";

    public static string First => $"{Name}1";

    /// <summary>
    /// Takes the number behind "Alliance" and spreads the eight flags evenly over 360: "Alliance3"
    /// gives 3 * 360 / 8 = 135. The name must have that form, because int.Parse throws on anything
    /// that isn't a number.
    /// </summary>
    public static string PictureOf(string flag) => $"1f6e1-fe0f~{int.Parse(flag.AsSpan(Name.Length)) * 360 / Count}";
}

/// <summary>A league that can be looked at.</summary>
public sealed class UI_LeagueSearchItem : UIAssembly
{
    readonly UIIcon _flag = Icon(LeagueFlags.PictureOf(LeagueFlags.First), 80);
    readonly UIFact _members = new("1f465");
    readonly UIEntry _entry;

    public UI_LeagueSearchItem() => Whole = _entry = new(_flag, null, _members);

    public void SetItemInfo(string flag, string name, int count, int capability, Action tapped) =>
        (_flag.Picture, _entry.Title.Text, _members.Text, _entry.Tapped) = (LeagueFlags.PictureOf(flag), name, $"{count}/{capability}", tapped);
}

/// <summary>Somebody in a league.</summary>
public sealed class UI_LeagueMemberItem : UIAssembly
{
    readonly UIPortrait _avatar = new(90);
    readonly UILabel _role = Label("", Small, Soft), _lastOnline = Label("", Small, Soft);
    readonly UIFact _power = new("1f525"), _stars = new("2b50"), _contribution = new("1f3c5");
    readonly UIEntry _entry;

    public UI_LeagueMemberItem() => Whole = _entry = new(_avatar, _role, _power, _stars, _contribution, _lastOnline);

    public string UserId { get; private set; } = "";

    public void SetMemberInfo(string userId, string avatar, string role, string name, string power, string stars, string contribution, string lastOnline)
    {
        (UserId, _avatar.Face, _role.Text, _entry.Title.Text) = (userId, CommonUISystem.FaceOfPicture(avatar), role, name);
        (_power.Text, _stars.Text, _contribution.Text) = (power, stars, contribution);
        RefreshTime(lastOnline);
    }

    public void RefreshTime(string lastOnline) => _lastOnline.Text = lastOnline;
}

/// <summary>One of several words; a tap goes on to the next.</summary>
sealed class UIOption : UIAssembly
{
    /// <summary>
    /// Needs at least one word, since the constructor already reads the first.
    /// </summary>
    readonly string[] _options;
    readonly Action<string> _chosen;
    readonly UIButton _button;
    int _index;

    /// <param name="chosen">Called when the player has gone on.</param>
    public UIOption(string picture, string[] options, Action<string> chosen)
    {
        (_options, _chosen) = (options, chosen);
        Whole = Wide(Row(Gap, Icon(picture, 56, 3), Fill(Space(0)), _button = Button(Paper, "", GoOn, 360, height: 64)));
        // Chosen reads _options, so this works only after the assignment at the top. The callback
        // isn't called for this first word; whoever needs it asks Chosen.
        _button.Text = Chosen;
    }

    public string Chosen => _options[_index];

    void GoOn()
    {
        // Wraps round: with three words, index 2 goes to (2 + 1) % 3 = 0.
        _index = (_index + 1) % _options.Length;
        _button.Text = Chosen;
        _chosen(Chosen);
    }
}
