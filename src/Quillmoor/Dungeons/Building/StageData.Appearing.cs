/*
 * Brings enemies that have already been made out of hiding and onto the field's enemy places. The
 * two positioning methods differ only in how they choose a place for each body, and both hand that
 * choice to Appear, which shows the puffs, waits, and then sets the bodies down.
 */
namespace Quillmoor;

// Enemies that don't march in appear on the field, out of a puff.
public sealed partial class StageData
{
    private const float AppearSeconds = .3f;

    private LevelActorBoxConnector Places => LevelData!.LvRendering!.BoxConnector;

    /// <param name="offset">The starting place of the first.</param>
    public IEnumerator<Wait> PositioningAndSetEffectOnMonster(List<HeroActor> heroes, int offset) =>
        Appear(heroes, index => (index + offset) % Places.EnemyPositions.Count);

    /// <summary>
    /// A party's heroes are keyed from 1 and the places from 0, so key 3 stands on place 2. First
    /// throws if a body's data is not in the party.
    /// </summary>
    public IEnumerator<Wait> PositioningAndSetEffectOnArenaEnemy(List<HeroActor> heroes, Party party) =>
        Appear(heroes, index => party.Heroes.First(member => member.Value == heroes[index].HeroData).Key - 1);

    /// <summary>Tells the heroes of an arena's opponent from the player's own.</summary>
    public void AddAura(HeroActor actor)
    {
        if (StageSpec.Type == StageType.Pvp && actor.HeroData.FoeType == ActorFoeType.Enemy && !actor.AuraEffect.Exists())
            EffectProcedure.CreateHeroMonsterAura(LevelData!.LvRendering!, actor);
    }

    private IEnumerator<Wait> Appear(List<HeroActor> bodies, Func<int, int> placeOf)
    {
        // The pairs are fixed before the wait, so later changes to the caller's list don't matter.
        // With 9 places and an offset of 7, three monsters get places 7, 8 and 0.
        List<(HeroActor Body, SceneObject Place)> coming = [.. bodies.Select((body, index) => (body, Places.EnemyPositions[placeOf(index)]))];
        foreach ((HeroActor body, SceneObject place) in coming)
        {
            AddAura(body);
            body.Owner.Angles = place.Angles;
            EffectProcedure.CreateMonsterSpawnEffect(LevelData!.LvRendering!, place.Position);
            body.moveControl.SetPosition(ClientConstants.CameraInvisiblePosition);
        }

        yield return Wait.Seconds(AppearSeconds);
        // A body may have been destroyed during the wait, so only those that still exist are set
        // down.
        foreach ((HeroActor body, SceneObject place) in coming.Where(one => one.Body.Exists())) body.moveControl.SetPosition(place.Position);
        yield return Wait.Frame;
    }
}
