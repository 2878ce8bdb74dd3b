/*
 * Offers a gallery sample that opens the friends' panel on its Quiz tab.
 */
namespace Corvalis.Brambleton;

sealed class FriendsGallery : FeatureGallery
{
    protected override IEnumerable<(string Name, Action Open)> Samples => [Panel<UIPanel_Friend>("Quiz", Doors.Friends, static panel => panel.OnTabClicked(UIPanel_Friend.Quiz))];
}
