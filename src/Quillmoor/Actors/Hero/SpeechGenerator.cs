namespace Quillmoor;

[Awaits("Actors")]
public sealed class SpeechGenerator;
