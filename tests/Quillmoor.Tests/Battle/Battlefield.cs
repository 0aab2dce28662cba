/*
 * Builds the cave and the fighters that the battle tests share. The constructor puts the section
 * into battle and finds its middle, and Fighter places each body at an offset from there. Tests
 * then start tactics, land single hits or let frames pass, and read the outcome mostly through
 * Lost.
 */
using Quillmoor.Tests.TacticsTests;

namespace Quillmoor.Tests.BattleTests;

/// <summary>A cave in which a battle runs. Its fighters stand still until a test moves them, and neither dodge nor die of a few blows.</summary>
public abstract class Battlefield : Stage
{
    protected const int Plenty = 1_000_000;

    protected Battlefield()
    {
        Cave = Room("HuntingCave_01");
        Cave.Status.SetIsMainCamVisible(true);
        Cave.Status.SetIsSectionInBattle(true);
        LevelActorPropMatrix grid = Cave.LvRendering!.BoxConnector.PropMatrix!;
        Middle = grid.UnitIndexToRealPosition((grid.MatrixWidth / 2, grid.MatrixHeight / 2), Cave.LvRendering.Owner.Position.Y);
    }

    protected LevelData Cave { get; }

    protected Vector3 Middle { get; }

    protected static SkillSpec Skill(string name, int level = 1) => Game.SkillSpec.FindByNameAndLevel(name, level)!;

    /// <summary>
    /// Counts from Plenty, not from the maximum: a fighter at 999,880 has lost 120. After SetHealth
    /// the figure also holds that change.
    /// </summary>
    protected static int Lost(HeroActor body) => Plenty - body.HeroData.Parameters.CurHP;

    /// <summary>
    /// Halves round to even, so half of a maximum of 301 gives 150.
    /// </summary>
    protected static void SetHealth(HeroActor body, float share) =>
        body.HeroData.Parameters.CurHP = (int)MathF.Round(body.HeroData.Parameters.MaxHP(heroOnly: false) * share);

    protected static void Afflict(HeroActor body, string buff, HeroActor by) => body.AddBuff(Game.BuffSpecManager.Find(buff)!, by);

    /// <summary>The hit of a skill, without its clip.</summary>
    protected static void Land(HeroActor caster, string skill, HeroActor? target)
    {
        // The handler takes no arguments, so target and skill must be set on the caster before it
        // is called.
        caster.TargetChange(target);
        caster.CurrentSkillSpec = Skill(skill);
        caster.skillHandler.HeroActor_SkillHandler();
    }

    protected static void Slay(HeroActor body)
    {
        body.CheckAsDead();
        body.FirstHitBox!.PowerfulHit(body.Position + Vector3.UnitX, byActiveSkill: false, byKilled: true);
    }

    /// <summary>
    /// Time passes in whole frames only, so less than half a frame passes none.
    /// </summary>
    protected static void Seconds(float seconds) => Inn.Frames((int)MathF.Round(seconds * FramesPerSecond));

    /// <summary>Looks along +x.</summary>
    protected HeroActor Hero(float x, float z = 0, string kind = "Bodo_01") => Fighter(kind, ActorFoeType.Friend, x, z);

    /// <summary>Looks along -x.</summary>
    protected HeroActor Monster(float x, float z = 0, string kind = "Slime_01") => Fighter(kind, ActorFoeType.Enemy, x, z);

    protected HeroActor Fighter(string kind, ActorFoeType side, float x, float z = 0)
    {
        HeroActor body = Inn.Body(kind);
        // A friend turned by 90 and an enemy by -90 face each other when the friend has the
        // smaller x.
        Cave.AddActor(body, side, Middle + new Vector3(x, 0, z), spawnRot: new(0, side == ActorFoeType.Friend ? 90 : -90, 0));
        body.moveControl.Stop();
        body.Status.SetIsInBattle(true);
        body.Status.SetIsActiveSkillUsable(true);
        // The extra Hit is what keeps blows between these fighters from being dodged.
        body.HeroData.Parameters.AddBuffSpecValue(BuffType.Buff, ParamType.Hit, 1);
        body.HeroData.Parameters.CurHP = Plenty;
        Game.ActiveSkillManager.InitializeActiveSkillCooltime(body.HeroData);
        return body;
    }
}
