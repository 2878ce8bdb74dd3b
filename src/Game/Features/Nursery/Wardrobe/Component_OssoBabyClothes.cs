namespace Corvalis.Brambleton;

/// <summary>What the little one wears. All that it could have on hangs on it, and is seen or not.</summary>
public sealed class Component_OssoBabyClothes : Component
{
    Dictionary<string, Renderer>? _parts;

    Dictionary<string, Renderer> clothesParts => _parts ??= SceneObject.GetAll<Renderer>(inactive: true)
        .Where(static it => Array.Exists(BabyClothesPainter.Parts, part => part.Name == it.SceneObject.Name)).ToDictionary(static it => it.SceneObject.Name);

    public void TakeOffAllClothes()
    {
        foreach (var part in clothesParts.Values) part.IsOn = false;
    }

    /// <summary>Takes everything off and puts on what the player has chosen; or a friend, in his garden.</summary>
    public void ShowLocalClothes()
    {
        TakeOffAllClothes();
        foreach (var piece in ClothesChangeManager.Worn)
            foreach (string part in piece.ClothesParts)
                if (clothesParts.TryGetValue(part, out var look)) look.IsOn = true;
    }
}
