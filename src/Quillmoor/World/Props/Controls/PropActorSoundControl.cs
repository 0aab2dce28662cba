namespace Quillmoor;

public sealed class PropActorSoundControl : ActorSoundControl
{
    public PropActor propActor;

    public override Actor? GetActor() => propActor;

    public void PropActorSound_Appearance()
    {
        if (propActor.PropActorSpec.SoundNames is [{ } name, ..]) Find(name)?.sound?.PlayMusicAt(propActor.Position);
    }
}
