namespace Corvalis.Brambleton.Tests;

/// <summary>Taps and drags whatever there is, wherever he likes, and never does what he is shown but by chance.</summary>
sealed class Fumbler(int seed)
{
    /// <summary>Half a minute for what he tries in vain, and a little for what the lesson shows by itself.</summary>
    public const float LongestLock = 40;

    readonly Random _hand = new(seed);

    /// <summary>Whether neither the gear nor the back key leads anywhere.</summary>
    public static bool IsLockedIn => UI_TutorManager.IsTutoring || CommonUISystem.Instance.InputBlock || UIMostTopInteractiveMask.Instance.IsShowing;

    /// <summary>Plays until he has been free for a moment.</summary>
    /// <returns>The longest time for which he wasn't, in seconds. It begins anew where he has done by chance what the hand shows.</returns>
    public float PlayUntilFree(GameRun game)
    {
        const int Moment = 2 * Clock.Rate, Patience = 60 * Clock.Rate;
        int locked = 0, longest = 0, free = 0;
        while (free < Moment && longest < Patience)
        {
            Input.Press(Place());
            Step(_hand.Next(2, 8));
            for (int way = _hand.Next(3); way > 0; way--)
            {
                Input.Move(Place());
                Step(_hand.Next(4, 20));
            }
            Input.Release(Input.Pointer);
            Step(_hand.Next(5, 60));
        }
        return (float)longest / Clock.Rate;

        void Step(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                var (step, number) = (Newcomer.Step, UI_TutorManager.CurrentRunningDataIndex_);
                game.Step(1);
                bool hasHelped = step is UI_TutorShowWorldMask && UI_TutorManager.CurrentRunningDataIndex_ > number;
                free = IsLockedIn ? 0 : free + 1;
                locked = hasHelped ? 0 : locked + 1;
                if (free == 0) longest = Math.Max(longest, locked);
            }
        }
    }

    /// <summary>Often it is a thing, else anywhere.</summary>
    Vector2 Place()
    {
        var things = Board.Instance.LivingCells.Select(static cell => cell.Occupant).OfType<DrawnObject>().Select(static it => CameraManager.Instance.Camera.ToScreen(it.DrawnCenter)).Where(IsOnScreen).ToArray();
        return things.Length > 0 && _hand.Next(2) == 0 ? things[_hand.Next(things.Length)] : new(_hand.Next(Screen.Width), _hand.Next(Screen.Height));
    }

    static bool IsOnScreen(Vector2 place) => place is { X: > 0, Y: > 0 } && place.X < Screen.Width && place.Y < Screen.Height;
}
