/*
 * Sends heroes to work on guild floors and checks that they come back free and with more build
 * points. A test opens the hall, lends a hero through SendAHero, lets sixty days pass and then
 * collects. Workers lists the player's heroes still bound to such work, so an empty list means
 * that they were released. Restart does the waiting across a new start of the game and compares
 * client and server before it opens the hall again. The last theory checks the text for the
 * remaining time alone.
 */
using Quillmoor.Server.Guilds;
using Quillmoor.Server.Players;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.GuildTests;

public sealed class GuildWorkTests : IDisposable
{
    private const string Selection = nameof(UiWinPopUpGuildReinforceHeroSelection), Detail = nameof(UiWinPopUpGuildReinforceDetail);

    private readonly PlayedGame game = new(patches: true);

    public GuildWorkTests() => game.StartOn("device");

    private static List<HeroData> Workers =>
        Game.PlayerData.HeroManager.AllHiredHeroes.FindAll(hero => hero.ActionType.HasActionType(HeroActionType.GuildReinforce));

    public void Dispose() => game.Dispose();

    [Fact]
    public void AMasterStartsBoostsAndCompletesAFloor()
    {
        EnterAs("late");
        OpenHall();
        Tap(Window<UiWinGuild>().Owner.FindAll<UiGuildReinforceListItem>().Single(row => row.ItemIndex == 4).StartButtonSprite.Owner);
        // Nobody is picked yet, and a leader must send at least one hero to start a floor.
        Play($"tap {Selection}/OK");
        Dismiss(ConstString.UI_GuildReinforce_MasterMustVolunteerMoreThanOne);
        SendAHero();
        int mastery = Assert.Single(Workers).BuildPoint;
        long heroId = Workers[0].InstanceID, gems = PlayedGame.Account.GemCount;
        Play("tap Manage tab/Picture", "tap Manage members", "tap Member/Hand over");
        // The lead cannot be handed over while a floor is being worked on.
        Dismiss(ConstString.UI_GuildCannotTransferWhenReinforcing);
        Play("tap UiWinPopUpGuildMemberManage/OK", "tap Hall tab/Picture");

        Play("tap Floor/Details", $"tap {Detail}/Boost", "tap UiWinSimpleConfirmUseGem/OK", "tap UiWinSimpleNotification/OK");
        Play($"tap {Detail}/Worker", "tap UiWinPopUpGuildReinforceUserInfo/Boost", "tap UiWinSimpleConfirmUseGem/OK");
        Play("tap UiWinSimpleNotification/OK", "tap UiWinPopUpGuildReinforceUserInfo/Close");
        // The two boosts, one for the floor and one for the worker, cost 30 gems together.
        Assert.Equal(gems - 10 - 20, PlayedGame.Account.GemCount);
        // Escape leaves the selection without sending the hero picked there.
        Play($"tap {Detail}/Help", $"tap {Selection}/Slot 1", "key Escape", $"gone {Selection}");

        Restart("skip 60d");
        Play("tap Floor/Complete", "tap UiWinPopUpGuildReinforceResult/OK");
        Assert.Empty(Workers);
        // The hero is looked up by its id after the restart and compared with the points noted
        // before the work.
        Assert.True(Game.PlayerData.HeroManager.FindById(heroId).BuildPoint > mastery);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AMemberIsPaidOnceWhetherOrNotTheGameHasRunMeanwhile(bool restarts)
    {
        EnterAs("mid");
        OpenHall();
        Play("tap Floor/Start");
        Dismiss(ConstString.UI_GuildReinforce_NotGuildMaster);
        Play("tap Floor/Help");
        SendAHero();
        // Both ways end with the hall being opened, and that alone brings up the result; a member
        // has nothing to press.
        if (restarts) Restart("skip 60d");
        else Play("skip 60d", "tap Manage tab/Picture", "tap Hall tab/Picture");
        Play("tap UiWinPopUpGuildReinforceResult/OK");
        Assert.Empty(Workers);
    }

    [Theory]
    [InlineData("collects")]
    [InlineData("comes after another")]
    [InlineData("leaves")]
    [InlineData("was sent away")]
    public void WhereTheLeaderStaysAwayEachMemberIsPaidWho(string deed)
    {
        const GuildFloorType floor = GuildFloorType.Warehouse;
        EnterAs("new");
        // Kept before the game moves to the other device, because Account then belongs to the
        // member and the server code below needs the leader's name.
        string name = PlayedGame.Account.UserName;
        game.StartOn("another device");
        EnterAs("mid");
        game.RestartAfter((realm, player) =>
        {
            GuildWorks works = realm.Guilds.Works;
            Player leader = realm.Players.FindByName(name)!;
            Guild guild = realm.Guilds.Found(leader, "Kettles");
            (guild.Level, guild.Points) = (2, 10_000);
            // A player can be admitted only after leaving the old guild. The floor must also be
            // started by the leader before the member's hero is sent to it.
            realm.Guilds.Release(realm.Guilds.Of(player)!, player);
            realm.Guilds.Admit(guild, player);
            works.Start(guild, floor, leader, works.Lendable(leader));
            works.Send(guild, floor, player, [works.Lendable(player)[0]]);
        });
        HeroData hero = Assert.Single(Workers);
        int mastery = hero.BuildPoint;
        Play("skip 60d", "wait 1");

        OpenHall();
        // The hall is already open, so in two of the cases the window shows a state that the
        // server has left behind.
        game.OnServer((realm, player) =>
        {
            Guild guild = realm.Guilds.Of(player)!;
            // The leader collects first. The member still presses Complete and must get a result
            // of their own.
            if (deed == "comes after another") realm.Guilds.Works.Collect(guild, floor, realm.Players[guild.MasterId]);
            if (deed == "was sent away") realm.Guilds.Release(guild, player);
        });
        if (deed == "leaves") Play("tap Manage tab/Picture", "tap Leave", "tap UiWinSimpleConfirm/OK", "tap UiWinSimpleNotification/OK");
        else Play("tap Floor/Complete");
        if (deed == "was sent away")
        {
            // Complete shows that the player is out of the guild, and no result appears. The pay
            // is found after the next entry.
            Play("wait UiWinNoGuild");
            game.StartOn("another device");
            EnterAgain();
        }
        else
        {
            Play("tap UiWinPopUpGuildReinforceResult/OK");
        }

        Play("wait 1");
        Assert.Empty(Workers);
        Assert.True(Game.PlayerData.HeroManager.FindById(hero.InstanceID).BuildPoint > mastery);
    }

    /// <summary>
    /// Takes the lacking minutes and a speed. An exact hour or day also moves up by one: 60 gives
    /// 2h and 1440 gives 2d. With no speed the text is empty.
    /// </summary>
    [Theory]
    [InlineData(59.5f, 1, "About 60m")]
    [InlineData(60, 1, "About 2h")]
    [InlineData(1440, 1, "About 2d")]
    [InlineData(100, 0, "")]
    public void TheRemainingTimeIsRoundedUp(float lacking, float speed, string text)
    {
        EnterAs("new");
        Assert.Equal(text, GuildReinforceProcedure.RemainingTime(lacking, speed));
    }

    private static void OpenHall() => Play("tap MenuCategory_Guild", "tap Hall tab/Picture", "wait Floor", "wait 1");

    /// <summary>
    /// Expects the hero selection to be open or about to open. It takes the first icon whose button
    /// is active, then waits for the window to go so that the callers can read Workers.
    /// </summary>
    private static void SendAHero()
    {
        InventoryControllerHero list = Await<UiWinPopUpGuildReinforceHeroSelection>().Picker.HeroController;
        Play("wait 1");
        Tap(list.Icons.First(icon => icon.CurrentIconContext is { IsButtonColorActive: true }).Owner);
        Play($"tap {Selection}/OK", $"gone {Selection}", "wait 1");
    }

    private void Restart(string skip)
    {
        Play(skip);
        game.StartOn("device");
        EnterAgain();
        Play("wait 1");
        // After the long absence the reloaded client must agree with the server before the test
        // goes on.
        Assert.Empty(game.Differences());
        OpenHall();
    }
}
