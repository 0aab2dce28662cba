namespace Quillmoor;

/// <summary>
/// Runs the guided tutorials, one step after another. Its object is active only while it is needed, and all its tasks end with that.
/// </summary>
public sealed partial class TutorialManager : SceneComponent
{
    /// <summary>While it is active, touches reach only what belongs to the tutorial.</summary>
    public SceneObject ClickEater;
    public Sprite ClickShieldFader;
    public Sprite FlashTexture, BlackTexture;
    public TutorialDragHandler DragHandler;
    public TutorialSwipeUiController SwipeController;
    public UiWinTutorialIndicator ClickIndicatorOnUI;
    public UiWinTutorialClickConverterManager ClickConverterManager;
    public TutorialSimpleBoxDescUiController SimpleBoxDescController;
    public TutorialHeroSkillActivator HeroSkillActivator;

    /// <summary>The wizard of the naming, kept between its steps.</summary>
    public HeroData? duvozororiForTutorial;

    /// <summary>The guest whom the shop's tutorial brings and the broker takes away.</summary>
    public HeroData? catForShopTutorial;

    private TutorialData? currentTutorial;
    private int sequenceIndex;
    private float secondsShielded;
    private Action? callback;

    /// <summary>Makes the steps anew, with a state that they share.</summary>
    public delegate TutorialData TutorialDataCreator();

    /// <summary>Who builds which tutorial.</summary>
    public Dictionary<string, TutorialDataCreator> TutorialMap { get; } = [];

    /// <summary>The layer that tutorials draw on; scenes lie just above it. None while no tutorial is about.</summary>
    public Panel? TutorialPanel => ActiveInTree ? Owner.Get<Panel>() : null;

    public bool IsPlayingTutorial { get; private set; }

    /// <summary>A tutorial that the player can do without. The first evening leads into the game, and begins anew when it breaks.</summary>
    public bool IsPlayingLesson => IsPlayingTutorial && !TutorialNames.FirstEvening.Contains(CurrentTutorialName);

    /// <summary>Empty while none runs.</summary>
    public string CurrentTutorialName { get; private set; } = "";

    /// <summary>From 1.</summary>
    public int CurrentStep => sequenceIndex + 1;

    /// <param name="callback">Called once when the tutorial has ended, or at once if there is none of that name.</param>
    public static void ActivateTutorialObjectAndStart(string? name, Action? callback)
    {
        if (string.IsNullOrEmpty(name)) return;
        TutorialManager manager = Game.TutorialManager;
        manager.Owner.Active = true;
        if (callback is not null) manager.SetCallback(callback);
        if (manager.IsPlayingTutorial || manager.TutorialMap.ContainsKey(name)) manager.StartTutorial(name);
        else manager.Rest();
    }

    /// <summary>Nothing can be touched from now on.</summary>
    /// <param name="callback">Called once when the tutorial has ended.</param>
    public static void ActivateTutorialObjectAndStartAfterSeconds(string name, float seconds, Action? callback = null)
    {
        if (string.IsNullOrEmpty(name)) return;
        Game.TutorialManager.SetEnabledClickShield(on: true);
        Game.TutorialManager.Run(DelayAndStartTutorial(name, seconds, callback));
    }

