/*
 * Finds a stage's display name by its UniqueName.
 */
namespace Quillmoor;

public static class StageSpecNameProcedure
{
    [Awaits("Dungeons")]
    public static string FindUiName(StageSpec stage) => GameInstance.Instance.StageNameScenarioLangSpec.FindByName(stage.UniqueName);
}
