/*
 * Runs the campaign map that Layout has built. Init does all that Show does and then sets up the
 * world toggle. Show brings the flags up to date, makes the map visible, starts the clouds and
 * updates the camp, while Refresh only has the flags and the honor lock read the player's progress
 * again.
 */
namespace Quillmoor;

/// <summary>The campaign's dungeons as flags on a map, in the normal world or the honor world.</summary>
public sealed partial class UiScenarioWorldMap : SceneComponent
{
    /// <summary>In the order of the dungeons.</summary>
    public List<UiScenarioDungeonFlag> DungeonFlags = [], HonorDungeonFlags = [];
    /// <summary>
    /// One for each campaign dungeon, in the order of the flags: dungeon 1 has its mark at 0.
    /// </summary>
    public List<QuestNotiIconControl> MainQuestNotis = [];
    public List<UiScenarioWorldMapCloud> Clouds = [];
    public SceneObject AdventDungeon;
    public Sprite AdventDungeonSprite;
    public Label AdventDungeonName;
    public UiScenarioWorldMapToggleControl ToggleWorldControl;

    public bool IsHonorWorld => ToggleWorldControl.HonorWorld;

    public void Init()
    {
        Show();
        ToggleWorldControl.Init();
    }

    public void Show()
    {
        Refresh();
        Owner.Active = true;
        foreach (UiScenarioWorldMapCloud cloud in Clouds) cloud.Init();
        ShowAdvent();
    }

    public void Hide() => Owner.Active = false;

    public void Refresh()
    {
        foreach (UiScenarioDungeonFlag flag in DungeonFlags) flag.Init();
        // Honor flags are refreshed even while the normal world is shown, so they are current when
        // the player switches.
        foreach (UiScenarioDungeonFlag flag in HonorDungeonFlags) flag.Init();
        ToggleWorldControl.ToggleButton.HonorLock.Owner.Active = ContentLockProcedure.IsHonorWorldClosed;
    }

    /// <summary>The camp stands while an invasion lasts.</summary>
    public void ShowAdvent()
    {
        // Set before the check for a current invasion, so that the camp also goes away when there
        // is none; its old picture and name then stay, unseen.
        AdventDungeon.Active = Game.AdventSpecManager.AdventDungeonStatus == AdventStatus.Dungeon;
        if (Game.AdventSpecManager.CurrentSpec is not { } advent) return;
        AdventDungeonSprite.SpriteName = advent.AdventStanceIcon;
        AdventDungeonName.Text = Game.AdventLang.FindByName(advent.AdventStanceIconName);
    }

    /// <param name="dungeonIndex">From 0.</param>
    public void ShowMainQuestNotiIcon(int dungeonIndex) => MainQuestNotis[dungeonIndex].Show();

    /// <param name="dungeonIndex">From 0.</param>
    public void HideMainQuestNotiIcon(int dungeonIndex) => MainQuestNotis[dungeonIndex].Hide();
}
