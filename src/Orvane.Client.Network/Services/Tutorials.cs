/*
 * Reports to the server what the player has seen or finished, with Intro for the opening and
 * Tutorial for the rest. The calls that finish a tutorial send its name and hand the server's
 * result to the callback, each with a request and result type of its own.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Notes that the opening has been seen.</summary>
public class Intro(RawClientRequestHelper client)
{
    /// <summary>
    /// There is no content to send. The cast gives the null a type, so that the compiler can choose
    /// the overload that takes content before the callback.
    /// </summary>
    public void Battle(CallbackDelegate? callback) =>
        client.Request("/intro/battle", (object?)null, callback);

    public void SawSynopsis(FailoverDelegate? failover = null) =>
        client.Request("/intro/synopsis", failover);
}

/// <summary>Notes which tutorials are finished.</summary>
public class Tutorial(RawClientRequestHelper client)
{
    public void FinishIntroTutorial(string tutorialName, CallbackDelegate<IntroTutorialResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/tutorial/finish", new FinishTutorialRequestInfo { TutorialName = tutorialName }, callback, failover);

    public void FinishPortalTutorial(
        string tutorialName, CallbackDelegate<PortalTutorialResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/tutorial/finishportaltuto", new FinishPortalTutorialRequestInfo { TutorialName = tutorialName }, callback, failover);

    /// <summary>
    /// The name is fixed here by a constant, so the caller passes none, unlike for the other
    /// tutorials.
    /// </summary>
    public void FinishScenarioDungeonTutorial(CallbackDelegate<ScenarioDungeonTutorialResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/tutorial/finishscenariodungeontuto",
            new FinishScenarioDungeonTutorialRequestInfo { TutorialName = TutorialNames.ScenarioDungeonTutorial }, callback, failover);

    public void FinishPubTutorial(string tutorialName, CallbackDelegate<PubTutorialResultInfo>? callback, FailoverDelegate? failover = null) =>
        client.Request("/tutorial/finishpubtuto", new FinishPubTutorialRequestInfo { TutorialName = tutorialName }, callback, failover);

    /// <summary>
    /// Takes no callback and no failover, so the caller does not learn how it ended.
    /// </summary>
    public void RemoveSubTutorialClearFlag(string tutoName) =>
        client.Request("/tutorial/removesubtutorialclearflag", new NewTutorialInfo { TutorialName = tutoName });
}
