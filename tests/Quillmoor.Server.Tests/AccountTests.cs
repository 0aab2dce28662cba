/*
 * Exercises accounts end to end: logging in, naming, moving to another device, deleting, linking
 * and looking up. A test starts its own server, talks to it through one or more test clients, and
 * asserts on the answer of Call or on the failure code that Fail returns. A client stands for one
 * device with one session, so a further Login decides whose account the following calls reach.
 * Where days or hours must pass, the test moves the shared clock instead of waiting. Request
 * builds the message that the transfer tests send.
 */
namespace Quillmoor.Server.Tests;

public sealed class AccountTests : DataFolderTest
{
    [Fact]
    public async Task A_first_visit_finds_an_inn_with_heroes_and_a_second_one_finds_it_again()
    {
        await using GameServer server = await Start();
        using TestClient client = new(server.Address);
        MaintenanceStatusInfo maintenance = await client.Call<MaintenanceStatusInfo>("/maintenancestatus/getstatus2", LanguageType.Spanish);
        // An end that already lies in the past means that no maintenance is going on.
        Assert.True(maintenance.EndTime < new UTCDateTime(clock.Now.UtcDateTime));
        Dictionary<long, string> versions = await client.Call<Dictionary<long, string>>("/compatibleversion/getversionsinfo");
        Assert.Equal("v1.0.36610.0.2833054360", versions[2833054360]);

        AccountInfo account = await (await client.Login()).Call<AccountInfo>("/account/retrieve");
        Assert.Equal("GOOGLE:local:test", account.accountId);
        Assert.Equal("", account.name);
        Assert.Equal("", account.CurrentTutorialName);
        // The comparison includes the order, so a new inn has exactly these four floors, listed
        // from 1 to 4.
        Assert.Equal([1, 2, 3, 4], account.LevelInventory.Values.Select(level => level.floor));
        Assert.NotEmpty(account.HeroInventory);
        Assert.All(account.HeroInventory.Values, hero => Assert.NotNull(hero.EquipmentsPacked[0]));
        Assert.True(account.stamina > 0);
        // Creation and first login are stamped separately, so a small difference is allowed
        // instead of demanding equal times.
        Assert.True(account.lastLoginTime - account.AccountCreateTime < TimeSpan.FromSeconds(3));
        // A null public field is reported by its name, so a failure tells which one the server
        // forgot to fill. GetFields does not return properties, so those are not covered.
        Assert.Empty(typeof(AccountInfo).GetFields().Where(field => field.GetValue(account) is null).Select(field => field.Name));

        clock.Now += TimeSpan.FromDays(1);
        AccountInfo later = await (await client.Login()).Call<AccountInfo>("/account/retrieve");
        Assert.Equal(account.userId, later.userId);
        Assert.Equal(account.HeroInventory.Keys, later.HeroInventory.Keys);
        // The login time that is reported belongs to the login before the present one: a day has
        // passed, yet the second visit still shows the moment of the first.
        Assert.Equal(account.AccountCreateTime, later.lastLoginTime);
        Assert.Equal(2, later.LoginCount);
    }

    [Fact]
    public async Task Names_are_checked_and_only_the_first_is_free()
    {
        // Anna takes her first name before her gems are read, so the balance kept here is the one
        // that the paid change must reduce.
        await using GameServer server = await Start();
        using TestClient anna = await new TestClient(server.Address).Login("local:anna");
        await anna.Call<object>("/account/changeusername", "Anna");
        long gems = (await anna.Call<AccountInfo>("/account/retrieve")).gem;

        using TestClient other = await new TestClient(server.Address).Login("local:other");
        // The name is looked up in lower case although it was taken as "Anna", so names that
        // differ only in case count as the same.
        Assert.True(await other.Call<bool>("/account/isexistusername", "anna"));
        Assert.Equal(ServerFailureType.UserNameExist, await other.Fail("/account/changeusername", "Anna"));
        // Among the refused names are one with a space, one with punctuation, an invisible Hangul
        // filler, an accent written as a separate combining character, and nine Hangul syllables
        // in a row.
        foreach (string? bad in new[] { "", "two words", "DROP;", "\u3164", "Jose\u0301", new string('\uAC00', 9) })
            Assert.Equal(ServerFailureType.UserNameNotVerified, await other.Fail("/account/changeusername", bad));

        // The price comes from the tables, so the test still holds when the data changes.
        int cost = server.Realm.Tables.Constants.ChangeNameGemCost;
        await anna.Call<object>("/account/changeusername", "Hannah");
        Assert.Equal(gems - cost, (await anna.Call<AccountInfo>("/account/retrieve")).gem);
        // The free first naming did not block the paid change directly after it, but the paid one
        // starts a waiting time, even for going back to the old name.
        Assert.Equal(ServerFailureType.CannotChangeUserName, await anna.Fail("/account/changeusername", "Anna"));

        // A stranger would get the letters of her old friends.
        Assert.Equal(ServerFailureType.UserNameExist, await other.Fail("/account/changeusername", "Anna"));
        // The name she gave up stays reserved: to others it exists, while she herself is told that
        // it does not.
        Assert.False(await anna.Call<bool>("/account/isexistusername", "Anna"));
        // The same number of days ends both the wait for her next change and the hold on her
        // former name.
        clock.Now += TimeSpan.FromDays(SharedConstants.ChangeNameBlockTimeDay);
        await anna.Call<object>("/account/changeusername", "Annabella");
        await other.Call<object>("/account/changeusername", "Anna");
    }

