/*
 * Plays the job at the blacksmith that changes an item's options, from its start until it is
 * collected, cancelled or finished for gems. The constructor prepares the player's quests and
 * goods on the server while entering, and Begin then goes through all the windows until a job runs
 * on the first workbench. Job reads that bench anew each time, which matters after Kill. Option
 * values are copied before a job ends, since they are compared with the same item afterwards.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.FacilitiesTests;

public sealed class RetuningTests : IDisposable
{
    private const string Setup = nameof(UiWinModifyItemOptionTargetSelection), Result = nameof(UiWinModifyItemOptionResult);
    private const int OpeningQuest = 20, Fork = 670002;

    private readonly PlayedGame game = new(patches: true);

    public RetuningTests()
    {
        game.StartOn("device");
        game.EnterAs(AccountPreset.Mid, (realm, player) =>
        {
            // The cleared quest and the current index are set together, so that quest 20 is done
            // and 21 is the one to come.
            player.Account.MainQuestInfo.ClearedQuests.Add(OpeningQuest);
            player.Account.MainQuestInfo.CurrentQuestIndex = OpeningQuest + 1;
            realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(Fork, 9) });
        });
    }

    /// <summary>
    /// Null while the first workbench is empty, which
    /// AWornPieceComesBackAlsoAfterTheHeroesWereRefreshed uses to wait for the job's arrival.
    /// </summary>
    private static BlacksmithLabor? Job => Game.BlacksmithWorkbenchManager.GetWork(0);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AJobIsBoostedSurvivesAKillAndIsCollectedForNothing()
    {
        game.ExpectCounted(EquipmentModificationPlayCount);
        BlacksmithLabor job = Begin();
        float[] values = [.. job.TargetItem.OptionValues];
        Play("tap UiWinBlacksmith/Close");
        // Boosts only once at least one worker has really arrived in the smithy.
        Until(() => job.Workers.Exists(hero => hero.Actor?.ContainingLevel == SmithyProcedure.Room));
        Game.PlayerData.BlacksmithLaborManager.BoostWork();
        Play("wait 1");
        // The boost takes 30 seconds off the end and leaves the start alone: a job of 3600 seconds
        // then spans 3570.
        Assert.Equal(job.WorkDurationInSecond - 30, (job.FinishTime - job.StartTime).TotalSeconds);

        Kill(game);
        long gems = PlayedGame.Account.GemCount;
        ItemInstance item = Job!.TargetItem;
        UiWinBlacksmith.CreateReinforceWinWith(item, callback: null);
        // An item still being worked on must not be accepted for reinforcing, so the window opens
        // without it.
        Assert.Null(Await<UiWinBlacksmith>().ReinforceWin.SelectedItemControl.CurrItem);
        // A day is more than the job takes, so it can be collected without paying and the menu
        // gets its mark.
        Play("skip 1d", "wait 2", "tap More tab/Picture");
        Assert.True(IsMarked(MenuItemType.Blacksmith));
        Play("tap Workbench/Collect");
        Assert.Equal(item.OptionCount, Await<UiWinModifyItemOptionResult>().OptionRows.Count(row => row.Active));
        Play($"tap {Result}/OK", "wait Workbench/Start");

        // The fixed option has kept its value, no gems were spent, and collecting has removed the
        // mark.
        Assert.Equal((gems, values[0], false), (PlayedGame.Account.GemCount, item.OptionValues[0], IsMarked(MenuItemType.Blacksmith)));
        Assert.NotEqual(values[1], item.OptionValues[1]);
    }

    [Fact]
    public void OneJobIsCancelledAndTheNextFinishedForItsPrice()
    {
        ItemInstance item = Begin().TargetItem;
        float[] values = [.. item.OptionValues];
        // While the job runs the item cannot be sold, and the check itself brings up the message
        // dismissed next.
        Assert.False(ItemSaleProcedure.CheckFree(item));
        Dismiss(ConstString.UI_Reclassify_NotAvailableByModifying);
        Play("tap Workbench/Cancel", "tap UiWinSimpleConfirm/OK", "wait Workbench/Start", "tap UiWinBlacksmith/Close");
        Assert.Equal(values, item.OptionValues);

        Begin();
        long gems = PlayedGame.Account.GemCount;
        Play("tap Workbench/Finish");
        int price = Await<UiWinSimpleConfirmUseGem>().Cost.Amount;
        Play("tap UiWinSimpleConfirmUseGem/OK", $"tap {Result}/OK", "wait Workbench/Start");
        // Accepts one gem less than the label showed, as the time left runs on while the window is
        // open: with 12 shown, 11 or 12 may be paid.
        Assert.InRange(gems - PlayedGame.Account.GemCount, price - 1, price);
    }

    [Fact]
    public void TheQuestForARetuningWaitsUntilItIsCollected()
    {
        MainQuestSteps.JumpTo(game, OpeningQuest + 1, isStarted: true);
        Begin();
        // Starting the job does not count for the quest yet. The progress comes with the result
        // window, before its OK is tapped.
        Assert.Equal(0, MainQuestSteps.Story.CurrentProgress);
        Play("tap Workbench/Finish", "tap UiWinSimpleConfirmUseGem/OK", "wait " + Result);
        Assert.Equal(1, MainQuestSteps.Story.CurrentProgress);
        Kill(game);
        Assert.Equal(1, MainQuestSteps.Story.CurrentProgress);
    }

    [Fact]
    public void AWornPieceComesBackAlsoAfterTheHeroesWereRefreshed()
    {
        List<HeroData> heroes = Game.PlayerData.HeroManager.AllHiredHeroes;
        ItemInstance worn = heroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>().First(item => item.OptionCount > 1);
        // The wearer is left out, as he must not work on his own piece here, and so is everyone
        // who is busy.
        List<HeroData> workers =
        [
            .. heroes.Where(hero => hero.ActionType.IsActionType(HeroActionType.DoNothing) && hero.InstanceID != worn.OwnerHeroInstanceId).Take(5),
        ];
        Game.PlayerData.BlacksmithLaborManager.AddWork(worn, new bool[worn.Options.Length], workers, 0, () => { });
        Until(() => Job is not null);

        Game.Network.Inventory.RefreshInventory(InventoryType.Hero,
            result => Game.PlayerData.HeroManager.RefreshHeroInventory(result.InvenSize, result.HeroInventory));
        // The refresh is through when no hero holds the old item object any more. From here on the
        // piece can only be found by its id.
        Until(() => !Game.PlayerData.HeroManager.AllHiredHeroes.Exists(hero => hero.Equipments.Contains(worn)));
        Play("skip 3d", "wait 2");
        UiWinBlacksmith.Create(UiWinBlacksmith.TabList.Modify).Show();
        Play("tap Workbench/Collect", $"tap {Result}/OK");
        Assert.False(Game.PlayerData.InventoryData.FindEquipmentItemWithHeroInventory(worn.InstanceID)!.IsModifying);
    }

    /// <summary>On the best piece in the bag, which has two options; the first is kept.</summary>
    private static BlacksmithLabor Begin()
    {
        const string items = nameof(UiWinModifyItemTargetItemSelection), heroes = nameof(UiWinModifyItemTargetHeroSelection);
        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap More tab/Picture", "tap Workbench/Start", "tap Item/Choose");
        // Both options are tapped to be fixed, but only the first may stay so: a test above finds
        // option 0 unchanged and option 1 with a new value.
        Play($"tap {items}/Items/StandardIcon", $"tap {items}/OK", "tap Option 0/Fix", "tap Option 1/Fix", $"tap {Setup}/OK");
        // OK is tapped too early twice, first without workers and then with nobody picked in their
        // window, and each has its own message.
        Dismiss(ConstString.UI_Blacksmtih_SelectWorkers);
        UiWinModifyItemOptionTargetSelection setup = Await<UiWinModifyItemOptionTargetSelection>();
        Play("tap Workers/Choose", $"tap {heroes}/OK");
        Dismiss(ConstString.UI_Blacksmith_ItemModify_NotEnoughBlacksmithPoint);
        UiWinModifyItemTargetHeroSelection selection = Await<UiWinModifyItemTargetHeroSelection>();
        Assert.Equal(setup.CrewFacts.DurationLabel.Text, selection.CrewFacts.DurationLabel.Text);
        Pick(selection.Picker, 5);
        Play($"tap {heroes}/OK");

        // Worked out before the tap, while the window still shows the price.
        long gold = PlayedGame.Account.GoldCount - setup.ItemOptionControl.GoldCostOnButton.Amount;
        string time = setup.CrewFacts.DurationLabel.Text;
        // The confirmation does not have to come up, so its OK is skipped if the job is already
        // running.
        Play($"tap {Setup}/OK", "tap UiWinSimpleConfirm/OK unless Workbench/Finish", "wait Workbench/Finish");
        Assert.Equal(gold, PlayedGame.Account.GoldCount);
        Assert.Contains(TimeManager.GenTimeStringFromTimeSpan(Job!.FinishTime - Job.StartTime), time);
        return Job;
    }
}
