using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>All that is in a pack: its dew in the light, the things beside it.</summary>
public sealed class UIPackContents : UIAssembly
{
    const float SizeOfThing = 150;

    readonly UIPrize[] _things = [new(SizeOfThing), new(SizeOfThing), new(SizeOfThing), new(SizeOfThing)];
    readonly UISticker _sticker = new("", Red, 170);
    readonly UIBadge _new = Badge("", 52);
    readonly Widget _left, _right;
    readonly UILabel _dewAlone = Text("", Small, Soft);

    public UIPackContents() => Whole = Column(Near,
        Row(Far,
            _left = Column(Gap, Beside(), _things[0], _things[2]),
            Over(Over(Over(new UISun(330), .5f, .5f, Dew), .92f, .2f, _sticker), .14f, .14f, _new),
            _right = Column(Gap, Beside(), _things[1], _things[3])),
        _dewAlone);

    /// <summary>From here dew flies into the purse.</summary>
    public UIPrize Dew { get; } = new(230);

    /// <param name="sticker">How good it is: "900%". At most one word.</param>
    /// <param name="billingId">Its number in the store, if its dew may be compared with what jars cost there.</param>
    /// <param name="isNew">The player hasn't seen it yet.</param>
    public void Show(IReadOnlyList<RewardItemSystem.RewardID> rewards, string sticker = "", int billingId = 0, bool isNew = false)
    {
        _new.Text = isNew ? Terms.Find("UI/Offer/New") : "";
        int first = Math.Max(0, rewards.ToList().FindIndex(static reward => reward.type == nameof(GoodsType.Premium)));
        Dew.SceneObject.Active = rewards.Count > 0;
        if (rewards.Count > 0) Dew.Show(rewards[first]);
        var others = rewards.Where((_, i) => i != first).ToArray();
        for (int i = 0; i < _things.Length; i++)
        {
            _things[i].SceneObject.Active = i < others.Length;
            if (i < others.Length) _things[i].Show(others[i]);
        }
        _left.SceneObject.Active = _right.SceneObject.Active = others.Length > 0;
        string alone = billingId > 0 ? Offer.DewAlone(billingId, rewards.Where(static reward => reward.type == nameof(GoodsType.Premium)).Sum(static reward => reward.count)) : "";
        _dewAlone.SceneObject.Active = alone != "";
        _dewAlone.Text = Terms.Say("UI/Offer/DewAlone", alone);
        _sticker.Words.Text = sticker;
        _sticker.SceneObject.Active = sticker != "";
    }

    /// <summary>Keeps both sides equally wide, so that the light stays in the middle.</summary>
    static Drawing Beside() => new(SizeOfThing, 0, static (_, _) => { });
}

/// <summary>One of three bramblings that like to be in the picture; never the same twice in a row.</summary>
public sealed class UIGuest : UIAssembly
{
    const float Sway = 4, Speed = 2.4f;

    static int s_last;

    readonly Component_Plume_DrawnObjectIcon _guest = new(230);

    public UIGuest() => Whole = _guest;

    public void Come()
    {
        string[] guests = ["Dragon_Crimson_2_Root", "Dragon_Green_2_Root", "Dragon_Rock_2_Root"];
        s_last = (s_last + Globals.RandomInt(1, 2)) % guests.Length;
        _guest.Show(guests[s_last]);
    }

    protected override void OnUpdate() => _guest.SceneObject.Rotation = Sway * MathF.Sin((float)Clock.RealTime * Speed);
}
