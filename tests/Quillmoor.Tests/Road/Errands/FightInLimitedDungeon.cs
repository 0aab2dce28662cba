namespace Quillmoor.Tests.Road;

/// <summary>Clears a stage of a dungeon that is open for some days only.</summary>
/// <param name="button">Leads to it from the world map.</param>
internal sealed class FightInLimitedDungeon(string button) : IErrand
{
    public const int MostStamina = 8;

    public bool TryRun(Innkeeper player)
    {
        if (!player.HasStaminaFor(MostStamina)) return true;
        player.Step(() =>
        {
            Hand.GoTo(ScreenType.ScenarioDungeon);
            Hand.Press(button, "Ready");
            Campaign.Enter();
        });
        player.Campaign.Watch();
        return true;
    }
}
