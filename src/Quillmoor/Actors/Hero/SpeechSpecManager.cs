/*
 * Holds the rows of SpeechSpec_Data, with no lookup of its own.
 */
namespace Quillmoor;

[Awaits("Actors")]
public sealed class SpeechSpecManager() : ClientTable<SpeechSpec>("SpeechSpec_Data");
