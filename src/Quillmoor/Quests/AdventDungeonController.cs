/*
 * Runs advent battles on BattleDungeonController, with empty overrides for the reward pop-up and
 * both reports.
 */
namespace Quillmoor;

[Awaits("Quests")]
public sealed class AdventDungeonController : BattleDungeonController
{
    public override void OpenRewardPopUp() { }

    public override void SendReturnToInnInfo() { }

    protected override void SendClearedInfo() { }
}
