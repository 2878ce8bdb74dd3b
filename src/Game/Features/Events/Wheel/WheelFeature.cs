/*
 * Gives the next event or festival a new wheel when one ends, with isFestival choosing whose.
 */
namespace Corvalis.Brambleton;

/// <summary>The wheel of an event.</summary>
sealed class WheelFeature() : Feature(order: 210)
{
    protected internal override void OnEventOver(bool isFestival)
    {
        if (isFestival) UIPanel_Halloween_LuckyWheel.ResetFestivalWheelData();
        else UIPanel_Halloween_LuckyWheel.ResetWheelData();
    }
}
