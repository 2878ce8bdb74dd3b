namespace Corvalis.Brambleton;

/// <summary>The question of the week.</summary>
sealed class QuizFeature() : Feature(order: 100)
{
    protected internal override void OnDay(bool isNew) => FunQAManager.LoadData();
}
