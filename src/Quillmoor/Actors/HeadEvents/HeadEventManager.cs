/*
 * Keeps two lists of head event groups per level, one for the inn and one for combat, keyed by the
 * level's InstanceID. A group's index in its list is its UIDepth, so adding or removing one
 * renumbers through SetDepth, which also makes a group check again what it shows. The group
 * remembers its list in LevelStack, and Remove works from that alone. Once started, the manager
 * refreshes the groups when the screen changes and arranges the speech of the inn at the end of
 * each frame.
 */
namespace Quillmoor;

/// <summary>Stacks the groups of each level, so that what came last is drawn on top, and keeps a level from talking all at once.</summary>
public sealed class HeadEventManager : SceneComponent
{
    private readonly Dictionary<long, List<HeadEvent>> innHeadEventStackOfLevel = [], combatHeadEventStackOfLevel = [];
    private readonly SpeechRow speechRow = new();

    public static HeadEventManager Instance => Game.GlobalObjects.HeadEventManager;

    public TemplatePool GaugePool { get; } = new();

    public bool IsAutoSpeakable { get; set; } = true;

    public void EnableAutoSpeak() => IsAutoSpeakable = true;

    public void DisableAutoSpeak() => IsAutoSpeakable = false;

    public List<HeadEvent> GetInnHeadEventStack(LevelData level) => StackOf(innHeadEventStackOfLevel, level);

    public List<HeadEvent> GetCombatHeadEventStack(LevelData level) => StackOf(combatHeadEventStackOfLevel, level);

    public void AddHeadEventToInnLevel(HeadEvent group) => Add(innHeadEventStackOfLevel, group);

    public void RemoveHeadEventFromInnLevel(HeadEvent group) => Remove(group);

    public void AddHeadEventToDungeonLevel(HeadEvent group) => Add(combatHeadEventStackOfLevel, group);

    public void RemoveHeadEventFromDungeonLevel(HeadEvent group) => Remove(group);

    /// <summary>
    /// The lists are emptied as well as dropped, since groups may still hold them as their
    /// LevelStack; a later Remove then finds nothing to renumber.
    /// </summary>
    public void RemoveLevel(LevelData level)
    {
        if (innHeadEventStackOfLevel.Remove(level.InstanceID, out List<HeadEvent>? inn)) inn.Clear();
        if (combatHeadEventStackOfLevel.Remove(level.InstanceID, out List<HeadEvent>? combat)) combat.Clear();
    }

    /// <summary>
    /// A count equal to the maximum still passes. An actor in no level cannot speak.
    /// </summary>
    public bool IsSpeakable(Actor actor) =>
        Game.EventQuestManager.IsSpeakableByEvent(actor)
        && !Game.TutorialManager.IsPlayingTutorial
        && !MainTopPanel.Instance.EmergencyController.ActiveInTree
        && actor.ContainingLevel is { } level
        && GetInnHeadEventStack(level).Count <= ClientConstants.HeadEventMaxCountInALevel;

    protected override void Started()
    {
        MainViewTargetGroupController.Instance?.screenTargetChanged += OnViewChanged;
        Run(ArrangeSpeech());
    }

    private static List<HeadEvent> StackOf(Dictionary<long, List<HeadEvent>> stacks, LevelData level)
    {
        if (!stacks.TryGetValue(level.InstanceID, out List<HeadEvent>? stack)) stacks[level.InstanceID] = stack = [];
        return stack;
    }

    private static void Add(Dictionary<long, List<HeadEvent>> stacks, HeadEvent group)
    {
        if (group.TargetActor.ContainingLevel is not { } level) return;
        // Leaves the old list first, so a group is in one list at most and a repeated add brings
        // it to the top: with A, B, C, adding A again gives B 0, C 1, A 2.
        Remove(group);
        List<HeadEvent> stack = group.LevelStack = StackOf(stacks, level);
        stack.Add(group);
        group.SetDepth(stack.Count - 1);
    }

    private static void Remove(HeadEvent group)
    {
        if (group.LevelStack is not { } stack) return;
        group.LevelStack = null;
        stack.Remove(group);
        for (int i = 0; i < stack.Count; i++) stack[i].SetDepth(i);
    }

    /// <summary>When all that floats has followed its body.</summary>
    private IEnumerator<Wait> ArrangeSpeech()
    {
        for (; ; )
        {
            yield return Wait.EndOfFrame;
            foreach (List<HeadEvent> floor in innHeadEventStackOfLevel.Values) speechRow.Arrange(floor);
        }
    }

    private void OnViewChanged(ScreenType screen)
    {
        // The checks may show or hide items but must not add or remove a group, which would break
        // the enumeration.
        foreach (List<HeadEvent> stack in innHeadEventStackOfLevel.Values.Concat(combatHeadEventStackOfLevel.Values))
            foreach (HeadEvent group in stack) group.CheckShowingStatusOfAll();
    }
}
