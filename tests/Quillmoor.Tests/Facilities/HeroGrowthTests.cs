/*
 * Plays the training room through the game's own windows and checks what reinforcing, evolving and
 * fusing do to heroes, gold and the room itself. The constructor starts the game and enters the
 * "mid" account; tests that need particular heroes then call SkipToQuest, whose callback hires
 * them on the server's side and hands out only their ids. Open, Choose and TapHero lead to a page
 * with a hero selected, and Play runs the steps written as text. What a test compares later has to
 * be read before the step that changes it, and heroes are looked up again by id afterwards.
 */
using Quillmoor.Server.Players;
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;
using Realm = Quillmoor.Server.Realm;

namespace Quillmoor.Tests.FacilitiesTests;

public sealed class HeroGrowthTests : IDisposable
{
    /// <summary>
    /// Stands at the front of the steps that act in the partner window; nameof makes those steps
    /// follow when the class is renamed.
    /// </summary>
    private const string Partners = nameof(WinPopUpHeroSkillEnhance);
    private const int OpenRoomQuest = 31;

    private readonly PlayedGame game = new(patches: true);

    public HeroGrowthTests()
    {
        game.StartOn("device");
        EnterAs("mid");
    }

    /// <summary>
    /// Read through Game at every use and never stored, so that a lookup after Kill goes to the
    /// manager in place by then.
    /// </summary>
    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    private static UiWinTrainingRoom Room => Window<UiWinTrainingRoom>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ACakeGivesWhatTheCardHasPromised()
    {
        game.ExpectCounted(HeroReinforcingPlayCount);
        Open("Reinforce");
        // OK is tapped before a hero is chosen, so the message asking for one has to come first.
        // The same button does the real work further down.
        Play("tap Reinforce/OK");
        Dismiss(ConstString.UI_TrainingRoom_SelectHeroPlease);
        HeroData hero = Choose(Room.ReinforceTab);
        int level = hero.ReinforceLevel.Level;
        // Has to end two levels up, as the last assertion says. Taking one step as one level and a
        // start at 1, this holds only if the first Minus stops at 1: 1, 2, 3, 2.
        Play("tap Stepper/Minus", "tap Stepper/Plus", "tap Stepper/Plus", "tap Stepper/Minus", "wait .5");
        // Both lists are copies of the label texts, taken before OK, so whatever the labels show
        // later cannot change them.
        List<string> before = Values(Room.ReinforceTab.SelectedHeroInfo.CurrentStatUpdater);
        List<string> promised = Values(Room.ReinforceTab.SelectedHeroInfo.NextStatUpdater);

        Play("tap Reinforce/OK", $"wait {nameof(WinPopUpHeroReinforceResult)} 30");
        Assert.Equal(promised, Values(Window<WinPopUpHeroReinforceResult>().CurrentStatUpdater));
        // Rows are paired by position and the first is left out on both sides. A gain may have
        // text only where the value really changes: from 1, 100, 50 to 3, 120, 50 the expected
        // list is true, false.
        Assert.Equal(before.Zip(promised).Skip(1).Select(row => row.First != row.Second),
            Window<WinPopUpHeroReinforceResult>().DeltaLabels.Skip(1).Select(gain => gain.Text.Length > 0));
        AssertLivesOn(hero);
        Kill(game);
        Assert.Equal(level + 2, Heroes.FindById(hero.InstanceID).ReinforceLevel.Level);

        // Strips the markup, so that two labels with the same number but different colours compare
        // as equal.
        static List<string> Values(StatRows rows) => rows.ValueLabelList.ConvertAll(label => BBCodeProcedure.RemoveBBCode(label.Text));
    }

    [Fact]
    public void AButtonLooksOffWhileItsMaterialsAreShort()
    {
        Open("Reinforce");
        Choose(Room.ReinforceTab);
        Button upgrade = Room.ReinforceTab.HeroCard.Materials!.GuardedButton!;
        Assert.False(upgrade.LooksOff);
        // Holding the button raises the amount until the account can no longer pay for it. The
        // check before this line matters, since the button must have looked on for the change to
        // mean anything.
        Play("hold Stepper/Plus 8");
        Assert.True(upgrade.LooksOff);
        // The button only looks off: the tap still has to get through and bring up the message
        // about the materials.
        Tap(upgrade.Owner);
        Dismiss(ConstString.UI_NotEnoughMaterial);
        // With no hero there is nothing to be short of, so the look has to be reset as well.
        Room.ReinforceTab.Select(null);
        Assert.False(upgrade.LooksOff);
    }

