namespace Orvane.Base.Common.Heroes;

public static class MascotRules
{
    /// <summary>Each line of heroes can be the mascot in the highest grade in which it was ever hired.</summary>
    /// <param name="unlocked">By the id of the line.</param>
    public static void Unlock(Dictionary<long, AccountMascotInfo> unlocked, HeroSpec hired)
    {
        if (unlocked.TryGetValue(hired.SetID, out AccountMascotInfo? known) && known.Grade >= hired.Grade) return;
        unlocked[hired.SetID] = new() { SetID = hired.SetID, Grade = hired.Grade };
    }
}
