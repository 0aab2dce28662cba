namespace Quillmoor;

// The story begins with a lamp that has gone out, and its first quest brings the candle that lights all others.
public sealed partial class LevelActorManager
{
    private const int LampQuest = 1;
    private const float SecondsAFloor = .3f;

    private bool lampsAreOut;

    private static IEnumerable<LevelActor> DarkRooms =>
        Game.PlayerData.LevelManager.LevelIdMap.Values.Select(level => level.LvRendering).OfType<LevelActor>().Where(room => room.LampsAreOut);

    /// <summary>To be told before the rooms are built.</summary>
    public void ReadLamps(MainQuestInfo? story) =>
        lampsAreOut = story is { CurrentQuestIndex: <= LampQuest } or { Untold: { QuestId: LampQuest, Paid: not null } };

    /// <summary>The lit rooms are painted while the player looks at his reward.</summary>
    public void ExpectLamps(MainQuestSpec finished)
    {
        if (finished.Id == LampQuest) foreach (LevelActor room in DarkRooms) room.PaintLit();
    }

    /// <summary>Floor by floor, from the ground up to the roof, as soon as the player looks at them.</summary>
    public void LightLamps(MainQuestSpec finished)
    {
        if (finished.Id != LampQuest || !lampsAreOut) return;
        lampsAreOut = false;
        Run(LightingLamps());
    }

    private static IEnumerator<Wait> LightingLamps()
    {
        yield return Wait.Until(() => MainUiConnector.Instance is { CurrentView: ScreenType.Inn, WindowStack.Count: 0 });
        foreach (LevelActor room in DarkRooms.OrderBy(room => room.Owner.Position.Y).ToList())
        {
            Task painting = room.PaintLit();
            yield return Wait.Until(() => painting.IsCompleted);
            if (room.Exists()) room.LightLamps();
            yield return Wait.RealSeconds(SecondsAFloor);
        }
    }
}
