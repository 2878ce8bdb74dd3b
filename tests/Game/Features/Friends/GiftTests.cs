/*
 * Checks the ends of the range from which GetGift picks: a chance of 1 gives the same as 0.
 */
namespace Corvalis.Brambleton.Tests;

public class GiftTests
{
    [Theory]
    [InlineData(0, "Vuzozuzazed_3")]
    [InlineData(.9999f, "Dragon_Friend_0_Fragment")]
    [InlineData(1, "Vuzozuzazed_3")]
    public void EachGiftHasItsShare(float chance, string gift) => Assert.Equal(gift, QVGiftManager.GetGift(chance).rewardId);
}
