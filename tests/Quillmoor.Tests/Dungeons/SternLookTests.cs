/*
 * Checks that a party entered with Maude_05 lowers each monster's attack to 96 percent exactly
 * once. Monsters of an ordinary run are measured first, then some that are made while the list of
 * friends is empty and sent into battle after it is filled again.
 */
using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.DungeonsTests;

public sealed class SternLookTests : IDisposable
{
    private readonly PlayedRun run = new(("Maude_05", 10));

    public void Dispose() => run.Dispose();

    [Fact]
    public void WeakensEveryMonsterOnceAlsoOneThatWasMadeBeforeThePartyStood()
    {
        run.Enter("Cave_Easy_04");
        Assert.All(Foes, foe => Assert.Equal(.96f, ShareOfAttack(foe), 3));

        List<HeroActor> friends = [.. Dungeon.AllFriendList], early = [];
        // With no friends listed, these monsters are made before there is a party to weaken them.
        // The friends must be back before BattleStart.
        Dungeon.AllFriendList.Clear();
        FrameTask making = Game.Run(Dungeon.LevelData.Stage!.LoadMonsters(Game.WaveSpec.GetWaveData("Cave_Easy_04")[0], early));
        Until(() => making.IsDone);
        Dungeon.AllFriendList.AddRange(friends);
        Dungeon.BattleStart(early, hasBoss: false, isInvokedFromTutorial: false);
        Until(() => early.TrueForAll(monster => monster.Status.IsInBattle));
        Assert.All(early, monster => Assert.Equal(.96f, ShareOfAttack(monster), 3));
    }

    private static float ShareOfAttack(HeroActor monster)
    {
        (ActorParameter stats, HeroType type) = (monster.HeroData.Parameters, monster.HeroData.HeroType);
        // The share is the attack with everything counted over the hero's own. Weakened twice it
        // would be .96 * .96 = .9216, which three decimals tell from .96.
        return stats.Attack(heroOnly: false, type) / stats.Attack(heroOnly: true, type);
    }
}
