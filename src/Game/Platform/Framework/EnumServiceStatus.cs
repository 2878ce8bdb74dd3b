/*
 * Marks how far ServiceLocator has brought a service through boot and destruction.
 */
namespace Corvalis.Module.Core;

public enum EnumServiceStatus { NOT_STARTED, AWAKING, AWAKE, STARTING, STARTED, DESTROYING, DESTROYED }
