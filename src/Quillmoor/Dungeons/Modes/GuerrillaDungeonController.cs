namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class GuerrillaDungeonController : BattleDungeonController
{
    public override void OpenRewardPopUp() { }

    public override void SendReturnToInnInfo() { }

    protected override void SendClearedInfo() { }
}
