/*
 * Fits the shared playing screen to the battle dungeons. Init adds the infinite mode's widgets
 * when the stage calls for them, and the score is hidden and restored together with the common UI.
 * A confirmed rebirth goes to the server call of the stage's own mode, and the party revives in
 * its callback. The infinite mode has no rebirth.
 */
namespace Quillmoor;

/// <summary>The HUD of the daily, guerrilla, advent, event and infinite dungeons.</summary>
public sealed partial class BattleDungeonPlayingUI : RebirthPlayingUI
{
    /// <summary>
    /// The same view as for scenarios. ModuleDungeonUIController compares it with the current view
    /// to decide whether to show the screen at once.
    /// </summary>
    public override ScreenType ScreenType => ScreenType.ScenarioDungeon;

    protected override bool CanRebirth => !IsInfinite;

    private bool IsInfinite => StageType == StageType.Infinite;

    public override void Init(StageData stage)
    {
        base.Init(stage);
        GetRewardLabel.Text = ConstString.UI_BattleDungeon_GetReward;
        if (IsInfinite) InitInfinite();
    }

    public override void HideCommonUI()
    {
        base.HideCommonUI();
        ScoreHolder.Active = false;
    }

    public override void RestoreCommonUI()
    {
        base.RestoreCommonUI();
        ScoreHolder.Active = true;
    }

    public override void ConfirmRebirth()
    {
        if (!CanRebirth) return;
        long party = Party!.InstanceID;
        NetworkAPI server = Game.Network;
        // Each mode has its own endpoint, though the requests look alike. A stage type without a
        // case sends nothing, so a new mode with rebirth needs a line here.
        switch (StageType)
        {
            case StageType.Weekly: server.WeeklyDungeon.Rebirth(new() { PartyID = party, UseGem = useGem }, Revive); break;
            case StageType.Guerrilla: server.GuerrillaDungeon.Rebirth(new() { PartyID = party, UseGem = useGem }, Revive); break;
            case StageType.Advent: server.AdventDungeon.Rebirth(new() { PartyID = party, UseGem = useGem }, Revive); break;
            case StageType.Event: server.EventDungeon.Rebirth(new() { PartyID = party, UseGem = useGem }, Revive); break;
        }

        void Revive() => ReviveParty(ConstString.UI_BattleDungeon_ReturnToInn);
    }

    protected override void ShowOutcome(SceneObject panel)
    {
        ModuleDungeonControllerBase.CloseWindowsIfDungeonShown();
        base.ShowOutcome(panel);
    }
}
