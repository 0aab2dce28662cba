namespace Quillmoor.Tests.Road;

/// <summary>Clears a stage of the dungeon of the day.</summary>
internal sealed class FightDaily : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.ScenarioDungeon);
            Hand.Press("DungeonMenu/Daily", "Ready");
            Campaign.Enter();
        });
        player.Campaign.Watch();
        return true;
    }
}
