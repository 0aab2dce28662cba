/*
 * Plays the preparation quests of the advent event and its dungeon runs through the client, and
 * checks what remains of them. Begin moves the clock, starts the game and enters an account that a
 * callback has altered on the server; the test then drives windows with Play scripts and reads the
 * outcome from Game.PlayerData. Kill starts the game again on the same device, so what is asserted
 * after it has come through a restart. Skipping 14 hours and a second leads from preparation into
 * the invasion.
 */
using Quillmoor.Server.Players;
using static Quillmoor.Tests.PlayedGame;
using Realm = Quillmoor.Server.Realm;

namespace Quillmoor.Tests.QuestsTests;

/// <summary>The Red March by taps. A play begins on the last day of its preparation, 14 hours before the invasion.</summary>
public sealed class AdventTests : IDisposable
{
    private const string Prepare = nameof(UiWinPopUpAdventPrepare), Map = nameof(UiWinPopUpAdventDungeonMap);

    private readonly PlayedGame game = new();

    private static AdventQuestDataManager Chain => Game.PlayerData.AdventQuestDataManager;

    private static int Tickets => Owned(SharedConstants.AdventTicketBaseIndex);

    public void Dispose() => game.Dispose();

    [Fact]
    public void MaterialsAreHandedInOnceAllAreThere()
    {
        const int wood = 500001;
        Begin(AccountPreset.Mid, days: 0, (realm, player) => realm.Inventory.Take(player, wood, realm.Inventory.Count(player, wood)));
        Play("tap AdventPrepare", $"tap {Prepare}/Start", $"tap {Prepare}/Collect");
        Dismiss(ConstString.UI_AdventQuestNotEnoughMaterialsMsg);

        ItemInfo logs = new();
        // The server makes the item and the client unpacks that same answer into its own bag.
        // Adding it on one side alone would leave the two bags different.
        game.OnServer((realm, player) => logs = realm.Inventory.Add(player, realm.Rewards.Make(wood, 13)[0]));
        Game.PlayerData.InventoryData.AddItem(logs.Unpack(Game.ItemGenSpec), isNew: true);
        Kill();
        int tickets = Tickets;
        Play("tap AdventPrepare", $"tap {Prepare}/Collect", $"wait {Prepare}/Start", $"expect {Prepare}/Episode 2. Scouts in the Woods");
        // The hand-in takes 12 of the 13 pieces and brings two tickets.
        Assert.Equal((1, tickets + 2), (Owned(wood), Tickets));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    public void TheLinkLeadsToTheDeedThatFulfilsAQuest(int quest)
    {
        // The quest stands one deed short of its goal and those before it count as cleared. For
        // quest 5 the cleared ones are 1 to 4. A single deed in DoTheDeed then decides the test.
        Begin(AccountPreset.Late, days: 0, (realm, player) => player.Account.AdventQuestInfo = new()
        {
            ClearedQuests = [.. Enumerable.Range(1, quest - 1)],
            CurrentQuest = new()
            {
                CurrentQuestIndex = quest,
                CurrentProgress = realm.Tables.AdventQuests.FindQuestByIndex(1, quest)!.rareSpec.ClearConditionNum - 1,
            },
        });
        Play("skip 13h", "dismiss greetings", "tap AdventPrepare", $"tap {Prepare}/Collect");
        Dismiss(ConstString.UI_AdventQuestNotEnoughConditionsMsg);
        Play($"tap {Prepare}/Link");
        DoTheDeed(Chain.StartedSpec!.rareSpec.MissionType);
        Until(() => Chain.CurrentProgress == Chain.StartedSpec.rareSpec.ClearConditionNum);
        Play("wait 10");

        Kill();
        Play("tap AdventPrepare", $"tap {Prepare}/Collect", $"wait {Prepare}/Start");
        Assert.Equal(quest, Chain.ClearedQuestList[^1]);
    }

    /// <summary>
    /// Quest 1 asks for wood, which stays in the bag and brings no letter; quest 2 asks for deeds,
    /// and its progress of 2 brings two letters. Both rows count as completed beforehand, so the
    /// difference lies in the kind of quest.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(2, 2, 2)]
    public void TheInvasionPaysForDeedsByMailAndTakesNothingThatWasNotHandedIn(int quest, int progress, int letters)
    {
        const int wood = 500001;
        Begin(AccountPreset.Mid, days: 0, (realm, player) =>
        {
            realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(wood, 12) });
            player.Account.AdventQuestInfo = new()
            {
                GroupID = 1,
                ClearedQuests = [.. Enumerable.Range(1, quest - 1)],
                CurrentQuest = new() { CurrentQuestIndex = quest, CurrentProgress = progress },
            };
        });
        int logs = Owned(wood);
        Assert.True(AdventQuestRules.IsCompleted(Chain.StartedSpec!, progress, PlayerHoldings.Current));
        // The window is open when the invasion begins, one second past the 14 hours, so both it
        // and the button that leads to it have to go by themselves.
        Play("tap AdventPrepare", $"wait {Prepare}/Collect", "skip 14h1s", "dismiss greetings", "gone AdventPrepare", "gone " + Prepare);
        if (letters > 0) Play("expect UiSysMsgRequestClear/Message " + ConstString.UI_AdventQuestPaidByMail);
        Kill();
        Assert.Equal((logs, 0), (Owned(wood), Chain.CurrentQuestIndex));
        Assert.Equal(letters, Game.PlayerData.MailBox.MailList.Count(mail => mail.MailType == SharedConstants.MailType_FinishedQuest_Thing));
    }

    [Fact]
    public void ASweptStageIsNotFoughtFor()
    {
        const int scouts = 2;
        Begin(AccountPreset.Late, days: 0, (_, player) =>
            player.Account.AdventQuestInfo = new() { ClearedQuests = [1], CurrentQuest = new() { CurrentQuestIndex = scouts } });
        UiWinPopupScenarioDungeonPartySelection.Create(Game.ScenarioDungeonStageSpec[Chain.StartedSpec!.rareSpec.MissionTarget], fromTutorial: false);
        Play("tap AllTickets", "tap UiWinSimpleConfirmUseDungeonTicket/OK", "wait UiWinPopupDungeonTicketResult");
        Until(() => !Window<UiWinPopupDungeonTicketResult>().IsShowingResult);
        Assert.Equal((scouts, 0), (Chain.CurrentQuestIndex, Chain.CurrentProgress));
    }

    [Fact]
    public void ATicketRunOutlivesAKillAndLeadsToTheNextStage()
    {
        // The 150 points are the base of the later sums: the win adds 60 and gives 210.
        Begin(AccountPreset.Mid, days: 0, (_, player) => (player.Account.stamina, player.Account.adventpoint) = (0, 150));
        int tickets = Tickets;
        Play("skip 14h1s", "dismiss greetings", "gone AdventPrepare", "tap AdventDungeon", $"tap {Map}/Dungeon 2/Button",
            $"tap {Map}/Dungeon 1/Button", "gone Advent_Camp_02", "tap Advent_Camp_01/Battle");
        int stamina = PlayedGame.Account.Stamina;
        Play("tap TicketButton");
        Until(() => PlayedRun.IsInBattle);
        PlayedRun.LoseAndBeReborn();

        // The kill comes in the middle of a run that already has a defeat behind it. The OK after
        // it takes the run up again, and no second ticket may be charged.
        Kill();
        Play("tap UiWinSimpleConfirm/OK");
        Win();
        Assert.Equal((tickets - 1, 210), (Tickets, PlayedGame.Account.AdventPoint));
        Assert.True(PlayedGame.Account.Stamina >= stamina);
        Play("tap Buttons/Next", "tap EnterButton");
        Until(() => PlayedRun.IsInBattle);
        Assert.Equal("Advent_Camp_02", Game.PlayerData.PartyManager.FindPartyData(PartyType.AdventDungeon)!.TargetStageSpec.UniqueName);

        Play("wait 2", "key Escape", "tap UiWinSimpleConfirm/OK");
        Until(() => !PlayedRun.IsRunning);
        Assert.Equal((tickets - 1, 210), (Tickets, PlayedGame.Account.AdventPoint));
    }

    [Fact]
    public void ARunThatOutlastsTheInvasionIsPaidAndTheNextOneBeginsAnew()
    {
        // Seven days later the invasion is in its last hours: the 15 hours skipped below end it
        // while the fight goes on.
        Begin(AccountPreset.Late, days: 7, (_, player) => player.Account.adventpoint = 20000);
        Play("tap AdventDungeon", $"tap {Map}/Dungeon 2/Button", "expect NextStep/Left 0 to go", "tap Advent_Ford_03/Battle", "tap EnterButton");
        Until(() => PlayedRun.IsInBattle);
        Play("skip 15h", "dismiss greetings");
        Win();
        Play("tap Buttons/Retry");
        Dismiss(ConstString.UI_AdventDungeonNotOpenedMsg);
        Until(() => Stack.Count == 0);
        Assert.True(Game.GlobalObjects.DungeonBottomMenu.MenuStatus);
        // The win is paid with 130 points although it came after the end.
        Assert.Equal(20130, PlayedGame.Account.AdventPoint);

        Play("skip 4d", "dismiss greetings", "wait 1");
        Assert.Equal((0, 1), (PlayedGame.Account.AdventPoint, Chain.NextQuestIndex));
    }

    private static int Owned(int item) => Game.PlayerData.InventoryData.GetMiscItemTotalCount(item);

    /// <summary>
    /// Waits for a battle, so it can be called while the run is still loading, and ends with the
    /// result buttons up. The caller has to choose how to go on from there.
    /// </summary>
    private static void Win()
    {
        Until(() => PlayedRun.IsInBattle);
        PlayedRun.SlayAllWaves();
        Play("wait GetRewardButton 30", "tap GetRewardButton", "wait Buttons/Next 30");
    }

    private static void DoTheDeed(AdventRareQuestMissionType deed)
    {
        switch (deed)
        {
            case AdventRareQuestMissionType.Dungeon:
                Play("tap EnterButton");
                Win();
                break;
            case AdventRareQuestMissionType.Exploration:
                // The link first reports heroes already in the area. Finishing Spot 1 supplies the
                // deed, and opening the preparation window anew shows that the link now reaches
                // the ready window.
                Dismiss(ConstString.UI_InExplorationAreaMsg);
                Play("key Escape", "wait 1", "drag BaseUIPanel 400 0", "wait 2", "tap Spot 1/Finish", "wait 3", "tap Exit", "wait 3");
                UiWinPopUpAdventPrepare.Create();
                Play($"tap {Prepare}/Link", "wait UiWinPopUpExplorationReady");
                break;
            default:
                // Bedroom deeds need no change of tab. The first row with an active done button is
                // tapped, and First throws if no job is finished.
                if (deed != AdventRareQuestMissionType.Bedroom) Play("tap Jobs tab/Picture");
                Play("wait 1");
                Tap(Stack.Peek()!.Owner.FindAll<JobListItem>().First(row => row.OnDoneButtonGroup.ActiveInTree).OnDoneButtonGroup);
                break;
        }
    }

    private void Kill()
    {
        game.StartOn("device");
        EnterAgain();
    }

    /// <summary>
    /// The clock is moved before the start so that the client wakes on the wanted day. The change
    /// is made to the server's player on entering, and the client then plays with the altered
    /// account.
    /// </summary>
    private void Begin(AccountPreset preset, int days, Action<Realm, Player> change)
    {
        game.Clock.Skip(TimeSpan.FromDays(days));
        game.StartOn("device");
        game.EnterAs(preset, change);
        EmptyTheInn();
    }
}
