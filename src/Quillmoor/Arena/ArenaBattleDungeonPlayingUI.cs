/*
 * Builds the arena's heads-up display under the name "ArenaHud" for the scenario dungeon screen,
 * with victory and failure hooks that do nothing.
 */
namespace Quillmoor;

[Awaits("Arena")]
public sealed class ArenaBattleDungeonPlayingUI : ModuleDungeonPlayingUIBase
{
    public override ScreenType ScreenType => ScreenType.ScenarioDungeon;

    public static SceneObject Build() => new ArenaBattleDungeonPlayingUI().Build("ArenaHud");

    public override void ShowVictoryUI() { }

    public override void ShowFailUI(LevelData lvData) { }

    public override void HideVictoryUI() { }

    public override void HideFailUI() { }
}
