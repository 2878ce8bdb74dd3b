namespace Corvalis.Brambleton;

/// <summary>A question of the quiz. Its first answer is the right one.</summary>
[Sheet("FriendQuiz")]
public sealed class FunQAData
{
    public static readonly SheetColumns<FunQAData> Columns = new()
    {
        { "SaveID", d => ref d.SaveID },
        { "KeyQ1", d => ref d.QuestionKey },
        { "KeyA1", d => ref d.AnswerKey1 },
        { "KeyA2", d => ref d.AnswerKey2 },
        { "KeyA3", d => ref d.AnswerKey3 },
        { "KeyA4", d => ref d.AnswerKey4 },
        { "Type", (d, cell) => d._type = cell.String },
    };

    string _type = "";

    public string SaveID = "";
    public string QuestionKey = "";
    public string AnswerKey1 = "";
    public string AnswerKey2 = "";
    public string AnswerKey3 = "";
    public string AnswerKey4 = "";

    public FunQAType Type { get; private set; } = FunQAType.None;

    /// <summary>After a bar, the key may name a text of which the question speaks: "Quiz/WhoSays|Obj/Desc/Bramble_4".</summary>
    public string Question => QuestionKey.Split('|') is [var words, var about] ? Terms.Say(words, Terms.Find(about)) : Terms.Find(QuestionKey);

    public IReadOnlyList<string> Answers => [.. new[] { AnswerKey1, AnswerKey2, AnswerKey3, AnswerKey4 }.Where(static answer => answer != "")];

    public int AlternativesCount => Answers.Count;

    /// <summary>Without a type that is known, whoever has answers lets one choose.</summary>
    public void ReadType()
    {
        if (_type is nameof(FunQAType.Single) or nameof(FunQAType.Custom))
        {
            Type = Enum.Parse<FunQAType>(_type);
            return;
        }
        string mistake = _type == "" ? "FunQAData No Type Value > SaveID:" : "FunQAData Type Value Parse failed > SaveID:";
        Type = AlternativesCount == 0 ? FunQAType.None : FunQAType.Single;
        EngineLog.Error(mistake + SaveID + (Type == FunQAType.Single ? " , Set it to Single" : ""));
    }
}

public enum FunQAType
{
    None = -1,

    /// <summary>One of the answers is chosen.</summary>
    Single,

    /// <summary>The player writes his own.</summary>
    Custom,
}
