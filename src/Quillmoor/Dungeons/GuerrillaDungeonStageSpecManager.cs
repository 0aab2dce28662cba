/*
 * Binds the shared SpecTable to guerrilla stage rows under the name StageSpec_Guerrilla; its
 * behaviour is inherited.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class GuerrillaDungeonStageSpecManager() : SpecTable<GuerrillaDungeonStageSpec>("StageSpec_Guerrilla");
