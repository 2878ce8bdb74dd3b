/*
 * Offers the daily task panel as a sample called Tasks.
 */
namespace Corvalis.Brambleton;

sealed class TodayGallery : FeatureGallery
{
    protected override IEnumerable<(string Name, Action Open)> Samples => [("Tasks", static () => UIManager.Show(UIPanel_DailyTask.Path))];
}
