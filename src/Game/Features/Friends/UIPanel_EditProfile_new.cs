/*
 * Lays out a profile card: portrait and name, six figures, two collections with their counts, and
 * a button that closes it. The constructor builds the widgets once; OnRefresh later puts texts
 * into the same labels and adds the prizes to the two rows. The values shown are fixed in
 * OnRefresh and not read from a player's data.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Who somebody is, what he has done, and what he has collected. One's own card can be changed.</summary>
[NotBuilt]
[Panel(UIPanel_MainPanel.Profile)]
public sealed class UIPanel_EditProfile_new : PopupUIBase
{
    readonly UIPortrait profileCom;
    readonly UITextField CampNameInput = Field("", 430);
    readonly UILabel uidTxt = Label("", Small, Soft);

    /// <summary>`elfPower`, `homeStars`, `levelProgress`, `gameTime`, `likeCount`, `friendCount`.</summary>
    readonly UIFact[] _figures =
        [.. ((string[])["1f525", "2b50", "1f5fa-fe0f", "23f0", "2764-fe0f", "1f91d"]).Select(static picture => new UIFact(picture, size: Lead))];

    readonly UILabel wonderCollectionNum = Label("", Body, Soft);
    readonly UILabel castleCollectionNum = Label("", Body, Soft);
    readonly Row wonderGrid = Row(Near);
    readonly Row castleGrid = Row(Near);

    public UIPanel_EditProfile_new()
    {
        // Created here and not at the field, since a field initializer cannot refer to the
        // instance method that handles the tap.
        profileCom = new(160, Event_ProfileClicked);
        var pencil = Round(Blue, Icon("270f-fe0f", 34, 0), Event_ProfileClicked, 60);
        Window("UI/Profile/Title", 900, close: OnExitClicked, content: Column(16,
            Row(Far, Over(profileCom, .9f, .88f, pencil), Column(Near, CampNameInput, Row(Near, uidTxt, Button(Paper, "UI/Friend/Copy", Nothing, 140, height: 56)))),
            Wide(Plate(Grid(3, Gap, [.. _figures.Select(static figure => Sized(figure, 220))]))),
            Collection("UI/Profile/Wonders", wonderCollectionNum, wonderGrid),
            Collection("UI/Profile/Castles", castleCollectionNum, castleGrid),
            Button(Green, "Script/Button_Okay", OnCampProfileSaveClicked, 300)));
    }

    static Column Collection(string title, UILabel count, Row things) =>
        Wide(Column(Near, Wide(Row(Near, Fill(Label(title, left: true)), count)), things));

    void OnExitClicked() => UIManager.Instance.CloseUIPanel(this);

    void OnCampProfileSaveClicked() => OnExitClicked();

    void Event_ProfileClicked() { }

    static void Nothing() { }

    // A sample, until the rules fill it.
    public override void OnRefresh()
    {
        // Prizes are added and never cleared, so a second refresh would double both rows; a filled
        // row marks that the work is done.
        if (wonderGrid.SceneObject.Children.Count > 0) return;
        (CampNameInput.Text, uidTxt.Text) = ("Jam Corner", "#JAM42");
        string[] figures = ["860", "128", "2_3", "41 h", "31", "5/50"];
        // Texts go by position, so this list must keep the order of _figures and may not be longer
        // than its six entries.
        for (int i = 0; i < figures.Length; i++) _figures[i].Text = figures[i];
        (wonderCollectionNum.Text, castleCollectionNum.Text) = ("2/12", "1/12");
        Show(wonderGrid, ["Hill_8", "Dream_8", "Clock_8", "RainbowFlower_7", "Premium_7_Root"], 2);
        Show(castleGrid, ["MonsterHouse_7", "MonsterHouse_6", "MonsterHouse_5", "MonsterHouse_4", "MonsterHouse_3"], 1);
    }

    /// <summary>
    /// The first things, as many as known says, are Coming and the rest Missed: with five things
    /// and known at 2, indexes 0 and 1 are Coming, 2 to 4 Missed.
    /// </summary>
    static void Show(Row grid, string[] things, int known)
    {
        for (int i = 0; i < things.Length; i++) grid.Add(new UIPrize(114).Show(things[i], 0, i < known ? PrizeState.Coming : PrizeState.Missed));
    }
}
