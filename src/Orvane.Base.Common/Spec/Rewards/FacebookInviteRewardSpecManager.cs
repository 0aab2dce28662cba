namespace Orvane.Base.Common.Spec;

public sealed class FacebookInviteRewardSpecManager(ISpecLoader<FacebookInviteRewardSpec> manager)
{
    public List<FacebookInviteRewardSpec> AllSpecs => manager.GetAllSpecList();

    /// <summary>The reward given at exactly this number of invitations.</summary>
    public FacebookInviteRewardSpec? CurrRewardSpec(int inviteCount) => AllSpecs.Find(row => row.InviteCount == inviteCount);
}
