/*
 * Shows a banner and a long tip in either order and checks for 120 frames that the tip's upper
 * edge stays at or below the ribbon's lower edge, with Y growing downwards.
 */
namespace Corvalis.Brambleton.Tests;

public class RibbonTests
{
    /// <summary>Whichever of them comes first.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(40)]
    public void ANoticeStandsBelowGreatNews(int framesBefore)
    {
        using var game = new HeadlessGame("...");
        // With 40 frames the notice already stands when the banner comes; with 0 it follows within
        // the same frame.
        if (framesBefore > 0) ShowNotice();
        game.Step(framesBefore);
        InLevel_UIEventHandler.ShowBanner("Everybody's up!");
        if (framesBefore == 0) ShowNotice();
        game.Step(15);
        for (int frame = 0; frame < 120; frame++, game.Step())
        {
            var ribbon = CommonUISystem.Instance.mainPanel.HeadlineGeneric_Label.Around!;
            var notice = UIManager.GetUIParent(UILayer.MostTop).GetAll<Surface>().Single();
            Assert.True(notice.PlaceOnScreen.Y - notice.Size.Y / 2 >= ribbon.PlaceOnScreen.Y + ribbon.Size.Y / 2);
        }

        static void ShowNotice() => Toast.ShowTip(string.Concat(Enumerable.Repeat("Two lines ", 12)));
    }
}
