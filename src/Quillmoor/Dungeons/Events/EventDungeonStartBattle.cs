/*
 * Starts the fight of one wave when the event queue runs it. Process lets the passives of both
 * sides act on each other, engages the living friends and monsters, enables the skill buttons and
 * marks the section as in battle; without level data it does nothing.
 */
namespace Quillmoor;

/// <summary>The party and the monsters of a wave begin to fight.</summary>
public class EventDungeonStartBattle(StageData stage, List<HeroActor> waveMonsters) : BattleEventBase(stage)
{
    public override void Process(GameInstance gInstance)
    {
        if (TargetStage.LevelData is not { } level) return;
        LetPassivesMeet(level);
        SetBattleStatusOfFriendActors();
        SetBattleStatusOfMonsterActors();
        // With no friend alive nobody could use a skill, so the buttons are left as they are.
        if (level.LiveFriendCount > 0) DungeonController.GetUIController().PlayingUI!.BattleUIController.EnableSkillButtons();
        level.Status.SetIsSectionInBattle(true);
    }

    public void SetBattleStatusOfFriendActors()
    {
        // Friends who already fight are passed over, so a second wave joining them does not start
        // their tactics or initialize their cooltimes again.
        foreach (HeroActor friend in TargetStage.LevelData!.FriendActors.Where(friend => friend.AmIAlive && !friend.Status.IsInBattle))
            Engage(friend);
    }

    public void SetBattleStatusOfMonsterActors()
    {
        foreach (HeroActor monster in waveMonsters.Where(monster => monster.Exists() && monster.AmIAlive))
        {
            monster.Status.SetIsActiveSkillUsable(true);
            monster.moveControl.Stop();
            Engage(monster);
        }
    }

    /// <summary>Only now do both sides stand here: the first waves may be made before the party has its bodies.</summary>
    private void LetPassivesMeet(LevelData level)
    {
        List<HeroData> friends = level.FriendActors.ConvertAll(friend => friend.HeroData);
        // Monsters whose actor no longer exists are dropped first, since their data is read
        // through the actor.
        List<HeroData> monsters = waveMonsters.FindAll(monster => monster.Exists()).ConvertAll(monster => monster.HeroData);
        StageData.SetDebuffByAdvancedPassiveSkill(monsters, friends);
        StageData.SetDebuffByAdvancedPassiveSkill(friends, monsters);
    }

    private static void Engage(HeroActor fighter)
    {
        fighter.Status.SetIsInBattle(true);
        fighter.HeroData.StartTactics();
        Game.ActiveSkillManager.InitializeActiveSkillCooltime(fighter.HeroData);
    }
}
