namespace Quillmoor;

public sealed class PropActorSoundControl : ActorSoundControl
{
    public PropActor propActor;

    public override Actor? GetActor() => propActor;

    public void PropActorSound_Appearance()
    {
        if (propActor.PropActorSpec.SoundNames is [{ } name, ..] && MayBeHeard(name)) Find(name)?.sound?.PlayMusicAt(propActor.Position);
    }

    /// <summary>What belongs to the life of a room waits for its turn; the rest tells the player something.</summary>
    private bool MayBeHeard(string name) =>
        Game.SoundSourceSettingSpecManager.FindByName(name) is not { Type: SoundSourceType.Environment }
        || Game.SoundControl.houseSounds.Admit(name, propActor.ContainingLevel?.LvRendering?.SoundControl.SoundVolume ?? 0);
}
