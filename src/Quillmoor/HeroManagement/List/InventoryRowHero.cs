/*
 * Holds the icons of one row in a scrolling hero list and refills them when the row is handed
 * other data. Build makes the icons once, and OnSetItemData then gives each a context or clears
 * it.
 */
namespace Quillmoor;

/// <summary>Five places of a hero list.</summary>
public sealed class InventoryRowHero : BaseListItem
{
    public const int IconCountInRow = 5;

    public List<InventoryIconHero> Icons = [];

    public Data? ConnectedData { get; private set; }

    public static SceneObject Build(int pitch)
    {
        InventoryRowHero row = new();
        SceneObject made = new("Row") { row };
        for (int i = 0; i < IconCountInRow; i++)
        {
            row.Icons.Add(new());
            // Centres the row on 0: a pitch of 116 gives -232, -116, 0, 116 and 232.
            made.Add(Kit.Group($"Place {i}", new SceneObject("Hero") { row.Icons[i] }).At((i - (IconCountInRow - 1) / 2f) * pitch, 0)
                .Scaled((float)pitch / StandardIconHandler.Size));
        }

        return made;
    }

    public override void OnSetItemData(int index, object obj)
    {
        if (obj is not Data data)
        {
            DebugPellix.LogError("Failed to convert to InventoryRowHero.Data");
            return;
        }

        ConnectedData = data;
        for (int i = 0; i < Icons.Count; i++)
        {
            // A null list makes the comparison false, which clears the whole row. Of seven heroes,
            // the second row holds two, and places 2 to 4 are cleared.
            if (i < data.IconHeroDataList?.Length) Icons[i].UpdateFrom(data.IconHeroDataList[i]);
            else Icons[i].Clear(data.IsTemporary);
        }
    }

    /// <param name="IconHeroDataList">Null for a row of empty places.</param>
    /// <param name="IsTemporary">Places without a hero are invisible rather than empty.</param>
    public sealed record Data(InventoryIconContext<HeroData>[]? IconHeroDataList, bool IsTemporary);
}
