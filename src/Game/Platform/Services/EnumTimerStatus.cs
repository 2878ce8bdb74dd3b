/*
 * Names the states a timer's listener is told; STOPPED is zero and therefore the default.
 */
namespace Corvalis.Brambleton;

public enum EnumTimerStatus { STOPPED, STARTED, PAUSED, EXPIRED }
