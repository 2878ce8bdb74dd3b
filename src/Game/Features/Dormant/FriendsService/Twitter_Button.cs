/*
 * Adds a button to the main panel whose press opens a dialog with two choices. UIPanel_MainPanel
 * creates the button along with itself, and the dialog's terms are looked up anew at each press.
 */
namespace Corvalis.Brambleton;

/// <summary>Would ask the player to follow the game elsewhere. It stays hidden.</summary>
public sealed class Twitter_Button : HudFeature
{
    public Twitter_Button() : base(HudGroup.Tallies, order: 930) => Whole = new UIHudButton("1f426", "", Event_Pressed);

    public static void Event_Pressed()
    {
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button(
            "Twitter", Terms.Find("Script/Twitter_Dialog_Body"), Terms.Find("Script/Twitter_Dialog_Button"), Terms.Find("Script/Button_NoThanks"),
            null, null, null, closeWithExternalTap: true, obscureScreen: true));
    }
}

public sealed partial class UIPanel_MainPanel
{
    public Twitter_Button TwitterButton { get; } = new();
}
