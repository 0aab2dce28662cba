/*
 * Pins a few clip names to their indices in ClientConstants, so that a name inserted or removed
 * before them is noticed, and checks the ids made on the client.
 */
namespace Quillmoor.Tests.FoundationTests;

public class ClientConstantsTests
{
    [Fact]
    public void Clips_keep_their_positions_and_have_event_twins()
    {
        Assert.Equal("BattleCryStart_01", ClientConstants.CharacterAnimationNames[42]);
        Assert.Equal("BattleCryStart_01_event", ClientConstants.CharacterEventAnimationNames[42]);
        Assert.Equal("None", ClientConstants.CharacterEventAnimationNames[54]);
        Assert.Equal("Hit_01_event", ClientConstants.PropEventAnimationNames[6]);
    }

    [Fact]
    public void Ids_of_our_own_never_meet_those_of_the_server()
    {
        // The ids are negative and count down by one.
        long first = ClientConstants.GenerateTempID();
        Assert.InRange(first, long.MinValue, -1);
        Assert.Equal(first - 1, ClientConstants.GenerateTempID());
    }
}
