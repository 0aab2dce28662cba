/*
 * Plays the restaurant and the alchemy room through their window, from choosing a recipe to
 * collecting, boosting, finishing early or cancelling a job, and compares what the screen says
 * with the account. The constructor starts a game and enters it before a test's own steps. Open
 * has to come before a test looks for icons or rows, since it sets the room that Simplest and
 * Floor follow. Start builds on Open, Choose and Pick and hands back the running job. Kill
 * restarts the game in the midst of a test, so windows and data are looked up afresh after it.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.FacilitiesTests;

public sealed class WorkshopTests : IDisposable
{
    private const string Recipes = "Recipes tab/Picture", Jobs = "Jobs tab/Picture";

    private readonly PlayedGame game = new(patches: true);
    /// <summary>
    /// Open replaces this. Simplest and Floor are worked out from it at each reading, so they
    /// change with the room.
    /// </summary>
    private Workshop shop = Workshop.Restaurant;

    public WorkshopTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    public static TheoryData<MenuItemType> Rooms => [MenuItemType.Restaurant, MenuItemType.AlchemyRoom];

    private static WorkshopWindow Shown => WorkshopWindow.Current!;

    /// <summary>
    /// The first recipe in the list; the tests rely on it being open at the room's level and
    /// affordable.
    /// </summary>
    private RecipeSpec Simplest => shop.AllRecipes.First();

    private LevelData Floor => Game.PlayerData.LevelManager.FindLevel(shop.Room)!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhatNoWorkerCanLearnAnyMoreIsNotCalledLearnt()
    {
        HeroData[] workers = [.. Game.PlayerData.HeroManager.AllHiredHeroes.Take(2)];
        (workers[0].CookPoint, workers[1].CookPoint) = (workers[0].HeroSpec.CookMax, workers[1].HeroSpec.CookMax - 1);
        // One worker is full and the other lacks a single point, so of three points just 1 can be
        // learnt, and the second round must report 0.
        Assert.Equal(1, MasteryPointProcedure.Teach(workers, HeroMasteryType.Cook, points: 3));
        Assert.Equal(0, MasteryPointProcedure.Teach(workers, HeroMasteryType.Cook, points: 3));
        // The cook points were set by hand in Game.PlayerData, so the account may no longer match
        // the server's.
        game.AllowDrift();
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void AJobTakesWhatItsPopupSaysIsCollectedAfterAKillAndMadeAgain(MenuItemType room)
    {
        game.ExpectCounted(room == MenuItemType.Restaurant ? RestaurantLaborPlayCount : AlchemyLaborPlayCount);
        Open(room);
        long gold = PlayedGame.Account.GoldCount, gems = PlayedGame.Account.GemCount;
        int materials = Owned(Simplest.Material1), products = Owned(Simplest.RewardItemIndex);
        ProductionStartPopUp popup = Choose(Simplest);
        // Nobody is picked yet, so this OK must be refused, and the popup must stay open for the
        // picking that follows.
        Play("tap Bar/OK");
        Dismiss(shop.Texts.InsufficientMastery);
        // Ids are kept instead of heroes, because the workers are compared again after two
        // restarts.
        List<long> workers = Pick(popup, 3).ConvertAll(hero => hero.InstanceID);
        // One tap raises the job from one batch to two, hence the factor 2 in the sums below: a
        // recipe of 50 gold must take 100.
        Play("tap Batches/Plus", "wait .1");
        string promised = popup.DurationLabel.Text;
        Play("tap Bar/OK", "wait Job/Finish");

        ProductionLabor job = shop.FindWork(Simplest)!;
        Assert.Contains(TimeManager.GenTimeStringFromTimeSpan(job.FinishTime - job.StartTime), promised);
        Assert.Equal(gold - Simplest.RequireGold * 2, PlayedGame.Account.GoldCount);
        Assert.Equal(materials - Simplest.Quantity1 * 2, Owned(Simplest.Material1));

        Kill(game);
        Open(room);
        Tap(IconOf(Simplest));
        Play("wait Job/Finish");
        // Another window opens and closes over the workshop while the job still runs. The workshop
        // must show its green dot afterwards, which it can't if that window's closing cut it off
        // from the marks.
        UiWinInnManagement.Create();
        Play("wait 1", "tap UiWinInnManagement/Close", "wait 1", "skip 1d");
        Until(() => IsMarked(room));
        Assert.True(Shown.Owner.FindAll<LayerTabNotiIcon>().Exists(dots => dots.GreenDot.Owner.Active), "The window hears of no marks any more.");
        Kill(game);
        Open(room);
        Assert.Equal(ConstString.Complete, IconOf(Simplest).FindAll<ItemStateLabelControl>()[0].StateLabel.Text);
        Play($"tap {Jobs}", "wait 1");
        Tap(RowOf(Simplest).OnDoneButtonGroup);
        ProductionResultPopUp result = Await<ProductionResultPopUp>();
        int made = Owned(Simplest.RewardItemIndex) - products;
        // Two batches were made, so a recipe that yields 1 to 3 must bring 2 to 6. The popup has
        // to name the same number that reached the inventory.
        Assert.InRange(made, Simplest.RewardItemMinCount * 2, Simplest.RewardItemMaxCount * 2);
        Assert.EndsWith($"x{made}", result.ResultLabel.Text);
        Assert.Equal(gems, PlayedGame.Account.GemCount);

        Play("tap Again", "tap Bar/OK", "wait Job/Finish");
        // Again takes over the same workers in the same order, but the count falls back to one
        // batch.
        Assert.Equal(workers, shop.FindWork(Simplest)!.Workers.Select(hero => hero.InstanceID));
        Assert.Equal(1, shop.FindWork(Simplest)!.Count);
    }

    [Fact]
    public void ADishThatIsReadyWhileThePlayerLooksSaysSo()
    {
        Start(MenuItemType.Restaurant);
        // After a start the window shows the jobs, so the recipes must be brought back before an
        // icon can be read.
        Play($"tap {Recipes}", "wait 1");
        Assert.Equal(ConstString.UI_InProgress, State());
        // The window stays open while the time passes, so the label has to change without being
        // opened again.
        Play("skip 1d", "wait 1");
        Assert.Equal(ConstString.Complete, State());

        string State() => IconOf(Simplest).FindAll<ItemStateLabelControl>()[0].StateLabel.Text;
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void AJobIsBoostedOverAWorkerWithABoxFinishedEarlyAndBegunAgainAtOnce(MenuItemType room)
    {
        if (room == MenuItemType.Restaurant) game.ExpectCounted(RestaurantLaborAccelerationCount);
        ProductionLabor job = Start(room);
        // Kept apart, because the boost moves the finish time of this same job.
        var end = job.FinishTime;
        Play("key Escape");
        MainUiConnector.Instance.CameraDragHandler.TriggerViewChangeToLevel(Floor, null, snapY: true, yOffset: -7, tweenDuration: .1f);
        // The indicator is tapped only once a worker stands on the floor at work with something in
        // hand.
        Until(() => Floor.FriendActors.Exists(body => body.HoldingProp is not null && body.IsInWorkingParty));
        string indicator = room == MenuItemType.Restaurant ? nameof(BoostCookingIndicator) : nameof(BoostAlchemyIndicator);
        Play($"tap {indicator}/Button within 100");
        // A boost takes exactly 30 seconds off: an end at 12:10:00 becomes 12:09:30.
        Until(() => job.FinishTime == end.AddSeconds(-30));

        long gems = PlayedGame.Account.GemCount;
        Open(room);
        Play($"tap {Jobs}", "wait 1");
        Tap(ButtonOf(RowOf(Simplest).ImmediatelyCompleteButtonLabel));
        int price = Await<UiWinSimpleConfirmUseGem>().Cost.Amount;
        Play("tap UiWinSimpleConfirmUseGem/OK", "tap Again", "tap Bar/OK", "wait Job/Finish", "wait 10");
        // The charge may be lower than the price the popup named, but not higher, and not nothing.
        Assert.InRange(gems - PlayedGame.Account.GemCount, 1, price);

        // The first worker of the finished job leads to the party of the job begun by Again, since
        // the same heroes go on working.
        List<HeroData> seen = job.Workers[0].WorkingDungeonPartyInfo.workingParty!.CurrentWorkingHeroes;
        Assert.Equal(2, seen.Count);
        Until(() => seen.TrueForAll(hero => hero.Actor?.ContainingLevel == Floor && hero.Actor.Tactics.TacticsName.StartsWith("Labor")));
    }

    [Theory]
    [MemberData(nameof(Rooms))]
    public void ARefusalChangesNothingAndACancelledJobFreesItsWorkers(MenuItemType room)
    {
        ProductionLabor job = Start(room);
        long gold = PlayedGame.Account.GoldCount;
        // The cancel request is answered with a failure, so the client must show the message and
        // keep the very same job.
        game.Proxy.Refuse("/cancel", ServerFailureType.BusyHero);
        Cancel();
        Dismiss(ConstString.UI_BusyHeroInPartyMsg);
        Play("wait 1");
        Assert.Same(job, shop.FindWork(Simplest));

        game.Proxy.ClearRules();
        Cancel();
        Play("wait 10");
        Assert.Null(shop.FindWork(Simplest));
        // The gold was read after the start, so equality means that cancelling gives nothing back.
        Assert.Equal(gold, PlayedGame.Account.GoldCount);
        Assert.All(job.Workers, hero => Assert.Equal((0, false), (hero.OwnerPartyID, hero.WorkingDungeonPartyInfo.IsWorking)));
        Assert.Null(PlayedGame.Account.AlchemyParty);

        void Cancel()
        {
            Tap(ButtonOf(RowOf(Simplest).CancelButtonLabel));
            Play("tap UiWinSimpleConfirm/OK", "wait 1");
        }
    }

    [Fact]
    public void OnlyAnOpenRecipeIsChosenAndOnlyUntilTheTabChanges()
    {
        Open(MenuItemType.AlchemyRoom);
        RecipePage page = Shown.AvailableList;
        // A recipe above the room's level can be tapped but not chosen, so Start must still ask
        // for an item.
        Tap(IconOf(shop.AllRecipes.First(recipe => recipe.RoomLevel > shop.RoomLevel)));
        Play("tap Bar/Start");
        Dismiss(ConstString.UI_Alchemy_SelectItem);

        Play("wait 1");
        // Taps on the same icon choose, unchoose and choose again. The last choice is then lost by
        // going to the jobs and back.
        Tap(IconOf(Simplest));
        Play("wait Details");
        Tap(IconOf(Simplest));
        Play("wait Prompt");
        Tap(IconOf(Simplest));
        Play("wait Details", $"tap {Jobs}", $"expect Jobs/Empty {ConstString.UI_Alchemy_NoWorking}", $"tap {Recipes}", "wait Prompt");
        Assert.DoesNotContain(page.Owner.FindAll<RecipeIcon>(), icon => icon.IconHandler.CheckControl.IsChecked);
    }

    [Fact]
    public void TheQuestsDishIsMadeOfItsItemAndCannotBeCancelled()
    {
        const int ladleQuest = 13, ladle = 500201;
        // This changes the account on the server; the client learns of it when Kill enters again.
        game.OnServer((realm, player) =>
        {
            player.Account.MainQuestInfo.CurrentQuestIndex = ladleQuest;
            player.Account.MainQuestInfo.CurrentInstanceID = realm.NewId();
            Array.Fill(player.Account.MainQuestInfo.DialogShown, true);
            realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(ladle, 1) });
        });
        game.AllowDrift();
        Kill(game);
        int materials = Owned(Simplest.Material1);
        Open(MenuItemType.Restaurant);
        Pick(Choose(Simplest), 3);
        Play("tap Bar/OK", "wait Job/Finish", "wait 1");
        // The quest's job uses up the ladle and leaves the recipe's ordinary material untouched.
        Assert.Equal((0, materials), (Owned(ladle), Owned(Simplest.Material1)));

        Tap(ButtonOf(RowOf(Simplest).CancelButtonLabel));
        Dismiss(ConstString.UI_QuestCookCannotBeCanceled);
        Play("skip 1h", "wait 1");
        Tap(RowOf(Simplest).OnDoneButtonGroup);
        Until(() => Game.PlayerData.MainQuestDataManager.CurrentProgress == 1);
        Assert.Empty(game.Differences());
    }

    private static int Owned(int item) => Game.PlayerData.InventoryData.GetMiscItemTotalCount(item);

    private static SceneObject ButtonOf(Label caption) => caption.Owner.FindAbove<Button>()!.Owner;

    /// <summary>
    /// Single fails the test if the recipe has no icon or more than one; icons without a recipe are
    /// passed over.
    /// </summary>
    private static SceneObject IconOf(RecipeSpec recipe) =>
        Shown.Owner.FindAll<RecipeIcon>().Single(icon => icon.CurrentIconContext?.TargetData?.Spec == recipe).Owner;

    private static ProductionListItem RowOf(RecipeSpec recipe) => Shown.Owner.FindAll<ProductionListItem>().Single(row => row.Labor?.Spec == recipe);

    private static ProductionStartPopUp Choose(RecipeSpec recipe)
    {
        // The recipe must not be chosen yet, or this tap would unchoose it.
        Tap(IconOf(recipe));
        Play("tap Bar/Start");
        return Await<ProductionStartPopUp>();
    }

    private void Open(MenuItemType room)
    {
        // Set before the window opens, so that recipes and rows are looked up in the right room.
        shop = room == MenuItemType.Restaurant ? Workshop.Restaurant : Workshop.AlchemyRoom;
        Play("tap MenuCategory_Inn", $"tap MenuItem_{room}", "wait Prompt", "wait 1");
    }

    /// <summary>Three batches, so that it outlasts the wait for a boost.</summary>
    private ProductionLabor Start(MenuItemType room)
    {
        Open(room);
        Pick(Choose(Simplest), 3);
        Play("tap Batches/Plus", "tap Batches/Plus", "tap Bar/OK", "wait Job/Finish", "wait 1");
        return shop.FindWork(Simplest)!;
    }
}
