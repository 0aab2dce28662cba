/*
 * Follows a party through the party selection, the play settings and the home window of the
 * endless dungeon, and checks what is kept, refused or refreshed on the way. OpenHome gets from
 * the world map to the home window and OpenParties goes one step further. The shared PartyScreen
 * helpers tap positions and read the party shown as a map from position to hero. The proxy refuses
 * or counts requests, and OnServer prepares the records that a test needs.
 */
using static Quillmoor.Tests.DungeonsTests.PartyScreen;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.InfiniteTests;

/// <summary>From the world map to the first fight of a run, by taps.</summary>
public sealed class InfiniteLobbyTests : IDisposable
{
    private readonly PlayedGame played = new();

    private static InfiniteDungeonController Run => Game.InfiniteDungeonController;

    public void Dispose() => played.Dispose();

    [Fact]
    public void APartyOfFifteenIsChangedKeptAndEntersWithAHeadStart()
    {
        played.StartOn("device");
        // Filled in by the server callback below and needed later to find the hero in the list.
        long joiner = 0;
        played.EnterAs(AccountPreset.Mid, (realm, player) =>
        {
            // The newcomer must be of a kind that the player doesn't own yet, so kinds are
            // compared instead of full names.
            HashSet<string> owned = [.. player.Heroes.Select(hero => PartyRules.KindOf(hero.UniqueName))];
            HeroInfo hired = realm.Roster.Hire(player, realm.Tables.Heroes.CollectableHeroSpecs
                .Where(kind => kind.EvolutionLevel == 0 && !owned.Contains(PartyRules.KindOf(kind.UniqueName))).MaxBy(kind => kind.Grade)!);
            hired.IsHiredNotiSeen = true;
            joiner = hired.InstanceID;
        });
        EmptyTheInn();
        OpenParties();
        // Kept from before the changes, since the expected party is built from it.
        Dictionary<int, long> before = Shown;
        Assert.Equal(InfiniteRules.PartySize, before.Count);

        const int reserve = 10, leaver = 14;
        // The lowest position taken stands for the front; 10 and 14 are among the reserves.
        int front = before.Keys.Min();
        // Tapping two taken positions one after the other swaps their heroes.
        TapPosition(reserve);
        TapPosition(front);
        Press("PartySettingButton");
        // A position followed by a hero in the list puts that hero there in place of the former
        // one.
        TapPosition(leaver);
        TapInList(Hired.Find(hero => hero.InstanceID == joiner)!);
        Press("OKButton");
        // Position 10 gets the front hero, the front gets the hero of 10, and 14 gets the
        // newcomer; the other twelve stay put.
        Dictionary<int, long> changed = new(before) { [reserve] = before[front], [front] = before[reserve], [leaver] = joiner };
        // Both maps are sorted by position, because a dictionary promises no order.
        Assert.Equal(changed.OrderBy(member => member.Key), Shown.OrderBy(member => member.Key));

        played.StartOn("device");
        EnterAgain();
        OpenParties();
        Assert.Equal(changed.OrderBy(member => member.Key), Shown.OrderBy(member => member.Key));

        // Somebody has just been given work, which this client doesn't know.
        played.Proxy.Refuse("infinitedungeon/enter", ServerFailureType.BusyHero);
        Press("UiWinPopupInfiniteDungeonPartySelection/EnterButton", "UiWinPopupInfinitePlaySetting/EnterButton");
        Dismiss(ConstString.UI_BusyHeroInPartyMsg);
        // After the refusal the client must have let the whole party go again, or its heroes would
        // stay bound to a run that never began.
        Assert.All(Hired.Where(hero => changed.ContainsValue(hero.InstanceID)), hero =>
            Assert.Equal((0, HeroActionType.DoNothing), (hero.OwnerPartyID, hero.ActionType.Type)));
        // The refusal has to be lifted before the second attempt to enter.
        played.Proxy.ClearRules();
        Play("tap DungeonMenu/Endless", "tap UiWinInfinite/EnterButton");
        Rest();

        Press("UiWinPopupInfiniteDungeonPartySelection/EnterButton");
        HeroPicker picker = Window<UiWinPopupInfinitePlaySetting>().Picker;
        List<HeroData> party = [.. picker.HeroController.IconDataList.Select(entry => entry.TargetData!)];
        // Both swapped heroes are tapped, yet the picker must end up with just the one who is now
        // a reserve. The icon is looked up anew for each tap.
        foreach (HeroData hero in party.Where(hero => hero.InstanceID == changed[front] || hero.InstanceID == changed[reserve]))
            Tap(picker.HeroController.Icons.First(icon => icon.CurrentIconContext?.TargetData == hero).IconHandler.Owner);
        HeroData helper = Assert.Single(picker.Selected);
        Assert.Equal(changed[reserve], helper.InstanceID);
        // Taken before entering, to show that the run counts the same power as the settings did.
        int power = Run.GetSkipWaveHeroesPower();
        Press("UiWinPopupInfinitePlaySetting/EnterButton");
        Until(() => PlayedRun.IsInBattle);
        Assert.Equal(power, Run.GetSkipWaveHeroesPower());
        // The helper's head start skips at least the first wave.
        Assert.InRange(Run.CurrentWave, 2, 9);
        Assert.Equal(InfiniteRules.PartySize, Run.GetEnteredHeroes().Count);
        // Whoever helps with the head start counts among the fifteen but doesn't stand on the
        // field.
        Assert.DoesNotContain(helper, Run.AllFriendList.Select(friend => friend.HeroData));
    }

