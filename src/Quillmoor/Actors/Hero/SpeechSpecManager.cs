namespace Quillmoor;

[Awaits("Actors")]
public sealed class SpeechSpecManager() : SpecTable<SpeechSpec>("SpeechSpec_Data");
