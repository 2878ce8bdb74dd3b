using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>A place in a pack for something that the player chooses.</summary>
public sealed class UI_BoosterPack_Item : UIAssembly
{
    const float SlotSize = 112;

    readonly UICommonIconItem CommonIconItem = new(SlotSize);
    readonly UIButton AddBtn;

    public UI_BoosterPack_Item(Action chosen)
    {
        AddBtn = Round(Green, Sign.Plus, chosen, 56);
        Whole = Over(CommonIconItem, .5f, .5f, AddBtn);
    }

    /// <param name="prefabName">Empty until something is chosen.</param>
    public void Show(string prefabName, int count)
    {
        if (prefabName != "") CommonIconItem.InitIcon(prefabName, count);
        AddBtn.SceneObject.Active = prefabName == "";
    }
}
