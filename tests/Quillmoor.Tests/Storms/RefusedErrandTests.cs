/*
 * Plays rarely used requests of guild, workshops, bedroom, shops, account and arena, each first
 * refused and then answered late. Every test prepares an account, walks to a button with Play and
 * passes the request's path and the button's steps to Insist. Insist goes through Refuse, which
 * checks the message the player reads, and then repeats the same steps while the proxy holds the
 * answer. The steps therefore have to work again from the state that a dismissed refusal leaves
 * behind. What Play does between two requests closes result windows and sets up the next one, so
 * the order within a test matters.
 */
using Quillmoor.Server;
using Quillmoor.Server.Players;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.Storms;

/// <summary>What an evening seldom brings: it is refused, the player reads so, and the next attempt works, although the answer comes late.</summary>
public sealed class RefusedErrandTests : IDisposable
{
    /// <summary>
    /// Yes and PayGems belong to the steps given to Insist, because the question is asked again at
    /// the second attempt. Read comes after Insist, to close the message that follows success.
    /// </summary>
    private const string Yes = "tap UiWinSimpleConfirm/OK", PayGems = "tap UiWinSimpleConfirmUseGem/OK", Read = "tap UiWinSimpleNotification/OK";

    private readonly PlayedGame game = new();

    public RefusedErrandTests() => game.StartOn("device");

    public void Dispose() => game.Dispose();

    [Fact]
    public void AGuildIsAskedForFoundedLedAndClosed()
    {
        // LeaveGuild frees the player on the server first, as the tabs for finding and creating a
        // guild are needed here.
        game.EnterAs(AccountPreset.Late, LeaveGuild);
        Insist("/guild/getinfo", "tap MenuCategory_Guild");
        Play("tap Find tab/Picture", "wait Recommended");
        Insist("/guild/recommend", "tap Refresh");
        Play("tap Find/Input", "type feather beds");
        Insist("/guild/search", "tap Find/Search");
        Insist("/guild/join", "tap Found/Join");
        Play(Read);
        // Only refused, not insisted on: the list loads by itself after the message is closed, and
        // the next step needs its entry.
        Refuse("/guild/alljoinrequestedguilds", "tap Requests tab/Picture");
        Insist("/guild/canceljoinrequest", "tap Asked/Take back");
        Play(Read, "tap Create tab/Picture", "tap Create/Name", "type Moths");
        Insist("/guild/isexistguildname", "tap Create/Check");
        Play(Read);
        Insist("/guild/create", "tap Found guild", PayGems);

        Play(Read, "tap Manage tab/Picture", "tap Change name", "tap UiWinPopUpChangeGuildName/Name", "type Gnats");
        Insist("/guild/changename", "tap UiWinPopUpChangeGuildName/OK");
        Play(Read);
        Insist("/guild/alljoinrequestedusers", "tap Join requests");
        // One applicant is declined and the next accepted, so at least two must be waiting. The
        // accepted one gives the guild a member to expel below.
        Insist("/guild/refusejoin", "tap Applicant/Decline", Yes);
        Play(Read);
        Insist("/guild/acceptjoin", "tap Applicant/Accept", Yes);
        Play(Read, "tap UiWinPopUpGuildJoinRequest/OK", "tap Manage members");
        Insist("/guild/forcequit", "tap Member/Expel", Yes);
        Play(Read);
        Dismiss(ConstString.UI_NoGuildMember);
        Insist("/guild/delete", "tap Close guild", Yes);
        Dismiss(ConstString.UI_GuildDeleteSuccessMsg);
    }

    [Fact]
    public void AMasterFinishesAFloorHandsTheGuildOverAndLeaves()
    {
        // Single throws if the fortune is renamed or its name is given twice, so the name here
        // must match the one in Fortune.All.
        game.EnterAs(AccountPreset.Late, Fortune.All.Single(fortune => fortune.Name == "a finished guild floor").Give);
        Play("tap MenuCategory_Guild", "tap Hall tab/Picture");
        Insist("/guild/completereinforce", "tap Floor/Complete");
        Play("tap UiWinPopUpGuildReinforceResult/OK", "tap Manage tab/Picture", "tap Manage members");
        // The guild is handed over before the player leaves, so it is a plain member who quits.
        Insist("/guild/transfer", "tap Member/Hand over", Yes);
        Play(Read, "tap Manage tab/Picture");
        Insist("/guild/quit", "tap Leave", Yes);
        Dismiss(ConstString.UI_GuildQuitSuccessMsg);
    }

