/*
 * Plays the GETENG_01 clip with music and, where the level has a rendering, an effect at the
 * hero's position that is destroyed on leaving.
 */
namespace Quillmoor;

public sealed class HeroActorStateEvolution(HeroActor actor) : HeroActorState(HeroActorStateType.Evolution, actor, HeroAnimationType.GETENG_01)
{
    private SceneObject? effect;

    public override void StartState()
    {
        if (Actor.ContainingLevel?.LvRendering is { } scenery) effect = EffectProcedure.CreateEvolutionEffect(scenery, Actor.Position);
        base.StartState();
        UiSoundManager.Instance?.Fusion.PlayMusic();
    }

    public override void FinalizeState() => effect?.Destroy();
}
