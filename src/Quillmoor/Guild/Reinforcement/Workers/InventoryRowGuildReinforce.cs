/*
 * Shows up to five workers side by side; the icons are built once, and OnSetItemData fills them
 * from a GuildWorker array.
 */
namespace Quillmoor;

/// <summary>A row of workers' icons.</summary>
public sealed class InventoryRowGuildReinforce : BaseListItem
{
    public const int IconCountInRow = 5, Gap = 6, Cell = GuildReinforceIconHandler.Height + Gap;

    public GuildReinforceIconHandler[] Icons;

    public static SceneObject Build()
    {
        SceneObject[] icons = [.. Enumerable.Range(0, IconCountInRow).Select(_ => GuildReinforceIconHandler.Build("Worker"))];
        return Kit.Horizontal("Icons", Gap, icons)
            .With(new InventoryRowGuildReinforce { Icons = [.. icons.Select(icon => icon.Get<GuildReinforceIconHandler>()!)] });
    }

    public override void OnSetItemData(int index, object obj)
    {
        GuildWorker[] workers = (GuildWorker[])obj;
        // With 2 workers, icons 0 and 1 are filled and 2 to 4 hidden. Active is set either way, so
        // a short row can become a full one when it is used again.
        for (int i = 0; i < Icons.Length; i++)
        {
            Icons[i].Owner.Active = i < workers.Length;
            if (i < workers.Length) Icons[i].UpdateFrom(workers[i]);
        }
    }
}
