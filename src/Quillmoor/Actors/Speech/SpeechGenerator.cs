namespace Quillmoor;

/// <summary>Turns what a hero begins, keeps doing and ends into lines of its personality.</summary>
public sealed class SpeechGenerator
{
    public const int NoEvent = -1;

    /// <returns>What to hand in when the event ends.</returns>
    public int CheckSpeechOnStartingEvent(HeroActor hero, SpeechType type)
    {
        if (FindSpec(hero, type) is not { } spec) return NoEvent;
        if (spec.SpeechStartType) GenerateSpeech(hero, spec);
        return spec.SpeechCycle > 0 ? StartTalkingByCycle(hero, spec) : NoEvent;
    }

    /// <summary>The repeated speech always stops: an event may end under another type than it began with, and that may have no row.</summary>
    public void CheckSpeechOnTerminatingEvent(HeroActor hero, SpeechType type, int eventIndex)
    {
        StopTalkingByCycle(eventIndex);
        if (FindSpec(hero, type) is { SpeechEndType: true } spec) GenerateSpeech(hero, spec);
    }

    /// <summary>Says one line, if chance wants it.</summary>
    public void GenerateSpeech(HeroActor hero, SpeechSpec speechSpec)
    {
        int index = Game.SpeechSpecManager.GetSpeechIndex(speechSpec);
        if (index != SpeechSpecManager.NoSpeech && GameInitializer.IsInitialized)
            hero.InnHeadEvent.SpeechBubbleManager.CreateSpeechBubble(speechSpec, index);
    }

    public int StartTalkingByCycle(HeroActor hero, SpeechSpec speechSpec)
    {
        int eventIndex = NoEvent;
        eventIndex = Game.InGameTimeEventManager.RegisterPermanentEvent(speechSpec.SpeechCycle, speechSpec.SpeechCycle, () =>
        {
            if (hero.Exists()) GenerateSpeech(hero, speechSpec);
            else StopTalkingByCycle(eventIndex);
        });
        return eventIndex;
    }

    public void StopTalkingByCycle(int eventIndex) => Game.InGameTimeEventManager.DeregisterEvent(eventIndex);

    private static SpeechSpec? FindSpec(HeroActor hero, SpeechType type) =>
        hero.Exists() ? Game.SpeechSpecManager.GetSpeechSpec(type, hero.HeroData?.HeroSpec.Personality) : null;
}
