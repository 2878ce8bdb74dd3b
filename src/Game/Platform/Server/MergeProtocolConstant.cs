namespace Corvalis.Brambleton;

/// <summary>The numbers of what the game asks of the server. A reply has the next one.</summary>
public static class MergeProtocolConstant
{
    public const int CS_LOGIN = 10001, CS_HEART_BEAT = 10003, CS_SEND_WORLD_CHAT = 10005, CS_SAVE_PLAY_DATA = 10007, CS_SAVE_OBJECT_DEF_STATE = 10009,
        CS_SAVE_OWNED_MONSTER = 10011, CS_SAVE_LEVEL_HOME = 10013, CS_SAVE_LEVEL_STATS = 10015, CS_SAVE_TUTORIAL = 10017, CS_REQ_DATA = 10019,
        CS_CONNECT_GOOGLEID = 10021, CS_SAVE_CLOUD_ALL = 10023, CS_DOWNLOAD_CLOUD_ALL = 10025;
}

/// <summary>The numbers of what the server sends unasked.</summary>
public static class MergeModelConstant
{
    public const int MODEL_CHAT = 20001, MODEL_PLAYER_DATA = 20002, MODEL_OBJECT_DEFSTATE = 20003, MODEL_OWNEDMONSTERS = 20004, MODEL_LEVEL = 20005,
        MODEL_LEVEL_STATS = 20006, MODEL_TUTORIALS = 20007, MODEL_DOWNLOADALL = 20008;
}