    [Fact]
    public void TheHomeShowsTheDayOpensTheShopAndNoticesMidnightOnce()
    {
        played.StartOn("device");
        EnterAs("late");
        OpenHome();
        UiWinInfinite home = Window<UiWinInfinite>();
        Assert.Equal("7,340", home.MyScoreLabel.Text);
        Tap(home.RankingList.Owner.FindAll<InfiniteLeaderboardItem>()[0].MascotIcon.Owner.Parent!);
        Assert.NotNull(Await<UiWinPopupInfiniteUserInfo>().PartyMemberIcons.Icons[0].HeroIconControl.TargetHeroData);
        Press("UiWinPopupInfiniteUserInfo/OK", "RankRewards", "UiWinPopupInfiniteRankRewardInfo/OK", "WaveRewards",
            "UiWinPopupInfiniteFirstClearRewardInfo/OK");

        long coins = Game.PlayerData.AccountData.InfiniteCoinAmount;
        Press("UiWinInfinite/Shop", "UiWinInfiniteShop/Buy", "UiWinSimpleConfirmUseMimicCoin/OK");
        Play("wait Again 30", "tap UiWinPopUpInfiniteShopGachaResult/OK", "tap UiWinInfiniteShop/Close", "wait 0.5");
        // At least one coin must have been spent, and the amount may not fall below zero.
        Assert.InRange(Game.PlayerData.AccountData.InfiniteCoinAmount, 0, coins - 1);

        // Resetting the last round wipes its score, so the home must say that there is no record.
        Press($"Round{InfiniteRules.Rounds}/Reset", "UiWinSimpleConfirmUseGem/OK");
        Dismiss(ConstString.UI_Infinite_ResetRoundComplete);
        Assert.Equal(ConstString.UI_Infinite_NoRecord, home.MyScoreLabel.Text);

        string today = home.currentStatus!.SeasonID;
        // Counted before midnight, so that the ten seconds after it show one new request and no
        // repeats.
        int asked = played.Proxy.Count("/infinite/status");
        Play("skip 1d", "wait 10");
        Assert.NotEqual(today, home.currentStatus!.SeasonID);
        Assert.Equal(asked + 1, played.Proxy.Count("/infinite/status"));
        Assert.False(home.EnterButton.LooksOff);

        played.OnServer((realm, player) =>
        {
            // A record in each round leaves none to play.
            for (int round = 1; round <= InfiniteRules.Rounds; round++) realm.InfiniteField.Store(player, round, new() { Score = 10, Wave = 1 });
        });
        // The window is closed and opened again so that it shows the records just stored on the
        // server.
        Play("close windows", "tap DungeonMenu/Endless", "wait UiWinInfinite");
        Rest();
        Assert.True(Window<UiWinInfinite>().EnterButton.LooksOff);
        // The button looks off but still takes the tap, and answers with the reason.
        Press("UiWinInfinite/EnterButton");
        Dismiss(ConstString.UI_Infinite_UnavailableRound);
        // The next day turns the stored records into a mail with the rank reward.
        Play("skip 1d", "wait 1");
        Assert.Contains(Game.PlayerData.MailBox.MailList, mail => mail.MailType == SharedConstants.MailType_InfiniteRankReward);
    }

    [Fact]
    public void ReservesAloneStayAtHome()
    {
        played.StartOn("device");
        played.EnterAs(AccountPreset.Mid, (_, player) =>
        {
            Dictionary<int, long> members = player.Account.InfinitePartyInfo.Values.Single().HeroList;
            // Leaves just the members who aren't on the grid. The positions are copied first,
            // because the loop removes entries from the map it reads.
            foreach (int position in members.Keys.Where(PartyRules.IsOnGrid).ToList()) members.Remove(position);
        });
        OpenParties();
        Press("UiWinPopupInfiniteDungeonPartySelection/EnterButton");
        Dismiss(ConstString.UI_TrainingRoom_NoHeroSelected);
    }

    private static void OpenHome()
    {
        // The drag brings the dungeon menu into reach before it is tapped.
        Play("drag BaseUIPanel -500 0", "tap DungeonMenu/Endless", "wait UiWinInfinite");
        Rest();
    }

    private static void OpenParties()
    {
        OpenHome();
        Press("UiWinInfinite/EnterButton");
    }
}
