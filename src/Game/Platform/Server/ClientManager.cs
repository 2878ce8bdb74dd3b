/*
 * Keeps the component through which requests reach the game server. Init opens a line only if the
 * remote number is exactly 1000, and Connect then gives the component a scene object. Until that
 * line is open, IsConnecting is false and CmdBase.Send gives up before it calls SendMessage.
 */
using Google.Protobuf;

namespace Corvalis.Brambleton;

/// <summary>The line to the game server. There is none unless the publisher opens it from afar.</summary>
public static class ClientManager
{
    const int IsWanted = 1000;

    static MergeClient? mergeClient;

    public static bool IsConnecting => mergeClient && mergeClient!.IsOpen;

    public static void Init()
    {
        if (VantorSdk.GetRemoteConfigInt("OpenMergeClient") != IsWanted) return;
        string address = VantorSdk.GetRemoteConfigString("MergeClientWWW") is { Length: > 0 } given ? given : PublisherSettings.GameServer;
        try
        {
            // WebSocketLine checks the address in its constructor, before Connect runs, so a bad
            // one makes no component.
            if (address != "") Connect(new WebSocketLine(address));
        }
        catch (Exception mistake) when (mistake is UriFormatException or ArgumentException)
        {
            EngineLog.Notice("The game server has no address that can be spoken to.");
        }
    }

    public static void Connect(IServerSocket socket) =>
        (mergeClient = new SceneObject(nameof(MergeClient)) { Keep = true }.Add<MergeClient>()).Open(socket);

    public static void SendMessage(int protocolId, IMessage message)
    {
        if (mergeClient) mergeClient!.SendMessage(protocolId, message);
    }
}
