namespace Corvalis.Brambleton;

/// <summary>The question of the week.</summary>
sealed class QuizFeature() : Feature(order: 100)
{
    protected override IEnumerable<string> Memories => ["FQAM_"];

    protected internal override void OnDay(bool isNew) => FunQAManager.LoadData();
}
