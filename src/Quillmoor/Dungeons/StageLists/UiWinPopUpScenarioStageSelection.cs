/*
 * Create ignores its stage and only calls NotYet.Say.
 */
namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopUpScenarioStageSelection : UiWindow
{
    public static void Create(ScenarioDungeonStageSpec spec) => NotYet.Say();
}
