using static Quillmoor.Tests.PlayedGame;
using static Quillmoor.Tests.PlayedRun;

namespace Quillmoor.Tests.Balance;

/// <summary>
/// Fights one stage after another with the real client and automatic skills. The server is not asked for entry, so that no weekday, event or lock
/// stands in the way.
/// </summary>
public sealed class Sparring : IDisposable
{
    /// <summary>No two seeds share a turn.</summary>
    private const int StagesApart = 1000;

    /// <summary>A priest who is left alone can outlast a great boss for a quarter of an hour. Nobody looks on that long.</summary>
    private const int SecondsUntilGivenUp = 300;

    private readonly PlayedGame played;
    private readonly int seed;
    private long partyId;

    public Sparring(int seed)
    {
        this.seed = seed;
        played = new(seed: seed);
        played.AllowDrift();
        played.StartOn("device");
        played.EnterAs(AccountPreset.New, (realm, player) =>
        {
            // No story or tutorial waits for a tap.
            AccountInfo account = player.Account;
            account.ClearedScenarioDungeonStageNames = [.. realm.Tables.ScenarioStages.AllSpecs.Where(IsOnMap).Select(stage => stage.UniqueName)];
            foreach (EventDungeonStageSpec visit in realm.Tables.EventStages.AllSpecs.Cast<EventDungeonStageSpec>())
                account.ClearedTutorialNames.Add(CommonCalculator.CollaborationDungeonTutorialName(visit));
        });
        EmptyTheInn();
    }

    /// <summary>Of the campaign with its honor world, and of the other modes but the endless dungeon. The opening fight is its tutorial's.</summary>
    public static List<StageSpec> Stages =>
    [
        .. Game.ScenarioDungeonStageSpec.AllSpecs.Where(IsOnMap),
        .. Game.WeeklyDungeonStageSpec.AllSpecs, .. Game.GuerrillaDungeonStageSpec.AllSpecs, .. Game.EventDungeonStageSpec.AllSpecs,
        .. Game.AdventDungeonStageSpec.AllSpecs,
    ];

    /// <summary>Of the party that has entered last.</summary>
    public int Power { get; private set; }

    /// <summary>Returns when the first battle has begun.</summary>
    /// <param name="isAtHalfPower">Sends the strongest of the weaker parties that has no more than half the power.</param>
    public void Enter(StageSpec stage, bool isAtHalfPower = false)
    {
        List<HeroData> heroes = Hire(ReferenceParty.For(stage), isAtHalfPower, TurnFor(stage));
        FormationDataManager parties = Game.PlayerData.FormationDataManager;
        Party form = parties.CreateEmptyParty();
        form.SetHeroes(form.Spec!.PositionNumbers.Zip(heroes).ToDictionary());
        parties.PartyList.AddTemporary(form);
        (PartyType type, Action<PartyData> begin) = ModeOf(stage);
        begin(Game.PlayerData.PartyManager.CreateParty(++partyId, type, heroes, stage, dungeonTrackIndex: 0, 0, null, isInfiniteParty: false)!);
        parties.PartyList.RemoveTemporary();
        Until(() => IsInBattle);

        // By the button, as some kinds of dungeon forget it.
        ModuleDungeonPlayingUIBase.Of(Dungeon.LevelData)!.BattleUIController.EnableAutoBattle();
    }

    /// <summary>Up to the fall of the boss or of the party, which also falls if it can't end the fight.</summary>
    /// <param name="answers">A slow finger taps whoever winds up. Otherwise the player only watches.</param>
    public static FightResult Fight(bool answers)
    {
        SlowFinger? finger = answers ? new() : null;
        ModuleDungeonControllerBase dungeon = Dungeon;
        FieldWatch field = new();
        double fullHealth = Health(dungeon), lowestHealth = fullHealth;
        bool hasUsedSkill = false;
        Until(() =>
        {
            finger?.Act(dungeon);
            field.Look(dungeon);
            lowestHealth = Math.Min(lowestHealth, Health(dungeon));
            hasUsedSkill |= dungeon.AllFriendList.Exists(static friend => friend.HeroData.ActiveSkillController.IsSkillUsing);
            return dungeon.IsBossDefeated || dungeon.LevelData.LiveFriendCount == 0 || field.Seconds > SecondsUntilGivenUp;
        });
        if (!dungeon.IsBossDefeated) dungeon.AllFriendList.FindAll(friend => friend.AmIAlive).ForEach(Slay);
        return new(dungeon.LevelData.LiveFriendCount > 0, field.Seconds, field.LongestWait, field.ShareWithFoe, field.MostFoes,
            lowestHealth / fullHealth, hasUsedSkill);
    }

    /// <summary>Lets the victory or the failure be shown, and takes the stage down.</summary>
    public static void Leave()
    {
        ModuleDungeonControllerBase dungeon = Dungeon;
        Until(() => (dungeon.AllPartyDied || dungeon.IsStageCleared) && Game.NetworkEnvironment.RawClient.IsIdle);
        Step();
        if (IsRunning) dungeon.LevelData.OnDungeonCleared();
        Step();
    }

    /// <summary>Fails on any error that was logged.</summary>
    public void Dispose() => played.Dispose();

    private static bool IsOnMap(StageSpec stage) => stage is ScenarioDungeonStageSpec { DungeonIndex: > 0 };

    private static int Health(ModuleDungeonControllerBase dungeon)
    {
        int sum = 0;
        foreach (HeroActor friend in dungeon.AllFriendList) sum += friend.HeroData.Parameters.CurHP;
        return sum;
    }

    private static (PartyType, Action<PartyData>) ModeOf(StageSpec stage) => stage.Type switch
    {
        StageType.Weekly => (PartyType.WeeklyDungeon, UIWinPopUpDungeonDailyPartyControl.DungeonEnter),
        StageType.Guerrilla => (PartyType.GuerrillaDungeon, UIWinPopUpDungeonGuerrillaPartyControl.DungeonEnter),
        StageType.Event => (PartyType.EventDungeon, UIWinPopUpDungeonEventPartyControl.DungeonEnter),
        StageType.Advent => (PartyType.AdventDungeon, UIWinPopUpDungeonAdventPartyControl.DungeonEnter),
        _ => (PartyType.ScenarioDungeon, party => UIWinPopUpDungeonScenarioPartyControl.DungeonEnter(party, isInvokedFromTutorial: false)),
    };

    /// <summary>The same heroes meet a stage each time, so that only what the player does differs.</summary>
    private int TurnFor(StageSpec stage) => new Random(seed * StagesApart + stage.StageIndex).Next();

    private List<HeroData> Hire(ReferenceParty reference, bool isAtHalfPower, int turn)
    {
        List<HeroInfo> hired = [];
        played.OnServer((realm, player) =>
        {
            int half = Take(reference) / 2;
            if (isAtHalfPower && reference.Weaker().All(weaker => Take(weaker) > half)) Assert.Fail($"No party has half the power of {reference}.");

            int Take(ReferenceParty party)
            {
                hired = party.Hire(realm, player, turn);
                return Power = hired.Sum(hero => realm.Tables.StatsOf(hero).BattlePower());
            }
        });
        HeroDataManager heroes = Game.PlayerData.HeroManager;
        heroes.RefreshHeroInventory(PlayedGame.Account.HeroInventorySize, hired.ToDictionary(hero => hero.InstanceID));
        return hired.ConvertAll(hero => heroes.FindById(hero.InstanceID));
    }
}
