/*
 * Plays the hero windows through taps, as a user would, and compares the result with the player's
 * data, the requests counted by the proxy and the bodies on the studio stand. Each test starts a
 * PlayedGame on the same device name and enters as a prepared account, or builds on that with
 * Restart. Actions that need an answer or a loaded body are followed by Until, Await or a wait
 * step, because the data changes only some frames later. The last tests check skill texts and
 * percentages without taps.
 */
using static Orvane.Network.API.Definitions.Spec.QuestSpec.MissionTypes;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.HeroManagementTests;

public sealed class HeroWindowTests : IDisposable
{
    private const int QuestAfterEvolution = 23;

    private readonly PlayedGame game = new(patches: true);

    public HeroWindowTests() => game.StartOn("device");

    /// <summary>
    /// Looked up anew at each use, which matters after Restart: a HeroData kept from before would
    /// belong to the earlier session. The lowest id picks the same hero each time.
    /// </summary>
    private static HeroData FirstHero => Game.PlayerData.HeroManager.AllHiredHeroes.MinBy(hero => hero.InstanceID)!;

    private static MainHeroDetailCameraController Studio => MainUiConnector.Instance.HeroDetailCameraController;

    /// <summary>
    /// Null while nobody stands on top of the stack, so comparisons inside Until simply go on
    /// waiting.
    /// </summary>
    private static string? ShownBody => Studio.GetActorOfTopActorStack()?.HeroActorSpec.ActorUniqueName;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ThePlainPartsAnswerTaps()
    {
        EnterAs("new");
        Play("open HeroPartsSample", "tap Candidate 3", "tap Candidate 1", "tap Candidate 2", "tap Compact/Hero", "tap Pin 2");
        HeroPartsSample window = Window<HeroPartsSample>();
        // Candidates 3, 1 and 2 are tapped in this order. Selecteds keeps the order of the taps,
        // and the third tap finds no room.
        Assert.Equal([window.Choice[2], window.Choice[0]], window.Choice[0].Controller!.Selecteds);
        Assert.Equal(1, window.Hero.SetCheckedWithIndexNumber(isChecked: false, 0));
        Assert.Equal(2, window.Pins.TargetHeroData!.PinIndex);

        Play("tap Sorting/Open", "tap Keys/Level", "gone Keys");
        Assert.Equal(HeroSortingType.Level, window.Sorting.HeroSortingMethod);
    }

    [Fact]
    public void AWeaponTakenOffAndPutOnAgainStaysAcrossRestarts()
    {
        EnterAs("new");
        game.ExpectCounted(EquipCount);
        long weapon = FirstHero.Equipments[0]!.InstanceID;
        UIWinPopUpHeroDetail window = UIWinPopUpHeroDetail.CreateWithIcons(FirstHero);
        // The text is copied before the weapon comes off, as the label itself is updated in place.
        string armed = window.Stat1.BattlePowerLabel.Text;
        Play("tap Support tab/Picture", "tap Weapon slot/StandardIcon", "tap Take off", "gone Take off");
        Assert.NotEqual(armed, window.Stat1.BattlePowerLabel.Text);
        Assert.Equal(1, window.LayerTabController.SelectedTabIndex);

        Restart();
        // Proves that taking off was stored and not just shown, since the game has been started
        // again.
        Assert.Null(FirstHero.Equipments[0]);
        ChooseInPanel(FirstHero);
        // Equip is tapped with nothing chosen, which must bring the notice dismissed next; only
        // then is a candidate picked.
        Play("tap Weapon slot/StandardIcon", "tap Answers/Equip");
        Dismiss(ConstString.UI_HeroDetail_EquipmentSelectionNull);
        Play("tap Candidates/StandardIcon", "tap Answers/Equip", "gone Candidates", "tap Protection/Lock");
        // The lock is not set in the same frame as the tap, so the hero is polled.
        Until(() => FirstHero.IsLocked);

        MainQuestSteps.JumpTo(game, QuestAfterEvolution);
        ChooseInPanel(FirstHero);
        Play("tap Training room/Evolve");
        Dismiss(string.Format(ConstString.UI_HeroDetailControl_Evolution_NotMaxLevel, FirstHero.HeroSpec.MaxLevel));
        Assert.Equal((weapon, true), (FirstHero.Equipments[0]!.InstanceID, FirstHero.IsLocked));
    }

