/*
 * Lets a player enter, save, resume and return a run of the endless dungeon. Enter opens the run
 * through Runs and resets the player's InfiniteRun, which holds the round, helpers, saved progress
 * and return time beside it. SaveProgress and Return take wave and score from the request and pass
 * them through IsPossible, which works out the highest score from the wave tables. Return drops
 * the run and stores the record, after which Enter refuses that round for as long as the record is
 * there.
 */
using Orvane.Network.API.Definitions.Spec.Battle.Stage;
using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor.Server.Families;

/// <summary>Runs of the endless dungeon. Each ends with a score and a wave, which are believed as far as the waves can give them.</summary>
internal sealed class InfiniteDungeonFamily(Realm realm) : Family(realm)
{
    private const PartyType Mode = PartyType.InfiniteDungeon;

    public override void DescribeRun(Player player, Run run, RetryDungeonInfo info)
    {
        if (run.Type != Mode) return;
        InfiniteRun endless = EndlessPartOf(player);
        info.Type = RetryDungeonType.InfiniteDungeon;
        info.InfiniteRound = endless.Round;
        info.SkipWaveMembers = endless.SkipWaveMembers;
        info.MaxWave = endless.MaxWave;
        // Without a save the run is described by its terms alone, and the player resumes with no
        // hit points, wave or score given.
        if (endless.Progress is not { } saved) return;
        info.CurHPs = saved.CurrentHPs;
        info.ReachedWaveCount = saved.ReachedWaveCount;
        info.EarnedScore = saved.EarnedScore;
        info.HeroesInBattle = saved.HeroesInBattle;
    }

    [Operation("/infinitedungeon/enter")]
    public InfiniteDungeonEnterPermitInfo Enter(Player player, InfiniteDungeonEnterInfo request)
    {
        StageSpec stage = Require.Present(
            Tables.InfiniteStages.AllSpecs.Find(row => row.UniqueName == request.TargetStageSpec), ServerFailureType.NoSpec);
        Require.InRange(request.Round, 1, InfiniteRules.Rounds);
        InfiniteRounds rounds = Realm.InfiniteField.RoundsOf(player);
        Require.That(!rounds.Records.ContainsKey(request.Round), ServerFailureType.InfiniteDungeon_AlreadyPlayed);
        // Repeated helpers are counted once, and each must also be in the party. A missing list
        // counts as empty, so helpers without a party are refused.
        List<long> helpers = [.. (request.SkipWaveMembers ?? []).Distinct()];
        Require.That(helpers.Count <= InfiniteRules.MostSkippers && !helpers.Except(request.PartyMembers ?? []).Any(),
            ServerFailureType.PartyInfoInvalid);

        Run run = Runs.Enter(player, Mode, stage.UniqueName, request.PartyMembers, stamina: 0, request.HelpItemUniqueIndex, InfiniteRules.PartySize);
        InfiniteRun endless = EndlessPartOf(player);
        // The record outlives the run, so all of it is set anew. A leftover save would be offered
        // for the new run, and a leftover return time would let Return answer for a run not yet
        // finished.
        endless.RunId = run.Id;
        endless.Round = request.Round;
        endless.SkipWaveMembers = helpers;
        endless.MaxWave = rounds.MaxWave;
        endless.Progress = null;
        endless.Returned = null;
        Progress.Report(player, QuestSpec.MissionTypes.MimicDungeonPlayCount);
        return new() { PartyID = run.Id };
    }

    /// <summary>Nobody waits for the answer, so that a save which can't be used is dropped without a word.</summary>
    [Operation("/infinitedungeon/saveprogress")]
    public void SaveProgress(Player player, InfiniteDungeonProgressInfo progress)
    {
        if (Runs.Find(player, Mode, progress.PartyID) is not { } run) return;
        // Needs one hit point entry for each member and no hero from outside the run. A missing
        // list fails too, since comparing null with the count or with false gives false.
        bool isWhole = progress.CurrentHPs?.Count == run.Members.Count && progress.HeroesInBattle?.Except(run.Members).Any() == false;
        if (!isWhole || !IsPossible(run, progress.ReachedWaveCount, progress.EarnedScore)) return;
        EndlessPartOf(player).Progress = progress;
    }

    [Operation("/infinitedungeon/usehelpitem")]
    public void UseHelpItem(Player player, int itemIndex)
    {
        Require.That(Runs.Current(player)?.Type == Mode, ServerFailureType.Dungeon_WrongParty);
        Runs.TakeHelpItem(player, itemIndex);
    }

    /// <summary>A run that has been returned answers the same again.</summary>
    [Operation("/infinitedungeon/return")]
    public InfiniteDungeonReturnPermitInfo Return(Player player, InfiniteDungeonReturnInfo request)
    {
        InfiniteRun endless = EndlessPartOf(player);
        // The first call finds the run, checks the record before dropping anything, and stores it.
        // A repeat finds no run, skips this block and is answered from the id and time kept below;
        // that works for the latest run only, as Enter overwrites both.
        if (Runs.Find(player, Mode, request.PartyID) is { } run)
        {
            InfiniteRecord record = Require.Present(request.Record);
            Require.That(IsPossible(run, record.Wave, record.Score), ServerFailureType.InvalidOperation);
            Runs.Drop(player);
            endless.Returned = Clock.Now;
            Realm.InfiniteField.Store(player, endless.Round, record);
        }

        Require.That(endless.RunId == request.PartyID && endless.Returned is not null, ServerFailureType.Dungeon_WrongParty);
        return new() { PartyID = request.PartyID, StatusInfo = Realm.InfiniteField.StatusOf(player), ClearedTime = endless.Returned.Value };
    }

    private static InfiniteRun EndlessPartOf(Player player) => player.Record<InfiniteRun>("infinite-run");

    private bool IsPossible(Run run, int wave, int score)
    {
        string group = Tables.InfiniteStages.FindByName(run.Stage).WaveGroupName;
        List<WaveData> waves = Tables.Waves.GetWaveData(group), bonuses = Tables.Waves.GetWaveData(group + WaveSpecManager.BonusSuffix);
        // Zero waves with a score of 0 is allowed, and a wave beyond the table is not.
        if (wave < 0 || wave > waves.Count || score < 0) return false;
        long most = 0;
        for (int i = 0; i < wave; i++)
        {
            // A wave gives the better of skipping it or killing all its monsters. With a skip
            // score of 50, kills worth 80, and at most 40 mimics of 3 points before the next wave,
            // the limit after one wave is 80 + 120 = 200, so 201 is refused.
            most += Math.Max(waves[i].SkipScore, PointsOf(waves[i]).Sum());
            // The last wave has no next one and so no mimics. For the others the bonus group needs
            // a wave at the same place with at least one named monster, because Max throws on an
            // empty sequence.
            if (i + 1 < waves.Count) most += MostMimics(waves[i], waves[i + 1]) * PointsOf(bonuses[i]).Max();
        }

        return score <= most;
    }

    /// <summary>One for each second that an early clear has saved.</summary>
    private static int MostMimics(WaveData beaten, WaveData next) => next.WaveTimeSec - beaten.WaveTimeSec + WaveSpecManager.SecondsOfMarch;

    /// <summary>
    /// Empty places in the wave are skipped, and a monster named twice gives its points twice.
    /// </summary>
    private IEnumerable<int> PointsOf(WaveData wave) => wave.SpawnMonsterNames
        .Where(name => !SpecItemStringNullChecker.isNone(name)).Select(name => Tables.Heroes.FindByName(name).KillPoint);
}
