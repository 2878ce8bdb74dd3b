namespace Corvalis.Brambleton;

/// <summary>The colour and size of a button that a caller asks for. Stored by number.</summary>
public enum UIBtnType
{
    Green, Green_Big, Green_Small,
    Blue, Blue_Big, Blue_Small,
    Red, Red_Big,
    Grey, Grey_Big, Grey_Small,
    Gold, Gold_Big, Gold_Small,
    Yellow,
}
