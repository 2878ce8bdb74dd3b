namespace Corvalis.Brambleton;

/// <summary>The question of the week.</summary>
sealed class QuizFeature() : Feature(order: 100)
{
    /// <summary>Preference: the player has visited somebody, and may know an answer.</summary>
    const string Visited = "FQAM_Visited";

    public static bool IsOpen => FunQAManager.remoteOpen && LocalDB.GetFlag(Visited);

    protected override IEnumerable<string> Memories => ["FQAM_"];

    protected internal override void OnDay(bool isNew) => FunQAManager.LoadData();

    protected internal override void OnVisit() => LocalDB.SetFlag(Visited, true);
}
