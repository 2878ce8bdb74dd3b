/*
 * Refreshes the events button, whose CheckStatus also sets the guide arrow.
 */
namespace Corvalis.Brambleton;

public sealed partial class UI_TutorDoAction
{
    public static void DemonIsland_PullBtn_TipArrow() => CommonUISystem.Instance.mainPanel.EventPullDataBtn.CheckStatus();
}
