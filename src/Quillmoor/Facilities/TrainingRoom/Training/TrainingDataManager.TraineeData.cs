/*
 * Shows one hero in training at a fixed place in the room, by means of a coroutine. StartTraining
 * takes the place and runs Train, which waits for the room, makes the target if there is none yet,
 * creates the hero's body, sends it in through the door and then watches it frame by frame.
 * FinishTraining only raises a flag that Train reads at its next check. Trainee is set before the
 * coroutine starts and cleared when it ends, so other code can tell from it whether the place is
 * taken.
 */
namespace Quillmoor;

public sealed partial class TrainingDataManager
{
    /// <summary>One of the two places in the room at which a trainee is seen.</summary>
    public sealed class TraineeData(int lineIndex)
    {
        private const string TrainingTacticsName = "Trainee", TargetTacticsName = "JustStay";
        private const int LastLineOfFirstTarget = 1;

        private bool isCancelled;

        public int LineIndex => lineIndex;

        /// <summary>Skills need a body to aim at. This one stands unseen in the straw man, from the first trainee on.</summary>
        public HeroData? TrainingTarget { get; private set; }

        /// <summary>Null while the place is free.</summary>
        public HeroData? Trainee { get; private set; }

        public void StartTraining(HeroData newTrainee)
        {
            Trainee = newTrainee;
            isCancelled = false;
            Game.Run(Train(newTrainee, TrainingRoomProcedure.Room!));
        }

        public void FinishTraining() => isCancelled = true;

        private IEnumerator<Wait> Train(HeroData hero, LevelData room)
        {
            try
            {
                // Whoever comes in during a scene is hidden by it.
                while (room.LvRendering is not { IsLevelLocked: false }) yield return Wait.Frame;
                // If the target's body could not be made, TrainingTarget stays null and the next
                // trainee tries again.
                if (TrainingTarget is null) yield return Wait.For(CreateTarget(room));
                // The waits above can last many frames, in which the training may be cancelled or
                // the hero be given a body elsewhere.
                if (isCancelled || !HasNoBody(hero)) yield break;

                yield return Wait.ForOutcome(Heroes.StartCreatingActor(hero));
                if (hero.Actor is not { } body) yield break;
                // From here on a body exists that is not in the room yet, so leaving early has to
                // remove it as well.
                if (isCancelled || room.LvRendering!.IsLevelLocked)
                {
                    HeroProcedure.RemoveHeroActorOnly(hero);
                    yield break;
                }

                room.AddEnteringHeroFromDoor(hero, ActorFoeType.Friend, TrainingTacticsName, doorIndex: 0);
                Game.HeroVoiceSoundControl.PlaySound(body, HeroVoiceType.Train);
                // Ends as well when the hero loses this body, gets another one or takes up other
                // tactics.
                while (hero.Actor == body && body.Tactics.TacticsName == TrainingTacticsName)
                {
                    if (isCancelled)
                    {
                        hero.SetInterrupt(TacticsContext.InterruptFlagType.EscapeToSafePosition, ClientConstants.Tactics_InnLeaving);
                        yield break;
                    }

                    yield return Wait.Frame;
                }
            }
            finally
            {
                // Each yield break above passes through here, so the rotation can fill the place
                // again.
                Trainee = null;
            }
        }

        private IEnumerator<Wait> CreateTarget(LevelData room)
        {
            HeroData target = Heroes.CopyHeroDataWithActor(Game.User!, ClientConstants.GenerateTempID());
            yield return Wait.For(Heroes.WaitForActorCreationgDone(target));
            if (target.Actor is not { } body) yield break;

            TrainingTarget = target;
            SceneObject place = room.LvRendering!.BoxConnector.EnemyPositions[lineIndex > LastLineOfFirstTarget ? 1 : 0];
            room.AddEnteringHeroFromPos(target, ActorFoeType.Enemy, TargetTacticsName, place.Position, place.Angles);
            body.IsNeverDrawn = true;
            body.TurnOffRendering();
            body.DisablePicking();
        }
    }
}
