/*
 * Declares the service for bundles, with nothing in it beyond its two interfaces.
 */
using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

[NotBuilt]
public sealed class BundleService : IBundleService, IService;
