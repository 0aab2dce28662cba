/*
 * Generates no speech: the starting check returns -1 for every hero and type, and the other two
 * calls do nothing.
 */
namespace Quillmoor;

[Awaits("Actors")]
public sealed class SpeechGenerator
{
    public long CheckSpeechOnStartingEvent(HeroActor hero, SpeechType type) => -1;

    public void CheckSpeechOnTerminatingEvent(HeroActor hero, SpeechType type, long eventIndex) { }

    public void StopTalkingByCycle(long eventIndex) { }
}
