/*
 * Leads from a stage's name straight to the request that enters it. Enter looks the stage up,
 * leaves an endless one to EnterEndless, and otherwise checks the stamina, removes the scenes,
 * chooses the heroes and makes the request with a temporary party. What cannot be met ends in an
 * InvalidOperationException. Enter does not wait for the stage to stand; the script's EnterStage
 * does that frame by frame.
 */
namespace Quillmoor;

/// <summary>Enters a stage without map, list, party window or scenes, for scripts and tests. The server is asked as usual.</summary>
public static class StageShortcut
{
    /// <param name="heroNames">Of hired heroes, in the order of the formation's places; without any, the strongest go.</param>
    public static void Enter(string stageName, IReadOnlyList<string> heroNames)
    {
        StageSpec stage = FindStage(stageName);
        // The endless way uses neither the hero names nor the stamina check below.
        if (stage is InfiniteDungeonStageSpec endless)
        {
            EnterEndless(endless);
            return;
        }

        // Stands before SkipScenes, so a stage that cannot be paid for leaves the story list and
        // the parties as they were.
        if (!AccountProcedure.CanPay(CostType.Stamina, stage.RequireActingpower))
            throw new InvalidOperationException($"there is not enough stamina for {stageName}.");
        SkipScenes(stage);
        List<HeroData> heroes = ChooseHeroes(heroNames);
        FormationDataManager parties = Game.PlayerData.FormationDataManager;
        Party party = parties.CreateEmptyParty();
        // Zip ends with the shorter sequence: two heroes take the first two position numbers, and
        // the other places get no entry.
        party.SetHeroes(party.Spec!.PositionNumbers.Zip(heroes).ToDictionary());
        // The party is in the list only while EnterDungeonRequest runs, and is taken out as soon
        // as that call returns.
        parties.PartyList.AddTemporary(party);
        DungeonPartyControl.For(stage)!
            .EnterDungeonRequest(heroes, formID: 0, isUseTicket: false, helpItem: null, isInvokedFromTutorial: false);
        parties.PartyList.RemoveTemporary();
    }

    /// <summary>The first round of the day, with the endless party that was used last.</summary>
    private static void EnterEndless(InfiniteDungeonStageSpec stage)
    {
        FormationDataManager parties = Game.PlayerData.FormationDataManager;
        Party party = parties.FindInfinitePartyByInstanceID(parties.RecentPartyIDOnInfinite)
            ?? throw new InvalidOperationException("there is no party for the endless dungeon.");
        // The heroes are keyed by place, so sorting by key gives the order of the formation.
        List<HeroData> heroes = [.. party.Heroes.OrderBy(member => member.Key).Select(member => member.Value)];
        Game.InfiniteDungeonController.InitInfo(round: 1, heroes, skipWaveHeroes: []);
        new UIWinPopUpDungeonInfinitePartyControl(stage)
            .EnterDungeonRequest(heroes, party.InstanceID, isUseTicket: false, helpItem: null, isInvokedFromTutorial: false);
    }

    /// <summary>Those of a visitor and the stage's own.</summary>
    private static void SkipScenes(StageSpec stage)
    {
        // Changes the shared list itself, so the lines of this stage stay away on later visits
        // too, as long as that list is in use.
        Game.StoryScriptManager.SpecList.RemoveAll(line => line.StageUniqueName == stage.UniqueName);
        if (stage is not EventDungeonStageSpec visit) return;
        Game.PlayerData.AccountData.ClearedTutorialNames.AddRange(
            [CommonCalculator.CollaborationInnTutorialName(visit), CommonCalculator.CollaborationDungeonTutorialName(visit)]);
    }

    private static StageSpec FindStage(string name)
    {
        // The order matters if two tables know the same name: the first one wins.
        StageSpecManager[] tables =
        [
            Game.ScenarioDungeonStageSpec, Game.WeeklyDungeonStageSpec, Game.GuerrillaDungeonStageSpec, Game.EventDungeonStageSpec,
            Game.AdventDungeonStageSpec, Game.InfiniteDungeonStageSpec,
        ];
        return tables.Select(table => table.SpecNameMap.GetValueOrDefault(name)).FirstOrDefault(stage => stage is not null)
            ?? throw new InvalidOperationException($"there is no stage {name}.");
    }

    private static List<HeroData> ChooseHeroes(IReadOnlyList<string> names)
    {
        List<HeroData> idle =
        [
            .. Game.PlayerData.HeroManager.AllHiredHeroes
                .Where(hero => hero.ActionType.IsActionType(HeroActionType.DoNothing))
                .OrderByDescending(hero => hero.Parameters.BattlePower()),
        ];
        // The list is sorted by power, so the first of each kind is its strongest. With powers 900
        // and 700 of one kind and 800 of another, those with 900 and 800 go.
        if (names.Count == 0) return [.. idle.DistinctBy(hero => PartyRules.KindOf(hero.HeroSpec.UniqueName)).Take(PartyRules.Size)];
        return [.. names.Select(Named)];

        HeroData Named(string name) =>
            idle.Find(hero => hero.HeroSpec.UniqueName == name) ?? throw new InvalidOperationException($"no {name} is idle.");
    }
}
