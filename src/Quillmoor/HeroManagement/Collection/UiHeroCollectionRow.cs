namespace Quillmoor;

/// <summary>Up to five kinds of the collection. Those never hired are greyed, but can be looked at all the same.</summary>
public sealed class UiHeroCollectionRow : BaseListItem
{
    public const int IconCountInRow = 5, Pitch = 116;

    public StandardIconDefaultHolders IconHolders;

    public Data? ConnectedData { get; private set; }

    public static SceneObject Build()
    {
        const int size = StandardIconHandler.Size;
        SceneObject[] places = [.. Enumerable.Range(0, IconCountInRow).Select(i => Kit.Box($"Kind {i}", size, size))];
        UiHeroCollectionRow row = new() { IconHolders = new() { IconType = HandlerType.Hero, IconHolders = [.. places], LeavesGaps = true } };
        return Kit.Horizontal("Row", Pitch - size, places).With(row).With(row.IconHolders);
    }

    public override void OnSetItemData(int index, object obj)
    {
        ConnectedData = obj as Data;
        if (ConnectedData is null) DebugPellix.LogError("Failed to convert to UiHeroCollectionRow.Data");
        else UpdateHeroIcons();
    }

    public void UpdateHeroIcons()
    {
        foreach ((int i, StandardIconHandler icon) in IconHolders.Icons.Index())
        {
            UiWinHeroCollection.CollectionData? entry = ConnectedData?.CollectionDataList.ElementAtOrDefault(i);
            icon.Owner.Active = entry is not null;
            if (entry is null) continue;

            icon.UpdateFrom(entry.HeroSpec, forDisplay: true);
            if (entry.IsCollected) icon.SetButtonColorForActive();
            else icon.SetButtonColorForUnactive();
            icon.SetClickHandler(OpenPreview);
        }
    }

    /// <summary>With a hero of its own, so that the icon still opens what it shows after the dials were turned.</summary>
    private static void OpenPreview(StandardIconHandler icon, bool isLongPress) =>
        UIWinPopUpHeroDetailCollection.Create(HeroDataManager.CreateDummyHeroData(icon.HeroIconControl.TargetHeroData!.HeroSpec, 1));

    public sealed record Data(IReadOnlyList<UiWinHeroCollection.CollectionData> CollectionDataList);
}
