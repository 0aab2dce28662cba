/*
 * Drives the smithy through its own windows: crafting, reinforcing, taking apart and refining,
 * each checked against what the screen promised beforehand. Most tests change the server's state
 * with OnServer or a preparing callback, tap through the windows with Play, then compare labels,
 * the bag and the requests that went out. The constructor has to start the game and enter the mid
 * account before any of the shortcuts Bag, Smithy or Camera mean anything. Where the result must
 * outlast the session, the game is killed and the same data is read once more.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ItemsTests;

public sealed class SmithyTests : IDisposable
{
    /// <summary>
    /// Indexes into the item tables. The recipe's index serves to look up its craft spec and to
    /// find the recipe itself among the miscellaneous items.
    /// </summary>
    private const int AxeRecipe = 700201, Dagger = 111010;

    private readonly PlayedGame game = new(patches: true);

    /// <summary>
    /// The test framework builds a new instance for each fact and each row of a theory, so each run
    /// has its own game and account and cannot see what another has spent or crafted.
    /// </summary>
    public SmithyTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    /// <summary>
    /// Reads the player's data anew at each use, so after a kill or restart it gives the current
    /// bag, not one from the earlier session.
    /// </summary>
    private static ItemInventoryData Bag => Game.PlayerData.InventoryData;

    private static UiWinBlacksmith Smithy => Window<UiWinBlacksmith>();

    private static InnEventCameraControl Camera => Game.GlobalObjects.InnEventCameraControl;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ARecipeBecomesWhatItsCardHasPromised()
    {
        game.ExpectCounted(EquipmentCraftPlayCount);
        // Grants exactly the materials the recipe's craft spec lists, a separate grant for each
        // kind. This happens on the server, so the client's bag still has to be refreshed before
        // the smithy can count them.
        game.OnServer((realm, player) =>
        {
            foreach ((int item, int count) in Orvane.Base.Common.Rules.MaterialRules.Of(realm.Tables.Items.GetCraftSpec(AxeRecipe)!))
                realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(item, count) });
        });
        Game.Network.Inventory.RefreshInventory(InventoryType.Miscellaneous, bag => Bag.RefreshMiscInventory(bag.InvenSize, bag.ItemInventory));
        // Start is tapped before a recipe is chosen, which must bring the request to select one.
        // The recipe is picked afterwards.
        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap Craft/Start");
        Dismiss(ConstString.UI_Blacksmith_SelectTargetCraftRecipe);
        UiWinItemCraftSelectedItemControl card = Smithy.CraftWin.SelectedItemControl;
        Smithy.CraftWin.TrySelectIcon(Bag.FindMiscItems(AxeRecipe)[0]);
        // The card shows the range as one text, so "12 - 15" would become 12 and 15. It is read
        // now because the finished piece is judged by what was shown before the work began.
        float[] range = [.. card.MainStatMinMax.Text.Split(" - ").Select(float.Parse)];
        // Taken before Start, while the account still has all its gold; the count after the craft
        // must match it to the coin.
        long gold = PlayedGame.Account.GoldCount - card.GoldCost.Amount;

        Play("tap Craft/Start", "wait BlacksmithEventUIIcon", "wait BlacksmithEventRewardIconHandler");
        // The piece is taken from the popup while that is open, as the next command closes it.
        ItemInstance made = Await<WinItemCraftResultPopup>().TargetItemData;
        Play("tap WinItemCraftResultPopup/OK");

        Assert.InRange(made.MainValue, range[0], range[1]);
        // Besides the price, this checks that the card still shows the recipe after the work is
        // done.
        Assert.Equal((gold, AxeRecipe), (PlayedGame.Account.GoldCount, card.CurrItem?.BaseItemIndex));
        Assert.False(SmithyProcedure.Room!.LvRendering!.IsLevelLocked);
        // Finding the piece by its instance ID after the kill shows that it was stored, not merely
        // shown.
        Kill(game);
        Assert.NotNull(Bag.FindEquipmentItem(made.InstanceID));
    }

    [Fact]
    public void AWornPieceIsReinforcedEvenWhenTheSmithVanishesInMidScene()
    {
        game.ExpectCounted(EquipmentReinforcingPlayCount);
        // Has to come before the scene, because removing the smith below makes the control that
        // runs it report errors, which would otherwise count against the test.
        game.AllowErrors(nameof(BlacksmithEventControl));
        // Takes what heroes wear in their first slot. OfType drops the empty slots, and the tuple
        // compares rarity first and the reinforce level only between equals, which gives the
        // humblest weapon.
        ItemInstance weapon = Game.PlayerData.HeroManager.AllHiredHeroes.Select(hero => hero.Equipments[0]).OfType<ItemInstance>()
            .MinBy(item => (item.ItemRarity, item.ReinforceLevel))!;
        int level = weapon.ReinforceLevel, heard = 0;
        UiWinBlacksmith.CreateReinforceWinWith(weapon, () => heard++);
        // Two taps up and one down add one step, yet two levels are expected at the end, so the
        // window has to open with one step already set: 1 + 2 - 1 = 2.
        Play("tap Reinforce/Plus", "tap Reinforce/Plus", "tap Reinforce/Minus", "wait .2");
        string promised = Smithy.ReinforceWin.SelectedItemControl.MainStatAft.Text;

        Play("tap Reinforce/Start", "wait BlacksmithEventUIIcon");
        // Done once the scene's icon is up, so the smith disappears while the scene is running.
        // The result popup must come all the same.
        HeroProcedure.RemoveHeroActorOnly(SmithyProcedure.Room!.NpcActors[0].HeroData);
        Play("wait WinItemReinforceResultPopup", "tap WinItemReinforceResultPopup/OK");

        // What stood as the value after the work must now stand as the value before the next, and
        // the callback must have come exactly once.
        Assert.Equal((level + 2, promised, 1), (weapon.ReinforceLevel, Smithy.ReinforceWin.SelectedItemControl.MainStatBefore.Text, heard));
        Assert.False(Camera.IsRunning);
        Play("tap UiWinBlacksmith/Close", "gone UiWinBlacksmith");
    }

    /// <summary>The tables have no such quest yet, so another one changes its goal on both sides.</summary>
    [Theory]
    [InlineData(WorkNames.Craft, AxeRecipe, "tap Craft/Items/StandardIcon; tap Craft/Start; wait WinItemCraftResultPopup")]
    [InlineData(WorkNames.Reinforce, Dagger, "tap Reinforce/Items/StandardIcon; tap Reinforce/Start; wait WinItemReinforceResultPopup")]
    [InlineData(WorkNames.Disassemble, Dagger, "tap Disassemble/Grade1; tap Disassemble/Start; "
        + "tap WinHighGradeIncludedNotification/OK unless UiWinDisassembleResultPopUp; wait UiWinDisassembleResultPopUp")]
    public void AQuestCanOrderWorkOnItsOwnPieces(string work, int piece, string commands)
    {
        const int quest = 13, spice = 500201;
        // The callback works on the server's tables and account. The client has tables of its own,
        // so Order is called for them separately once the jump is done.
        MainQuestSteps.JumpTo(game, quest, isStarted: true, (realm, player) =>
        {
            Order(realm.Tables.MainQuests, realm.Tables.Items);
            realm.Rewards.Grant(player, new() { Items = [.. realm.Rewards.Make(spice, 1), .. realm.Rewards.Make(piece, 1)] });
        });
        Order(Game.MainQuestSpecManager, Game.ItemGenSpec);
        Play(["tap MenuCategory_Inn", "tap MenuItem_Blacksmith", $"tap {work} tab/Picture", .. commands.Split("; ")]);
        // Crafting and reinforcing use up the one spice that was granted, while taking a piece
        // apart leaves it.
        Assert.Equal(work == WorkNames.Disassemble ? 1 : 0, PlayerHoldings.Current.CountOf(spice));
        Assert.Equal(1, MainQuestSteps.Story.CurrentProgress);
        Kill(game);
        Assert.Equal(1, MainQuestSteps.Story.CurrentProgress);

        // Changes the specs in place: the quest asks for the given work, and the piece is marked
        // as a quest item so that it counts towards it.
        void Order(MainQuestSpecManager quests, ItemGenSpecManager items)
        {
            PubQuestItemRequestSpec order = quests.FindQuestByIndex(quest)!.QuestItemRequestSpec;
            order.MissionType = PubRareRequestMissionType.Blacksmith;
            order.MissionTarget = work;
            items.FindBaseSpec(piece)!.QuestType = ItemQuestType.Quest;
        }
    }

    [Fact]
    public void TheSecondPageWaitsForItsQuest()
    {
        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap Reinforce tab/Picture", "tap Reinforce/Items/StandardIcon");
        // The locked tab must answer with a window instead of opening. Escape closes that, and the
        // piece chosen before is still laid out for reinforcing.
        Play("wait More tab/Lock", "tap More tab/Picture");
        Await<UiWinSimpleSelection>();
        Play("key Escape", "wait Reinforce/Plus");
    }

    [Fact]
    public void OnlyTicksThatAreSeenPickPiecesToTakeApart()
    {
        game.ExpectCounted(EquipmentDisassemblyPlayCount);
        // Grade3 is ticked before the tab is left and the inner grade after coming back. Start
        // must still find no target, so a tick from the earlier visit may not linger unseen.
        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap Disassemble tab/Picture", "tap Disassemble/Grade3");
        Play("tap Craft tab/Picture", "tap Disassemble tab/Picture", "tap Disassemble/InnerGradeD", "tap Disassemble/Start");
        Dismiss(ConstString.UI_Blacksmith_SelectTarget);
        List<ItemInstance> kept = Bag.EquipItemList.FindAll(item => item.ItemRarity != Rarity.Grade1);
        // Makes sure there is at least one Grade1 piece, or the comparison below would hold
        // without anything being taken apart.
        Assert.NotEqual(kept.Count, Bag.EquipItemList.Count);

        Play("tap Disassemble/Grade1", "tap Disassemble/Start", "tap WinHighGradeIncludedNotification/OK unless UiWinDisassembleResultPopUp",
            "tap UiWinDisassembleResultPopUp/OK");

        // Compares piece by piece and in order, so the survivors may neither change nor move.
        Assert.Equal(kept, Bag.EquipItemList);
        Play("tap Disassemble/Grade1", "tap Disassemble/Start");
        Dismiss(ConstString.UI_Blacksmith_SelectTarget);
    }

    [Fact]
    public void APieceIsRefinedTwiceInItsSlotAndTwiceInTheBagAndAHighQualityIsAskedFor()
    {
        const int openingQuest = 20;
        // Quest 20 is entered as cleared and 21 as the current one, on the server, and the game
        // starts again so that the client loads the account in that state.
        game.RestartAfter((_, player) =>
        {
            player.Account.MainQuestInfo.ClearedQuests.Add(openingQuest);
            player.Account.MainQuestInfo.CurrentQuestIndex = openingQuest + 1;
        });
        HeroData wearer = Game.PlayerData.HeroManager.AllHiredHeroes.First(hero => hero.Equipments[0] is not null);
        int pieces = Bag.EquipItemList.Count;
        // Runs the same course on a worn piece and on one in the bag, since the two are kept in
        // different places.
        foreach (ItemInstance item in (ItemInstance[])[wearer.Equipments[0]!, Bag.EquipItemList[0]])
        {
            // Set on the client's own object, which makes the popup ask before it refines a piece
            // of high quality.
            item.InnerGrade = ItemInnerGrade.Grade5;
            int sent = game.Proxy.Count("/item/reclassify");
            UiWinPopUpSelectCatalyst popup = UiWinPopUpSelectCatalyst.Create(item, callback: null)!;
            Play("tap UiWinPopUpSelectCatalyst/Items/StandardIcon", "wait .2", "tap UiWinPopUpSelectCatalyst/OK",
                "tap WinHighGradeIncludedNotification/Cancel", "gone WinHighGradeIncludedNotification", "wait .5");
            // Cancelling the question must not have sent a request.
            Assert.Equal(sent, game.Proxy.Count("/item/reclassify"));
            Play("tap UiWinPopUpSelectCatalyst/Items/StandardIcon");
            for (int round = 0; round < 2; round++)
            {
                Play("tap UiWinPopUpSelectCatalyst/Items/StandardIcon", "wait .2");
                // The odds shown must add up to 100 to one decimal place. Rows with a dash have no
                // number to parse and are left out; "62.5%" would count as 62.5.
                Assert.Equal(100, popup.CatalystPerformanceDescriptions.Select(odds => odds.Probability.Text)
                    .Where(text => text != "-").Sum(text => double.Parse(text.TrimEnd('%'))), precision: 1);
                Play("tap UiWinPopUpSelectCatalyst/OK", "tap WinHighGradeIncludedNotification/OK unless WinItemReclassifyResultPopup");
                ItemInstance result = Await<WinItemReclassifyResultPopup>().TargetItemData;
                // Same, not Equal: the popup has to show the very object that is in the bag or on
                // the hero, found under the ID it had before.
                Assert.Same(result, Bag.FindEquipmentItemWithHeroInventory(item.InstanceID));
                Play("tap WinItemReclassifyResultPopup/OK");
            }

            Play("tap UiWinPopUpSelectCatalyst/Cancel", "gone UiWinPopUpSelectCatalyst");
        }

        // Refining must neither add a piece to the bag nor lose one.
        Assert.Equal(pieces, Bag.EquipItemList.Count);
    }
}
