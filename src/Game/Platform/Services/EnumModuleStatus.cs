/*
 * Names the stages of a back-end module; NOT_STARTED is zero, so a new module begins there.
 */
namespace Corvalis.Brambleton;

public enum EnumModuleStatus { NOT_STARTED, AWAKE, STARTED, DESTROYED }
