/*
 * Reads two counts from the player's data in every frame, and writes a label only when its count
 * differs from the one shown last.
 */
namespace Quillmoor;

/// <summary>Shows developers how many levels and heroes there are.</summary>
public sealed class DebugLevelAndActorCount : SceneComponent
{
    public Label LevelCountLabel, ActorCountLabel;

    /// <summary>
    /// No count is -1, so the first frame fills both labels, even with a zero.
    /// </summary>
    private int lastKnownLevelCount = -1, lastKnownActorCount = -1;

    protected override void EachFrame()
    {
        PlayerData player = Game.PlayerData;
        UpdateLabel(LevelCountLabel, player.LevelManager.AllLevelCount, ref lastKnownLevelCount);
        UpdateLabel(ActorCountLabel, player.HeroManager.HeroCount, ref lastKnownActorCount);
    }

    private static void UpdateLabel(Label label, int count, ref int lastKnown)
    {
        if (count == lastKnown) return;
        lastKnown = count;
        label.Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
