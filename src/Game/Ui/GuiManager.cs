namespace Corvalis.Brambleton;

/// <summary>Leads from the board to the interface and back, lets numbers count, and takes the reports of the other rooms.</summary>
public sealed partial class GuiManager : Singleton<GuiManager>
{
    const int k_numUINumberSteps = 25;
    const int k_numUINumberStepsForNegativeDeltas = 2;

    static bool s_currentlyTickingBonusPoints;

    /// <summary>Players see nothing of it; tests take it for an error.</summary>
    public static void ErrorMessage(string message) => EngineLog.Error(message);

    public static void ErrorMessage(Exception? exception, string message = "")
    {
        if (exception is not null) EngineLog.Error($"{message}, stack trace as follow: {exception}");
    }

    public static void Message(string message) => EngineLog.Notice(message);

    /// <summary>One step of a label that counts towards a number: a part of the way, so that it slows down at the end.</summary>
    /// <returns>Whether the label has changed.</returns>
    public static bool UpdateUINumberIncrementally(UILabel label, int target, string nameOfLabelDebug, int numberOfSteps = k_numUINumberSteps)
    {
        if (!TryRead(label, out int number))
        {
            EngineLog.Notice($"Error trying to convert {nameOfLabelDebug} number label to an int: {label.Text}");
            return false;
        }
        if (number == target) return false;
        int step = Math.Max(1, Math.Abs(target - number) / numberOfSteps);
        label.Text = $"{number + Math.Sign(target - number) * step:n0}";
        return true;
    }

    /// <param name="decreaseStepsForNegativeDeltas">Whether it counts down fast: gains are to be enjoyed, prices are not.</param>
    public static bool UpdateUINumberIncrementally(UILabel label, int target, string nameOfLabelDebug, bool decreaseStepsForNegativeDeltas) =>
        TryRead(label, out int number) && UpdateUINumberIncrementally(
            label, target, nameOfLabelDebug,
            decreaseStepsForNegativeDeltas && number >= target ? k_numUINumberStepsForNegativeDeltas : k_numUINumberSteps);

    /// <summary>Until the points have caught up, they sound like a bonus.</summary>
    public static void SwapToBonusPointSoundAndVFX() => s_currentlyTickingBonusPoints = true;

    /// <summary>One step of the points on the HUD towards those of the level.</summary>
    public static void Update_Points()
    {
        var points = CommonUISystem.Instance.mainPanel.ScoreLabel_PointsAmount;
        bool hasChanged = Game.CurrentLevel is { } level && UpdateUINumberIncrementally(points, level.Points, "Points");
        if (hasChanged && s_currentlyTickingBonusPoints) Sounds.Play(static it => it.SFX_Points_MeterTickUp_Bonus);
        s_currentlyTickingBonusPoints &= hasChanged;
    }

    /// <summary>Whatever language it was written in: the signs between its digits mean nothing.</summary>
    static bool TryRead(UILabel label, out int number)
    {
        bool isNumber = false;
        number = 0;
        foreach (char sign in label.Text)
        {
            if (!char.IsAsciiDigit(sign)) continue;
            number = number * 10 + (sign - '0');
            isNumber = true;
        }
        if (label.Text is ['-', ..]) number = -number;
        return isNumber;
    }
}
