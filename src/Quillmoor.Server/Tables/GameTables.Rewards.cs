namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public D5RetentionSpecManager D5Retention => field ??= new(Source);

    public FacebookInviteRewardSpecManager InviteRewards => field ??= new(Read<FacebookInviteRewardSpec>("FacebookInviteRewardSpec_Data"));
}