    [Fact]
    public void ALockedTabSaysSoAndLeavesTheChoiceAlone()
    {
        Open("Reinforce");
        HeroData hero = Choose(Room.ReinforceTab);
        Assert.True(Room.EvolutionLock.Active);
        // A tap on the locked tab opens a window instead of the page. Once that is closed, finding
        // Reinforce/OK shows that the old page is still there, and the selected hero must be the
        // same object.
        Play("tap Evolve tab/Picture", "wait UiWinSimpleSelection", "wait 1");
        Stack.CloseTopWindow();
        Play("wait Reinforce/OK");
        Assert.Same(hero, Room.ReinforceTab.SelectedHero);
        // The direct way to the evolution page is barred by the same lock and gives null instead
        // of a window.
        Assert.Null(UiWinTrainingRoom.CreateWithEvolutionHero(hero, callback: null));
    }

    [Fact]
    public void ARestedHeroEvolvesFromThePanelAndStaysRested()
    {
        game.ExpectCounted(HeroEvolutionPlayCount);
        long id = 0;
        SkipToQuest(game, OpenRoomQuest, (realm, player) =>
        {
            // A hero of evolution 1 at the highest level of its kind, so that one evolution leads
            // to the level 2 asserted below.
            HeroInfo hero = Hire(realm, player, evolution: 1);
            hero.CurrentLevel = realm.Roster.SpecOf(hero).MaxLevel;
            id = hero.InstanceID;
            // The rest is filed under the hero's id and runs for an hour, far beyond the waits of
            // this test. If it is missing at the end, the evolution has dropped it.
            player.Account.BedroomBuffs[id] = new() { BedLevel = 1, UsingHeroId = id, BuffFinishTime = TimeManager.Now.AddSeconds(3600) };
        });
        HeroData before = Heroes.FindById(id);
        HeroEvolutionSpec step = Game.HeroEvolutionSpec.GetStepFrom(before.HeroSpec)!;
        long gold = PlayedGame.Account.GoldCount;

        UiWinHeroManagement bag = UiWinHeroManagement.Create(null)!;
        Play("wait 1");
        bag.HeroInfoPanel.OnIconClicked(bag.HeroListController.IconDataList.Single(entry => entry.TargetData == before), isLongPress: false);
        Play("tap Training room/Evolve", "tap Evolve/OK", $"wait {nameof(HeroEvolutionUIIcon)} 30");
        // One icon for each single piece of material, not for each kind: quantities of 3 and 2
        // call for five icons. They are counted as soon as the first is found, while they are
        // still on the screen.
        Assert.Equal(step.Quantitiies.Sum(), MainUiConnector.Instance.UiRoot.FindAll<HeroEvolutionUIIcon>().Count);
        Play($"wait {nameof(EvolutionRewardIconHandler)} 30");
        SceneObject badge = MainUiConnector.Instance.UiRoot.Find<EvolutionRewardIconHandler>()!.Owner;
        // The height is checked at every turn for as long as the badge is visible, so one bad
        // moment on its way is enough to fail. The loop ends when the badge is gone.
        Until(() =>
        {
            if (badge.Exists() && badge.ActiveInTree) Assert.InRange(HeightInRoom(badge), 1.5f, 6);
            return !badge.Exists();
        });
        Play($"wait {nameof(WinPopUpHeroEvolutionResult)} 30");

        // The same id now leads to another object: the old one must have lost its actor, while
        // AssertLivesOn demands one of the new.
        HeroData evolved = Heroes.FindById(id);
        Assert.Null(before.Actor);
        Assert.True(Game.BedManager.HasBedroomBuff(id));
        AssertLivesOn(evolved);
        Assert.Equal((2, 1), (evolved.HeroSpec.EvolutionLevel, evolved.HeroSkill.PassiveSkillRows.Count));
        Assert.Equal(gold - step.GoldCost, PlayedGame.Account.GoldCount);
        Play($"tap {nameof(WinPopUpHeroEvolutionResult)}/OK", "tap UiWinTrainingRoom/Close", "wait 1");
        // The bag was open underneath all the time, so its list has to have taken up the new
        // object by itself.
        Assert.Contains(bag.HeroListController.IconDataList, entry => entry.TargetData == evolved);
    }