    [Fact]
    public async Task An_account_moves_to_another_device_once_by_its_code()
    {
        await using GameServer server = await Start();
        // This account moves away below, so the later TryKey is asked about an own account that is
        // no longer found under its old id.
        server.SetOwnAccount("GOOGLE:local:old");
        using TestClient old = await new TestClient(server.Address).Login("local:old");
        await old.Call<object>("/account/changeusername", "Mover");
        long userId = (await old.Call<AccountInfo>("/account/retrieve")).userId;
        string code = (await old.Call<DataTransferIssuedCodeInfo>("/datatransfer/issuecode")).Code;

        using TestClient device = new(server.Address);
        // An unknown user name is answered with the general read failure and not with one of the
        // transfer's own codes.
        Assert.Equal(ServerFailureType.CouchbaseReadFailed, await device.Fail("/datatransfer/transfer", Request("Nobody", code, "local:new")));
        Assert.Equal(ServerFailureType.DataTransfer_NotMatchedCode, await device.Fail("/datatransfer/transfer", Request("Mover", "", "local:new")));
        // The code is accepted in lower case too, so a player may type it either way.
        await device.Call<object>("/datatransfer/transfer", Request("Mover", code.ToLowerInvariant(), "local:new"));
        // Repeating the transfer for the same new identity succeeds, so a device that missed the
        // first answer can ask again. The next line shows that a different identity finds the code
        // used up.
        await device.Call<object>("/datatransfer/transfer", Request("Mover", code, "local:new"));
        Assert.Equal(ServerFailureType.DataTransfer_CodeExpired, await device.Fail("/datatransfer/transfer", Request("Mover", code, "local:thief")));
        // The move ends the session of the old device at once, without waiting for its next login.
        Assert.Equal(ServerFailureType.SessionExpired, await old.Fail("/account/retrieve"));

        // Also before it is entered there, nobody misses it here.
        Assert.Equal(KeyFit.NothingKnown, server.TryKey("GOOGLE:local:old"));
        Assert.Equal(userId, (await (await device.Login("local:new")).Call<AccountInfo>("/account/retrieve")).userId);
        // The old identity gets a fresh account, because nothing is left under its id. This login
        // must stay after the TryKey check, as it creates an account there again.
        Assert.NotEqual(userId, (await (await old.Login("local:old")).Call<AccountInfo>("/account/retrieve")).userId);
    }

    [Fact]
    public async Task Deleting_an_account_takes_only_the_callers_own()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login("local:mine");
        using TestClient other = await new TestClient(server.Address).Login("local:other");
        long userId = (await other.Call<AccountInfo>("/account/retrieve")).userId;

