namespace Corvalis.Brambleton;

/// <summary>All lessons by their names, which are those of <see cref="TutorStep"/>. Each stands in a file of its own.</summary>
public sealed class UI_TutorData : Dictionary<string, UI_TutorAtomData>
{
    public static UI_TutorData? GetData()
    {
        var data = DataAsset.Load<UI_TutorData>();
        foreach (var (name, lesson) in data ?? []) lesson.Name = name;
        return data;
    }

    public bool IsDataNameExist(string name) => ContainsKey(name);

    public UI_TutorAtomData? GetTutorAtomData(string name) => this.GetValueOrDefault(name);
}
