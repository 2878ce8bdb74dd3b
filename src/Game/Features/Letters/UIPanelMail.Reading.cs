namespace Corvalis.Brambleton;

/// <remarks>What the player does with his letters.</remarks>
public sealed partial class UIPanelMail
{
    const float LongestWait = 5;

    /// <summary>Stands for the player in the addresses of links.</summary>
    const string OwnId = "LanternbrookUID";

    MailData? _selected;

    /// <summary>Something is being taken or thrown away. A second tap doesn't catch the next letter, too.</summary>
    bool deleting;
    Routine? deleteMailCor;

    /// <summary>Letters about which the post was asked, and the dew that has come out of them.</summary>
    int _asked, num_Premiue;

    /// <summary>What lies in it has waited for the player, and there is nothing that he has to do before.</summary>
    static bool CanTake(MailData letter) => letter is { HasGoods: true, hasRead: false } && letter.mailCategory switch
    {
        MailCategory.HyperLink => letter.hasLink,
        var about => Happening.Of(about) is not { TakesCargo: false },
    };

    static int TeaIn(MailData letter) => letter.goodsList?.Where(static it => it.goodsType == GoodsType.Energy).Sum(static it => it.goodsCount) ?? 0;

    static bool Overflows(int tea) => tea > 0 && Currencies.Energy + tea > Currencies.GetCurrencyCaps_Energy;

    /// <summary>Tea that doesn't fit into the pot isn't poured away unasked.</summary>
    void OnReceive()
    {
        if (deleting || _selected is not { } letter) return;
        if (!Overflows(TeaIn(letter))) ReadMail(letter, deleteMail: false);
        else UIManager.Instance.OpenUIPanel(new ModalDefinition_EnergyStoreLimit(TeaIn(letter), () => ReadMail(letter, deleteMail: false)), UILayer.PopupFront, hideOpenUI: false);
    }

    void OnDelete()
    {
        if (!deleting && _selected is { } letter) ReadMail(letter, deleteMail: true);
    }

    /// <summary>Reads everything, and takes what could be taken one by one, as long as there is room for the tea. Then a letter lies open: one that still waits, if there is any.</summary>
    void OnReadAll()
    {
        if (deleting) return;
        foreach (var letter in Globals.mailDataList.FindAll(static it => it is { HasGoods: false, hasRead: false })) SetMailReadState(letter, isRead: true);
        int tea = 0;
        MailData? waiting = null;
        foreach (var letter in Globals.mailDataList.FindAll(static it => !it.IsControl && CanTake(it)))
        {
            if (Overflows(tea + TeaIn(letter)))
            {
                waiting ??= letter;
                continue;
            }
            tea += TeaIn(letter);
            ReadMail(letter, deleteMail: false);
        }
        if (_selected is null && mailTabList is [var first, ..]) OnMailTabSelected(waiting ?? first.mailData);
    }

    void ReadMail(MailData letter, bool deleteMail)
    {
        bool isGone = letter.mailCategory == MailCategory.Local || letter is { HasGoods: true, hasRead: true };
        if (isGone && deleteMail) RefreshDataListAfterMailDeleted(letter);
        else if (!isGone && MailGoods.Throw(letter, isThrown => HearOfIt(letter, isThrown, deleteMail)))
        {
            _asked++;
            UIMostTopInteractiveMask.Instance.Open(LongestWait);
        }
        Lock();
    }

    /// <summary>The post has answered. The player may have closed the panel by now.</summary>
    void HearOfIt(MailData letter, bool isThrown, bool deleteMail)
    {
        _asked--;
        if (isThrown) num_Premiue += letter.goodsList?.Where(static it => it.goodsType == GoodsType.Premium).Sum(static it => it.goodsCount) ?? 0;
        if (this && isThrown)
        {
            SetMailReadState(letter, isRead: true);
            if (deleteMail) RefreshDataListAfterMailDeleted(letter);
        }
        if (_asked > 0) return;
        if (this && num_Premiue > 0) UICollectEffect.CollectPremiumFlyAnimateOnUI(num_Premiue, rewardGrid.SceneObject);
        num_Premiue = 0;
        ResetDeleteMailState();
    }

    /// <summary>The next letter opens.</summary>
    void RefreshDataListAfterMailDeleted(MailData letter)
    {
        Globals.mailDataList.Remove(letter);
        if (LocalDB.LocalMailList.Remove(letter)) LocalDB.UpdateLocalMailData();
        InitTabData();
        if (mailTabList is [var first, ..]) OnMailTabSelected(first.mailData);
    }

    void Lock()
    {
        deleting = true;
        StopRoutine(deleteMailCor);
        deleteMailCor = StartRoutine(Unlock());

        IEnumerator<Wait?> Unlock()
        {
            yield return Wait.Seconds(LongestWait);
            deleteMailCor = null;
            ResetDeleteMailState();
        }
    }

    void ResetDeleteMailState()
    {
        UIMostTopInteractiveMask.Instance.Close();
        if (!this) return;
        StopRoutine(deleteMailCor);
        deleting = false;
    }

    /// <summary>Says why it has to wait.</summary>
    void Event_OnDenyBtnClick()
    {
        if (_selected is { } letter) Say(letter.mailCategory == MailCategory.HyperLink ? "UI/Mail/UnableClaimTip" : "UI/Mail/RewardTips2");
    }

    void Event_OnRefreshBtnClick()
    {
        UIMostTopInteractiveMask.Instance.Open();
        Globals.RequestMailData(() =>
        {
            UIMostTopInteractiveMask.Instance.Close();
            if (this) InitTabData();
            if (Globals.mailDataList.Count == 0) Say("UI/Mail/MailBlankTip");
        });
    }

    void Event_OnLinkBtnClick()
    {
        if (_selected is not { } letter) return;
        if (!letter.hasLink)
        {
            letter.UpdateLinkState();
            SetMailReadState(letter, letter.hasRead);
        }
        Links.TryOpenPage(letter.mailFrom.Replace(OwnId, LocalDB.firebaseID));
    }

    static void Say(string term) => UIManager.ShowUIFloatingText(Terms.Find(term));
}
