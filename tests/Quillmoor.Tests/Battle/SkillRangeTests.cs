/*
 * Checks the geometry of skill areas and the choice of targets inside them. One test probes points
 * around a hero against hand-made specs, and the other runs a real skill whose chosen target has
 * just died.
 */
namespace Quillmoor.Tests.BattleTests;

public sealed class SkillRangeTests : Battlefield
{
    private const float BodyRadius = .5f;

    [Fact]
    public void AreasTakeTheBodiesThatTheyTouch()
    {
        HeroActor hero = Hero(0);
        // A body is in reach up to 3 + .5 = 3.5, but the angle is judged by its centre: 44 degrees
        // is inside the half angle of 45, -46 is not. At .4 the body covers the hero, so direction
        // no longer counts.
        SkillSpec sector = new() { SkillRangeType = SkillRangeType.Circle, SkillRangeRadius = 3, SkillRangeDegree = 90 };
        // The centre lies 3 ahead and the depth is 6, so the box spans 0 to 6 forwards and 1 to
        // either side, each widened by the body's .5.
        SkillSpec box = new() { SkillRangeType = SkillRangeType.Box, SkillRangeDistance = 3, SkillRangeX = 2, SkillRangeY = 6 };
        (SkillSpec Skill, float Degrees, float Distance, bool IsInside)[] cases =
        [
            (sector, 44, 2, true), (sector, -46, 2, false), (sector, 180, 2, false), (sector, 180, .4f, true), (sector, 0, 3.4f, true),
            (sector, 0, 3.6f, false), (box, 0, 6.4f, true), (box, 0, 6.6f, false), (box, 90, 1.4f, true), (box, 90, 1.6f, false),
            (box, 180, .6f, false),
        ];

        Assert.All(cases, one =>
        {
            Vector3 place = hero.Position + Vector3.Transform(hero.Forward, Maths.Rotation(new(0, one.Degrees, 0))) * one.Distance;
            Assert.Equal(one.IsInside, SkillRangeProcedure.GetSkillRangeInfo(hero, one.Skill)!.IsTargetInRange(place, BodyRadius));
        });
    }

    [Fact]
    public void ACircleStaysOnATargetThatHasJustDied()
    {
        HeroActor mage = Hero(-4), target = Monster(3), neighbour = Monster(4.5f);
        Monster(-2);
        mage.TargetChange(target);
        target.CheckAsDead();
        // The dead target still anchors the circle but is not returned itself.
        Assert.Equal([neighbour], SkillRangeProcedure.FindTargetsInRange(mage, Skill("Fireball")));
    }
}
