namespace Quillmoor.Tests.Balance;

/// <summary>Watches a fight for how long its heroes have nobody to fight. A foe that runs in counts as there.</summary>
internal sealed class FieldWatch
{
    private readonly double begun = GameTime.Now;
    private double lastFoeAt = GameTime.Now, emptySeconds;

    public double Seconds => GameTime.Now - begun;

    public double LongestWait { get; private set; }

    public double ShareWithFoe => 1 - emptySeconds / Seconds;

    public int MostFoes { get; private set; }

    /// <summary>Once a step.</summary>
    public void Look(ModuleDungeonControllerBase dungeon)
    {
        int foes = 0;
        foreach (HeroActor foe in dungeon.AllEnemyList)
            if (foe.AmIAlive && (foe.Status.IsInBattle || foe.moveControl.isMoving)) foes++;
        MostFoes = Math.Max(MostFoes, foes);
        if (foes > 0) lastFoeAt = GameTime.Now;
        else emptySeconds += GameTime.Step;
        LongestWait = Math.Max(LongestWait, GameTime.Now - lastFoeAt);
    }
}
