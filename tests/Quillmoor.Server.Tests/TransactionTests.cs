/*
 * Checks what a request or transaction keeps in memory, what counts as a change, and which user
 * names are accepted. Some tests go through the client, others call Realm.Transact or Do directly.
 */
namespace Quillmoor.Server.Tests;

public sealed class TransactionTests : RealmTest
{
    [Fact]
    public async Task A_refusal_forgets_only_whom_it_has_touched()
    {
        using TestClient other = await new TestClient(server.Address).Login("local:other");
        // Holds the very object in memory. Finding the same one afterwards shows that the refusal
        // of another player did not cause this one to be loaded again.
        Player inMemory = Read(player => player);
        Assert.Equal(ServerFailureType.InvalidStaminaRefillRequest, await other.Fail("/stamina/refillstamina", StaminaRefillType.FullGem));

        Assert.Same(inMemory, Read(player => player));
        client.PacketIndex = 5000;
        Assert.Equal(ServerFailureType.PacketIDUnmatched, await client.Fail("/gamerate/record"));
    }

    [Fact]
    public void A_plain_write_counts_as_a_change_and_a_look_does_not()
    {
        // Transact hands its result to the second argument only if something was written, so the
        // text of the look never arrives here.
        List<string> stored = [];
        Realm.Transact(() => "look " + Realm.GuildNames.Find("Owls"), stored.Add);
        Realm.Transact(() =>
        {
            Realm.GuildNames.Set(7, "Owls");
            return "write";
        }, stored.Add);
        Assert.Equal(["write"], stored);
        // The name was set as Owls: the lookup ignores case.
        Assert.Equal(7, Read(_ => Realm.GuildNames.Find("OWLS")));
    }

    [Fact]
    public void The_clock_stands_still_during_a_request() => Do(_ =>
    {
        UTCDateTime begun = Realm.Clock.Now;
        // Only the test's clock moves on. The realm's clock keeps the time at which the
        // surrounding Do began.
        clock.Now += TimeSpan.FromHours(1);
        Assert.Equal(begun, Realm.Clock.Now);
    });

    [Fact]
    public async Task Names_differ_by_more_than_case_and_hold_no_swear_word()
    {
        await client.Call<object>("/account/changeusername", "Émile");
        using TestClient other = await new TestClient(server.Address).Login("local:other");
        // The names differ only in the case of an accented letter, so comparing plain ASCII
        // letters would not be enough.
        Assert.Equal(ServerFailureType.UserNameExist, await other.Fail("/account/changeusername", "émile"));
        Assert.Equal(ServerFailureType.UserNameNotVerified, await other.Fail("/account/changeusername", "OldBastard"));
        Assert.Equal(ServerFailureType.CouchbaseReadFailed, await other.Fail("/account/enquiryaccountbyname", "Nobody"));
    }
}
