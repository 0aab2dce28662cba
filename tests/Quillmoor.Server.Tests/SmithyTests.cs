/*
 * Exercises the smithy's crafting, reinforcing, refining and disassembly, and the workbenches that
 * retune a piece's options. The tests call the family classes directly on the realm's player,
 * through Do for changes, Read for results and AssertRefused for failures. BuildSmithy has to come
 * first, since it adds the building and sets the quest progress that the work depends on. Give
 * stocks the player and returns the id by which later steps name the piece. Within a test the
 * refusals are ordered so that one obstacle after another is removed.
 */
using Quillmoor.Server.Families;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class SmithyTests : RealmTest
{
    private const int AxeRecipe = 700201, Dagger = 111010, Ore = 640101, BestCatalyst = 680005, OpeningQuest = 20;

    /// <summary>
    /// Built anew at each use from the current Realm, so no family object is carried across a
    /// Restart.
    /// </summary>
    private SmithyFamily Smith => new(Realm);

    private ItemModifyFamily Benches => new(Realm);

    [Fact]
    public void A_craft_needs_a_smithy_a_recipe_all_materials_and_room()
    {
        ItemCraftSpec recipe = Realm.Tables.Items.GetCraftSpec(AxeRecipe)!;
        AssertRefused(NoLevel, Craft(AxeRecipe));
        BuildSmithy();
        AssertRefused(NoRecipe, Craft(Ore));
        // The low 32 bits equal AxeRecipe. If the index were cut to an int before the check, this
        // would pass as a valid recipe.
        AssertRefused(NoRecipe, Craft(AxeRecipe + (1L << 32)));
        AssertRefused(ItemCraft_NoScroll, Craft(AxeRecipe));
        // Two scrolls and double materials pay for the craft that succeeds and leave enough for a
        // second, which can then fail only for want of room.
        Give(AxeRecipe, 2);
        AssertRefused(NotEnoughMaterial, Craft(AxeRecipe));
        foreach ((int item, int count) in MaterialRules.Of(recipe)) Give(item, count * 2);

        ItemInfo made = Read(player => Smith.Craft(player, AxeRecipe));
        Assert.Contains(made.BaseItemIndex, Realm.Tables.DropSets.FindById(recipe.DropSetID)!.baseItemIdList);
        // A crafted piece must not advance the mission that counts newly gained equipment.
        Assert.False(Read(player => player.Account.MissionStates.ContainsKey("NewGainedEquipmentCount")));
        // Sets the limit to the number of pieces held, which leaves no free place.
        Do(player => player.Account.invensizeequip = player.Equipment.Count);
        AssertRefused(NoEquipmentInventorySpace, Craft(AxeRecipe));

        Action<Player> Craft(long index) => player => Smith.Craft(player, index);
    }

    [Fact]
    public void Levels_and_materials_are_those_of_the_table_and_only_catalysts_refine()
    {
        BuildSmithy();
        long dagger = Give(Dagger);
        Give(Ore, 50);
        AssertRefused(ItemReinforce_InvalidLevel, Reinforce(level: 0, ores: 0));
        AssertRefused(ItemReinforce_InvalidLevel, Reinforce(level: 100, ores: 50));
        AssertRefused(ItemReinforce_InvalidMaterialCount, Reinforce(level: 11, ores: 1));
        long gold = Read(player => player.Account.gold);

        // Eleven steps from level 0: nine cost one ore and 60 gold, two cost two ores and 120
        // gold. That makes 13 ores and 780 gold, and the ore count must match exactly.
        Do(Reinforce(level: 11, ores: 9 + 2 * 2));
        Assert.Equal(gold - 9 * 60 - 2 * 120, Read(player => player.Account.gold));

        AssertRefused(QualityStone_NoSuchGrade, Refine(Ore));
        AssertRefused(NotEnoughMaterial, Refine(BestCatalyst));
        Give(BestCatalyst);
        // The grade is pinned low so that reaching Grade3 or better can only come from the
        // refining. The reinforcement level must survive it.
        Do(player => player.Equipment[dagger].InnerGrade = ItemInnerGrade.Grade1);
        Do(Refine(BestCatalyst));
        Assert.True(Read(player => player.Equipment[dagger]) is { ReinforceLevel: 11, InnerGrade: >= ItemInnerGrade.Grade3 });

        Action<Player> Reinforce(int level, int ores) =>
            player => Smith.Reinforce(player, new() { EquipmentId = dagger, NewReinforceLeveL = level, UsedMaterials = new() { [Ore] = ores } });

        Action<Player> Refine(int catalyst) => player => Smith.Reclassify(player, new() { ItemInstanceID = dagger, CatalystSpecIndex = catalyst });
    }

    [Fact]
    public void One_worn_or_repeated_piece_spoils_a_disassembly()
    {
        BuildSmithy();
        long first = Give(Dagger), second = Give(Dagger), worn = Give(Dagger);
        Do(player => Realm.Inventory.PutOn(player, player.Heroes.First(), 0, worn));
        AssertRefused(MaterialAlreadyOwnByHero, player => Disassemble(player, first, worn));
        AssertRefused(Packet_WrongPacket, player => Disassemble(player, first, first));
        // Both daggers still being there shows that the refusals above took nothing, not even the
        // valid piece named beside the bad one.
        Assert.Equal(new() { [Ore] = 4 }, Read(player => Disassemble(player, first, second)));
    }

    [Fact]
    public async Task A_retuning_holds_its_piece_and_keeps_what_was_paid_for()
    {
        BuildSmithy();
        ItemGenBaseSpec rare = Realm.Tables.Items.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade3)!;
        ItemGenModifySpec row = Realm.Tables.Items.GetModifySpec(rare.Rarity, isHonor: false);
        long piece = Give(rare.UniqueIndex);
        Give(row.Material1, row.Quantity1);
        Do(player => Realm.Roster.Hire(player, Realm.Roster.SpecOf(player.Heroes.First())));
        List<long> workers = Heroes;
        (int kept, float[] values) = Read(player => (player.Equipment[piece].Options[0], player.Equipment[piece].OptionValues.ToArray()));
        // One flag for each of the four option slots, where true keeps the option. This piece has
        // its first two slots filled.
        bool[] keepFirst = [true, false, false, false];
        AssertRefused(ItemModify_NotEnoughBenchCount, player => Begin(player, bench: 1, keepFirst));
        // The first choice keeps both options and leaves nothing to retune, the second keeps an
        // empty slot, and the third has too few flags.
        foreach (bool[] wrong in (bool[][])[[true, true, false, false], [false, false, true, false], [true]])
            AssertRefused(Packet_WrongPacket, player => Begin(player, bench: 0, wrong));

        ModifyWorkInfo job = Read(player => Begin(player, bench: 0, keepFirst));
        // Keeping one option adds FixCost1 to the base cost.
        Assert.Equal(row.Cost + row.FixCost1, job.UsedGold);
        AssertRefused(ItemModify_OccupiedWorkbench, player => Begin(player, bench: 0, keepFirst));
        // While the bench holds the piece it can be neither taken apart nor refined, so the
        // finished job still finds it.
        AssertRefused(InvalidTarget, player => Disassemble(player, piece));
        AssertRefused(InvalidTarget, player => Smith.Reclassify(player, new() { ItemInstanceID = piece, CatalystSpecIndex = BestCatalyst }));
        // The work is not finished and the request offers no gems to hurry it.
        AssertRefused(TooLowGemCostToImmediatelyComplete, player => Collect(player));

        // Passes exactly the job's own duration, then restarts, so the job and its finishing time
        // must come from the saved game.
        clock.Now += job.FinishTime - job.StartTime;
        await Restart();
        ModifyWorkCompletePermitInfo done = Read(Collect);
        ItemInfo item = done.Modified;
        // The kept option returns with its kind and value unchanged, and no gems are charged once
        // the time is up.
        Assert.Equal((0, false, kept, values[0]), (done.UsedGem, item.IsModifying, item.Options[0], item.OptionValues[0]));
        Assert.NotEqual(values[1], item.OptionValues[1]);
        Assert.Equal([true, true, false, false], item.Options.Select(option => option != 0));
        // A job can be collected once, after which its id is unknown.
        AssertRefused(ItemModify_NoSuchWork, player => Collect(player));

        ModifyWorkInfo Begin(Player player, int bench, bool[] isFixed) =>
            Benches.Begin(player, new() { ItemInstanceID = piece, WorkbenchIndex = bench, OptionFixedStatus = isFixed, WorkersID = workers });

        ModifyWorkCompletePermitInfo Collect(Player player) => Benches.Complete(player, new() { WorkID = job.InstanceID });
    }

    [Fact]
    public void Retuning_and_refining_wait_for_the_end_of_their_quest()
    {
        BuildSmithy(currentQuest: OpeningQuest);
        long dagger = Give(Dagger);
        Give(BestCatalyst);
        Do(player => player.Account.MainQuestInfo.CurrentInstanceID = Realm.NewId());
        AssertRefused(MainQuestNotCleared, player => Smith.Reclassify(player, new() { ItemInstanceID = dagger, CatalystSpecIndex = BestCatalyst }));
        // Bench, workers and flags are left out of the request, so the quest must be checked
        // before any of them.
        AssertRefused(MainQuestNotCleared, player => Benches.Begin(player, new() { ItemInstanceID = dagger }));
    }

    /// <summary>
    /// By default the player stands one quest past the one that opens refining and retuning. The
    /// stage limit is set from the same quest so that the two agree.
    /// </summary>
    private void BuildSmithy(int currentQuest = OpeningQuest + 1) => Do(player =>
    {
        Floors.Add(Realm, player, LevelType.Blacksmith);
        player.Account.MainQuestInfo.CurrentQuestIndex = currentQuest;
        player.Account.UnlockedMaxScenarioDungeonStageName = Realm.Tables.MainQuests.StageLimitAt(currentQuest, isStarted: false);
    });

    /// <summary>
    /// Adds just the first entry of what Make returns, so the count must fit into one entry.
    /// </summary>
    private long Give(int kind, int count = 1) => Read(player => Realm.Inventory.Add(player, Realm.Rewards.Make(kind, count)[0]).Id);

    private Dictionary<int, int> Disassemble(Player player, params long[] ids) =>
        Smith.Disassemble(player, new() { DisassembleEquipmentIdList = [.. ids] }).ResultMaterials;
}
