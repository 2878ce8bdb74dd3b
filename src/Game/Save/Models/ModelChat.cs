using Merge.Proto.CommonChatProto;

namespace Corvalis.Brambleton;

/// <summary>What somebody has said to everybody. It stands in the log: there is no window for it.</summary>
public static class ModelChat
{
    public static void Load() => ResponseManager.RegisterMode<CommonChat>(MergeModelConstant.MODEL_CHAT, static said =>
        EngineLog.Notice($"[{Clock.LocalDate}]{said.FromName}:{said.Content}"));
}
