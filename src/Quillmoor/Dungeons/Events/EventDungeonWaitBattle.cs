/*
 * Ends a section's fight: Process takes the living friends out of battle, disables the skill
 * buttons and clears the section's battle flag. Each friend gets a coroutine that waits out a
 * skill or a hold, stops the tactics and walks to the formation place.
 */
namespace Quillmoor;

/// <summary>A wave is won: the party goes back to its places and waits for the next.</summary>
public sealed class EventDungeonWaitBattle(StageData stage) : BattleEventBase(stage)
{
    private const float SecondsBetweenLooks = .1f;

    public static EventDungeonWaitBattle Create(StageData stage) => new(stage);

    public override void Process(GameInstance gInstance)
    {
        if (TargetStage.LevelData is not { } level) return;
        ResetBattleStatusOfFriendActors();
        DungeonController.GetUIController().PlayingUI!.BattleUIController.DisableSkillButtons();
        level.Status.SetIsSectionInBattle(false);
    }

    public void ResetBattleStatusOfFriendActors()
    {
        foreach (HeroActor friend in TargetStage.LevelData!.FriendActors.Where(friend => friend.AmIAlive))
        {
            friend.Status.SetIsInBattle(false);
            // Started after the battle flag is cleared, because IsResting requires that; the other
            // way round the coroutine would end at its first check.
            Game.BattleEventManager.Run(ReturnFriendActorToFormation(friend));
        }
    }

    /// <summary>A new battle or the victory ends the way back wherever it is.</summary>
    public IEnumerator<Wait> ReturnFriendActorToFormation(HeroActor hero)
    {
        while (IsResting(hero) && (hero.Status.IsUsingActiveSkill || hero.IsHeld)) yield return Wait.Seconds(SecondsBetweenLooks);
        // The wait above also ends when a new battle begins, so this is asked again before the
        // tactics of that battle could be stopped.
        if (!IsResting(hero)) yield break;
        hero.HeroData.StopTactics();
        // Without a rendered level or a place for this index, the hero stays where it stands.
        if (TargetStage.LevelData?.LvRendering?.BoxConnector.PcPositions.ElementAtOrDefault(hero.FormationIndex) is not { } place) yield break;
        hero.moveControl.SetRunDirectTargetPosition(place.Position);
        while (IsResting(hero) && hero.moveControl.isMoving) yield return Wait.Seconds(SecondsBetweenLooks);
        // The target is a point just ahead of the place, so the hero ends up facing the way the
        // place faces.
        if (IsResting(hero)) hero.moveControl.SetRotateTargetAngle(place.Position + place.Forward);
    }

    private static bool IsResting(HeroActor hero) => hero.Exists() && hero.AmIAlive && !hero.Status.IsInBattle && !hero.actorState.IsBattleCrying;
}
