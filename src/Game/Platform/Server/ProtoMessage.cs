using Google.Protobuf;

namespace Corvalis.Brambleton;

/// <summary>An answer of the game server.</summary>
/// <param name="Body">Null if it says no more than how it went.</param>
public sealed record ProtoMessage(ProtoMessageHead Head, IMessage? Body);

/// <param name="ProtocolId">The number of the request, and one more.</param>
/// <param name="Feedback">1000 if it has worked.</param>
public readonly record struct ProtoMessageHead(int ProtocolId, int Feedback);