    [Fact]
    public void WorkIsHurriedGivenUpFinishedAndBegun()
    {
        // Every hero gets the mastery beforehand, so that the work begun further down does not
        // depend on which heroes are picked.
        game.EnterAs(AccountPreset.Late, TeachAll);
        (LevelType Room, string Indicator, string Path)[] rooms =
        [
            (LevelType.Restaurant, nameof(BoostCookingIndicator), "/restaurant/boost"),
            (LevelType.Shop, nameof(BoostAlchemyIndicator), "/alchemy/boost"),
            (LevelType.Blacksmith, nameof(BoostModifyingItemIndicator), "/item/modifyboost"),
            (LevelType.Pub, nameof(BoostFloorReinforceIndicator), "/inncustomize/boost"),
        ];
        // Hurrying comes first, while the jobs are still under way; the steps below cancel or
        // finish them.
        foreach ((LevelType room, string indicator, string path) in rooms)
        {
            LevelData floor = Game.PlayerData.LevelManager.FindLevel(room)!;
            // The indicator hangs in the inn and not in a window, so the camera has to bring its
            // floor into view before the tap.
            MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(floor, null, snapY: true, yOffset: -7, tweenDuration: .1f);
            Insist(path, $"tap {indicator}/Button within 100");
        }

        // The prefix makes three paths, such as /restaurant/cancel, /restaurant/complete and
        // /restaurant/start. One job is cancelled and another finished, so each room needs two
        // under way.
        foreach ((string room, string path) in ((string, string)[])[("Restaurant", "/restaurant"), ("AlchemyRoom", "/alchemy")])
        {
            Play("tap MenuCategory_Inn", "tap MenuItem_" + room, "tap Jobs tab/Picture");
            Insist(path + "/cancel", "tap Job/Cancel", Yes);
            Insist(path + "/complete", "tap Job/Finish", PayGems);
            Play("close windows", "tap MenuCategory_Inn", "tap MenuItem_" + room, "wait Prompt", "wait 1");
            // An icon without context or data yields null, which is not equal to false, so it is
            // passed over like a locked one. First throws if no recipe is unlocked.
            Tap(WorkshopWindow.Current!.Owner.FindAll<RecipeIcon>().First(icon => icon.CurrentIconContext?.TargetData?.IsLocked == false).Owner);
            Play("tap Bar/Start");
            Pick(Await<ProductionStartPopUp>(), 5);
            // Only the OK is repeated. The heroes are picked once, so the popup and its choice
            // must outlast the refusal.
            Insist(path + "/start", "tap Bar/OK");
            Play("close windows");
        }

        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap More tab/Picture");
        Insist("/item/modifycancel", "tap Workbench/Cancel", Yes);
        Play("close windows", "tap MenuCategory_Inn", "tap MenuItem_Library", "tap Upgrades tab/Picture");
        Insist("/inncustomize/complete", "tap Upgrade/Finish", PayGems);
        Play("close windows");
    }

    [Fact]
    public void SleepersAreWokenAndOthersSentToBed()
    {
        EnterAs("mid");
        Play("tap MenuCategory_Inn", "tap MenuItem_Bedroom", "wait Bed", "wait 1");
        // One sleeper is woken and another finished for gems, so two beds must be taken at the
        // start.
        Insist("/bedroom/cancel", "tap Bed/Cancel", Yes);
        Insist("/bedroom/complete", "tap Bed/Finish", PayGems);
        Play("tap UiWinPopUpUsingBedResult/OK", "tap Bed/Start");
        Pick(Await<UiWinPopUpSelectBedroomUser>(), 1);
        Insist("/bedroom/use", "tap UiWinPopUpSelectBedroomUser/OK");
        Play("skip 1h", "wait 2");
        // The same path as above, now without paying: the hour skipped has ended the sleep, and
        // the button is Collect instead of Finish.
        Insist("/bedroom/complete", "tap Bed/Collect");
        Play("tap UiWinPopUpUsingBedResult/OK");
    }

    [Fact]
    public void TheLuckyShopSellsAndTheNoticeBoardTrades()
    {
        EnterAs("mid");
        Play("skip 22h", "tap MenuCategory_CashShop", "tap MenuItem_LuckyShop", "wait Equipment/Product");
        Refuse("/luckyshop/getlist", "tap Packages tab/Picture");
        Play("wait Packages/Product", "tap Equipment tab/Picture", "wait 1");
        Insist("/luckyshop/purchase", "tap Equipment/Buy", PayGems);
        Play("tap UIWinPopUpLuckyShopGoodsGained/OK", "close windows", "tap InnMenu/Events");
        Insist("/collectevent/getreward", "tap Exchange_7/Trade");
        Play(Read);
    }

