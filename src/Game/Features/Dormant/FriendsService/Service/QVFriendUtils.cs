namespace Corvalis.Brambleton;

/// <summary>Small steps that the screens of the friends' service share.</summary>
public static class QVFriendUtils
{
    /// <summary>The creature that brings friends together: the first gift of all, and the thanks for invitations.</summary>
    public const string FriendCreature = "Elf_Friend_0";

    /// <summary>Whether somebody could answer at all.</summary>
    public static bool IsConnectionActive() => GameBackendServiceUtils.IsAvailable && VantorSdk.IsNetworkConnected();

    /// <summary>Drops gifts into the camp, as one parcel.</summary>
    /// <returns>Null if there is nothing among them that still exists.</returns>
    public static DrawnObject? DropGiftsInCamp(IEnumerable<string> gifts)
    {
        List<SaveData_DrawnObject> records = [];
        foreach (string gift in gifts)
            if (MatchObjectDefinition.GetDefinition(gift) is not { } kind) EngineLog.Error($"Tried to collect friend gift but definition does not exist: {gift}");
            else if (DrawnObject.Create_SaveData(kind) is { } record) records.Add(record);
        var parcel = records.Count == 0 ? null : Level.CreateLevelLootOrb(records);
        if (!parcel) return null;
        parcel.SetLabel("Dialogs/Friend_Gift_Orb_Label");
        Level.DropLevelLootOrb(parcel);
        return parcel;
    }

    public static Action GetDefaultBlockAction(QVUserModel user) => () =>
    {
        if (user is QVUserModel.Friend friend) friend.IsBlocked = true;
        QVServices.GetFriendService()?.BlockPlayer(user, static () => { }, ShowGenericError);
    };

    /// <summary>Whether the player may block or report somebody. The game's own people stay.</summary>
    public static bool ShowBlockOrReportUser(QVUserModel? user) =>
        BrambletonAppConfig.FRIEND_REPORTING_ENABLED && user is QVUserModel.Friend { IsBlocked: false, ProfileType: not QVUserModel.Friend.Npc };

    public static void ShowGenericError() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        "", Terms.Find(IsConnectionActive() ? "Script/Friend_Generic_Error" : "Dialogs/Friends_Connection_Error"), Terms.Find("Script/Button_Okay"), obscureScreen: true));
}
