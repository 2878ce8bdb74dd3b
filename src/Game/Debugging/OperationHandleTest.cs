using System.Text.Json;

namespace Corvalis.Brambleton;

/// <summary>A knock that fills the purse: five quick taps, then six, seven and eight. A row counts when the next one begins.
/// Only a program for developers listens, and only once the console has asked it to.</summary>
public sealed class OperationHandleTest : Component
{
    const float OPERATION_INTERVAL = .25f;
    const int FirstRow = 5, Rows = 3, LastRow = 8;
    const int Gift = 8888;
    const string FIRESTORE_TRIGGER_KEY = "TriggerTest", TRIGGER_KEY = "TriggerTimes";

    static OperationHandleTest? _instance;

    int continuousTimes;
    double lastOperationTime;

    /// <summary>How many rows were right so far.</summary>
    int _known;

    public static void Toggle()
    {
        if (_instance) _instance.SceneObject.Destroy();
        else if (DEBUG.IsDevelopmentBuild) _instance = new SceneObject("OperationHandle") { Keep = true }.Add<OperationHandleTest>();
    }

    protected override void OnUpdate()
    {
        if (!Input.WasPressed) return;
        if (Clock.RealTime - lastOperationTime >= OPERATION_INTERVAL)
        {
            if (continuousTimes > 1) OperationTrigger(continuousTimes);
            continuousTimes = 0;
        }
        continuousTimes++;
        lastOperationTime = Clock.RealTime;
    }

    void OperationTrigger(int taps)
    {
        if (_known == Rows)
        {
            _known = 0;
            if (taps == LastRow) OpenDoor();
            return;
        }
        _known = taps == FirstRow + _known ? _known + 1 : 0;
        if (_known > 0) EngineLog.Notice($"step {_known}");
    }

    static void OpenDoor()
    {
        int times = Prefs.GetInt(TRIGGER_KEY) + 1;
        Prefs.SetInt(TRIGGER_KEY, times);
        VantorSdk.SetFirestore(FIRESTORE_TRIGGER_KEY, JsonSerializer.Serialize(new Dictionary<string, string> { ["now_date"] = $"{Clock.LocalDate:s}", [TRIGGER_KEY] = $"{times}" }));
        Currencies.UpdateCurrencyCap(CurrencyID.Emblems, Gift, decreaseCurrencyIfCapSinksBelowIt: true);
        Currencies.Credit(CurrencyID.Emblems, Gift);
        Currencies.Credit(CurrencyID.Premium, Gift);
    }
}
