using System.Text.Json.Serialization;

namespace Corvalis.Brambleton;

/// <summary>A lesson: steps that are taken in turn.</summary>
public sealed class UI_TutorAtomData
{
    [JsonIgnore]
    public string Name { get; set; } = "";

    /// <summary>A note for its author.</summary>
    public string Description { get; set; } = "";

    /// <summary>Whether open panels stay when it begins.</summary>
    public bool allowUIwhenTutor;

    /// <summary>How calm it has to be. What can wait comes as a <see cref="Moment.Word"/>, and as <see cref="Moment.News"/> if it opens something new around the board.</summary>
    public Moment comesAs;

    /// <summary>Whether it opens a list of prizes. They are much alike, so each has a day of its own.</summary>
    public bool hasPrizes;

    /// <summary>The moments at which it may begin: "home", "woken Magic_Coin_1_Root", "fog A0". <see cref="Feature.LessonMoments"/> has them all.</summary>
    public string[] begins = [];

    /// <summary>What has to hold then; until it does, the lesson waits. <see cref="LessonTerms"/> has the words.</summary>
    public string[] when = [];

    /// <summary>Of several that begin at the same moment, the lowest comes first.</summary>
    public int turn;

    /// <summary>What it is about, and how many of them have to lie on the board, or where: "PlainGrass 3", "PlainGrass 4,5 4,6; Green_Tree_1 5,5". If they don't, it counts as learnt.</summary>
    public string needs = "";

    /// <summary>What shows that the player has got farther without it, in the words of <see cref="when"/>. When he next comes home or to the island, it counts as learnt.</summary>
    public string[] behind = [];

    /// <summary>Steps that bring something to stay. They are taken when it is learnt, whether he has seen it or not.</summary>
    public List<UI_TutorAtomBaseData> gives = [];

    [JsonPropertyName("steps")]
    public List<UI_TutorAtomBaseData> dataList_ = [];

    [JsonIgnore]
    public bool CanWait => comesAs is Moment.Word or Moment.News;

    /// <summary>Whether the view isn't the player's in one of its steps.</summary>
    [JsonIgnore]
    public bool HoldsView => dataList_.Exists(static step => step.HoldsView);

    /// <summary>Whether it is nothing but words: it asks for no touch, and looks for nothing that he could move meanwhile.</summary>
    [JsonIgnore]
    public bool OnlyTells => dataList_.Exists(static step => step is UI_TutorShowTips) && !dataList_.Exists(static step => step is UI_TutorShowWorldMask or UI_TutorCodeWait or UI_TutorTouchUIObjet);

    public int GetDataCount() => dataList_.Count;

    public UI_TutorAtomBaseData? GetDataByIndex(int index) => dataList_.ElementAtOrDefault(index);
}
