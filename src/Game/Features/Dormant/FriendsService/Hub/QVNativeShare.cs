namespace Corvalis.Brambleton;

/// <summary>Hands words over to other programs: here they can be pasted wherever the player likes.</summary>
public static class QVNativeShare
{
    public static void Share(string text)
    {
        VantorSdk.CopyText(text);
        Toast.ShowTip(Terms.Find("UI/Copied"));
    }
}
