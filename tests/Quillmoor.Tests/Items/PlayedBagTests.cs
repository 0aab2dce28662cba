/*
 * Plays the bag as a player uses it: selling, extending, sorting, filtering, and choosing in
 * pop-ups. A test enters with a prepared player, opens the hero management window or a pop-up,
 * taps its way through a deed, and then compares three things: the entries that the grid lists,
 * the bag in the player data, and the account's gold, gems or size. Expected sums have to be
 * worked out before the taps, because a sale changes the very lists they come from. One test
 * restarts the game to see that everything lasts.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ItemsTests;

public sealed class PlayedBagTests : IDisposable
{
    private const string Win = nameof(UiWinHeroManagement), Gained = nameof(WinAmountOfGoodsGained);
    private const string Warning = nameof(WinHighGradeIncludedNotification), Sorting = nameof(UIWinPopUpEquipSortFilter);

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so each one gets a game of its own,
    /// which Dispose ends.
    /// </summary>
    private readonly PlayedGame game = new();

    public PlayedBagTests() => game.StartOn("device");

    private static ItemInventoryData Bag => Game.PlayerData.InventoryData;

    private static UiWinHeroManagement Inventory => Window<UiWinHeroManagement>();

    /// <summary>
    /// What the grid lists at this moment, read afresh on each use. It can differ from the bag
    /// through a filter, or if the window has missed a change.
    /// </summary>
    private static List<ItemInstance> ListedGear => [.. Inventory.EquipListController.IconDataList.Select(entry => entry.TargetData!)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void GearIsSoldAloneAndByGradeAndTheBagGrowsAndAllOfItLasts()
    {
        Open("mid", "Equipment");
        // Compared as sets, since the grid has an order of its own.
        Assert.Equal(Bag.EquipItemList.ToHashSet(), ListedGear.ToHashSet());
        // The price is read before the tap; afterwards another piece stands in the first slot.
        long gold = PlayedGame.Account.GoldCount + ListedGear[0].SellPrice;
        Play("tap Gear/Slot 0/StandardIcon", "tap EquipmentInfoPanel/Sell", $"tap {Gained}/OK", "gone EquipmentInfoPanel");
        Assert.Equal(gold, PlayedGame.Account.GoldCount);

        // An inner grade alone picks nothing as long as no grade is chosen with it.
        Play("tap Sell several", "tap Sale bar/InnerGradeD", "expect Equipment/Total 0");
        Play("tap Sale bar/Grade1", "tap Sale bar/InnerGradeD", "tap Sale bar/Grade2");
        // The expected choice is worked out from the bag and not from the window: both grades
        // together, without the pieces whose inner grade is Grade1.
        List<ItemInstance> picked = Bag.EquipItemList.FindAll(
            item => item is { ItemRarity: Rarity.Grade1 or Rarity.Grade2, InnerGrade: not ItemInnerGrade.Grade1 });
        // Ids are kept instead of the objects, because the restart below loads the bag anew.
        List<long> left = [.. Bag.EquipItemList.Except(picked).Select(item => item.InstanceID).Order()];
        gold += picked.Sum(item => item.SellPrice);
        int size = PlayedGame.Account.EquipItemInventorySize;
        Play("tap Sale bar/OK", $"tap {Warning}/OK", $"tap {Gained}/OK", "gone Sale bar", "tap Equipment/Extend",
            "tap UiWinSimpleConfirmUseGem/OK", "wait 1");

        // A second start on the same device drops what was only in memory, so the checks after it
        // show what has been stored.
        game.StartOn("device");
        Open("mid", "Equipment");
        Assert.Equal(left, ListedGear.Select(item => item.InstanceID).Order());
        Assert.Equal(gold, PlayedGame.Account.GoldCount);
        Assert.True(PlayedGame.Account.EquipItemInventorySize > size);
    }

    /// <summary>Gifts fill the bag beyond its size.</summary>
    [Fact]
    public void MoreThanOneRequestTakesIsSoldTakenApartAndCollectedInSeveral()
    {
        // The gifts are two full requests and 5 pieces more, so that the sale and the dismantling
        // both have more to choose from than one request may carry.
        const int most = SharedConstants.LongestListInRequest, few = 5;
        EnterAs("mid");
        game.RestartAfter((realm, player) =>
        {
            // Old letters are removed so that the gems counted at the end come from the new ones
            // alone. The ids are copied first, because the loop changes the collection it would
            // otherwise walk through.
            player.Letters.Ids.ToList().ForEach(id => player.Letters.Remove(id));
            realm.Rewards.Grant(player, new() { Items = realm.Rewards.DrawEquipment(ItemSubCategory.Weapon, Rarity.Grade1, 2 * most + few) });
            for (int i = 0; i < most + few; i++)
                realm.Mail.Send(player, SharedConstants.MailType_AttendRewardGem, new() { Money = { [CostType.Gem] = 1 } });
        });
        // What must be left after one full request has been sold and another taken apart. If the
        // limit were 100 and the bag held 230, the sale would leave 130 and the smith 30.
        int kept = Bag.EquipItemList.Count - 2 * most;
        Play("tap MenuCategory_Management", "tap Equipment tab/Picture", "tap Sell several", "tap Sale bar/Grade1", "tap Sale bar/OK",
            $"tap {Warning}/OK unless {Gained}", $"tap {Gained}/OK", "gone Sale bar", $"tap {Win}/Close");
        Assert.Equal(kept + most, Bag.EquipItemList.Count);
        Play("tap MenuCategory_Inn", "tap MenuItem_Blacksmith", "tap Disassemble tab/Picture", "tap Disassemble/Grade1", "tap Disassemble/Start",
            $"tap {Warning}/OK unless UiWinDisassembleResultPopUp", "tap UiWinDisassembleResultPopUp/OK", "close windows");
        Assert.Equal(kept, Bag.EquipItemList.Count);

        long gems = PlayedGame.Account.GemCount;
        // One round cannot take in all the letters, so a second one collects the rest. Each letter
        // holds one gem.
        Play("tap InnMenu/Mail", "tap Collect all", "tap OK", "tap Collect all", "tap OK");
        Assert.Equal(gems + most + few, PlayedGame.Account.GemCount);
    }

    [Fact]
    public void SortingShowsTheStatAndFilteringEverythingKeepsTheRarestGear()
    {
        Open("late", "Equipment");
        Play("tap Equipment/Sort", $"tap {Sorting}/Keys/PhysicalAtk", $"tap {Sorting}/OK", $"gone {Sorting}");
        List<float> attacks = ListedGear.ConvertAll(item => SortingTypeExtentions.GetItemValue(item, ParamType.PhysicalAtk));
        Assert.Equal(attacks.OrderDescending(), attacks);
        // Sorting must only change the order; the count shows that no piece is hidden.
        Assert.Equal(Bag.EquipItemList.Count, attacks.Count);
        // The label shows the whole part with separators between the thousands, so 1234.7 stands
        // there as 1,234 in an English culture.
        Play($"expect \"Gear/Slot 0/Sort value\" {(int)attacks[0]:n0}");

        // Tapping All clears the ticks, and OK is then refused. The pop-up stays open for the
        // choice of weapon and grade that follows.
        Play("tap Equipment/Sort", $"tap {Sorting}/All", $"tap {Sorting}/OK");
        Dismiss(ConstString.UI_NoFilterSelectedMsg);
        Play($"tap {Sorting}/Weapon", $"tap {Sorting}/Grade4", $"tap {Sorting}/OK", $"gone {Sorting}");
        HashSet<ItemInstance> wanted =
            [.. Bag.EquipItemList.Where(item => item.BaseSpec is { ItemSubCategory: ItemSubCategory.Weapon, Rarity: Rarity.Grade4 })];
        Assert.Equal(wanted, ListedGear.ToHashSet());
        int size = PlayedGame.Account.EquipItemInventorySize;
        int places = Inventory.EquipListController.ListContents.GetDataLength() * InventoryRowEquip.IconCountInRow;
        // The filtered grid is still filled up to the bag's size, rounded up to a full row. With 5
        // icons in a row and a size of 102 it would have 105 places, within the allowed 102 to
        // 106.
        Assert.InRange(places, size, size + InventoryRowEquip.IconCountInRow - 1);

        Play("tap Sell several", "tap Gear/Slot 1/StandardIcon", "tap Sale bar/Grade5");
        int picked = Inventory.Owner.FindAll<InventoryItemTab>().Single(tab => tab.Sale.IsRunning).Sale.PickedCount;
        Play("tap Sale bar/OK");
        string[] warning = Await<WinHighGradeIncludedNotification>().GradeIncludedMessageLabel.Text.Split('\n');
        // Two lines of the warning name no piece, the last of them giving the number left out.
        // With 20 picked and 7 lines, 5 pieces are named and the last line must speak of 15 more.
        Assert.Equal(string.Format(ConstString.UI_AndMoreFormat, picked - warning.Length + 2), warning[^1]);
        Play($"tap {Warning}/Cancel");
        // The sale goes on after the warning is cancelled, and while it lasts the grid lists the
        // whole bag in spite of the filter.
        Assert.Equal(Bag.EquipItemList.Count, ListedGear.Count);
        // Changing tabs ends the sale, after which the filter applies again. The count of requests
        // then proves that nothing was sent.
        Play("tap Items tab/Picture", "tap Equipment tab/Picture", "gone Sale bar");
        Assert.Equal(wanted, ListedGear.ToHashSet());
        Assert.Equal(0, game.Proxy.Count("/inventory/sale"));
    }

    [Fact]
    public void UnitsArePickedByTappingAndHoldingButNeverMoreThanTheStack()
    {
        Open("mid", "Items");
        // OK with nothing picked only asks for a choice, and the sale stays open.
        Play("tap Sell several", "tap Sale bar/OK");
        Dismiss(ConstString.UI_Shop_SelectItemText);
        // Items and counts are noted now, since the sale changes the stacks and the list is
        // fetched again after it.
        InventoryIconContext<ItemInstance>[] stacks = Inventory.ConsumableListController.IconDataList;
        (ItemInstance first, ItemInstance second) = (stacks[0].TargetData!, stacks[1].TargetData!);
        (int firstCount, int secondCount) = (first.StackCount, second.StackCount);
        // Holding picks more and more units until the whole stack is reached, even if the finger
        // stays longer. Fewer takes one back, and a single tap picks one.
        Play("hold Stacks/Slot 0/StandardIcon 3", "tap Stacks/Slot 0/Fewer", "tap Stacks/Slot 1/StandardIcon");
        Assert.Equal((firstCount - 1, 1), (stacks[0].SellCount, stacks[1].SellCount));

        long gold = PlayedGame.Account.GoldCount + (firstCount - 1) * first.SellPrice + second.SellPrice;
        Play("tap Sale bar/OK", $"tap {Gained}/OK");
        Assert.Equal((1, secondCount - 1), (Bag.GetMiscItemTotalCount(first.BaseItemIndex), Bag.GetMiscItemTotalCount(second.BaseItemIndex)));
        Assert.Equal(gold, PlayedGame.Account.GoldCount);
        // The remaining unit of the first kind and the rest of the second are still listed; the
        // second must appear once, with its new count.
        InventoryIconContext<ItemInstance>[] left = Inventory.ConsumableListController.IconDataList;
        Assert.Equal(secondCount - 1, Assert.Single(left, entry => entry.TargetData!.BaseItemIndex == second.BaseItemIndex).TargetData!.StackCount);

        ItemInstance whole = left[2].TargetData!;
        // Outside a sale of several, the panel's button sells the whole stack at once.
        Play("tap Stacks/Slot 2/StandardIcon", "tap MiscInfoPanel/Sell", $"tap {Gained}/OK");
        Assert.Equal(0, Bag.GetMiscItemTotalCount(whole.BaseItemIndex));
    }

    [Fact]
    public void ABusyPieceIsNotSentAndARefusalLeavesThePanelWorking()
    {
        Open("mid", "Equipment");
        int count = Bag.EquipItemList.Count;
        ItemInstance busy = ListedGear[0];
        // The piece is marked as busy directly, without a job at the smith. Selling and
        // reinforcing must both be refused with the same message.
        busy.ModifyBegin();
        Play("tap Gear/Slot 0/StandardIcon", "tap EquipmentInfoPanel/Sell");
        Dismiss(ConstString.UI_Reclassify_NotAvailableByModifying);
        Play("tap EquipmentInfoPanel/Reinforce");
        Dismiss(ConstString.UI_Reclassify_NotAvailableByModifying);
        Play("tap Sell several", "tap Gear/Slot 0/StandardIcon", $"tap Sale bar/{busy.ItemRarity}");
        Assert.False(Inventory.EquipListController.IconDataList[0].IsSellTarget);
        // The mark is taken off again, so that the refusal tested next comes from the server
        // alone.
        busy.ModifyDone();

        // The failure is expected here, so it has to be allowed beforehand or the game would count
        // it as an error of the test.
        game.AllowErrors(nameof(ServerFailureType.CouchbaseLockFailed));
        game.Proxy.Refuse("/inventory/saleequips", ServerFailureType.CouchbaseLockFailed);
        Play("tap Sale bar/Cancel", "tap Gear/Slot 1/StandardIcon", "tap EquipmentInfoPanel/Sell");
        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        Assert.Equal(count, Bag.EquipItemList.Count);
        // Once the rule is gone, the same open panel must manage the sale it was refused, with no
        // need to choose the piece again.
        game.Proxy.ClearRules();
        Play("tap EquipmentInfoPanel/Sell", $"tap {Gained}/OK", $"tap {Win}/Close", $"gone {Win}");
        Assert.Equal(count - 1, Bag.EquipItemList.Count);
    }

    [Fact]
    public void TheWeakestIsOfferedFirstForSaleAndTheBestIsListedFirstAlsoBeforeWhatIsNew()
    {
        Open("mid", "Items");
        // One of the least rare pieces is marked as new before the equipment tab is opened, so its
        // place in the list shows whether the mark outweighs rarity.
        Game.PlayerData.LocalStorage.NewEquipmentStorage.Add(Bag.EquipItemList.MinBy(item => item.ItemRarity)!.InstanceID);
        Play("tap Equipment tab/Picture", "tap Sell several");
        // Only grades are compared, which leaves the order within a grade open.
        Assert.Equal(Bag.EquipItemList.Select(item => item.ItemRarity).Order(), ListedGear.Select(item => item.ItemRarity));
        Play("tap Sale bar/Cancel", "gone Sale bar");
        Assert.Equal(Bag.EquipItemList.Select(item => item.ItemRarity).OrderDescending(), ListedGear.Select(item => item.ItemRarity));
    }

    [Fact]
    public void TheGridStandsAtItsTopWhenASaleBeginsAndWhenItIsOver()
    {
        Open("late", "Equipment");
        ScrollView grid = Inventory.EquipListController.Owner.Find<ScrollView>()!;
        float top = Place();
        // Each row ends with the grid back at its top: a sale begun, cancelled, begun again and
        // carried out, and lastly a single piece sold from its panel.
        string[][] deeds =
        [
            ["tap Sell several"], ["tap Sale bar/Cancel"], ["tap Sell several"],
            ["tap Sale bar/Grade1", "tap Sale bar/OK", $"tap {Warning}/OK unless {Gained}", $"tap {Gained}/OK"],
            ["tap EquipmentInfoPanel/Sell", $"tap {Warning}/OK unless {Gained}", $"tap {Gained}/OK"],
        ];
        foreach (string[] deed in deeds)
        {
            // The last deed needs an open panel. It is opened before the grid is moved, while the
            // first slot is still in its place.
            if (deed == deeds[^1]) Play("tap Gear/Slot 0/StandardIcon");
            grid.MoveBy(new(0, 600));
            Step();
            // Without this check a grid too short to scroll would pass the test without having
            // moved at all.
            Assert.NotEqual(top, Place());
            Play([.. deed, "wait 0.2"]);
            Assert.Equal(top, Place());
        }

        // Measured from the edge of the visible part, so the result does not depend on where the
        // grid stands on the screen.
        float Place() => grid.ContentBounds.Top - grid.Panel!.Clip.Top;
    }

    /// <summary>The way to the smith leads to all of his work, not only to what the button names.</summary>
    [Fact]
    public void WhatTheSmithHasTakenApartIsNotListedAnyMore()
    {
        // The panel's button leads to the smith, where pieces other than the chosen one are taken
        // apart. The grid must match the bag on return, and the changed count shows that something
        // was in fact removed.
        Open("mid", "Equipment");
        int count = ListedGear.Count;
        Play("tap Gear/Slot 0/StandardIcon", "tap EquipmentInfoPanel/Reinforce", "tap Disassemble tab/Picture", "tap Disassemble/Grade1");
        Play("tap Disassemble/Start", $"tap {Warning}/OK unless UiWinDisassembleResultPopUp", "tap UiWinDisassembleResultPopUp/OK");
        Play("tap UiWinBlacksmith/Close", "gone UiWinBlacksmith", "wait EquipmentInfoPanel");
        Assert.NotEqual(count, ListedGear.Count);
        Assert.Equal(Bag.EquipItemList.ToHashSet(), ListedGear.ToHashSet());
    }

    [Fact]
    public void ThePopUpSellsWhatIsTickedButNothingWorn()
    {
        const string popUp = nameof(UiWinPopUpDeleteInventoryItems);
        EnterAs("mid");
        ItemInstance worn = Game.PlayerData.HeroManager.AllHiredHeroes.SelectMany(hero => hero.Equipments).OfType<ItemInstance>().First();
        ItemInstance rare = Bag.EquipItemList.First(PreciousRules.HasHighQuality);
        UiWinPopUpDeleteInventoryItems.Create(InventoryType.Equipment, [worn, rare], callback: null);
        // Holding opens the details, which name the wearer; this confirms that the first slot
        // holds the worn piece.
        Play($"hold {popUp}/Slot 0/StandardIcon 1.5", "wait UiWinPopUpEquipDetail/Wearer", "tap UiWinPopUpEquipDetail/Close");
        Play($"tap {popUp}/Slot 0/StandardIcon", $"tap {popUp}/Slot 1/StandardIcon", $"tap {popUp}/OK");
        Dismiss(ConstString.UI_HeroManagement_CannotSellEquip);
        // A second tap unticks the worn piece. The other is of high quality, so its sale asks for
        // confirmation first.
        Play($"tap {popUp}/Slot 0/StandardIcon", $"tap {popUp}/OK", $"tap {Warning}/OK", $"gone {popUp}");
        Assert.DoesNotContain(rare, Bag.EquipItemList);
    }

    [Fact]
    public void ANewPlayerExtendsTheBagAndHasNothingToSell()
    {
        Open("new", "Items");
        // The expected size is worked out before the purchase, from the present size and the step
        // in the game's constants.
        int size = PlayedGame.Account.MiscItemInventorySize + Game.QuillmoorConstantSpecManager.Constants.InventoryExtendedSize;
        Play("tap Items/Extend", "tap UiWinSimpleConfirmUseGem/OK", $"expect Items/Size {size}");
        // No piece of this grade is there to be picked, so OK can only ask for a choice.
        Play("tap Equipment tab/Picture", "tap Sell several", "tap Sale bar/Grade5", "tap Sale bar/OK");
        Dismiss(ConstString.UI_Shop_SelectItemText);
        Play($"tap {Win}/Close", $"gone {Win}");
    }

    /// <summary>
    /// The first potion is already chosen when the pop-up opens. Tapping slot 0 takes that choice
    /// back and the answer is null; tapping slot 1 answers with the second potion.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void TappingTheChosenPotionAgainChoosesNone(int tappedSlot, bool choosesOne)
    {
        const string popUp = nameof(UiWinPopUpSelectHelpItem);
        EnterAs("mid");
        List<ItemInstance?> potions = [.. Bag.MiscItemList.Where(item => item.BaseSpec!.ItemSubCategory == ItemSubCategory.CombatConsumable)];
        // Sorted here in the way the pop-up is expected to show them, so that a slot number and an
        // index in this list mean the same potion.
        InventoryControllerConsumable.SortMiscList(potions, MiscSortingType.Type, isAscending: false);
        List<ItemGenBaseSpec?> answers = [];
        UiWinPopUpSelectHelpItem.Create(answers.Add, ItemSubCategory.CombatConsumable, potions[0], useBlur: true);
        Play($"tap {popUp}/Slot {tappedSlot}/StandardIcon", $"tap {popUp}/OK", $"gone {popUp}");
        // Comparing the whole list also shows that the callback ran exactly once.
        Assert.Equal([choosesOne ? potions[tappedSlot]!.BaseSpec : null], answers);
    }

    /// <summary>
    /// The player has to be entered first, as the window reads its data. The pause gives the tab
    /// time to settle before the first tap.
    /// </summary>
    private static void Open(string preset, string tab)
    {
        EnterAs(preset);
        UiWinHeroManagement.Create();
        Play($"tap {tab} tab/Picture", "wait 0.5");
    }
}
