using Corvalis.Module.Core;

namespace Corvalis.Brambleton;

[NotBuilt]
public sealed class QVNakamaFriendService : ISocialModuleFriendService, IService;
