/*
 * Plays training at the dummies, both through the windows and by watching the heroes in the room.
 * The constructor skips to a quest and lets TrainingShare fill the player's trainings on the
 * server, so the first place already has a trainee when a test begins. Trainee looks that hero up
 * anew each time and therefore changes when a training is replaced or the game restarted. Gems and
 * levels are read before the steps that may change them.
 */
using Quillmoor.Server.Presets;
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.FacilitiesTests;

public sealed class TrainingTests : IDisposable
{
    private const string Selection = nameof(UiWinPopUpSelectTrainee), Result = nameof(WinPopUpHeroTrainingResult);

    private readonly PlayedGame game = new(patches: true);

    public TrainingTests()
    {
        game.StartOn("device");
        EnterAs("mid");
        SkipToQuest(game, quest: 31, (realm, player) => new TrainingShare(realm).Fill(player, AccountPreset.Mid));
    }

    private static TrainingDataManager Trainings => Game.PlayerData.TrainingDataManager;

    /// <summary>
    /// Throws when nobody trains at the first dummy, so it may only be read while the place is
    /// taken.
    /// </summary>
    private static HeroData Trainee => Game.PlayerData.HeroManager.FindById(Trainings.GetTrainingInfo(0)!.TraineeId);

    public void Dispose() => game.Dispose();

    [Fact]
    public void ATrainingIsCancelledBegunAgainAndCollectedAfterARestart()
    {
        // Kept now, since Trainee means someone else once the place has been given away.
        HeroData cancelled = Trainee;
        Open();
        Play("tap Dummy/Cancel", "tap UiWinSimpleConfirm/OK", "gone Dummy/Cancel", "tap Dummy/Start");
        Assert.True(TrainingRoomProcedure.CanSelectHero(cancelled));
        HeroData hero = Assert.Single(Pick(Await<UiWinPopUpSelectTrainee>(), 1));
        (int Level, long Exp) before = (hero.CurrentLevel, hero.CurrentExp);
        Play($"tap {Selection}/OK", "wait Dummy/Cancel");

        Kill(game);
        long gems = PlayedGame.Account.GemCount;
        hero = Trainee;
        Open();
        // Looks at the price but declines it, then lets the time pass, so the gems must be the
        // same at the end.
        Play("tap Dummy/Finish", "tap UiWinSimpleConfirmUseGem/Cancel", "skip 6h", "wait 2");
        Assert.True(IsMarked(MenuItemType.TrainingRoom));
        Play("tap Dummy/Collect", $"tap {Result}/OK", "wait Dummy/Start");
        Assert.False(IsMarked(MenuItemType.TrainingRoom));
        Assert.Equal(gems, PlayedGame.Account.GemCount);
        // Compares the level first and the experience only if the levels are equal: level 5 with
        // 10 is more than level 4 with 900.
        Assert.True((hero.CurrentLevel, hero.CurrentExp).CompareTo(before) > 0);
    }

    [Fact]
    public void ATrainingEndsAtTheHighestLevel()
    {
        HeroData hero = Trainee;
        int level = hero.HeroSpec.MaxLevel - 1;
        // Ten points short of the highest level, so that the training yields more than the hero
        // can still use.
        long exp = Game.LevelUp.GetExp(hero.HeroSpec.Grade, level + 1)!.Exp - 10;
        // Server and client each hold their own copy of the hero, and both must be given the same
        // level and experience.
        game.OnServer((realm, player) =>
        {
            HeroInfo saved = realm.Roster.Find(player, hero.InstanceID);
            (saved.CurrentLevel, saved.CurrentExp) = (level, exp);
        });
        (hero.CurrentLevel, hero.CurrentExp) = (level, exp);
        Open();
        // The running training is cancelled and a new one begun, so that it starts from the level
        // just set.
        Play("tap Dummy/Cancel", "tap UiWinSimpleConfirm/OK", "gone Dummy/Cancel");
        UiWinPopUpSelectTrainee.Create(scareCrowIndex: 0, hero);
        Play($"tap {Selection}/OK", "wait Dummy/Cancel", "skip 6h", "tap Dummy/Collect", $"tap {Result}/OK", "wait Dummy/Start");
        Assert.Equal(hero.HeroSpec.MaxLevel, hero.CurrentLevel);
    }

    [Fact]
    public void GuestsStrollToNoSpotInFrontOfATrainee()
    {
        HeroData hero = Trainee;
        Until(() => hero.Actor is { Status.IsUsingFakeSkill: true });
        // The spots are random, so fifty are drawn; each must be more than 1 away from the trainee
        // to either side.
        for (int stroll = 0; stroll < 50; stroll++)
            Assert.True(Math.Abs(TrainingRoomProcedure.Room!.GenRandomSpawnPosition().X - hero.Actor!.Position.X) > 1);
    }

    [Fact]
    public void ATraineeStrikesHarmlesslyUntilGemsCallItBack()
    {
        HeroData hero = Trainee;
        for (int strike = 0; strike < 4; strike++)
        {
            // A strike counts when the flag goes up and comes down again. Without the second wait
            // one long strike would count as four.
            Until(() => hero.Actor is { Status.IsUsingFakeSkill: true });
            Until(() => hero.Actor is { Status.IsUsingFakeSkill: false });
        }

        HeroData target = Trainings.GetTrainingTarget(hero)!;
        Assert.Equal(1, target.Parameters.HealthRatio, tolerance: .001);

        long gems = PlayedGame.Account.GemCount;
        Open();
        Play("tap Dummy/Finish");
        // Read from the confirmation, as exactly this price has to be missing afterwards.
        int price = Await<UiWinSimpleConfirmUseGem>().Cost.Amount;
        Play("tap UiWinSimpleConfirmUseGem/OK", $"tap {Result}/OK", "tap UiWinTrainingRoom/Close");
        Assert.Equal(gems - price, PlayedGame.Account.GemCount);
        Until(() => hero.Actor is null);
    }

    [Fact]
    public void ArrowsEndInTheStrawMan()
    {
        // An archer who is not in the inn yet, so that his actor comes in through the training
        // itself.
        HeroData archer = Game.PlayerData.HeroManager.AllHiredHeroes.First(hero =>
            hero.HeroSpec.HeroClassType == ClassType.Archer && !hero.Actor.Exists());
        TrainingDataManager.TraineeData place = Trainings.GetTrainee(1);
        place.StartTraining(archer);
        for (int shot = 0; shot < 2; shot++)
        {
            Until(() => Arrows().Count > 0);
            ProjectileActor arrow = Assert.Single(Arrows());
            Until(() => arrow.IsHit);
            Assert.True(Vector3.Distance(arrow.Owner.Position, place.TrainingTarget!.Actor!.HitPosition) < .7f);
            // Waits until the arrow is gone, or the next round would find the same one again.
            // Arrows counts inactive ones too.
            Until(() => Arrows().Count == 0);
        }

        static List<ProjectileActor> Arrows() => Game.EffectBase.FindAll<ProjectileActor>(inactive: true);
    }

    private static void Open() => Play("tap MenuCategory_Inn", "tap MenuItem_TrainingRoom", "tap Train tab/Picture", "wait 1");
}