    [Fact]
    public void AFusionUsesUpThePartnerAndOffersTheNextLevel()
    {
        game.ExpectCounted(SkillTrainingPlayCount);
        long id = 0, partner = 0;
        // The partner has evolution 1, which brings up the extra question after OK. The third hero
        // keeps a possible partner in supply once the second is used up, for the popup has to come
        // back.
        SkipToQuest(game, OpenRoomQuest, (realm, player) =>
        {
            id = Hire(realm, player, evolution: 0).InstanceID;
            partner = Hire(realm, player, evolution: 1).InstanceID;
            Hire(realm, player, evolution: 0);
        });
        long gold = PlayedGame.Account.GoldCount;
        WinPopUpHeroSkillEnhance popup = WinPopUpHeroSkillEnhance.Create(Heroes.FindById(id));
        // Read now, because the same label shows the price of the next level once the fusion is
        // over.
        int price = popup.NecessaryGoldOnButton.Amount;

        Play($"tap {Partners}/OK");
        Dismiss(ConstString.UI_NoSelectedHeroPopUpMsg);
        TapHero(popup.Picker.HeroController, hero => hero.InstanceID == partner);
        Play($"tap {Partners}/OK", "tap WinHighGradeIncludedNotification/OK");
        // Has to follow the tap directly, since LastGap watches the scene while it plays and would
        // wait in vain for one that is over.
        Assert.InRange(LastGap(Heroes.FindById(id), Heroes.FindById(partner)), .9f, 1.2f);
        Play($"wait {nameof(WinPopUpHeroSkillEnhanceResult)} 30");
        AssertLivesOn(Heroes.FindById(id));
        Assert.Equal(gold - price, PlayedGame.Account.GoldCount);
        Play($"tap {nameof(WinPopUpHeroSkillEnhanceResult)}/OK", $"wait {Partners}");
        Assert.True(popup.NecessaryGoldOnButton.Amount > price);
        Kill(game);
        Assert.Equal((2, false), (Heroes.FindById(id).HeroSkill.SkillLevel, Heroes.ContainsId(partner)));
    }

    [Fact]
    public void TheRoomForgetsTheLastPartnerOfAKind()
    {
        long id = 0, partner = 0;
        SkipToQuest(game, OpenRoomQuest, (realm, player) =>
        {
            // A kind of which the player has no relative in any evolution, so the two hired here
            // are the only ones. Once the partner is used up nobody is left to fuse with, and the
            // popup has to go away, where the test above waits for it to return.
            HeroSpec kind = realm.Tables.Heroes.CollectableHeroSpecs.First(spec => spec.Grade >= HeroGrade.Grade4
                && player.Heroes.All(hero => realm.Roster.SpecOf(hero).SetID != spec.SetID));
            id = realm.Roster.Hire(player, kind).InstanceID;
            partner = realm.Roster.Hire(player, kind).InstanceID;
        });
        Open("Enhance");
        TapHero(Room.SkillEnhanceTab.CandidateHeroList, hero => hero.InstanceID == id);
        Play("tap Enhance/OK", $"wait {Partners}");
        TapHero(Window<WinPopUpHeroSkillEnhance>().Picker.HeroController, hero => hero.InstanceID == partner);
        Play($"tap {Partners}/OK", "tap WinHighGradeIncludedNotification/OK", $"wait {nameof(WinPopUpHeroSkillEnhanceResult)} 30");
        Play($"tap {nameof(WinPopUpHeroSkillEnhanceResult)}/OK", $"gone {Partners}", "wait .1");
        Assert.DoesNotContain(Room.SkillEnhanceTab.CandidateHeroList.IconDataList, entry => entry.TargetData?.InstanceID == partner);
    }

    [Fact]
    public void APartnerFromAPartyIsAskedForOnceTogetherWithTheGear()
    {
        // Being in a formation and being away with a party are different things: this hero is in a
        // formation, though its OwnerPartyID is 0. It also wears gear, so there are two reasons to
        // ask. First throws if the account has no such hero.
        HeroData partner = Heroes.AllHiredHeroes.First(hero => hero is { IsLocked: false, OwnerPartyID: 0, EquipedItemsCount: > 0 }
            && FormationDataManager.IsHeroInParty(hero));
        long id = 0;
        SkipToQuest(game, OpenRoomQuest, (realm, player) => id = realm.Roster.Hire(player, partner.HeroSpec).InstanceID);
        WinPopUpHeroSkillEnhance popup = WinPopUpHeroSkillEnhance.Create(Heroes.FindById(id));
        TapHero(popup.Picker.HeroController, hero => hero.InstanceID == partner.InstanceID);
        Play($"tap {Partners}/OK");
        // Both reasons must stand in this one text; a second window would leave the steps below
        // stuck.
        string question = Await<WinHighGradeIncludedNotification>().GradeIncludedMessageLabel.Text;
        Assert.StartsWith(ConstString.UI_GoneForGood.TrimEnd(':'), question);
        Assert.Contains(ConstString.UI_HeroInParty, question);
        // After Cancel the partner is not picked again, so the second OK works only if the popup
        // has kept the choice.
        Play("tap WinHighGradeIncludedNotification/Cancel", $"wait {Partners}", $"tap {Partners}/OK");
        Play("tap WinHighGradeIncludedNotification/OK", $"wait {nameof(WinPopUpHeroSkillEnhanceResult)} 30");
        Assert.False(Heroes.ContainsId(partner.InstanceID));
    }

