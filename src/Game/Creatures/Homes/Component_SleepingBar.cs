namespace Corvalis.Brambleton;

/// <summary>Offers a film in exchange for an early morning.</summary>
public sealed partial class Component_SleepingBar : Component
{
    public Component_MonsterHome? showingForHome;

    public void ShowRewardBtn(Component_MonsterHome home) => showingForHome = home;
}
