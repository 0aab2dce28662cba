/*
 * Enters a group arena fight and has the campaign watch it. The result is true however the fight
 * ends.
 */
namespace Quillmoor.Tests.Road;

internal sealed class FightInArena : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.ScenarioDungeon);
            Hand.Press("Arenas/Group", "Arenas/Arena", "FightButton");
            Campaign.Enter();
        });
        player.Campaign.Watch();
        return true;
    }
}
