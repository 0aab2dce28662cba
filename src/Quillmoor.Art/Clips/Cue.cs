namespace Quillmoor.Art.Clips;

/// <summary>The events of body clips, by the names of the game's receivers.</summary>
internal static class Cue
{
    public const string Hit = "ActorAction_LogicalTargetHit";
    public const string WarningStart = "ActorAction_WarningStart", WarningEnd = "ActorAction_WarningEnd";
    public const string CastingSound = "ActorSound_Skill_Casting", MainSound = "ActorSound_Skill_Main";
    public const string FlyBack = "ActorMove_DownStart", DownSound = "ActorSound_Down", HitSound = "ActorSound_Hit";
    public const string SitBegin = "ActorMove_SitStartBegin", SitFinish = "ActorMove_SitStartFinish", SitSound = "ActorSound_Sit";
    public const string RiseBegin = "ActorMove_SitEndBegin", RiseFinish = "ActorMove_SitEndFinish";
    public const string RiseLeft = "ActorSound_StandUpFromChairL", RiseRight = "ActorSound_StandUpFromChairR";
    public const string LeftFootDown = "ActorSound_Walk_LeftFoot_Begin", LeftFootUp = "ActorSound_Walk_LeftFoot_End";
    public const string RightFootDown = "ActorSound_Walk_RightFoot_Begin", RightFootUp = "ActorSound_Walk_RightFoot_End";
    public const string RunLeft = "ActorSound_RunL", RunRight = "ActorSound_RunR";
    public const string Anvil = "ActorSound_BlacksmithNPC";
}
