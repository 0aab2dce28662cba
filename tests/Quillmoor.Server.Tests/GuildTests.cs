/*
 * Checks guilds from founding to closing, along with their names, attendance, floors and the
 * guilds run by computer neighbours. The inherited client plays Marla, whom Found makes master of
 * "Night Owls"; Meet brings in further players with clients of their own. Most steps go through
 * the server's routes, while Do, Read and Realm.Transact reach into the realm for what a route
 * would make slow or impossible. Restart shows what is kept on disk, and moving the clock stands
 * in for waiting.
 */
using static Orvane.Base.Common.Constant.SharedConstants;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class GuildTests : RealmTest
{
    private const string Name = "Night Owls";

    [Fact]
    public async Task Two_players_found_join_hand_over_expel_and_close()
    {
        long gems = await Found(isPrivate: true);
        Assert.Equal(gems - 300, Read(player => player.Account.gem));
        (TestClient bram, long bramId) = await Meet("Bram");
        // Bram has not applied yet, so the master cannot pull him in by his ID alone.
        Assert.Equal(InvalidGuildJoinRequest, await client.Fail("/guild/acceptjoin", bramId));
        // A private guild answers null, because joining only files an application. The lower-case
        // name shows that case does not matter, and the next call finds the same application under
        // the proper spelling.
        Assert.Null(await bram.Call<GuildInfo?>("/guild/join", "night owls"));
        Assert.Equal(AlreadySendGuildJoinRequest, await bram.Fail("/guild/join", Name));
        Assert.True((await bram.Call<GuildShortInfo>("/guild/search", Name)).IsJoinRequested);
        // Applicants are shown to another player, so their account IDs must be blanked.
        Assert.All(await Applicants(), applicant => Assert.Equal("", applicant.AccountID));
        await client.Call<object>("/guild/acceptjoin", bramId);
        Assert.Equal(AlreadyGuildJoined, await bram.Fail("/guild/canceljoinrequest", Name));
        Assert.Equal(GuildCannotBeDeleted, await client.Fail("/guild/delete"));
        Assert.Equal(GuildMasterCannotQuitGuild, await client.Fail("/guild/quit"));

        await client.Call<object>("/guild/mailtoall", new TextMailSendRequestInfo { Title = "Hello", Message = "All" });
        Assert.Equal("Marla", Assert.Single(await MailOf(bram, MailType_TextMail)).SenderName);
        Do(_ => Realm.Players.Rename(Realm.Players[bramId], "Brambles"));
        // Bram is called Brambles by now, yet the name the master's client may still be showing
        // has to find him.
        await client.Call<object>("/guild/transfer", "Bram");
        Assert.Equal("Brambles", (await InfoOf(client))!.MasterUserName);
        await bram.Call<object>("/guild/forcequit", "Marla");
        Assert.Null(await InfoOf(client));
        Assert.False(await client.Call<bool>("/guild/attendcheck"));
        await bram.Call<object>("/guild/delete");
        // The deletion must last: a guild that was only dropped from memory would be back after
        // this.
        await Restart();
        Assert.False(await client.Call<bool>("/guild/isexistguildname", Name));
        Assert.Equal(GuildNotExists, await client.Fail("/guild/join", Name));
    }

    [Fact]
    public async Task Only_the_master_commands_and_only_in_the_own_guild()
    {
        await Found(isPrivate: false);
        (TestClient member, _) = await Meet("Bram");
        (TestClient stranger, _) = await Meet("Cora");
        await member.Call<GuildInfo>("/guild/join", Name);
        // Somebody has already applied to the new open guild, so accepting and refusing can name
        // an existing applicant. An unknown ID might be refused for another reason than the
        // missing right.
        long applicant = (await Applicants())[0].UserID;
        (string Path, object? Content)[] commands =
        [
            ("modify", Request()), ("changename", "Mine"), ("changenotice", "Mine"), ("delete", null), ("forcequit", "Marla"), ("transfer", "Bram"),
            ("alljoinrequestedusers", null), ("acceptjoin", applicant), ("refusejoin", applicant),
            ("mailtoall", new TextMailSendRequestInfo { Title = "A", Message = "B" }),
        ];
        foreach ((string path, object? content) in commands)
        {
            Assert.Equal(UnauthorizedGuildOperation, await member.Fail("/guild/" + path, content));
            Assert.Equal(GuildNotJoined, await stranger.Fail("/guild/" + path, content));
        }

        await stranger.Call<GuildInfo>("/guild/join", "First Kettle");
        // Cora is in another guild. The call itself succeeds, so only her unchanged membership
        // shows that the master's reach ends at his own guild.
        await client.Call<object>("/guild/forcequit", "Cora");
        Assert.NotNull(await InfoOf(stranger));
        Assert.Equal(GuildNotJoined, await client.Fail("/guild/transfer", "Cora"));
    }

    [Fact]
    public async Task Neighbours_speak_the_readers_language_and_people_keep_their_words()
    {
        await Found(isPrivate: false);
        await client.Call<object>("/guild/changenotice", "Mine");
        await client.Call<object>("/account/updatelanguage", LanguageType.Spanish);
        GuildShortInfo neighbours = await client.Call<GuildShortInfo>("/guild/search", "First Kettle");
        // The neighbours' description is translated for the reader, while a notice typed by a
        // player stays as written in any language.
        Assert.Equal(("¿Recién empiezas? Nosotros también.", "Mine"), (neighbours.Description, (await InfoOf(client))!.Notice));
    }

    [Fact]
    public async Task Neighbours_found_no_second_guilds_when_the_first_has_another_name()
    {
        await client.Call<bool>("/guild/isexistguildname", Name);
        int count = 0;
        Realm.Transact(() =>
        {
            // The count is taken before the rename and compared after the restart; a start that
            // looked for its guilds by name would miss "First Kettle" and add another.
            count = Realm.Map<Guild>("guilds").Count;
            Realm.Guilds.Rename(Realm.Guilds.FindByName("First Kettle")!, "Last Kettle");
        });
        await Restart();
        Assert.True(await client.Call<bool>("/guild/isexistguildname", "Last Kettle"));
        Realm.Transact(() => Assert.Equal(count, Realm.Map<Guild>("guilds").Count));
    }

    [Fact]
    public async Task Names_pictures_and_notices_are_checked_and_a_name_is_never_free()
    {
        // Besides blank, overlong and rude names, these hold stray spaces, line breaks, colour
        // codes and format placeholders, which would upset a display. The trailing line break has
        // its own case because a pattern ending in $ would let it through.
        foreach (string name in (string[])["", " ", "Owls ", "Two  Gaps", "[FF0000]Red", "{0}", "A\nB", "Owls\n", "Old Bastard", new('a', 25)])
            Assert.Equal(GuildNameNotVerified, await client.Fail("/guild/isexistguildname", name));
        await client.Call<object>("/account/changeusername", "Marla");
        // Creating answers a refusal with a negative number rather than a failure, so Fail cannot
        // be used here. Each request spoils one field: a name taken but for its case, a flag that
        // is a path, and two logos out of range.
        foreach (CreateGuildRequestInfo bad in new[] { Request("FIRST KETTLE"), Request(flag: "../x"), Request(logo: 10), Request(logo: 500) })
            Assert.True(await client.Call<long>("/guild/create", bad) < 0);

        await Found(isPrivate: false);
        Assert.True(await client.Call<long>("/guild/create", Request("Second")) < 0);
        // Modify accepts the request but ignores the new name, so renaming cannot be had through
        // it.
        Assert.Equal(Name, (await client.Call<GuildInfo>("/guild/modify", Request("For Free"))).Name);
        Assert.Equal(InvalidGuildNotice, await client.Fail("/guild/changenotice", "1\n2\n3"));
        await client.Call<object>("/guild/changename", "Day Owls");
        Assert.Equal(CannotChangeUserName, await client.Fail("/guild/changename", Name));
        Assert.Equal(GuildSearchFailed, await client.Fail("/guild/search", Name));
    }

    [Fact]
    public async Task Yesterdays_attendance_pays_once_a_day_in_whichever_guild()
    {
        await Found(isPrivate: false);
        for (int day = 0; day < 2; day++)
        {
            foreach (AccountEnquiryResult applicant in await Applicants()) await client.Call<object>("/guild/acceptjoin", applicant.UserID);
            // Both rounds expect no reward yet, even the second, where Marla did check in the day
            // before.
            Assert.Equal(GuildAttendRewardIsNull, await client.Fail("/guild/attendreward"));
            await client.Call<bool>("/guild/attendcheck");
            if (day == 0) clock.Now += TimeSpan.FromDays(1);
        }

        // The clock moves only after the first round, so this is the second check-in of the same
        // day.
        Assert.Equal(AlreadyGuildAttendChecked, await client.Fail("/guild/attendcheck"));
        clock.Now += TimeSpan.FromDays(40);
        GuildInfo guild = (await InfoOf(client))!;
        Assert.InRange(guild.Level, 3, 4);
        // Forty days without a check-in leave Marla's recent count at zero, yet the reward below
        // is paid: it does not hang on her own attendance.
        Assert.Equal(0, guild.MemberInfos.Single(member => member.UserName == "Marla").RecentAttendCheckCount);
        Assert.All(guild.MemberInfos, member => Assert.InRange(member.RecentAttendCheckCount, 0, GuildRegistry.RecentDays));
        await client.Call<int>("/guild/attendreward");
        await client.Call<bool>("/guild/attendcheck");

        // A master cannot quit, so the guild goes to another member first.
        await client.Call<object>("/guild/transfer", guild.MemberInfos[1].UserName);
        await client.Call<object>("/guild/quit");
        await client.Call<GuildInfo>("/guild/join", "Copper Ladles");
        // Reward and check-in are remembered with the player, not the guild; otherwise changing
        // guilds would pay twice a day.
        Assert.Equal(AlreadyGuildAttendRewardReceived, await client.Fail("/guild/attendreward"));
        Assert.Equal(AlreadyGuildAttendChecked, await client.Fail("/guild/attendcheck"));
        Assert.Single(await MailOf(client, MailType_GuildAttendReward));
    }

    [Fact]
    public async Task Floors_do_what_their_signs_say()
    {
        await Found(isPrivate: false);
        // The last row for the cellar gives the highest level, which is then set on all floors at
        // once.
        int level = Realm.Tables.GuildReinforce.FindByFloorType(GuildFloorType.Cellar)[^1].Class;
        int price = Realm.Tables.GuildShop.GetProduct(1)!.Price;
        Do(player =>
        {
            Guild guild = Realm.Guilds.Of(player)!;
            foreach (GuildFloorType floor in Realm.Tables.GuildReinforce.AllFloorTypes) guild.FloorLevels[floor] = level;
            // Exactly the full price, so whatever remains after the purchase shows the discount.
            guild.Points = price;
        });
        await client.Call<object>("/guildshop/buyproduct", 1);
        await client.Call<bool>("/guild/attendcheck");
        GuildInfo guild = (await InfoOf(client))!;
        // With a price of 1000 this expects 270 points: the 200 left by a discount of one fifth,
        // and 70 from the check-in, which also brings the 30 experience.
        Assert.Equal((40, 30, 70 + price / 5), (guild.MaxMemberCount, guild.GuildExp, guild.GuildPoint));
    }

    [Fact]
    public async Task Computer_guilds_fill_the_ranking_and_answer_within_ten_seconds()
    {
        await client.Call<object>("/account/changeusername", "Marla");
        GuildShortInfo[] ranking = await client.Call<GuildShortInfo[]>("/guild/ranking");
        // Ranks count from zero and the list comes in their order, with twelve guilds before any
        // player has founded one.
        Assert.Equal(Enumerable.Range(0, 12), ranking.Select(guild => (int)guild.Rank));
        GuildShortInfo[] closed = [.. ranking.Where(guild => guild.IsPrivateGuild).Take(2)];
        foreach (GuildShortInfo guild in closed) await client.Call<GuildInfo?>("/guild/join", guild.Name);
        await client.Call<object>("/guild/canceljoinrequest", closed[0].Name);
        Assert.Null(await InfoOf(client));
        clock.Now += TimeSpan.FromSeconds(10);
        // The answer falls due while nobody asks, and the pending application must survive the
        // restart. Of the two guilds only the one not cancelled may take Marla in.
        await Restart();
        Assert.Equal(closed[1].Name, (await InfoOf(client))!.Name);
        Assert.Empty(await client.Call<GuildShortInfo[]>("/guild/alljoinrequestedguilds"));
    }

    [Fact]
    public async Task After_ages_a_guild_counts_its_last_days_alone()
    {
        await client.Call<GuildShortInfo[]>("/guild/ranking");
        // Almost 7,000 years, so catching up day by day has to stay quick and must not pile up old
        // check-ins.
        clock.Now += TimeSpan.FromDays(2_500_000);
        await client.Login();
        await client.Call<GuildShortInfo[]>("/guild/ranking");
        Realm.Transact(() => Assert.All(Realm.Map<Guild>("guilds"), guild =>
        {
            Assert.Equal(Realm.Clock.Today, guild.Day);
            // Seven days are kept, today included: on day 100 that is 94 to 100.
            Assert.All(guild.Members, member => Assert.All(member.RecentCheckIns.Keys, day => Assert.InRange(day, guild.Day - 6, guild.Day)));
        }));
    }

    [Fact]
    public async Task A_full_guild_takes_nobody_and_only_a_masters_account_cannot_go()
    {
        await Found(isPrivate: false);
        (TestClient bram, long bramId) = await Meet("Bram");
        await bram.Call<GuildInfo>("/guild/join", Name);
        AssertRefused(GuildMasterCannotDeleteAccount, Realm.Players.Remove);
        Do(_ => Realm.Players.Remove(Realm.Players[bramId]));
        Assert.Single((await InfoOf(client))!.MemberInfos);

        Do(master =>
        {
            Guild guild = Realm.Guilds.LedBy(master);
            IEnumerable<Player> loners = Realm.Neighbours.Ids.Select(id => Realm.Players[id]).Where(one => one.Account.guildId == 0);
            // Take's number is worked out once, before the first admission, so the shrinking count
            // of free places does not end the loop early. There must be enough neighbours without
            // a guild, or Cora would still find room.
            foreach (Player loner in loners.Take(Realm.Guilds.FreePlaces(guild))) Realm.Guilds.Admit(guild, loner);
        });
        (TestClient cora, _) = await Meet("Cora");
        Assert.Equal(GuildIsFull, await cora.Fail("/guild/join", Name));
    }

    /// <summary>
    /// The defaults make a valid request, so a test names only the field it wants to spoil or
    /// change.
    /// </summary>
    private static CreateGuildRequestInfo Request(string name = Name, string flag = "int", int logo = 409, bool isPrivate = false) =>
        new() { Name = name, CountryCode = flag, LogoID = logo, Description = "", Notice = "", IsPrivateGuild = isPrivate };

    /// <summary>Returns the gems that the founder had before.</summary>
    private async Task<long> Found(bool isPrivate)
    {
        Do(player =>
        {
            Realm.Players.Rename(player, "Marla");
            Realm.Wallet.Earn(player, CostType.Gem, 1000);
        });
        // Read after the gift and before the founding, so that the caller can check the price.
        long gems = Read(player => player.Account.gem);
        Assert.True(await client.Call<long>("/guild/create", Request(isPrivate: isPrivate)) > 0);
        return gems;
    }

    /// <summary>
    /// Asks as the inherited client, so it works only while that player is master.
    /// </summary>
    private Task<AccountEnquiryResult[]> Applicants() => client.Call<AccountEnquiryResult[]>("/guild/alljoinrequestedusers");

    private static Task<GuildInfo?> InfoOf(TestClient who) => who.Call<GuildInfo?>("/guild/getinfo");
}