    [Fact]
    public void ThePanelPutsAwayAHeroWhoWasUsedUpOnTheWay()
    {
        long id = 0, partner = 0;
        SkipToQuest(game, OpenRoomQuest, (realm, player) =>
        {
            id = Hire(realm, player, evolution: 0).InstanceID;
            partner = Hire(realm, player, evolution: 0).InstanceID;
        });
        UiWinHeroManagement bag = UiWinHeroManagement.Create(null)!;
        Play("wait 1");
        // Kept as an object, because its id finds nothing any more once the fusion has used it up.
        HeroData leaving = Heroes.FindById(partner);
        bag.HeroInfoPanel.OnIconClicked(bag.HeroListController.IconDataList.Single(entry => entry.TargetData == leaving), isLongPress: false);
        Play("tap Training room/Reinforce", "wait UiWinTrainingRoom", "wait 1", "tap Enhance tab/Picture");
        TapHero(Room.SkillEnhanceTab.CandidateHeroList, hero => hero.InstanceID == id);
        Play("tap Enhance/OK", $"wait {Partners}");
        TapHero(Window<WinPopUpHeroSkillEnhance>().Picker.HeroController, hero => hero == leaving);
        Play($"tap {Partners}/OK", $"wait {nameof(WinPopUpHeroSkillEnhanceResult)} 30");
        Play($"tap {nameof(WinPopUpHeroSkillEnhanceResult)}/OK", $"wait {Partners}", $"tap {Partners}/Cancel", "wait 1");

        // Another hero is reinforced before going back, so the last thing done in the room has
        // nothing to do with the hero in the panel. The panel must be put away all the same.
        Play("tap Reinforce tab/Picture");
        Choose(Room.ReinforceTab);
        Play("tap Reinforce/OK", $"wait {nameof(WinPopUpHeroReinforceResult)} 30", $"tap {nameof(WinPopUpHeroReinforceResult)}/OK",
            "tap UiWinTrainingRoom/Close", "wait 1");
        Assert.False(bag.HeroInfoPanel.Owner.Active);
    }

    [Theory]
    [InlineData("Reinforce")]
    [InlineData("Evolve")]
    [InlineData("Enhance")]
    public void ARefusalLeavesNobodyWaitingOrHidden(string page)
    {
        SkipToQuest(game, OpenRoomQuest, (realm, player) =>
        {
            // Two of the same kind, so that the Enhance page has a hero with a partner to offer.
            Hire(realm, player, evolution: 0);
            Hire(realm, player, evolution: 0);
        });
        game.Proxy.Refuse("/trainingroom/", ServerFailureType.CouchbaseLockFailed);
        Open(page);
        HeroData hero = Choose(Room.Owner.FindAll<GrowthTab>().Single(tab => tab.Owner.Name == page));
        Play($"tap {page}/OK");
        if (page == "Enhance")
        {
            Play($"wait {Partners}");
            TapHero(Window<WinPopUpHeroSkillEnhance>().Picker.HeroController,
                partner => partner is { IsLocked: false, EquipedItemsCount: 0 } && !FormationDataManager.IsHeroInParty(partner));
            Play($"tap {Partners}/OK");
        }

        Dismiss(ConstString.UI_CouchBaseLockFailedErrorMsg);
        // Leaves time for a second message or a repeated request to turn up, which the next two
        // assertions rule out.
        Play("wait 3");
        Assert.Null(Stack.FindWindow<WinPopUp2C1>());
        Assert.Equal(1, game.Proxy.Count("/trainingroom/"));
        // Unlike after an evolution, the object must be the very same one, since nothing was
        // changed.
        Assert.Same(hero, Heroes.FindById(hero.InstanceID));
        Assert.DoesNotContain(Heroes.ActiveHiredHeroes, guest => guest.Actor!.Status is { IsHidden: true } or { IsDoingFusion: true });
    }

