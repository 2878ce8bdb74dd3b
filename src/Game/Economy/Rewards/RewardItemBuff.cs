/*
 * Turns a text of buffs into a list once, in the constructor, and starts those buffs when the
 * reward is claimed. SetCutOffTime has to come before GetRewardLucky: without an end that is still
 * going no buff starts, though the reward list is saved all the same.
 */
using System.Globalization;

namespace Corvalis.Brambleton;

/// <summary>A reward that makes things better for a while.</summary>
public sealed class RewardItemBuff : RewardItem
{
    readonly bool isbuffDouble;
    TimeStamp? endCutOff;

    /// <param name="configBuffStr">What it makes better, and by how much: "Dragon_Move_Speed,10;Dragon_Build_Speed,5".</param>
    public RewardItemBuff(string iconPicName, int showNum, string configBuffStr) : base(iconPicName, showNum, RewardFromType.Default)
    {
        // An entry counts only with exactly two parts, a known name and a whole number; others
        // drop out silently, so "Dragon_Move_Speed,10;Dragon_Build_Speed" leaves one buff.
        foreach (string entry in configBuffStr.Split(';'))
            if (entry.Split(',') is [var name, var value] && Enum.TryParse<BuffImproveID>(name, out var id)
                && int.TryParse(value, CultureInfo.InvariantCulture, out int amount))
                configBuffList.Add(new(id, amount, IsIncrease: true));
        var kinds = configBuffList.Select(static buff => BuffData.GetBuffDataByID(buff.buffId)).ToList();
        // The first buff alone decides on the percent sign, whatever kinds follow it.
        isbuffDouble = kinds.FirstOrDefault() is { percentage: true };
        buffText = string.Join(',', kinds.OfType<BuffData>().Select(static kind => Terms.Find(kind.key_name)));
    }

    /// <summary>What it does, in the player's words.</summary>
    public string buffText { get; }

    public List<BuffItem> configBuffList { get; } = [];

    public override string GetNumText() => $"+{Num}{(isbuffDouble ? "%" : "")}";

    public override bool IsBuff() => true;

    /// <summary>When it will be over.</summary>
    public void SetCutOffTime(TimeStamp time) => endCutOff = new(time);

    public override void GetRewardLucky()
    {
        // The length is what remains at the claim, so a later claim gives a shorter buff.
        if (endCutOff is { Going: true } end)
            foreach (var buff in configBuffList)
                BuffImproveManager.AddBuff(new(buff.buffId, buff.buffValue, BuffTimeTypeID.TimeEnd, end.SecondsLeft, increase: buff.IsIncrease));
        SaveHomeRewardListData();
    }
}
