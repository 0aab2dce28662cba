/*
 * Taps the automatic skill switch in a played game and compares what three places say about it.
 * These are the flag of the bar, the flag the account keeps for a StageType, and the requests
 * counted at the proxy. The tests enter a standoff before they touch the bar, and some leave it or
 * restart to see what was kept.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.BattleTests;

public sealed class AutoSkillTests : HudTest
{
    [Fact]
    public void TheChoiceOutlastsARestartAndSkillsFireWhileThePlayerLooksAtTheInn()
    {
        EnterStandoff();
        Play("tap AutoSkill");
        Retreat();
        Restart();
        // The tap was made in a scenario stage, so the flag of another type must stay off.
        Assert.False(PlayedGame.Account.AutoSkillFlagManager.GetUseAutoSkillFlagByType(StageType.Weekly));

        EnterStandoff();
        Assert.True(Bar.AutoSkillMark.ActiveGroup.Active);
        MainViewTargetGroupController.Instance!.ChangeViewTo(ScreenType.Inn);
        Until(() => !Screen.ActiveInTree);
        ModuleDungeonHeroSkillButton button = ButtonOf("Tansy_01");
        FillMana(button);
        Assert.True(button.TargetHero!.ActiveSkillController.IsSkillUsing);
    }

    [Fact]
    public void EachKindOfDungeonKeepsItsOwnChoice()
    {
        string[] stages = ["Cave_Easy_15", "DailyWednesday_Easy"];
        for (int round = 0; round < 2; round++)
        {
            foreach (string stage in stages)
            {
                EnterStandoff(stage);
                // In round 0 the tap in the cave must not show in the daily dungeon. In round 1
                // both find their own choice again.
                Assert.Equal(round == 1, Bar.AutoBattleFlag);
                if (round == 0) Play("tap AutoSkill", "wait 0.2");
                Retreat();
            }
        }
    }

    [Fact]
    public void TheSwitchWaitsForEachAnswerAndSurvivesARefusal()
    {
        EnterStandoff();
        // While the answer is held the bar is already on but the account is not, which the next
        // two asserts tell apart.
        Action release = Run.Played.Proxy.Hold("/autoskill/turnon");
        Play("tap AutoSkill", "tap AutoSkill");
        Assert.True(Bar.AutoBattleFlag);
        Assert.False(PlayedGame.Account.AutoSkillFlagManager.GetUseAutoSkillFlagByType(StageType.Scenario));
        release();
        Until(() => PlayedGame.Account.AutoSkillFlagManager.GetUseAutoSkillFlagByType(StageType.Scenario));

        Run.Played.Proxy.Refuse("/autoskill/turnoff", ServerFailureType.Dungeon_WrongParty);
        Play("tap AutoSkill", "wait 0.2", "tap AutoSkill", "wait 0.2");
        // A refused request must not block the switch: a later tap can still send its own, which
        // makes the second turnon.
        Assert.Equal(2, Run.Played.Proxy.Count("/autoskill/turnon"));
    }

    [Fact]
    public void AForcedChoiceOnlyExplainsItself()
    {
        EnterStandoff();
        Bar.ForceAutoBattle();
        Bar.EnableAutoBattle();
        Play("tap AutoSkill", "wait 0.2");
        Assert.True(Bar.AutoBattleFlag);
        Assert.Equal(1, Bar.AutoSkillMark.SkillBlockedLabel.FinalAlpha);
        // The path without its last part covers turning on and turning off alike.
        Assert.Equal(0, Run.Played.Proxy.Count("/autoskill/"));
    }

    [Fact]
    public void NeitherSideKeepsAChoiceForTheAdventDungeon()
    {
        EnterStandoff();
        // Only the type given to the mark changes, the stage stays the same. The request still
        // goes out once, yet no type has its flag set afterwards.
        Bar.AutoSkillMark.Init(StageType.Advent, Bar.EnableAutoBattle, Bar.DisableAutoBattle);
        Play("tap AutoSkill", "wait 0.2");
        Assert.Equal(1, Run.Played.Proxy.Count("/autoskill/turnon"));
        Assert.DoesNotContain(Enum.GetValues<StageType>(), PlayedGame.Account.AutoSkillFlagManager.GetUseAutoSkillFlagByType);
    }
}