    [Fact]
    public void ASceneThatGetsStuckStillEndsWithItsResult()
    {
        SkipToQuest(game, OpenRoomQuest);
        // The stuck scene is provoked here, so the error it reports is expected and must not fail
        // the test.
        game.AllowErrors("waited in vain");
        Open("Evolve");
        HeroData hero = Choose(Room.EvolutionTab);
        Play("tap Evolve/OK");
        // The hero is stopped only when he is in the room and the event camera runs, that is, in
        // the middle of the scene. Without his tactics he cannot play his part, and the result has
        // to come nevertheless.
        Until(() => hero.Actor is { ContainingLevel.IsTrainingRoomLevel: true } && Game.GlobalObjects.InnEventCameraControl.IsRunning);
        hero.StopTactics();

        Play($"wait {nameof(WinPopUpHeroEvolutionResult)} 30", $"tap {nameof(WinPopUpHeroEvolutionResult)}/OK", "tap UiWinTrainingRoom/Close");
        // A scene that breaks off must still unlock the room, or nothing else could go on there.
        Assert.False(TrainingRoomProcedure.Room!.LvRendering!.IsLevelLocked);
        Assert.Null(hero.Actor);
    }

    private static void Open(string page) => Play("tap MenuCategory_Inn", "tap MenuItem_TrainingRoom", $"tap {page} tab/Picture", "wait 1");

    private static HeroData Choose(GrowthTab tab)
    {
        // On the Enhance page a hero is of use only if a free relative without gear exists as
        // partner; on the other pages the first free hero will do.
        TapHero(tab.CandidateHeroList, hero => tab is not UiWinTrainingRoomSkillEnhanceTab || Heroes.AllHiredHeroes.Exists(other =>
            other is { IsLocked: false, OwnerPartyID: 0, EquipedItemsCount: 0 } && UiWinTrainingRoomSkillEnhanceTab.IsKin(hero, other)));
        return tab.SelectedHero!;
    }

    /// <summary>
    /// Takes the first free hero in the list's order that suits. The waits let the list fill before
    /// and the choice settle after. Single throws if no icon currently shows the entry.
    /// </summary>
    private static void TapHero(InventoryControllerHero list, Predicate<HeroData> suits)
    {
        Play("wait 1");
        InventoryIconContext<HeroData> entry = list.IconDataList.First(entry => entry.TargetData!.OwnerPartyID == 0 && suits(entry.TargetData));
        Tap(list.Icons.Single(icon => icon.CurrentIconContext == entry).Owner);
        Play("wait .2");
    }

    /// <summary>Of an icon on the event camera's picture.</summary>
    private static float HeightInRoom(SceneObject icon)
    {
        const int ceiling = 7;
        Vector3 floor = Game.PlayerData.LevelManager.FindLevel(LevelType.TrainingRoom)!.LvRendering!.Owner.Position;
        // Measures the icon between the pictures of floor and ceiling. With the floor seen at
        // -200, the ceiling at 500 and the icon at 100, it is 300 / 700 * 7 = 3 high.
        return (icon.LocalPosition.Y - Seen(0)) / (Seen(ceiling) - Seen(0)) * ceiling;

        float Seen(float height) => UiProcedure.WorldToMainRenderTextureRelative(
            floor + height * Vector3.UnitY, Game.GlobalObjects.InnEventCameraControl.InnEventCamera).Y;
    }

    /// <summary>From the hero on the left to the one on the right, just before they become one; negative once they have passed each other.</summary>
    private static float LastGap(HeroData left, HeroData right)
    {
        float? gap = null;
        Until(() =>
        {
            // Overwritten at every turn, so the value left over is the last one before the right
            // hero's actor disappears. The end also requires a gap, or an actor not yet there
            // would pass for one already gone.
            if (right.Actor is { Status.IsFusionMoveBegun: true } body) gap = body.Position.X - left.Actor!.Position.X;
            return gap is not null && right.Actor is null;
        });
        return gap!.Value;
    }

    /// <summary>
    /// What has to hold after each scene: the hero stands visible and pickable in the training
    /// room, counts among the inn's wanderers, and the room is unlocked. A hero without an actor
    /// fails the first check.
    /// </summary>
    private static void AssertLivesOn(HeroData hero)
    {
        Assert.True(hero.Actor is { ContainingLevel.IsTrainingRoomLevel: true, Status: { IsHidden: false, IsPickable: true, IsDoingFusion: false } });
        Assert.Contains(hero, Game.InnHeroCountManager.InnWanderingHeroes);
        Assert.False(TrainingRoomProcedure.Room!.LvRendering!.IsLevelLocked);
    }

    /// <summary>Always of one line.</summary>
    private static HeroInfo Hire(Realm realm, Player player, int evolution) => realm.Roster.Hire(
        player, realm.Tables.Heroes.CollectableHeroSpecs.First(spec => spec.Grade == HeroGrade.Grade1 && spec.EvolutionLevel == evolution));
}
