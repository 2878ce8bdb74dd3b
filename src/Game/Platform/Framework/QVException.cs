/*
 * Builds its whole message on construction: the number of the error, the template from Describe
 * with the detail filled in, and the full name of the source type. ServiceLocator throws it for a
 * missing dependency, QVApp for an empty app id or for values read before Init.
 */
using static Corvalis.Module.Core.QVCoreErrors;

namespace Corvalis.Module.Core;

/// <summary>A service can't start, or isn't there.</summary>
public sealed class QVException(QVCoreErrors error, Type source, string detail)
    : Exception($"[{(int)error}] {string.Format(Describe(error), detail)} [source:{source.FullName}]")
{
    public int ErrorCode => (int)error;

    /// <summary>
    /// Static because the base constructor's argument calls it, before there is an instance to use.
    /// A template without {0} would silently lose the detail.
    /// </summary>
    static string Describe(QVCoreErrors error) => error switch
    {
        SERVICE_PARAMTERS_ARE_NOT_SET_IN_CONTEXT__ERROR_CODE => "Context parameters are not configured properly for service \"{0}\".",
        SERVICE_NOT_INITIALIZED_OR_NOT_FOUND => "Somebody is trying to access \"{0}\" but service key not found or service is not ready yet.",
        SERVICE_DEPENDENCY_NOT_INITIALIZED_OR_NOT_FOUND => "Service has dependency to \"{0}\" but cannot dependent service is null or not initialized.",
        SDK_NOT_CONFIGURED_PROPERLY_TO_RUN => "Service SDK \"{0}\" is not properly configured. Breaking the service initialization.",
        SDK_SUB_CONTEXT_CANNOT_BE_VALIDATED => "Service SDK sub context cannot be validated. Details: {0}",
        PARAMETERS_CANNOT_BE_VALIDATED => "Cannot validate parameters passed. Details: {0}",
        SERVICE_ADAPTER_IS_NOT_READY => "Service communication adapter is not ready yet for service \"{0}\"",
        _ => "An exception occured! Details: {0}",
    };
}
