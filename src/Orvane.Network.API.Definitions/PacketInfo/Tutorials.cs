/*
 * Pairs the request that finishes a tutorial with its result. The intro, portal and scenario
 * results name a new tutorial, while the pub's gives items instead.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class FinishTutorialRequestInfo { public string TutorialName; }
public class IntroTutorialResultInfo { public string NewTutorialName; }
public class FinishPortalTutorialRequestInfo { public string TutorialName; }
public class PortalTutorialResultInfo { public string NewTutorialName; }

public class FinishScenarioDungeonTutorialRequestInfo
{
    public string TutorialName;
    /// <summary>
    /// IsDeadList holds bare flags without ids, so only the position ties a flag to its member
    /// here.
    /// </summary>
    public List<long> PartyMemberIdList;
    public List<bool> IsDeadList;
}

public class ScenarioDungeonTutorialResultInfo { public string NewTutorialName; }
public class FinishPubTutorialRequestInfo { public string TutorialName; }
public class PubTutorialResultInfo { public List<ItemInfo> RewardItemList; }
public class NewTutorialInfo { public string TutorialName; }
