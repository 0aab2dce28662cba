namespace Quillmoor;

/// <summary>The HUD of the campaign.</summary>
public sealed class ScenarioDungeonPlayingUI : RebirthPlayingUI
{
    /// <summary>Not the dungeon's view: this HUD first shows when the entering scene unlocks the screen.</summary>
    public override ScreenType ScreenType => ScreenType.ArenaBattle;

    public static SceneObject Build()
    {
        ScenarioDungeonPlayingUI screen = new();
        return screen.Build("ScenarioHud", screen.OutcomePanels());
    }

    public override void Init(StageData stage)
    {
        base.Init(stage);
        GetRewardLabel.Text = ConstString.UI_ScenarioDungeon_GetReward;
    }

    public override void ConfirmRebirth() => Game.Network.ScenarioDungeon.Rebirth(
        new() { PartyID = Party!.InstanceID, UseGem = useGem }, () => ReviveParty(ConstString.UI_ScenarioDungeon_ReturnToInn));
}