        LoginRequestInfo Identity(string token) => new() { AccessToken = token, LoginPlatformType = PlatformTypes.GOOGLE };
        // Being logged in is not enough: the identity in the request must be the caller's own. The
        // other account exists, but the caller is told that it does not.
        Assert.Equal(ServerFailureType.NonexistentAccount, await client.Fail("/account/resetaccount", Identity("local:other")));
        await client.Call<object>("/account/resetaccount", Identity("local:mine"));
        Assert.Equal(ServerFailureType.SessionExpired, await client.Fail("/account/retrieve"));
        Assert.Equal(userId, (await other.Call<AccountInfo>("/account/retrieve")).userId);
        // A login count of 1 proves that a new account was made; the old one would have counted
        // its second login.
        Assert.Equal(1, (await (await client.Login("local:mine")).Call<AccountInfo>("/account/retrieve")).LoginCount);
    }

    [Fact]
    public async Task A_code_is_needed_runs_out_and_cannot_be_guessed()
    {
        await using GameServer server = await Start();
        using TestClient owner = await new TestClient(server.Address).Login();
        using TestClient device = new(server.Address);
        await owner.Call<object>("/account/changeusername", "Mover");
        // The token can be replaced so that one case can test the identity while the code itself
        // is right.
        Task<ServerFailureType> Try(string code, string token = "local:new") => device.Fail("/datatransfer/transfer", Request("Mover", code, token));
        async Task<string> Issue() => (await owner.Call<DataTransferIssuedCodeInfo>("/datatransfer/issuecode")).Code;
        // No code has been issued yet, and even then the attempt is a mismatch and does not pass.
        Assert.Equal(ServerFailureType.DataTransfer_NotMatchedCode, await Try(""));

        string code = await Issue();
        Assert.Equal(ServerFailureType.EmptyAccountID, await Try(code, token: ""));
        // 48.01 hours is 36 seconds more than two days, so the code must have run out by then.
        clock.Now += TimeSpan.FromHours(48.01);
        Assert.Equal(ServerFailureType.DataTransfer_CodeExpired, await Try(code));

        code = await Issue();
        // Each of the ten wrong guesses, the last included, is answered as a mismatch. Only
        // afterwards does the right code turn out to be void, so guessing uses the code up.
        for (int guess = 0; guess < 10; guess++) Assert.Equal(ServerFailureType.DataTransfer_NotMatchedCode, await Try($"GUESS{guess}"));
        Assert.Equal(ServerFailureType.DataTransfer_CodeExpired, await Try(code));
    }

    [Fact]
    public async Task Others_see_a_profile_but_not_the_way_in()
    {
        await using GameServer server = await Start();
        using TestClient other = new(server.Address);
        CreateAccountRequestInfo creation = new() { UserName = "Anna", AccessToken = "local:anna", PlatformType = PlatformTypes.GOOGLE };
        // The account is created without a login, from the identity in the request alone.
        await other.Call<object>("/account/create", creation);
        // The same identity cannot create a second account, so sending the request again does no
        // harm.
        Assert.Equal(ServerFailureType.AlreadyHaveAccount, await other.Fail("/account/create", creation));

        AccountEnquiryResult profile = await (await other.Login()).Call<AccountEnquiryResult>("/account/enquiryaccountbyname", "Anna");
        Assert.Equal(("Anna", ""), (profile.UserName, profile.AccountID));
        Assert.Equal(1, await other.Call<int>("/account/getaccountlevel", profile.UserID));
        // No account has this id, and a lookup by id must report that as a failure.
        Assert.Equal(ServerFailureType.InvalidUserID, await other.Fail("/account/enquiryaccountbyid", 999_999));
    }

    [Fact]
    public async Task Language_mascot_and_link_are_kept_with_the_account()
    {
        await using GameServer server = await Start();
        using TestClient client = await new TestClient(server.Address).Login();
        AccountMascotInfo mascot = (await client.Call<AccountInfo>("/account/retrieve")).AccountMascotUnlockState.Values.Last();
        // The mascot below comes from the account's own unlock state, while -5 stands for one that
        // the player does not have.
        Assert.Equal(ServerFailureType.NotUnlocked, await client.Fail("/account/setaccountmascot", new AccountMascotInfo { SetID = -5 }));
        await client.Call<object>("/account/setaccountmascot", mascot);
        await client.Call<object>("/account/updatelanguage", LanguageType.Portuguese);
        await client.Call<object>("/account/linkaccount", new AccountLinkRequestInfo { AccessToken = "linked", PlatformType = PlatformTypes.GOOGLE });
        // The session opened under the first identity still works after the link, so no new login
        // is needed to read the account.
        AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal(("Portuguese", mascot.SetID), (account.language, account.AccountMascot.SetID));

        Assert.Equal("", await client.Call<string>("/account/enquiryaccountbyaccountid", "GOOGLE:local:test"));
        // Logging in with the linked token reaches the same user, so linking attaches the existing
        // account and does not start another.
        Assert.Equal(account.userId, (await (await client.Login("linked")).Call<AccountInfo>("/account/retrieve")).userId);
    }

    /// <summary>
    /// The id is the token alone for DEV, but has the platform's name in front for GOOGLE:
    /// "local:7" becomes "GOOGLE:local:7".
    /// </summary>
    [Theory]
    [InlineData(PlatformTypes.DEV, "local:7")]
    [InlineData(PlatformTypes.GOOGLE, "GOOGLE:local:7")]
    public async Task An_account_is_found_under_the_id_that_clients_build(PlatformTypes platform, string accountId)
    {
        await using GameServer server = await Start();
        using TestClient client = new(server.Address);
        // The check is made before and after the login, and its answer must change, because it is
        // the login that creates the account.
        Assert.Equal("", await client.Call<string>("/datatransfer/checkaccount", accountId));
        LoginRequestInfo identity = new() { LoginPlatformType = platform, AccessToken = "local:7" };
        Assert.Equal(accountId, (await client.Call<AuthLoginToClient>("/auth/login", identity)).AccountID);
        Assert.NotEqual("", await client.Call<string>("/datatransfer/checkaccount", accountId));
    }

    /// <summary>
    /// The platform is fixed to GOOGLE, so the token "local:new" leads to the account id
    /// "GOOGLE:local:new".
    /// </summary>
    private static DataTransferRequestInfo Request(string name, string code, string token) =>
        new() { UserName = name, Code = code, PlatformType = PlatformTypes.GOOGLE, AccessToken = token };
}