    [Fact]
    public void ANameACouponAnInvitationAndAnEmptyHandAreTaken()
    {
        // Filled in by the callback on the server and typed in later on. The inviter is made in
        // the same realm, so that the code leads to an existing player.
        string code = "";
        game.EnterAs(AccountPreset.Mid, (realm, _) =>
        {
            Player inviter = NewAccount.Make(realm, "DEV:inviter");
            realm.Players.Rename(inviter, "Bram");
            code = inviter.Friends.InvitationCode;
        });
        Play("open UiWinPopupChangeUserName", "tap UiWinPopupChangeUserName/Name", "type Odile");
        Insist("/account/isexistusername", "tap UiWinPopupChangeUserName/Check");
        Play(Read);
        Insist("/account/changeusername", "tap UiWinPopupChangeUserName/OK");
        Play(Read, "tap InnMenu/Arrow", "tap InnMenu/Coupon", "tap Code", "type welcome");
        Insist("/coupon/getreward", "tap WinCouponCodeEnter/OK");

        Play(Read, "tap MenuCategory_Inn", "tap MenuItem_Lobby", "tap Invite tab/Picture", "tap My code", "tap Code page/Input", "type " + code);
        // These two requests answer a refusal with a text of their own, so the usual failure text
        // would not be found.
        InsistAfter(ConstString.UI_Friend_WrongInviteCode, "/friend/checkinvitecode", "tap Code page/Search");
        InsistAfter(ConstString.UI_Friend_WrongInviteCode, "/friend/recommendfriend", "tap Found/Thank", Yes);
        Play("close windows");
        // Slot 0 has to be filled, or the weapon slot tapped next would hold nothing to take off.
        UIWinPopUpHeroDetail.CreateWithIcons(
            Game.PlayerData.HeroManager.AllHiredHeroes.First(hero => hero.OwnerPartyID == 0 && hero.Equipments[0] is not null));
        Play("tap Support tab/Picture", "tap Weapon slot/StandardIcon");
        Insist("/item/unequip", "tap Take off");
    }

    [Fact]
    public void ASeasonIsPaidAndAPrizeIsDrawn()
    {
        // The medals pay for the draw at the end, which is confirmed in the medal dialog and not
        // with gems.
        game.EnterAs(AccountPreset.Late, (realm, player) =>
        {
            Fortune.All.Single(fortune => fortune.Name == "a season of the honor arena").Give(realm, player);
            realm.Wallet.Earn(player, CostType.Medal, 10_000);
        });
        Play("skip 7d", "dismiss greetings", "drag BaseUIPanel -500 0");
        // Both taps and the wait between them are played twice, so Arenas/Group must be within
        // reach again once the refusal is read.
        Insist("/honorarena/calculate", "tap Arenas/Group", "wait 1", "tap Arenas/Honor arena");
        Play("tap UiWinHonorArenaPreview/Close", "drag BaseUIPanel 500 0", "tap MenuCategory_Inn", "tap MenuItem_GameRoom",
            "tap Prizes tab/Picture", "wait 1", "drag Prizes/Rows 0 800", "wait 2");
        Insist("/gameroom/clearinghouseequipgacha", "tap Product 7/Buy", "tap UiWinSimpleConfirmUseMedal/OK");
        Play("tap UiWinPopUpCashShopEquipGachaResult/OK");
    }

    private static void TeachAll(Realm realm, Player player)
    {
        const int plenty = 1000;
        foreach (HeroInfo hero in player.Heroes.Ids.Select(id => player.Heroes[id]))
        {
            realm.Roster.AddMastery(hero, HeroMasteryType.Cook, plenty);
            realm.Roster.AddMastery(hero, HeroMasteryType.Alchemy, plenty);
        }
    }

    /// <summary>
    /// The guild is looked up before MasterId changes, since the player is no longer its leader
    /// afterwards. Members must not be empty, as the first one takes over.
    /// </summary>
    private static void LeaveGuild(Realm realm, Player player)
    {
        Server.Guilds.Guild led = realm.Guilds.LedBy(player);
        led.MasterId = led.Members[0].UserId;
        realm.Guilds.Release(led, player);
    }

    private void Insist(string path, params string[] press) => InsistAfter(ConstString.UI_FailureText, path, press);

    /// <summary>
    /// For requests whose refusal shows another text than UI_FailureText. After Refuse has cleared
    /// its rule, the path is held, and a held request proves that the second attempt really asked
    /// again.
    /// </summary>
    private void InsistAfter(string refusal, string path, params string[] press)
    {
        Refuse(path, press, refusal);
        Action answer = game.Proxy.Hold(path);
        Play(press);
        Until(() => game.Proxy.HeldCount > 0);
        Play("wait 1");
        answer();
        // The rules are cleared only once the client has no request open, and the short wait lets
        // the windows react before the next step.
        Until(() => Game.NetworkEnvironment.RawClient.IsIdle);
        game.Proxy.ClearRules();
        Play("wait .5");
    }

    /// <summary>A list comes by itself once its refusal has been read.</summary>
    private void Refuse(string path, params string[] press) => Refuse(path, press, ConstString.UI_FailureText);

    /// <summary>
    /// Calls with the steps as plain strings go to the overload above; an array followed by one
    /// string comes here.
    /// </summary>
    private void Refuse(string path, string[] press, string refusal)
    {
        game.Proxy.Refuse(path, ServerFailureType.NoSpec);
        Play(press);
        Until(() => Stack.Peek() is UiWinSimpleNotification);
        // Cleared before the message is dismissed, because closing it can make the client ask
        // again by itself, and that request must get through.
        game.Proxy.ClearRules();
        Dismiss(refusal);
    }
}
