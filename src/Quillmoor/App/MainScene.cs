/*
 * Assembles the game's object tree in one pass. BuildAround resets the static state and hands the
 * scene a factory; Layout then creates one GlobalObjectHolder and passes it through Managers,
 * Dungeons and Interface, which store their objects in it while they add them to the tree. Later
 * branches read what earlier ones stored, so the order of the calls and of the entries is part of
 * the logic.
 */
namespace Quillmoor;

/// <summary>The one scene of the game: title and inn are two states of it.</summary>
public static class MainScene
{
    /// <summary>Builds the scene. Its title panel starts the game when it wakes.</summary>
    public static void Build() => BuildAround(MainTitlePanel.Build);

    /// <summary>The same scene with a developer's tool in the title's place, which must start the game itself.</summary>
    public static void BuildAround(Func<SceneObject> tool)
    {
        // Comes before the build: run afterwards, the reset would also hit what the new objects
        // had set up.
        GameStatics.ResetWithScene();
        // Passes a factory, so the holder and its objects come into being only when Scene.Build
        // calls it.
        Scene.Build(() => Layout(tool));
    }

    /// <summary>
    /// The initializer evaluates its entries from top to bottom. Managers has to precede Interface,
    /// which reads the GachaPresentationManager and the GameInitializer stored there.
    /// </summary>
    private static SceneObject Layout(Func<SceneObject> title)
    {
        GlobalObjectHolder all = new();
        return new SceneObject("Main")
        {
            all,
            Managers(all),
            Dungeons(all),
            Interface(all, title),
        };
    }

    /// <summary>
    /// An entry such as (all.X = new()) stores the object in the holder and yields the same object
    /// as a child; the Build calls do so through their out argument.
    /// </summary>
    private static SceneObject Managers(GlobalObjectHolder all) => new("Managers")
    {
        (all.TimeScaler = new()),
        (all.InGameTimeEventManager = new()),
        (all.RealTimeEventManager = new()),
        (all.DelayedTaskManager = new()),
        (all.SettingHolder = new()),
        (all.ResourceManager = new()),
        (all.FontManager = new()),
        SoundControl.Build(out all.SoundControl),
        MainViews.Cameras(all),
        (all.MotionBlurManager = new()),
        new WindowSides(),
        all.InnEventCameraControl,
        (all.LevelActorManager = new()),
        (all.PathFinderManager = new()),
        (all.ActorController = new()),
        (all.OutlineManager = new()),
        (all.HeadEventManager = new()),
        (all.DamageTextManager = new()),
        (all.HeroSpawnManager = new()),
        (all.InnHeroCountManager = new()),
        (all.InnCitizenCountManager = new()),
        (all.InnVisitors = new()),
        (all.BedManager = new()),
        InnCustomizingPresentationManager.Build(out all.InnCustomizingPresentationManager),
        GachaPresentationManager.BuildStudio(out all.GachaPresentationManager),
        (all.Purchaser = new()),
        (all.FacebookOpenUrlModule = new()),
        new AppsFlyerInit(),
        new TuneInit(),
        (all.GameInitializer = new()),
    };

    private static SceneObject Dungeons(GlobalObjectHolder all) => new("Dungeons")
    {
        (all.BattleEventManager = new()),
        (all.SkillRangeProjector = new()),
        (all.ScenarioDungeonBehaviourHandler = new()),
        (all.GuerrillaDungeonBehaviourHandler = new()),
        (all.WeeklyDungeonBehaviourHandler = new()),
        (all.ArenaBattleDungeonBehaviourHandler = new()),
        (all.AdventDungeonBehaviourHandler = new()),
        (all.InfiniteDungeonBehaviourHandler = new()),
        (all.EventDungeonBehaviourHandler = new()),
    };

    private static SceneObject Interface(GlobalObjectHolder all, Func<SceneObject> title)
    {
        MainUiConnector ui = all.MainUiConnector = new();
        // Created ahead of the root because it is needed twice: the window stack takes it as its
        // base, and further down it gets its place among the siblings.
        SceneObject windows = all.InnEventCameraControl.UiWindowStack = new("Windows");
        SceneObject root = new("Interface")
        {
            new InterfaceRoot(),
            ui,
            (ui.WindowStack = new() { WindowBaseObject = windows }),
            (ui.SystemMessageController = new()),
            new ExternalInputController(),
            MainViews.Build(all),
            MainViews.Menus(all).Taken(out all.InnEventCameraControl.MenuPanel),
            MainTopPanel.Build(out all.MainTopPanel),
            MainViews.InnEvent(all),
            LoadingScreen.Build(out ui.LoadingScreen),
            windows,
            all.GachaPresentationManager.BuildScreen(out all.GachaAnimationClickShield),
            MainViews.Effects(all),
            TutorialManager.Build(out all.TutorialManager),
            // The title starts the game as it wakes, so everything else comes before it.
            (all.GameInitializer.TitleScreen = title()),
        };
        // The root can be assigned only when its initializer has finished, so nothing built above,
        // the title included, can read UiRoot from here during its construction.
        ui.UiRoot = ui.WindowStack.UiRoot = root;
        return root;
    }
}
