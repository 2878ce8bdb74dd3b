namespace Corvalis.Brambleton;

/// <summary>The offers behind one button show themselves a few times a day, all together.</summary>
sealed class OfferGroupFeature() : Feature(order: 100)
{
    protected internal override void OnDay(bool isNew)
    {
        if (CommonUISystem.Exists) CommonUISystem.Instance.mainPanel.BillingGroupBtn.AskAgain();
        if (isNew) Prefs.SetInt(UI_BillingGroup_Btn.PushesToday, 0);
    }

    protected internal override IEnumerable<Turn> GetGreetings() => [UI_BillingGroup_Btn.Greeting];
}
