/*
 * Checks the figures and the bodies of heroes as they are used in battle: buffs, party passives,
 * rounding of health, and placement in a level. Heroes are hired through Hire into the player's
 * HeroDataManager without an actor, so only the formation test pays for creating bodies. That test
 * runs the coroutines to their end with Inn.Finish before it looks at the result.
 */
namespace Quillmoor.Tests.HeroManagementTests;

public class HeroInBattleTests : GameScene
{
    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    [Fact]
    public void BuffsAndPotionsEndWithoutATrace()
    {
        ActorParameter stats = Hire(1).Parameters;
        float health = stats.MaxHP(heroOnly: false);
        stats.AddBuffSpecValue(BuffType.Buff, ParamType.HP, 100);
        stats.MulBuffSpecValue(BuffType.Debuff, ParamType.HP, .5f);
        // Neither a multiplier of type None nor the bonus to another parameter below may touch HP,
        // so (health + 100) / 2 is exact: the sum is added first, then halved.
        stats.MulBuffSpecValue(BuffType.None, ParamType.HP, 9);
        stats.AddBuffSpecValue(BuffType.Buff, ParamType.ResistBurn, 1);
        Assert.Equal((health + 100) / 2, stats.MaxHP(heroOnly: false));
        stats.InitBuffs();

        ItemGenBaseSpec potion = Items.GetAllIItemSpecs().First(item => item.ItemSubCategory == ItemSubCategory.CombatConsumable);
        int power = stats.BattlePower();
        stats.SetItemBuff(potion);
        // The rise is asserted first, since a potion without effect would make the comparison
        // after its removal meaningless.
        Assert.True(stats.BattlePower() > power);
        stats.RemoveItemBuff(potion);
        Assert.Equal(power, stats.BattlePower());
    }

    [Fact]
    public void APassiveForThePartyReachesEachMemberOnce()
    {
        HeroData giver = Hire(1, "Bodo_03"), other = Hire(2);
        PassiveSkillSpec passive = giver.HeroSkill.PassiveSkills[0]!;
        passive.SkillType = PassiveSkillType.Advanced;
        passive.FirstTarget = SkillTargetType.PartyAll;
        passive.FirstParameter = ParamType.HP;
        passive.SecondTarget = SkillTargetType.Invalid;
        passive.MaxHP = .5f;
        foreach (HeroData hero in (HeroData[])[giver, other])
        {
            // The party holds an empty place, and the receiver is itself a member. The giver's .5
            // must count once for both heroes: 1 + .5 = 1.5.
            hero.Parameters.SetPartyBuffPassiveSkillValue([giver, null, other]);
            Assert.Equal(1.5f, hero.Parameters.MultiplyBuffPercentage(ParamType.HP));
        }

        other.Parameters.RemovePartyBuffPassiveSkillValue(giver);
        Assert.Equal(1, other.Parameters.MultiplyBuffPercentage(ParamType.HP));
    }

    [Theory]
    [InlineData(-1000, 0)]
    [InlineData(.5f, 30)]
    [InlineData(1.5f, 32)]
    public void HealthIsRoundedAndNeverBelowNothing(float change, int health)
    {
        HeroData hero = Hire(1);
        hero.Parameters.CurHP = 30;
        HeroProcedure.ModifylHp(hero, change);
        Assert.Equal(health, hero.Parameters.CurHP);
    }

    [Fact]
    public void AskingForStatsAndSkillsAllocatesNothing()
    {
        HeroData hero = Hire(1, "Bodo_05");
        // A worn weapon makes BattlePower include equipment in the measured path.
        hero.Equipments[0] = Items.CreateVanillaEquipment(Items.FindBaseSpec(ItemSubCategory.Weapon, Rarity.Grade3)!, fromGacha: true);
        Assert.Equal(0, Allocations.Least(Ask));

        void Ask()
        {
            hero.Parameters.BattlePower();
            hero.FindUsableSkill(SkillType.Active);
        }
    }

    [Fact]
    public void APartyGetsBodiesAndStandsInItsFormation()
    {
        HeroData member = Hire(1), stray = Hire(2);
        List<HeroActor> bodies = [];
        // The id 0 stands for an empty place and gives no body, so two bodies come back for three
        // ids.
        Inn.Finish(HeroProcedure.WaitCreatingHeroActorsOfParty(HeroProcedure.GenHeroActorsOfParty([1, 0, 2]), bodies));
        LevelData stage = World.Build("InfiniteDungeon_01", floor: 0);
        // Formation keys count from 1 and indexes from 0: key 5 gives index 4. The stray is
        // missing from the formation, gets index -1 and is put at the first point.
        HeroProcedure.AssignActorsTo(stage, bodies, ActorFoeType.Friend, LevelActorConnectorType.SpawnPc, new(0, new() { [5] = member }, 1));

        List<SceneObject> points = stage.LvRendering!.BoxConnector.PcPositions;
        Assert.Equal([4, -1], bodies.Select(body => body.FormationIndex));
        Assert.InRange(Vector3.Distance(points[4].Position, member.Actor!.Position), 0, .01f);
        Assert.InRange(Vector3.Distance(points[0].Position, stray.Actor!.Position), 0, .01f);

        Inn.Finish(HeroProcedure.RemoveHeroActorsOfParty([1, 2]));
        Assert.Empty(stage.FriendActors);
        Assert.DoesNotContain(bodies, body => body.Exists());
    }

    private static HeroData Hire(long id, string kind = "Bodo_01") => Heroes.CreateHeroDataWithoutActor(kind, id, level: 1, isHired: true);
}
