/*
 * Puts a spoken line over a hero's head and takes it away again. CreateSpeechBubble checks whether
 * the hero may speak, swaps the old bubble for the new one, has the group check again what it
 * shows, and last tries the voice. The bubble lives in the inherited RepresentativeEvent, which
 * Show, Hide and Clear act on.
 */
namespace Quillmoor;

/// <summary>The one speech bubble of a body.</summary>
public sealed class SpeechBubbleManager(Actor actor) : HeadEventItemManagerBase(actor)
{
    /// <summary>
    /// Both ends count, hence the 1 added. The voice is found by adding the index to Picking1, so
    /// the six types must stay consecutive: index 0 gives Picking1, index 5 Picking6.
    /// </summary>
    private const int VoicedLines = HeroVoiceType.Picking6 - HeroVoiceType.Picking1 + 1;

    public SpeechBubble? SpeechBubble => RepresentativeEvent as SpeechBubble;

    /// <summary>In place of an older bubble. Neither monsters nor the hidden speak, and nobody answers a tap while a voice is still heard.</summary>
    public void CreateSpeechBubble(SpeechSpec speechSpec, int speechIndex, bool isAutoSpeak = true)
    {
        // A hero without HeroData fails the pattern too and stays silent.
        if (TargetActor is not HeroActor { HeroData.HeroSpec.ActorType: not ActorType.Monster } hero || !hero.Exists()) return;
        if (hero.Status.IsHidden || !HeadEventManager.Instance.IsSpeakable(hero)) return;
        if (isAutoSpeak && !HeadEventManager.Instance.IsAutoSpeakable) return;
        bool isAnswer = speechSpec.SpeechType == SpeechType.Picking;
        if (isAnswer && Game.HeroVoiceSoundControl.IsPlayingSoundExists()) return;

        SpeechBubble bubble = HeadEventBase.CreateOver<SpeechBubble>(hero, ClientConstants.PrefabLocationHeadEventSpeechBubble);
        // Has to come before the assignment below, or it would remove the new bubble.
        Clear();
        RepresentativeEvent = bubble;
        bubble.Initialize(hero, Screen, HeadEventType.SpeechBubble, Game.SpeechSpecManager.GetSpeech(speechSpec, speechIndex), isAnswer);
        Group.CheckShowingEventStatus();
        TrySpeakWithVoice(speechIndex, speechSpec.SpeechType, hero);
    }

    /// <summary>Only the first six answers to a tap have a voice.</summary>
    public static void TrySpeakWithVoice(int speechIndex, SpeechType type, HeroActor actor)
    {
        if (type == SpeechType.Picking && speechIndex is >= 0 and < VoicedLines)
            Game.HeroVoiceSoundControl.PlaySound(actor, HeroVoiceType.Picking1 + speechIndex);
    }

    public bool IsTheSameSpeechBubble(SpeechBubble bubble) => bubble == RepresentativeEvent;

    public override void Clear()
    {
        if (RepresentativeEvent is not { } bubble) return;
        bubble.Remove();
        // Emptied before the group checks, so that it no longer finds the removed bubble here.
        RepresentativeEvent = null;
        Group.CheckShowingEventStatus();
    }

    /// <summary>
    /// Compares by the order of HeadEventType, so moving a member of that enum changes what hides
    /// speech.
    /// </summary>
    public override bool CanBeShown() => Group.GetCurrentType() < HeadEventType.NotificationEffect;

    public override void Show() => RepresentativeEvent?.Show();

    public override void Hide() => RepresentativeEvent?.Hide();
}
