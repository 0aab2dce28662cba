/*
 * Tests the row of skill buttons under a fight that stands still: which hero each button holds,
 * when a press fires, previews or is cancelled, and how the mana gauge looks. The usual path is
 * EnterStandoff, ButtonOf, FillMana and then a tap, a drag or a press held through
 * UserInputControl. Whether a skill fired is read from its controller, from the mana left and from
 * the shared range projector. A Step lets the bar catch up with changes made directly to actors.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.BattleTests;

public sealed class SkillBarTests : HudTest
{
    private static SkillRangeProjector Projector => Game.GlobalObjects.SkillRangeProjector;

    [Fact]
    public void ButtonsFollowTheFormationAndTheRestStayEmpty()
    {
        EnterStandoff();
        List<HeroActor> party = [.. Dungeon.AllFriendList];
        // Places 7, 2 and 5 sort to 2, 5, 7, so the buttons hold the second, third and first hero
        // of the list; gaps between the places leave no empty button.
        foreach ((HeroActor hero, int place) in party.Zip([7, 2, 5])) hero.FormationIndex = place;
        Bar.RefreshSkillButtons();

        Assert.Equal([party[1].HeroData, party[2].HeroData, party[0].HeroData, null, null], Bar.SkillButtons.Select(button => button.TargetHero));
        Assert.All(Bar.SkillButtons[3..], button => Assert.False(button.HasUsableSkill || button.ClassIconGroup.Active));

        party.ForEach(Slay);
        // Empty buttons must not pass for dead heroes, hence false for the last two.
        Assert.Equal([true, true, true, false, false], Bar.SkillButtons.Select(button => button.DeathNotiIcon.Owner.Active));
    }

    [Fact]
    public void ATapFiresOnlyWithEnoughManaAndThePreviewStaysUntilTheHit()
    {
        EnterStandoff();
        ModuleDungeonHeroSkillButton button = ButtonOf("Tansy_01");
        ActiveSkillController skill = button.TargetHero!.ActiveSkillController;
        // No mana has been given yet, so this tap must neither fire nor show a range.
        Tap(button.ButtonWidget.Owner);
        Assert.False(skill.IsSkillUsing || Projector.IsShown);

        FillMana(button);
        float full = button.ManaGauge.ManaCount;
        Tap(button.ButtonWidget.Owner);
        Assert.True(skill.IsSkillUsing && Projector.IsShown);
        // Exactly the price of the skill is gone, so the tap was paid once, and what lay above the
        // price remains.
        Assert.Equal(full - skill.GetRequiredManaCount(), button.ManaGauge.ManaCount);
        Assert.NotNull(button.Owner.Find<Effect>());

        Until(() => !skill.IsSkillUsing);
        Assert.False(Projector.IsShown);
    }

    [Fact]
    public void ASwipeThatBeginsOnASkillDoesNotFireIt()
    {
        EnterStandoff();
        ModuleDungeonHeroSkillButton button = ButtonOf("Tansy_01");
        FillMana(button);
        // The press starts on the button but moves 60 to the left, which makes it a swipe.
        Drag(button.ButtonWidget.Owner, -60, 0);
        Assert.False(button.TargetHero!.ActiveSkillController.IsSkillUsing || Projector.IsShown);
        Assert.True(button.ManaGauge.IsFullMana);
    }

    [Theory]
    [InlineData("Tansy_01", true)]
    [InlineData("Pip_01", true)]
    [InlineData("Barley_01", false)]
    public void HoldingShowsRangeAndTargetsAndSpendsNothing(string hero, bool attacks)
    {
        EnterStandoff();
        ModuleDungeonHeroSkillButton button = ButtonOf(hero);
        // Attackers aim at a foe, the healer at herself, so one test covers both colours of the
        // preview.
        HeroActor body = button.TargetHero!.Actor!, target = attacks ? Foes[0] : body;
        // Puts the foe just in front of the hero, within reach of the skill.
        if (attacks) target.SetPosition(body.Position + body.Forward);
        else HeroProcedure.ModifyCurrentHP(body.HeroData, 1);
        body.TargetChange(target);
        target.On(UnusualCondition.Freezing);
        // Freezing gives the target a tint of its own. The preview must cover it and afterwards
        // bring back this tint, not a plain one.
        target.WearFreezing();
        Color frost = TintOf(target);
        FillMana(button);

        button.UserInputControl.OnPress(isDown: true);
        Play("wait 0.4");
        Assert.Equal(attacks, Projector.IsShown);
        // The sign tells the colour: more red than green gives 1 and marks a foe, more green than
        // red gives -1 and marks a friend.
        Assert.Equal(attacks ? 1 : -1, Math.Sign(TintOf(target).R - TintOf(target).G));

        // Released after 0.4 seconds, the press counts as a look and not as a tap: nothing fires
        // and the mana stays full.
        button.UserInputControl.OnPress(isDown: false);
        Assert.False(Projector.IsShown || body.HeroData.ActiveSkillController.IsSkillUsing);
        Assert.Equal(frost, TintOf(target));
        Assert.True(button.ManaGauge.IsFullMana);
    }

    [Fact]
    public void SilenceOrDeathUnderTheFingerCancelsThePress()
    {
        EnterStandoff();
        ModuleDungeonHeroSkillButton button = ButtonOf("Tansy_01");
        HeroActor body = button.TargetHero!.Actor!;
        FillMana(button);

        PressWhile(() => body.On(LimitedAction.Skill));
        Assert.True(button.ManaGauge.BlockedArea!.Active);
        Assert.Equal(1, button.SkillBlockedSprite.Alpha);

        // The silence has to end first, so that the second press starts from a usable skill and
        // only death can cancel it.
        body.Off(LimitedAction.Skill);
        Step();
        Assert.True(button.ManaGauge.FullGauge!.Active);
        PressWhile(() => Slay(body));
        Assert.False(button.ManaGauge.FullGauge.Active);
        Assert.Equal(0, button.HPGauge.Value);

        // Presses, lets the mishap happen under the finger and expects the preview gone one step
        // later, before the release. The release must then fire nothing, which the full mana
        // shows.
        void PressWhile(Action mishap)
        {
            button.UserInputControl.OnPress(isDown: true);
            Assert.True(Projector.IsShown);
            mishap();
            Step();
            Assert.False(Projector.IsShown);
            button.UserInputControl.OnPress(isDown: false);
            Assert.True(button.ManaGauge.IsFullMana);
        }
    }

    [Fact]
    public void WhoCouldPayButMustWaitIsShownWaiting()
    {
        EnterStandoff();
        ModuleDungeonHeroSkillButton button = ButtonOf("Tansy_01");
        HeroActor body = button.TargetHero!.Actor!;
        FillMana(button);
        body.On(LimitedAction.Skill);
        Step();
        // Disabled while the hero is still silenced: once the silence ends, the disabled bar alone
        // holds the skill back, and the button must change from blocked to waiting.
        Bar.DisableSkillButtons();
        body.Off(LimitedAction.Skill);
        ExpectWaiting();

        Bar.EnableSkillButtons();
        // The second cause of waiting: the tap uses the skill, and the refill makes the next one
        // payable before its time.
        Tap(button.ButtonWidget.Owner);
        FillMana(button);
        ExpectWaiting();

        void ExpectWaiting()
        {
            Step();
            Assert.True(button.ManaGauge.WaitSprite!.ActiveInTree);
            Assert.False(button.ManaGauge.BlockedArea!.Active);
        }
    }

    [Fact]
    public void HitsAndHelpEarnMana()
    {
        EnterStandoff();
        ModuleDungeonHeroSkillButton button = ButtonOf("Tansy_01");
        HeroActor hero = button.TargetHero!.Actor!, foe = Foes[0];
        // The skill's gain is chosen so that it and the hero's own gain add up to 10, whatever her
        // own is: with 3 of her own, the skill gives 7. The expected values below can then be
        // plain numbers.
        SkillSpec skill = new() { SkillManaGain = 10 - (int)hero.HeroData.Parameters.ManaGain(heroOnly: false, new()) };
        (Action Deed, float Mana)[] cases =
        [
            (() => AccumManaProcedure.AccumManaOnHitEachEnemy(hero, foe, skill, isCritical: false), 10),
            (() => AccumManaProcedure.AccumManaOnHitEachEnemy(hero, foe, skill, isCritical: true), 20),
            (() => AccumManaProcedure.AccumManaOnHitEachEnemy(foe, hero, skill, isCritical: true), 2),
            (() => AccumManaProcedure.AccumManaOnHealOrBuffOnEachParyMember(hero, hero, skill, 2), 20),
            (() => AccumManaProcedure.AccumManaOnHealOrBuffOnEachParyMember(hero, hero, skill, 5), 2),
            (() => AccumManaProcedure.AccumMana(hero, foe, 1000, 0, isCritical: false), 100),
        ];
        // A critical hit doubles the 10 to 20, a hit taken earns the hero 2, and an amount of 1000
        // ends at 100, where the gauge is full.
        foreach ((Action deed, float mana) in cases)
        {
            // Starts each case from an empty gauge; otherwise the second would read 30 and not 20.
            button.ManaGauge.Init(hero.HeroData);
            deed();
            Assert.Equal(mana, button.ManaGauge.ManaCount);
        }
    }

    [Fact]
    public void UpdatingTheHudAllocatesNothingEvenWithAPreview()
    {
        EnterStandoff();
        ModuleDungeonHeroSkillButton button = ButtonOf("Tansy_01");
        FillMana(button);
        // Calls the press handler directly and never releases, so the preview stays open during
        // the measurement.
        button.OnSkillButtonPressed();
        // Lets the work of opening the preview happen before the counting begins.
        Step();

        Assert.Equal(0, Allocations.Least(() =>
        {
            // Many updates in one measurement also catch an allocation that comes only in some
            // frames.
            for (int frame = 0; frame < 100; frame++) Screen.UpdateContents(GameTime.Step);
        }));
    }

    /// <summary>
    /// Picks the mesh by the material it is drawn with, so that parts shaded otherwise, such as
    /// effects, are not read as the body.
    /// </summary>
    private static Color TintOf(HeroActor body) =>
        body.Owner.FindAll<MeshBody>().First(mesh => mesh.DrawnMaterial?.Shading == Shading.Body).Material.Glaze;
}
