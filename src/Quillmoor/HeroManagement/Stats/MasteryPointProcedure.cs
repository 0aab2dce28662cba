namespace Quillmoor;

/// <summary>Whether the chosen workers are skilled enough for a job, and what they learn from it.</summary>
public static class MasteryPointProcedure
{
    /// <summary>Like "20/30": red while more workers could make up for it, orange when none can.</summary>
    public static string GetRequiredPointLabel(int cur, int required, int memberCount, int maxMemberCount, bool reducedByGuild = false)
    {
        string have = cur.ToString("#,##0", CultureInfo.CurrentCulture), need = required.ToString("#,##0", CultureInfo.CurrentCulture);
        if (cur > required) have = BBCodeProcedure.SetBBCode(BBCodeType.Green, have);
        if (cur < required) have = BBCodeProcedure.SetBBCode(memberCount < maxMemberCount ? BBCodeType.Red : BBCodeType.Orange, have);
        return $"{have}/{(reducedByGuild ? BBCodeProcedure.SetBBCode(BBCodeType.Lemon, need) : need)}";
    }

    /// <summary>Adds what a job teaches, and says how much the keenest of its workers has gained: 0 when none can learn any more.</summary>
    public static int Teach(IEnumerable<HeroData> workers, HeroMasteryType type, int points)
    {
        int most = 0;
        foreach (HeroData worker in workers)
        {
            switch (type)
            {
                case HeroMasteryType.Alchemy: worker.AlchemyPoint = Raise(worker, worker.AlchemyPoint); break;
                case HeroMasteryType.Blacksmith: worker.BlacksmithPoint = Raise(worker, worker.BlacksmithPoint); break;
                case HeroMasteryType.Cook: worker.CookPoint = Raise(worker, worker.CookPoint); break;
                case HeroMasteryType.Build: worker.BuildPoint = Raise(worker, worker.BuildPoint); break;
                case HeroMasteryType.Exploration: worker.ExplorationPoint = Raise(worker, worker.ExplorationPoint); break;
            }
        }

        return most;

        int Raise(HeroData worker, int before)
        {
            int after = CommonCalculator.MasteryPoint(Game.HeroSpec, before, points, worker.HeroSpec.UniqueName, type);
            most = Math.Max(most, after - before);
            return after;
        }
    }

    public static string GetGainLabel(int learnt) => BBCodeProcedure.SetBBCode(BBCodeType.Blue, learnt > 0 ? $"+{learnt:#,##0}" : "MAX");

    public static bool IsReadyToWork(int cur, int required, int memberCount, int maxMemberCount) => memberCount >= maxMemberCount || cur >= required;
}
