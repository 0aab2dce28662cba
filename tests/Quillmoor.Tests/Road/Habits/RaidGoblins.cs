namespace Quillmoor.Tests.Road;

/// <summary>Takes the gold of the goblins whose hiding-place a clear has shown.</summary>
internal sealed class RaidGoblins : IHabit
{
    private static GuerrillaDungeonDataManager Goblins => Game.GuerrillaDungeonDataManager;

    public bool TryAct(Innkeeper player) =>
        GuerrillaDungeonDataManager.IsEventRunning && Goblins.OpenedStageCount() > 0
        && (GuerrillaDungeonDataManager.IsHotTime || Goblins.ClearCountInfo.ClearCount > 0)
        && PlayedGame.Account.Stamina >= FightInLimitedDungeon.MostStamina
        && new FightInLimitedDungeon(nameof(GuerrillaDungeonButton)).TryRun(player);
}
