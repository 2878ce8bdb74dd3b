/*
 * Answers the weekly question by command, bringing the week up to date first so that Answer judges
 * current state.
 */
namespace Corvalis.Brambleton;

public static partial class ConsoleCommands
{
    /// <summary>Answers the question of the week.</summary>
    public static void AnswerQuiz(bool isRight)
    {
        FunQAManager.UpdateNewQA();
        EngineLog.Notice(FunQAManager.Answer(isRight) is not null ? $"Answered: {FunQAManager.TodayQA!.Question}" : "There is nothing to answer now.");
    }
}
