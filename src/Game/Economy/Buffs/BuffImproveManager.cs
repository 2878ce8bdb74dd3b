namespace Corvalis.Brambleton;

/// <summary>Knows which buffs work just now. Their totals are asked for in every frame, so they are kept.</summary>
public static class BuffImproveManager
{
    const float AUTO_SAVE_INTERVAL = 360;

    static List<BuffImproveInfo> m_BuffList = [];
    static Dictionary<BuffImproveID, float> m_sceneBuff = [];
    static float autoSaveElapsed;
    static bool isSceneBuffUpdate;

    /// <summary>How much better something is: 0.5 is half as good again.</summary>
    public static float GetCurrentValue(BuffImproveID buff) => m_sceneBuff.GetValueOrDefault(buff);

    public static void AddBuff(BuffImproveInfo info)
    {
        if (info.IsIncreate) AddToBuffValue(info);
        else AddBuffList(info);
    }

    /// <summary>Raises those of its kind that work already.</summary>
    public static bool AddToBuffValue(BuffImproveInfo info)
    {
        if (!info.IsInValid) return false;
        foreach (var running in m_BuffList)
            if (running.m_buffID == info.m_buffID && running.IsInValid) running.m_buffValue = MathF.Max(running.m_buffValue, info.m_buffValue);
        return isSceneBuffUpdate = true;
    }

    /// <returns>Whether it works from now on.</returns>
    public static bool AddBuffList(BuffImproveInfo info)
    {
        if (!info.IsInValid) return false;
        if (info.IsSingleBuff)
        {
            if (info.m_buffValue < GetCurrentValue(info.m_buffID)) return false;
            RemoveBuff(info.m_buffID);
        }
        m_BuffList.Add(info);
        return isSceneBuffUpdate = true;
    }

    public static void RemoveBuff(BuffImproveID buffID) => Remove(buff => buff.m_buffID == buffID);

    /// <summary>The monthly pass is over, and so is what it made better.</summary>
    public static void ClearAllBattlePassBuff()
    {
        Remove(static buff => buff.m_sourceName == BuffImproveInfo.BUFF_SOURCE_BATTLEPASS);
        CalculateSceneBuff();
        SaveBuffData();
    }

    public static void FoeceClearAllBattlePassBuff()
    {
        Remove(static _ => true);
        SaveBuffData();
    }

    /// <summary>Buffs whose time is over end, some minutes later at the latest.</summary>
    public static void UpdateSceneBuffTimeOut()
    {
        autoSaveElapsed += Clock.FrameTime;
        if (autoSaveElapsed > AUTO_SAVE_INTERVAL)
        {
            autoSaveElapsed = 0;
            if (m_BuffList.Exists(static buff => !buff.IsInValid)) Remove(static _ => false);
        }
        if (!isSceneBuffUpdate) return;
        CalculateSceneBuff();
        SaveBuffData();
    }

    public static void CalculateSceneBuff()
    {
        m_sceneBuff.Clear();
        foreach (var buff in m_BuffList) AddSceneBuff(buff);
        isSceneBuffUpdate = false;
    }

    public static void SaveBuffData()
    {
        QVSaveLoad.SavePlayerData();
        autoSaveElapsed = 0;
    }

    public static SaveData_BuffImproveManager GetSaveDataObject() =>
        new() { m_buffList = [.. m_BuffList.Where(static buff => buff.IsInValid).Select(static buff => buff.GetSaveDataObject())] };

    public static void InitFromSaveData(SaveData_BuffImproveManager data)
    {
        m_BuffList = [.. (data.m_buffList ?? []).Select(static saved => new BuffImproveInfo(saved)).Where(static buff => buff.IsInValid)];
        CalculateSceneBuff();
    }

    static void AddSceneBuff(BuffImproveInfo info)
    {
        float sum = GetCurrentValue(info.m_buffID) + info.m_buffValue;
        if (sum < info.MaxValue) m_sceneBuff[info.m_buffID] = sum;
        else EngineLog.Error($"buff value is Large!info={info}");
    }

    /// <summary>Those that are over go, too.</summary>
    static void Remove(Predicate<BuffImproveInfo> isMeant)
    {
        if (m_BuffList.RemoveAll(buff => !buff.IsInValid || isMeant(buff)) > 0) isSceneBuffUpdate = true;
    }
}
