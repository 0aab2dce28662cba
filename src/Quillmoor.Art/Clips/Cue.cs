/*
 * Holds the names under which clips announce their moments. Motion.Tell pairs such a name with a
 * time in a ClipEvent, and ClipBook passes the events on with the finished clip. The link is the
 * text alone, so a constant may be renamed freely, but a changed string no longer reaches its
 * receiver.
 */
namespace Quillmoor.Art.Clips;

/// <summary>The events of body clips, by the names of the game's receivers.</summary>
internal static class Cue
{
    /// <summary>
    /// Attack in Repertoire tells this together with MainSound, right after the strike, so that
    /// sound and effect fall on the same moment.
    /// </summary>
    public const string Hit = "ActorAction_LogicalTargetHit";
    public const string WarningStart = "ActorAction_WarningStart";
    public const string WarningEnd = "ActorAction_WarningEnd";
    /// <summary>
    /// Told at the very start of an attack, before the wind-up.
    /// </summary>
    public const string CastingSound = "ActorSound_Skill_Casting";
    public const string MainSound = "ActorSound_Skill_Main";
    public const string FlyBack = "ActorMove_DownStart";
    public const string DownSound = "ActorSound_Down";
    public const string HitSound = "ActorSound_Hit";
    public const string SitBegin = "ActorMove_SitStartBegin";
    public const string SitFinish = "ActorMove_SitStartFinish";
    public const string SitSound = "ActorSound_Sit";
    public const string RiseBegin = "ActorMove_SitEndBegin";
    public const string RiseFinish = "ActorMove_SitEndFinish";
    public const string RiseLeft = "ActorSound_StandUpFromChairL";
    public const string RiseRight = "ActorSound_StandUpFromChairR";
    public const string LeftFootDown = "ActorSound_Walk_LeftFoot_Begin";
    public const string LeftFootUp = "ActorSound_Walk_LeftFoot_End";
    public const string RightFootDown = "ActorSound_Walk_RightFoot_Begin";
    public const string RightFootUp = "ActorSound_Walk_RightFoot_End";
    public const string RunLeft = "ActorSound_RunL";
    public const string RunRight = "ActorSound_RunR";
    public const string Anvil = "ActorSound_BlacksmithNPC";

    /// <summary>For the figure itself.</summary>
    public const string Bedtime = "Figure_Bedtime", InBed = "Figure_InBed";
}
