/*
 * Opens the tables of rewards for attendance, rankings and invitations, and the texts of the
 * neighbours' letters and guilds. Whatever a property builds on its first read, manager or list,
 * it keeps and hands out again.
 */
namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public D5RetentionSpecManager D5Retention => field ??= new(Source);

    /// <summary>
    /// The three tables share the row type AttendSpec, so the compiler can't notice when two of
    /// them are swapped: the order must stay usual, event, comeback.
    /// </summary>
    public AttendSpecManager Attendance =>
        field ??= new(
            Read<AttendSpec>(SharedConstants.SpecName_AttendSpec),
            Read<AttendSpec>(SharedConstants.SpecName_AttendEventSpec),
            Read<AttendSpec>(SharedConstants.SpecName_AttendComebackSpec));

    public ArenaRankRewardSpecManager ArenaRewards => field ??= new(
        Read<RankingRewardData>(SharedConstants.SpecName_ArenaRankRewardSpec_RankingRewardData),
        Read<PointRewardData>(SharedConstants.SpecName_ArenaRankRewardSpec_PointRewardData));

    public InfiniteRankRewardSpecManager InfiniteRewards => field ??= new(
        Read<InfiniteRankingRewardSpec>(SharedConstants.SpecName_InfiniteRankRewardSpec_RankingRewardData),
        Read<InfinitePointRewardSpec>(SharedConstants.SpecName_InfiniteRankRewardSpec_PointRewardData));

    public HonorArenaRankRewardSpecManager HonorArenaRewards => field ??= new(
        Read<HonorArenaRankingRewardSpec>(SharedConstants.SpecName_HonorArenaRankRewardSpec_RankingRewardData),
        Read<HonorArenaPointRewardSpec>(SharedConstants.SpecName_HonorArenaRankRewardSpec_PointRewardData));

    /// <summary>
    /// Callers all get this one list, not a copy; whoever adds, removes or sorts changes it for the
    /// others as well.
    /// </summary>
    public List<LangSpec> NeighbourLetters => field ??= Read<LangSpec>("ServerLetterSpec_Data").GetAllSpecList();

    /// <summary>By the guild's name: what it says about itself, and below that its notice.</summary>
    public List<LangSpec> NeighbourGuilds => field ??= Read<LangSpec>("ServerGuildSpec_Data").GetAllSpecList();

    public FacebookInviteRewardSpecManager InviteRewards =>
        field ??= new(Read<FacebookInviteRewardSpec>(SharedConstants.SpecName_FacebookInviteRewardSpec));
}