    [Fact]
    public void WhatTheSmithWorksOnCannotBeChosenOrTakenOff()
    {
        EnterAs("mid");
        // Covers the worn weapon and everything in the bag, so both choosing a candidate and
        // taking off meet an item that is being modified.
        List<ItemInstance> items = [FirstHero.Equipments[0]!, .. Game.PlayerData.InventoryData.EquipItemList];
        items.ForEach(item => item.ModifyBegin());
        UIWinPopUpHeroDetail.CreateWithIcons(FirstHero);
        Play("tap Weapon slot/StandardIcon", "tap Candidates/StandardIcon", "tap Answers/Equip");
        Dismiss(ConstString.UI_HeroDetail_EquipmentSelectionNull);
        Play("tap Take off");
        Dismiss(ConstString.UI_Reclassify_NotAvailableByModifying);
        Play("tap Answers/Cancel", "gone Candidates");
        // The refusal must come from the window itself, before a request is sent.
        Assert.Equal(0, game.Proxy.Count("equip"));
        items.ForEach(item => item.ModifyDone());
    }

    [Fact]
    public void WhatTheSmithHasReinforcedIsListedWithItsNewLevel()
    {
        EnterAs("mid");
        game.ExpectCounted(EquipmentReinforcingPlayCount);
        UIWinPopUpHeroDetail.CreateWithIcons(FirstHero);
        Play("tap Weapon slot/StandardIcon", "tap Candidates/StandardIcon");
        ItemInstance chosen = Window<UIWinPopUpHeroDetailEquipItemControl>().EquipListController.IconDataList[0].TargetData!;
        // Worked out before the reinforcement, because chosen is the very object whose level
        // rises.
        int level = chosen.ReinforceLevel + 1;
        Play("tap Of the candidate/Reinforce", "tap Reinforce/Start", "wait WinItemReinforceResultPopup", "tap WinItemReinforceResultPopup/OK");
        Play("tap UiWinBlacksmith/Close", "gone UiWinBlacksmith", $"expect \"Candidates/Slot 0/Reinforcement\" +{level}");
        Assert.Equal(level, chosen.ReinforceLevel);
    }

    [Fact]
    public void ARefusedEquipmentChangesNothingAndLeavesNoWindowStuck()
    {
        EnterAs("mid");
        long weapon = FirstHero.Equipments[0]!.InstanceID;
        // Equipping is refused by the server side while the window still offers it. The old weapon
        // must stay, and the buttons must not remain blocked.
        game.Proxy.Refuse("/item/equip", ServerFailureType.ItemOwnership);
        UIWinPopUpHeroDetail.CreateWithIcons(FirstHero);
        Play("tap Weapon slot/StandardIcon", "tap Candidates/StandardIcon", "tap Answers/Equip");
        Await<UiWinSimpleNotification>();
        Assert.Equal(weapon, FirstHero.Equipments[0]!.InstanceID);
        game.Proxy.ClearRules();
        // The candidate is not tapped again: the choice has to survive the refusal, so that the
        // second Equip succeeds.
        Play("tap UiWinSimpleNotification/OK", "tap Answers/Equip");
        Until(() => FirstHero.Equipments[0]!.InstanceID != weapon);
    }

    [Fact]
    public void AnotherPlayersHeroIsOnlyLookedAt()
    {
        EnterAs("new");
        // The relic slot is tapped first and must not get in the way of the taps that follow.
        // Skills and the weapon open windows for reading only, and the lock is hidden.
        UIWinPopUpHeroDetail window = UIWinPopUpHeroDetail.CreateForArena(HeroSamples.Veteran());
        Play("tap HpRelic slot/StandardIcon", "tap Second passive/Passive skill");
        Assert.True(Await<UiWinPopUpSkillDetail>().PassiveSkillIcon.Icon.Fader.Active);
        Play("tap UiWinPopUpSkillDetail/Close", "tap Weapon slot/StandardIcon");
        Await<UiWinPopUpEquipDetail>();
        Assert.False(window.LockButtonSprite.Owner.Active);
    }

