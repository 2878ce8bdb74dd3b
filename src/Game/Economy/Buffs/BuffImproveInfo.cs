namespace Corvalis.Brambleton;

/// <summary>A buff that works, and until when.</summary>
public sealed class BuffImproveInfo
{
    public const string BUFF_SOURCE_BATTLEPASS = "battlePass";

    readonly SaveData_BuffImprove _saved;

    /// <param name="value">Hundredths, where the kind counts in them.</param>
    /// <param name="increase">Whether it only raises those that work already.</param>
    public BuffImproveInfo(
        BuffImproveID id, float value, BuffTimeTypeID timeType, int secondsFromNow = 0, int number = 0, bool increase = false,
        string source = BUFF_SOURCE_BATTLEPASS)
    {
        IsIncreate = increase;
        _saved = new()
        {
            buffId = id,
            buffValue = BuffData.GetBuffDataByID(id) is { percentage: true } ? value / 100 : value,
            buffType = timeType,
            startTime = TimeStamp.Current.GetSaveDataObject(),
            endTime = new TimeStamp(secondsFromNow).GetSaveDataObject(),
            numberOfTimes = number,
            sourceName = source,
        };
    }

    public BuffImproveInfo(SaveData_BuffImprove saved) => _saved = saved;

    public BuffImproveID m_buffID => _saved.buffId;

    public float m_buffValue
    {
        get => _saved.buffValue;
        set => _saved.buffValue = value;
    }

    public string m_sourceName => _saved.sourceName ?? "";

    public bool IsIncreate { get; }

    /// <summary>A total never gets as far as this.</summary>
    public float MaxValue => m_buffID is BuffImproveID.Dragon_Build_Speed or BuffImproveID.Dragon_Move_Speed or BuffImproveID.Dragon_Collection_Speed ? 5 : 10;

    /// <summary>Sleep gets shorter by one buff at most.</summary>
    public bool IsSingleBuff => m_buffID == BuffImproveID.Dragon_Reduce_Sleep_Time;

    /// <summary>Whether it still works.</summary>
    public bool IsInValid => CheckTimeTypeAndOver();

    public bool CheckTimeTypeAndOver() => _saved.buffType switch
    {
        BuffTimeTypeID.TimeEnd => _saved.endTime is { } end && new TimeStamp(end).Going,
        BuffTimeTypeID.NumberOfTimes => _saved.numberOfTimes > 0,
        _ => true,
    };

    public SaveData_BuffImprove GetSaveDataObject() => _saved;

    public override string ToString() => $"{m_buffID} {m_buffValue}";
}
