/*
 * Turns a request's spec into a sentence by finding its kind, fetching the format text for its
 * condition and filling in names and numbers. GetClearCondition tells what must be done, and its
 * overload with progress appends a count; GetOpenCondition tells what must happen before a main
 * quest appears. Counts of items come from PlayerHoldings.Current, so the result holds only for
 * the moment of the call.
 */
namespace Quillmoor;

/// <summary>Puts into words what a commission, a main quest or an event quest asks for.</summary>
public static class RequestConditionStringMaker
{
    /// <param name="isCompleted">The items have been handed in, so they are shown as all there.</param>
    public static string GetClearCondition(PubRequestSpec spec, bool isCompleted) => KindOf(spec) switch
    {
        PubRequestType.Collecting => Describe(spec.CollectingSpec, FormatOf(spec), isCompleted),
        PubRequestType.Acting => Describe(spec.ActingSpec, FormatOf(spec), HeroNameOf(spec.ActingSpec)),
        PubRequestType.Playing => FormatOf(spec),
        PubRequestType.QuestItem => Describe(((MainQuestSpec)spec).QuestItemRequestSpec, FormatOf(spec), hero: ""),
        _ => "",
    };

    /// <summary>The same of a started request, with how far it has come where its goal is a count.</summary>
    public static string GetClearCondition(PubRequestSpec spec, bool isCompleted, int progress)
    {
        string goal = GetClearCondition(spec, isCompleted);
        // A goal of one gets no count, as the sentence says enough. With 3 done of 10 the ending
        // is " (3/10)", and with isCompleted it is " (10/10)" whatever the progress.
        return RequestRules.CountOf(spec, progress, PlayerHoldings.Current) is { Needed: > 1 } count
            ? $"{goal} ({(isCompleted ? count.Needed : count.Done):n0}/{count.Needed:n0})"
            : goal;
    }

    /// <summary>
    /// For a stage quest RequestLevel is the key of the campaign stage to be cleared. Another way
    /// of appearing throws, so a new one needs its own case here.
    /// </summary>
    public static string GetOpenCondition(MainQuestSpec spec) => spec.AppearType switch
    {
        PubRequestAppearType.MainScenario => "",
        PubRequestAppearType.StageClear => string.Format(
            ConstString.UI_MainQuestOpenCondition_Stage, StageSpecNameProcedure.FindUiName(Game.ScenarioDungeonStageSpec[spec.RequestLevel])),
        _ => throw new InvalidOperationException($"A main quest cannot appear by {spec.AppearType}."),
    };

    /// <summary>
    /// A RequestType that names a kind wins. For Branch or Nothing the first of the separate type
    /// fields that is not 0 decides, in the order collecting, acting, playing, quest item; the last
    /// exists only on a main quest.
    /// </summary>
    private static PubRequestType KindOf(PubRequestSpec spec) => spec switch
    {
        { RequestType: not (PubRequestType.Branch or PubRequestType.Nothing) } => spec.RequestType,
        { RequestTypeCollecting: not 0 } => PubRequestType.Collecting,
        { RequestTypeActing: not 0 } => PubRequestType.Acting,
        { RequestTypePlaying: not 0 } => PubRequestType.Playing,
        MainQuestSpec { RequestTypeQuestItem: not 0 } => PubRequestType.QuestItem,
        _ => PubRequestType.Nothing,
    };

    private static string FormatOf(PubRequestSpec spec) => Game.PubRequestConditionLang.FindByName(spec.PubRequestCondition);

    /// <summary>
    /// Makes one piece of text for each wanted item and joins them with commas. Zip stops at the
    /// shorter list, and an index without a base spec is left out. Holdings are capped at the need:
    /// 7 held of 5 needed shows 5.
    /// </summary>
    private static string Describe(PubCollectingRequestSpec goal, string format, bool isCompleted)
    {
        List<string> slots = [];
        foreach ((int index, int needed) in goal.ItemID.Zip(goal.Number))
        {
            if (Game.ItemGenSpec.FindBaseSpec(index) is not { } item) continue;
            int shown = isCompleted ? needed : Math.Min(needed, PlayerHoldings.Current.CountOf(index));
            slots.Add(string.Format(format, Game.ItemNameLangSpec.FindByName(item.UiNameId), shown, needed));
        }

        return string.Join(", ", slots);
    }

    /// <summary>
    /// The arguments differ by mission, and the language texts must number their places to match:
    /// spot, count, hero for an exploration; stage, hero for a dungeon; otherwise the count alone.
    /// </summary>
    private static string Describe(PubActingRequestSpec goal, string format, string hero) => goal.MissionType switch
    {
        PubRareRequestMissionType.Exploration => string.Format(format, SpotName(goal.MissionTarget), goal.ClearConditionNum, hero),
        PubRareRequestMissionType.Dungeon => string.Format(format, StageName(goal.MissionTarget), hero),
        _ => string.Format(format, goal.ClearConditionNum),
    };

    private static string StageName(string target) =>
        StageSpecNameProcedure.FindUiNameOfGoal(QuestStageSpecSearchProcedure.FindQuestStageSpecByName(target));

    /// <summary>
    /// Here the target is a spot's number written as text, while a dungeon mission has a stage's
    /// unique name in the same field. Text that is no number throws.
    /// </summary>
    private static string SpotName(string target)
    {
        ExplorationSpec spot = Game.ExplorationSpec.GetSpec(int.Parse(target, CultureInfo.InvariantCulture));
        return $"{Game.LocationNameLangSpec.FindByName(spot.UiSubNameId)} ({Game.LocationNameLangSpec.FindByName(spot.UiNameId)})";
    }

    /// <summary>
    /// A set ID of 0 asks for no particular hero. That and a set without a collectable hero both
    /// give an empty name, which the format then receives.
    /// </summary>
    private static string HeroNameOf(PubActingRequestSpec goal) =>
        goal.UsingHeroSetID != 0 && Game.HeroSpec.CollectableHeroSpecs.Find(hero => hero.SetID == goal.UsingHeroSetID) is { } wanted
            ? Game.HeroNameLangSpec.FindByName(wanted.UiNameId)
            : "";
}
