/*
 * Runs the shared behaviour of HeroActorStateDazed under the Slumber type and adds nothing else.
 */
namespace Quillmoor;

public sealed class HeroActorStateSlumber(HeroActor actor) : HeroActorStateDazed(HeroActorStateType.Slumber, actor);
