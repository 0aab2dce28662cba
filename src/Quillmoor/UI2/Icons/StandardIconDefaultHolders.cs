/*
 * Creates one icon under each holder, on the first use of Icons or when the component is created,
 * and then fills, empties or gives a click handler to all of them together. IconHolders, IconType
 * and LeavesGaps must be set before that, because Make reads them once and the list is kept.
 */
namespace Quillmoor;

/// <summary>Places in a layout that get an icon each, in their order.</summary>
public sealed class StandardIconDefaultHolders : SceneComponent
{
    private List<StandardIconHandler>? icons;

    public HandlerType IconType = HandlerType.None;
    public List<SceneObject> IconHolders = [];

    /// <summary>The icons get a little smaller than their places.</summary>
    public bool LeavesGaps;

    public List<StandardIconHandler> Icons => icons ??= Make();

    public void Init() => _ = Icons;

    public void Clear()
    {
        foreach (StandardIconHandler icon in Icons) icon.ClearAndShowBaseBackgroundImage();
    }

    /// <summary>The places beyond them are left empty.</summary>
    public void ShowHeroes(IReadOnlyList<HeroData> heroes)
    {
        // With five places and three heroes, places 0 to 2 show heroes and 3 and 4 are emptied;
        // heroes beyond the last place are not shown.
        foreach ((int place, StandardIconHandler icon) in Icons.Index())
        {
            icon.ShowContents();
            icon.SetIconType(HandlerType.Hero);
            if (place < heroes.Count) icon.UpdateFrom(heroes[place], forDisplay: true);
            else icon.ClearAndShowBaseBackgroundImage();
        }
    }

    public void SetClickHandler(Action<StandardIconHandler, bool>? handler)
    {
        foreach (StandardIconHandler icon in Icons) icon.SetClickHandler(handler);
    }

    protected override void Created() => Init();

    private List<StandardIconHandler> Make()
    {
        List<StandardIconHandler> made = [];
        foreach (SceneObject holder in IconHolders)
        {
            StandardIconHandler icon = StandardIconHandler.CreateIconObjectUnder(holder);
            if (LeavesGaps) icon.SetIconSizeZeroPointNine(holder);
            icon.SetIconType(IconType);
            icon.ClearAndShowBaseBackgroundImage();
            // Keeps the order of IconHolders, which ShowHeroes relies on to match heroes to
            // places.
            made.Add(icon);
        }

        return made;
    }
}