    public void Init()
    {
        Owner.Active = true;
        SwipeController.Hide();
        SimpleBoxDescController.Init(this);
        TutorialMap.Clear();
        TutorialMap.Add(TutorialNames.IntroTutorial, TutorialIntroBuilder.CreateIntroTutorial);
        TutorialMap.Add(TutorialNames.PortalTutorial, TutorialIntroBuilder.CreatePortalTutorial);
        TutorialMap.Add(TutorialNames.ScenarioDungeonTutorial, TutorialIntroBuilder.CreateScenarioTutorial);
        TutorialMap.Add(TutorialNames.PubTutorial, TutorialIntroBuilder.CreatePubTutorial);
        TutorialMap.Add(TutorialNames.ShopTutorial, SubTutorialBuilder.CreateShopTutorial);
        TutorialMap.Add(TutorialNames.ExplorationTutorial, SubTutorialBuilder.CreateExplorationTutorial);
        TutorialMap.Add(TutorialNames.HonorShopTutorial, SubTutorialBuilder.CreateHonorShopTutorial);
        TutorialMap.Add(TutorialNames.Gorvath_Sablewick_Tutorial_Inn, TutorialGorvathIntroBuilder.CreateIntroTutorial_Sablewick_Inn);
        TutorialMap.Add(TutorialNames.Gorvath_Sablewick_Tutorial_Dungeon, TutorialGorvathIntroBuilder.CreateIntroTutorial_Sablewick_Dungeon);
        TutorialMap.Add(TutorialNames.Lindelle_Tutorial_Inn, TutorialLindelleIntroBuilder.CreateIntroTutorial_Inn);
        Owner.Active = false;
    }

    /// <summary>Takes the place of a tutorial that runs. An unknown name ends that one.</summary>
    public void StartTutorial(string name)
    {
        if (TutorialMap.TryGetValue(name, out TutorialDataCreator? create))
        {
            CurrentTutorialName = name;
            currentTutorial = create();
            if (!IsPlayingTutorial) SetEnabledClickShield(on: true);
            IsPlayingTutorial = true;
            sequenceIndex = 0;
            DoCurrentSequenceAction();
            if (CurrentTutorialName is TutorialNames.IntroTutorial or TutorialNames.PortalTutorial)
                MainTopPanel.Instance.SetAccountName("????");
        }
        else if (IsPlayingTutorial)
        {
            EndTutorial();
            Game.PlayerData.MainQuestDataManager.CheckNewMainQuest();
        }
    }

    public void DoCurrentSequenceAction()
    {
        secondsShielded = 0;
        if (currentTutorial?.GetSequenceAction(sequenceIndex) is { } step) step();
        else EndTutorial();
    }

    /// <summary>For the running step, once. What comes after the end changes nothing.</summary>
    public void CurrentSequenceActionCompleted()
    {
        if (!IsPlayingTutorial) return;
        sequenceIndex++;
        DoCurrentSequenceAction();
    }

    public void ForceToEndTutorial() => EndTutorial();

    public void EndTutorial()
    {
        List<string> cleared = Game.PlayerData.AccountData.ClearedTutorialNames;
        if (!cleared.Contains(CurrentTutorialName)) cleared.Add(CurrentTutorialName);
        Rest();
    }

    public void SetCallback(Action action) => callback = action;

    public void ClearCallback() => callback = null;

    /// <summary>Also lent to others, who want a moment without touches.</summary>
    public void SetEnabledClickShield(bool on)
    {
        bool comesUp = on && !ClickEater.ActiveInTree;
        if (!IsPlayingTutorial) Owner.Active = on;
        ClickEater.Active = on;
        if (comesUp) Touch.LetGo();
    }

    /// <summary>What the game has to say can be read and answered above any shield.</summary>
    protected override void EachFrame()
    {
        if (Windows.Peek() is UiWinSimpleNotification { WindowDepth: < PanelDepth } message)
            message.WindowDepth = Windows.AboveEverythingPanelDepth;
        secondsShielded = TakesTouches ? 0 : secondsShielded + GameTime.RealStep;
        if (secondsShielded > MostSecondsShielded) AbandonLesson("Nothing can be touched.");
    }

    private static IEnumerator<Wait> DelayAndStartTutorial(string name, float seconds, Action? callback)
    {
        yield return Wait.For(GameSeconds(seconds));
        ActivateTutorialObjectAndStart(name, callback);
    }

    private void Rest()
    {
        CurrentTutorialName = "";
        currentTutorial = null;
        IsPlayingTutorial = false;
        MainTopPanel.Instance.LockButtons = false;
        SetEnabledClickShield(on: false);
        Action? after = callback;
        callback = null;
        after?.Invoke();
    }
}