    [Fact]
    public void AHeroWhomAQuestWillGiveIsOnlyLookedAt()
    {
        EnterAs("new");
        Stack.Owner.Add(QuestIconRow.Build("Prizes", out StandardIconDefaultHolders prizes));
        QuestIconRow.FillWithPrizes(prizes, new MainQuestSpec { DropSetType = MainQuestDropsetType.Hero, DropHero = "Pip_01" });
        // Calls the handler directly instead of tapping, as the row was added to the stack just
        // for this test.
        prizes.Icons[0].HeroIconControl.DefaultClickHandler();
        Assert.False(Window<UIWinPopUpHeroDetail>().LockButtonSprite.Owner.Active);
    }

    [Fact]
    public void ThePreviewOfAReinforcementCountsWhatIsWornAndChangesNobody()
    {
        EnterAs("new");
        BaseStatUpdater preview = new();
        // One row more than there are battle parameters: the first shows the battle power, the
        // parameters follow.
        preview.Build("Preview", width: 300, rowCount: BaseStatUpdater.BattleParamTypes.Length + 1);
        preview.SetColor("6692FF");
        int attack = (int)FirstHero.Parameters.Attack(heroOnly: false, FirstHero.HeroType);
        preview.UpdateForm(FirstHero, reinforceLevel: 0);
        // At level 0 the preview must equal the hero's present figures with equipment. Only
        // parameter rows carry the colour markup; the first is plain, which lets int.Parse read it
        // below.
        Assert.Equal([$"{FirstHero.Parameters.BattlePower()}", $"[6692FF]{attack}[-]"], preview.ValueLabelList.Take(2).Select(label => label.Text));

        preview.UpdateForm(FirstHero, reinforceLevel: 20);
        Assert.True(int.Parse(preview.ValueLabelList[0].Text) > FirstHero.Parameters.BattlePower());
        // The preview calculates with level 20 but must not write it to the hero.
        Assert.Equal(0, FirstHero.ReinforceLevel.Level);
    }

    [Fact]
    public void TheCollectionPreviewsAKindAndItsStory()
    {
        EnterAs("new");
        Play("tap TopLeftSubMenu/Arrow", "tap TopLeftSubMenu/Collection");
        HeroCollectionPage page = Await<UiWinHeroCollection>().NormalTab;
        Assert.Equal(PlayedGame.Account.CollectedHeroSet.Count, page.CollectionDataList.Count(entry => entry.IsCollected));
        Play("tap Normal/Filter/Open", "tap Normal/OnlyArcherFilter", "tap Kind 0/StandardIcon");
        // The filter hides other classes without changing CollectionDataList, so the first archer
        // there is the one shown as Kind 0.
        HeroSpec archer = page.CollectionDataList.First(entry => entry.HeroSpec.HeroClassType == ClassType.Archer).HeroSpec;
        Until(() => ShownBody == archer.ActorName);

        // Four taps take the evolution from 1 to 5, each asking for another body before the
        // previous one need be ready.
        Play("tap Skill dial/Plus", "tap Evolution dial/Plus", "tap Evolution dial/Plus", "tap Evolution dial/Plus", "tap Evolution dial/Plus");
        Play("expect \"Skill dial\" Skill Lv.2", "expect \"Evolution dial\" Evolution 5");
        string evolved = Game.HeroSpec.FindEvolution(archer, 5)!.ActorName;
        // Waiting for the name alone is not enough, as a push may still be running when the right
        // body is already on top.
        Until(() => ShownBody == evolved && !Studio.IsPushingCharacter());
        Play("tap Stage/Read", "tap UIWinHeroStoryPopup/Stats", "wait Numbers", "tap UIWinHeroStoryPopup/Close");
        Until(() => !Studio.IsPushingCharacter());
        // Closing the story must bring back the evolved body, with exactly one actor on the stack
        // and the camera on.
        Assert.Equal((evolved, 1, true), (ShownBody, Studio.ActorCount, Studio.HeroDetailCamera.Owner.Active));

        Play("tap Evaluation tab/Picture");
        Dismiss(ConstString.UI_CannotRequestPopUp_NotImplementedHeroEvaluation);
        Play("wait Resistances", "tap UIWinPopUpHeroDetailCollection/Close");
        Until(() => Studio.ActorCount == 0 && !Studio.IsPushingCharacter());
    }

