using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Quillmoor.Server.Services;

/// <summary>The neighbours in the endless dungeon. They have played all their rounds by the time that somebody looks at a day.</summary>
internal sealed class InfiniteNeighbours(Realm realm, Ladder ladder) : RealmPart(realm)
{
    /// <summary>How far the weakest and the strongest get on their best day, and what a bad one leaves of it.</summary>
    private const double LeastWave = 4, MostWave = 45, WorstDay = .75;

    private List<WaveData> Waves => Tables.Waves.GetWaveData(Tables.InfiniteStages.AllSpecs[0].WaveGroupName);

    public void PlayToday()
    {
        Played played = Realm.Record<Played>("infinite-neighbours");
        int today = ladder.Season.Number;
        if (played.Day == today) return;
        played.Day = today;
        Random luck = new(today);
        List<WaveData> waves = Waves;
        foreach ((int index, long userId) in Realm.Neighbours.Ids.Index())
        {
            double best = double.Lerp(LeastWave, Math.Min(MostWave, waves.Count - 1), index / (Neighbours.Count - 1.0));
            double wave = best * double.Lerp(WorstDay, 1, luck.NextDouble());
            double score = waves.Take((int)wave).Sum(beaten => beaten.SkipScore) + waves[(int)wave].SkipScore * (wave - Math.Floor(wave));
            ladder.SetScore(userId, (int)(score * InfiniteRules.Rounds));
        }

        ladder.Forget();
    }

    /// <summary>What a neighbour must have reached for a day's score.</summary>
    public int BestWave(int score)
    {
        int left = score / InfiniteRules.Rounds;
        return Waves.TakeWhile(wave => (left -= wave.SkipScore) >= 0).Count();
    }

    private sealed class Played
    {
        public int? Day { get; set; }
    }
}
