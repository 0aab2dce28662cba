namespace Quillmoor;

/// <summary>Says what the hero's personality has to say at such a moment, as often as the table of speeches allows.</summary>
public sealed class TacticsActionSpeech(SpeechType type) : TacticsActionBase
{
    public SpeechType Type => type;

    public static TacticsActionSpeech Parse(IReadOnlyDictionary<string, int> labels, TacticsLexer lexer) => new(lexer.NextEnum<SpeechType>());

    public override TacticsReturn Start(TacticsContext context)
    {
        SpeechGenerator speech = Game.SpeechGenerator;
        speech.CheckSpeechOnTerminatingEvent(context.OwnerActor, type, speech.CheckSpeechOnStartingEvent(context.OwnerActor, type));
        return TacticsReturn.SuccNext;
    }
}
