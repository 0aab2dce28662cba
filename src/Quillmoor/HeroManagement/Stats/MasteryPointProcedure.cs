namespace Quillmoor;

/// <summary>Whether the chosen workers are skilled enough for a job.</summary>
public static class MasteryPointProcedure
{
    /// <summary>Like "20/30": red while more workers could make up for it, orange when none can.</summary>
    public static string GetRequiredPointLabel(int cur, int required, int memberCount, int maxMemberCount, bool reducedByGuild = false)
    {
        string have = cur.ToString(CultureInfo.InvariantCulture), need = required.ToString(CultureInfo.InvariantCulture);
        if (cur > required) have = BBCodeProcedure.SetBBCode(BBCodeType.Green, have);
        if (cur < required) have = BBCodeProcedure.SetBBCode(memberCount < maxMemberCount ? BBCodeType.Red : BBCodeType.Orange, have);
        return $"{have}/{(reducedByGuild ? BBCodeProcedure.SetBBCode(BBCodeType.Lemon, need) : need)}";
    }

    public static bool IsReadyToWork(int cur, int required, int memberCount, int maxMemberCount) => memberCount >= maxMemberCount || cur >= required;
}
