/*
 * Gives callers of GameInstance short ways to the managers and controllers that GlobalObjects
 * owns. Nothing is stored here: a read goes through to GlobalObjects anew, so when that is
 * replaced, the next read already yields the new objects. A reference that a caller has kept does
 * not follow such a change.
 */
namespace Quillmoor;

public sealed partial class GameInstance
{
    /// <summary>
    /// Like the others below, this fails with a null reference while GlobalObjects is null. Code
    /// that may run that early has to test first, as OnLogMessageReceived does with a pattern on
    /// GlobalObjects.
    /// </summary>
    public TutorialManager TutorialManager => GlobalObjects.TutorialManager;
    public ResourceManager ResourceManager => GlobalObjects.ResourceManager;
    public SoundControl SoundControl => GlobalObjects.SoundControl;
    public BedManager BedManager => GlobalObjects.BedManager;
    public TimeScaleController TimeScaler => GlobalObjects.TimeScaler;
    public RealTimeEventManager RealTimeEventManager => GlobalObjects.RealTimeEventManager;
    public InnHeroCountManager InnHeroCountManager => GlobalObjects.InnHeroCountManager;
    public InGameTimeEventManager InGameTimeEventManager => GlobalObjects.InGameTimeEventManager;
    public HeroSpawnManager HeroSpawnManager => GlobalObjects.HeroSpawnManager;
    public InnCitizenCountManager InnCitizenCountManager => GlobalObjects.InnCitizenCountManager;
    public LevelActorManager LevelActorManager => GlobalObjects.LevelActorManager;
    public ActorControl ActorController => GlobalObjects.ActorController;
    public DelayedTaskManager DelayedTaskManager => GlobalObjects.DelayedTaskManager;
    public OutlineManager OutlineManager => GlobalObjects.OutlineManager;
    public CameraManager CameraManager => GlobalObjects.CameraManager;
    public PathFinderManager PathFinderManager => GlobalObjects.PathFinderManager;
    public BattleEventManager BattleEventManager => GlobalObjects.BattleEventManager;
    /// <summary>
    /// From here on the names differ between the two sides: a Controller here is a BehaviourHandler
    /// in GlobalObjects, which matters when searching for uses.
    /// </summary>
    public ScenarioDungeonController ScenarioDungeonController => GlobalObjects.ScenarioDungeonBehaviourHandler;
    public GuerrillaDungeonController GuerrillaDungeonController => GlobalObjects.GuerrillaDungeonBehaviourHandler;
    public WeeklyDungeonController WeeklyDungeonController => GlobalObjects.WeeklyDungeonBehaviourHandler;
    public AdventDungeonController AdventDungeonController => GlobalObjects.AdventDungeonBehaviourHandler;
    public InfiniteDungeonController InfiniteDungeonController => GlobalObjects.InfiniteDungeonBehaviourHandler;
    public EventDungeonController EventDungeonController => GlobalObjects.EventDungeonBehaviourHandler;
    public ArenaBattleDungeonController ArenaBattleDungeonController => GlobalObjects.ArenaBattleDungeonBehaviourHandler;
}
