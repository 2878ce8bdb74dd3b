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

    [JsonPropertyName("steps")]
    public List<UI_TutorAtomBaseData> dataList_ = [];

    public int GetDataCount() => dataList_.Count;

    public UI_TutorAtomBaseData? GetDataByIndex(int index) => dataList_.ElementAtOrDefault(index);
}
