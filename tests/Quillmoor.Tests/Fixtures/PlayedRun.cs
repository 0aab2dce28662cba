using Quillmoor.Server.Players;
using static Quillmoor.Tests.PlayedGame;
using Realm = Quillmoor.Server.Realm;

namespace Quillmoor.Tests;

/// <summary>A played game in which every stage of the campaign is open to a party of the test's choice.</summary>
public sealed class PlayedRun : IDisposable
{
    private const int PlentyOfStamina = 1000;

    private readonly string[] party;

    /// <param name="heroes">Join a new inn at these levels. Without any, its four first heroes go.</param>
    public PlayedRun(params (string Name, int Level)[] heroes) : this(seed: 1, heroes) { }

    public PlayedRun(int seed, params (string Name, int Level)[] heroes)
    {
        party = [.. heroes.Select(hero => hero.Name)];
        Played = new(seed: seed);
        Played.StartOn("device");
        Played.EnterAs(AccountPreset.New, (realm, player) =>
        {
            foreach ((string name, int level) in heroes) Hire(realm, player, name, level);
            player.Account.UnlockedScenarioDungeonStageNames = [.. realm.Tables.ScenarioStages.SpecNameMap.Keys];
            realm.Wallet.Earn(player, CostType.Stamina, PlentyOfStamina);
        });
        EmptyTheInn();
    }

    /// <summary>Of the run that is being played.</summary>
    public static ModuleDungeonControllerBase Dungeon =>
        (ModuleDungeonControllerBase)ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus()!;

    public static bool IsRunning => ModuleDungeonControllerProcedure.DungeonControllerByPlayingStatus() is not null;

    public static bool IsInBattle => IsRunning && Dungeon.LevelData.Status.IsSectionInBattle;

    /// <summary>The monsters that are fighting now.</summary>
    public static List<HeroActor> Foes => Dungeon.AllEnemyList.FindAll(foe => foe.AmIAlive && foe.Status.IsInBattle);

    public PlayedGame Played { get; }

    /// <summary>As a killing blow would.</summary>
    public static void Slay(HeroActor body)
    {
        HeroProcedure.ModifyCurrentHP(body.HeroData, 0);
        body.CheckAsDead();
        body.actionControl.boxConnector.HitBoxes[0].PowerfulHit(body.Position + body.Forward, byActiveSkill: false, byKilled: true);
    }

    /// <summary>Lets the fight go as it will, to its victory or its failure. True for a victory.</summary>
    public static bool FightToTheEnd()
    {
        Until(() => Dungeon.AllPartyDied || (Dungeon.IsStageCleared && Game.NetworkEnvironment.RawClient.IsIdle));
        return Dungeon.IsStageCleared;
    }

    /// <summary>Slays every wave as it comes, up to the fall of the boss.</summary>
    public static void SlayAllWaves() => Until(() =>
    {
        Foes.ForEach(Slay);
        return Dungeon.IsBossDefeated;
    });

    /// <summary>From the victory through the result window, back to the map.</summary>
    public static void TakeReward()
    {
        Play("tap GetRewardButton", "wait WorldMap 30", "tap WorldMap");
        Until(() => !IsRunning);
    }

    /// <summary>The first heroes as a party in play that the server knows nothing of, with the dungeon screen shown.</summary>
    public static PartyData FormPartyOffline(PartyType type, StageSpec stage)
    {
        const long partyId = 1;
        MainViewTargetGroupController.Instance!.ChangeToNextRightView(usingTransition: false);
        List<HeroData> heroes = Game.PlayerData.HeroManager.AllHiredHeroes;
        return Game.PlayerData.PartyManager.CreateParty(partyId, type, heroes, stage, dungeonTrackIndex: 0, 0, null, isInfiniteParty: false)!;
    }

    /// <summary>The party falls at once, and pays to stand up again.</summary>
    public static void LoseAndBeReborn()
    {
        Dungeon.AllFriendList.FindAll(friend => friend.AmIAlive).ForEach(Slay);
        Play("tap RebirthButton", "tap UiWinSimpleConfirmUseGem/OK", "gone FailedPanel");
    }

    /// <summary>Returns when the first battle has begun.</summary>
    public void Enter(string stageName)
    {
        StageShortcut.Enter(stageName, party);
        Until(() => IsInBattle);
    }

    public void Dispose() => Played.Dispose();

    private static void Hire(Realm realm, Player player, string name, int level)
    {
        HeroSpec kind = realm.Tables.Heroes.FindByName(name);
        HeroInfo hero = player.Heroes.FirstOrDefault(owned => owned.UniqueName == name) ?? realm.Roster.Hire(player, kind);
        hero.CurrentLevel = Math.Min(level, kind.MaxLevel);
        hero.IsHiredNotiSeen = true;
    }
}
