/*
 * Shows how far the player's invitations have brought him towards the next creature, and claims it
 * for him once it is due. UpdateUI reads the counts from the service, draws them and then tries to
 * claim; a successful claim awards the creature and calls UpdateUI again. Apart from that, a
 * routine renews the line about the waiting time every second while the plate is enabled.
 */
using static Corvalis.Brambleton.Engine.Kit;
using static Corvalis.Brambleton.Engine.Tokens;

namespace Corvalis.Brambleton;

/// <summary>Four invitations bring a creature, nine times.</summary>
public sealed class Component_Plume_SocialDragonProgress : UIAssembly
{
    const int SocialDragonClaimLimit = 9;
    /// <summary>
    /// One invitation fills a quarter of the bar, so three give .75. It has to agree with the
    /// number the service asks for, which is 4 in QVSocialFriendsService.
    /// </summary>
    const float ShareOfInvitation = .25f;

    readonly Component_Plume_DrawnObjectIcon RewardIcon = new(84);
    readonly UILabel ProgressLabel = Label("", Small, Soft), DragonsLeft = Label("", Small, Soft);
    readonly UIProgress ProgressFill = Progress(Green, 320, 36);

    public Component_Plume_SocialDragonProgress()
    {
        var plate = Plate(Row(Gap, RewardIcon, Column(4, ProgressFill, Row(Gap, DragonsLeft, ProgressLabel))));
        plate.Tapped = OnSocialDragonClicked;
        Whole = plate;
        RewardIcon.SceneObject.Active = false;
    }

    /// <summary>How many the player has had.</summary>
    public static int socialDragonClaimed => Service?.GetMyUserModel()?.RewardsClaimed ?? 0;

    static ISocialModuleFriendService? Service => QVServices.GetFriendService();

    static MatchObjectDefinition? Reward => MatchObjectDefinition.GetDefinition(QVFriendUtils.FriendCreature);

    public void UpdateUI()
    {
        int claimed = socialDragonClaimed;
        // With nine claimed the whole plate disappears, and nothing below is drawn or claimed.
        SceneObject.Active = claimed < SocialDragonClaimLimit;
        if (!SceneObject.Active) return;
        RewardIcon.SceneObject.Active = RewardIcon.Show(QVFriendUtils.FriendCreature, anchorToBottomOfBounds: false);
        ProgressFill.Value = (Service?.GetMyUserModel()?.InvitesSent ?? 0) * ShareOfInvitation;
        DragonsLeft.Text = Terms.Say("Script/Smart_Timed_Shop_Quantity_Left", SocialDragonClaimLimit - claimed);
        // Comes last, because a claim may answer at once and draw everything anew with the new
        // counts.
        TryClaimDragon();
    }

    public void OnSocialDragonClicked()
    {
        Sounds.Play(static it => it.SFX_Friend_SocialDragonProgress);
        Tell(Terms.Find("Dialogs/Friend_Social_Dragon_Desc"));
    }

    protected override void OnEnabled() => StartRoutine(CountDown());

    static void Tell(string words) => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        Terms.Find("Script/Friend_Social_Dragon_Title"), words, Terms.Find("Script/Button_Okay"), obscureScreen: true, Reward, showSpinningRaysForFocalObject: true, null));

    IEnumerator<Wait?> CountDown()
    {
        while (true)
        {
            // Comparing with true makes a missing service count as no waiting time, so the general
            // text appears.
            ProgressLabel.Text = Service?.IsSocialInviteInCooldown() == true ? Service.GetFormattedInviteCooldown() : Terms.Find("Dialogs/Friend_Social_Dragon_Desc_Short_Daily");
            yield return Wait.Seconds(1);
        }
    }

    void TryClaimDragon()
    {
        // Checks the limit again for itself and asks the service whether enough invitations are
        // there, so calling it too often does no more than return.
        if (!GameBackendServiceUtils.IsAvailable || socialDragonClaimed >= SocialDragonClaimLimit || Service is not { } service || !service.CanClaimSocialDragon()) return;
        service.TryClaimSocialDragon(isClaimed =>
        {
            if (!isClaimed)
            {
                QVFriendUtils.ShowGenericError();
                return;
            }
            AwardDragon();
            // The plate may be gone when the answer comes. AwardDragon is static and has already
            // run, so the player gets his creature either way.
            if (this) UpdateUI();
        });
    }

    static void AwardDragon()
    {
        QVFriendUtils.DropGiftsInCamp([QVFriendUtils.FriendCreature]);
        Tell(Terms.Say("Script/Friend_Social_Dragon_Obtained", Reward?.Name));
        Sounds.Play(static it => it.SFX_Friend_SocialDragonGet);
    }
}
