/*
 * Restores fresh statics, then requires that SelfTest succeeds without logging an error.
 */
namespace Corvalis.Brambleton.Tests;

public sealed class SelfTestTests
{
    [Fact]
    public void ThisMachineReadsAndWritesAsSavedGamesNeedIt()
    {
        FreshStatics.Restore();
        using var errors = new LoggedErrors();
        Assert.True(SelfTest.Run());
        Assert.Empty(errors);
    }
}
