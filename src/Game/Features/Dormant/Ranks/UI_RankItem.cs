/*
 * Shows one reward on one of two cards, a common one or a chest, with a progress bar and the
 * scores below. InitInfo has to come first: it stores the callback and the kind of card, then
 * fills the card through SetReward and RefreshReward. A tap runs through Claim to the callback;
 * the item doesn't mark itself as collected, so its owner calls RefreshReward after a claim.
 * RewardCard does the turning, with a tween that swaps the faces where the card is narrowest.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A stretch of the ladder: its ends, how far the player is, and a present that turns round to tell about itself.</summary>
public sealed class UI_RankItem : UIAssembly
{
    public const float Width = 300;

    readonly RewardCard common_RewardBtn, chest_RewardBtn;
    readonly UILabel leftRankLabel = Label("", Small), rightRankLabel = Label("", Small);
    readonly UIBadge currentPosGO = Badge("", 40);

    Action? rewardBtnCB;
    bool isChestReward;

    public UI_RankItem()
    {
        // Claim reads rewardBtnCB at each tap, so the cards can be built before InitInfo brings
        // the callback.
        common_RewardBtn = new(new Component_Plume_DrawnObjectIcon(130), Claim);
        chest_RewardBtn = new(Icon("1f381", 130), Claim);
        Whole = Sized(Column(Gap, common_RewardBtn, chest_RewardBtn, Over(progressSlider, .5f, .5f, currentPosGO), Wide(Row(0, Fill(leftRankLabel), rightRankLabel))), Width);
        ShowCurrent(null);
    }

    public UIProgress progressSlider { get; } = Progress(Green, Width - 20, 32);

    public int sliderStartScore { get; private set; }
    public int sliderEndScore { get; private set; }

    /// <summary>
    /// Follows isChestReward, so it is the common card until InitInfo says otherwise.
    /// </summary>
    RewardCard Shown => isChestReward ? chest_RewardBtn : common_RewardBtn;

    public void InitInfo(int startScore, int endScore, bool isChest, string prefabName, int count, string description, bool isCollected, Action claimed)
    {
        (sliderStartScore, sliderEndScore, rewardBtnCB, isChestReward) = (startScore, endScore, claimed, isChest);
        (leftRankLabel.Text, rightRankLabel.Text) = (startScore == 0 ? "0" : "", $"{endScore}");
        // By now isChestReward must be set, since SetReward picks the card by it.
        SetReward(prefabName, count, isCollected, description);
    }

    public void SetReward(string prefabName, int count, bool isCollected, string description)
    {
        (common_RewardBtn.SceneObject.Active, chest_RewardBtn.SceneObject.Active) = (!isChestReward, isChestReward);
        (common_RewardBtn.Picture as Component_Plume_DrawnObjectIcon)!.Show(prefabName);
        // Only the card in use gets count and text. The picture above goes to the common card
        // alone, as the chest keeps the icon from the constructor.
        Shown.Tell(count, description);
        RefreshReward(isCollected);
    }

    public void RefreshReward(bool isCollected) => Shown.IsCollected = isCollected;

    public void RotateUIToBack() => Shown.Turn(toBack: true);

    public void RotateUIToFront() => Shown.Turn(toBack: false);

    /// <summary>Marks where the player is, if it is here.</summary>
    public void ShowCurrent(int? score) => currentPosGO.Text = $"{score}";

    void Claim() => rewardBtnCB?.Invoke();

    /// <summary>Tells on its back what is in front.</summary>
    sealed class RewardCard : UIAssembly
    {
        const string Turning = "Turn";
        const float HalfATurn = .2f, Grown = 1.3f, Side = 220;

        readonly UILabel _count = Label("", Body), _description = Text("", Small);
        readonly Widget _check = UIPrize.TickMark(64);
        readonly Widget _front, _back;

        public RewardCard(Widget picture, Action claimed)
        {
            Picture = picture;
            _front = Face(Column(4, picture, Row(0, _count, _check)), claimed, toBack: true);
            _back = Face(_description, claimed, toBack: false);
            Whole = Over(_front, .5f, .5f, _back);
            _back.SceneObject.Active = false;
        }

        public Widget Picture { get; }

        public bool IsCollected
        {
            // The tick takes the place of the count, so one of the two is shown at a time.
            set => (_check.SceneObject.Active, _count.SceneObject.Active) = (value, !value);
        }

        public void Tell(int count, string description) => (_count.Text, _description.Text) = ($"x{count}", description);

        /// <summary>Narrows, and is wide again with the other side.</summary>
        public void Turn(bool toBack)
        {
            // Both halves of a turn run under this one name, so a new turn ends an unfinished one
            // instead of fighting with it over the scale.
            Tween.Stop(SceneObject, Turning);
            // Here share grows from 0 to 1, so the width shrinks from 1 to 0. Only then are the
            // faces swapped, and the second half takes its share as the width itself.
            Tween.Value(SceneObject, Turning, HalfATurn, share => Narrow(1 - share), Ease.InQuad).Done = () =>
            {
                // Over holds both faces; the front one keeps its place while the back lies over it.
                _back.SceneObject.Active = toBack;
                _front.Alpha = toBack ? 0 : 1;
                Tween.Value(SceneObject, Turning, HalfATurn, Narrow, Ease.OutQuad);
            };
        }

        void Narrow(float width)
        {
            // The card grows while it turns: width 1 gives a scale of 1 by 1, width .5 gives a
            // size of 1.15 and about .81 across, width 0 gives 1.3 in height and almost nothing
            // across.
            float size = float.Lerp(Grown, 1, width);
            // The sine makes it look like a turn rather than a squeeze; the floor of .001 keeps
            // the horizontal scale above zero.
            SceneObject.Scale = new(size * MathF.Max(.001f, MathF.Sin(width * MathF.PI / 2)), size);
        }

        Widget Face(Widget inner, Action claimed, bool toBack)
        {
            // Either face claims when tapped; the "?" in the corner turns the card, from each face
            // to the other.
            var face = new Surface(static (canvas, place) => canvas.Frame(place, 36, 8), new(16, 16, 16, 16), inner) { Width = Side, Height = Side, IsSolid = true, Tapped = claimed };
            return Over(face, .92f, .08f, Round(Blue, "?", () => Turn(toBack), 48));
        }
    }
}