    [Fact]
    public void HeroesShownInQuickSuccessionLeaveOnlyTheLastOnTheStand()
    {
        EnterAs("new");
        // ShownBody compares actor names, so kinds that share one could not be told apart.
        HeroSpec[] kinds = [.. Game.HeroSpec.CollectableHeroSpecs.DistinctBy(kind => kind.ActorName).Take(3)];
        game.AllowErrors("Nobody");
        // The first kind has no body to load. Its failure must not hold up the requests after it,
        // and its error is announced beforehand.
        foreach (HeroSpec kind in kinds.Prepend(new() { UniqueName = "Nobody", ActorName = "Nobody" }))
        {
            // Each request is withdrawn while its loading may still be under way, the first time
            // with nothing to withdraw. Nothing is waited for in the loop, so the pushes overlap.
            Studio.PopActorRequest();
            Game.Run(Studio.PushHeroRequest(kind, Color.Clear, showDecoLight: false));
        }

        Until(() => !Studio.IsPushingCharacter());
        Assert.Equal((kinds[^1].ActorName, 1), (ShownBody, Studio.ActorCount));
    }

    [Theory]
    [InlineData("Pip_01", 1, 1)]
    [InlineData("Barnaby_01", .6f, .9f)]
    public void AHeroWithALongWeaponStepsBackSoThatItFitsIntoThePicture(string name, float least, float most)
    {
        EnterAs("new");
        Game.Run(Studio.PushHeroRequest(Game.HeroSpec.CollectableHeroSpecs.First(kind => kind.ActorName == name), Color.Clear, showDecoLight: false));
        Until(() => ShownBody == name);
        Assert.InRange(Studio.GetActorOfTopActorStack()!.Owner.LocalScale.X, least, most);
    }

    [Fact]
    public void EverySkillOfEveryHeroIsDescribedWithItsNumbers()
    {
        EnterAs("new");
        IEnumerable<string> texts = Game.HeroSpec.CollectableHeroSpecs.SelectMany(kind =>
        {
            HeroSkill skills = HeroDataManager.CreateDummyHeroData(kind, 1).HeroSkill;
            return skills.PassiveSkills.Select(passive => SkillDescriptions.Of(passive!)).Append(SkillDescriptions.Of(skills.ActiveSkills[1]!));
        });
        // Rejects an empty text, leftover braces, a lone 0, three or more decimals, and a minus
        // after "by " or another sign. So "0%", "0.125" and "by -5" fail, while "10" and "0.5"
        // pass.
        Assert.All(texts.Distinct(), text => Assert.DoesNotMatch(@"^$|[{}]|(?<![\d.])0(?![\d.])|\.\d{3}|(by |[-+])-\d", text));
    }

    [Theory]
    [InlineData(7.5f, "7.50%")]
    [InlineData(12.34f, "12.3%")]
    [InlineData(150, "150%")]
    public void PercentagesHaveThreeDigits(float value, string text) => Assert.Equal(text, StatRows.PercentText(value));

    private static void ChooseInPanel(HeroData hero)
    {
        UiWinHeroManagement.Create();
        InventoryControllerHero list = Await<UiWinHeroManagement>().HeroListController;
        // Compares by reference, so the hero must come from the current session. Empty icons have
        // no context, and First throws if no icon shows the hero.
        Tap(list.Icons.First(icon => icon.CurrentIconContext?.TargetData == hero).IconHandler.Owner);
    }

    private void Restart()
    {
        // The same device name is used again, so the next session continues with what the previous
        // one stored.
        game.StartOn("device");
        EnterAgain();
    }
}
