/*
 * Declares actor types without members, each marked as awaiting "Actors": HeroActor is an Actor,
 * three are scene components, and the last two are plain classes.
 */
namespace Quillmoor;

/// <summary>Anybody who stands in a level.</summary>
[Awaits("Actors")]
public abstract class Actor : SceneComponent;

[Awaits("Actors")]
public sealed class HeroActor : Actor;

[Awaits("Actors")]
public sealed class ActorControl : SceneComponent;

[Awaits("Actors")]
public sealed class OutlineManager : SceneComponent;

[Awaits("Actors")]
public sealed class EffectCache : SceneComponent;

[Awaits("Actors")]
public sealed class HeroVoiceSoundControl;

[Awaits("Actors")]
public sealed class SpeechGenerator;
