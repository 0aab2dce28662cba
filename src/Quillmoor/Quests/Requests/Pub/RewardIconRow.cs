namespace Quillmoor;

/// <summary>The items or heroes that a quest pays, side by side around the middle of their row.</summary>
public static class RewardIconRow
{
    public const int Places = 5, Width = Places * Pitch;

    private const int Pitch = 114;

    public static SceneObject Build(string name) => Kit.Box(name, Width, StandardIconHandler.Size);

    /// <summary>Shows the first five, once. Without any the row is hidden.</summary>
    public static void Fill<T>(SceneObject row, List<T> rewards, Action<StandardIconHandler, T> show)
    {
        int count = Math.Min(rewards.Count, Places);
        row.Active = count > 0;
        for (int i = 0; i < count; i++)
            show(StandardIconHandler.CreateIconObjectUnder(new SceneObject("Place", row).At((i - (count - 1) / 2f) * Pitch, 0)), rewards[i]);
    }
}
