using static Orvane.Base.Common.Pictures.ExplorationPlaces;

namespace Quillmoor;

/// <summary>One land of the map with its three spots. Until a main quest opens it, it lies under clouds and a sign that names the quest.</summary>
public sealed class UiExplorationRegion : SceneComponent
{
    public const int Width = MainViews.ViewWidth;

    private const int NameY = 752, SignWidth = 460, SignHeight = 190;

    public UITexture Land;
    public SceneObject PlayingComponents, UnlockComponents;
    public Label UnlockCondition, RegionNameLabel;
    public List<UiExplorationRegionSpot> SpotList = [];

    private ExplorationSpec firstSpotSpec = null!;

    /// <summary>Called when a quest may have opened it.</summary>
    public Action? LockShown { get; set; }

    public bool IsUnlocked => Game.PlayerData.ExplorationRegionDataManager.IsUnlocked(firstSpotSpec.UniqueIndex);

    /// <summary>
    /// Stands on its origin, without its land, which the map lays below all regions. That has its landmarks left and right in turn, as the spots
    /// have their portals.
    /// </summary>
    public static SceneObject Build(int index, out UiExplorationRegion region)
    {
        region = new() { Land = new() { Width = Width, Height = RegionHeight }, PlayingComponents = new("Spots") };
        for (int i = 0; i < ExplorationSpecManager.SpotsInRegion; i++)
        {
            int number = index * ExplorationSpecManager.SpotsInRegion + i + 1;
            SceneObject made = UiExplorationRegionSpot.Build($"Spot {number}", SideOf(number), out UiExplorationRegionSpot spot);
            region.PlayingComponents.Add(made.At(0, FirstSpotY + i * SpotPitch));
            region.SpotList.Add(spot);
        }

        region.UnlockComponents = Kit.Group("Closed",
            Kit.Picture("Cloud", "map-fog", 400, 170).At(-250, 190),
            Kit.Picture("Cloud", "map-fog", 360, 153).At(240, 100),
            Kit.Picture("Cloud", "map-fog", 380, 162).At(-200, -130),
            Kit.Picture("Cloud", "map-fog", 400, 170).At(260, -250),
            Kit.Card("Sign", SignWidth, SignHeight, Kit.Vertical("Why", 0,
                Kit.Picture("Lock", "ui_img_lock1", 64),
                Kit.Text("Condition", 25, width: SignWidth - 48, height: 84).Into(out region.UnlockCondition))));
        return Kit.Group($"Region {index + 1}",
            region.PlayingComponents,
            region.UnlockComponents.At(0, RegionHeight / 2f),
            Kit.Picture("Name", "map-plate", 320, 54).At(0, NameY)
                .With(Kit.Title("Label", 28, width: 250, color: Hue.White, outline: 3).At(0, 3).Into(out region.RegionNameLabel))).With(region);
    }

    public void Init(List<ExplorationSpec> specs)
    {
        firstSpotSpec = specs[0];
        RegionNameLabel.Text = Game.LocationNameLangSpec.FindByName(firstSpotSpec.UiNameId);
        ShowLock();
        foreach ((UiExplorationRegionSpot spot, ExplorationSpec spec) in SpotList.Zip(specs)) spot.UpdateFrom(spec);
    }

    public void CheckUnlock()
    {
        if (!IsUnlocked) return;
        ShowLock();
        SpotList.ForEach(spot => spot.UpdateSelf());
    }

    public void TryShowMainQuestNotiIcon(int stageIndex) => SpotList.ForEach(spot => spot.TryShowMainNotiIcon(stageIndex));

    public void HideMainQuestNotiIcon() => SpotList.ForEach(spot => spot.HideMainNotiIcon());

    /// <summary>It listens to the main quests for as long as it is locked, and only once.</summary>
    private void ShowLock()
    {
        bool isOpen = IsUnlocked;
        PlayingComponents.Active = isOpen;
        UnlockComponents.Active = !isOpen;
        UnlockCondition.Text = isOpen ? "" : ExplorationRegionDataManager.UnlockCondition(firstSpotSpec.UniqueIndex);
        LockShown?.Invoke();
        Game.EventProcedure.MainQuestStart -= CheckUnlock;
        Game.EventProcedure.MainQuestComplete -= CheckUnlock;
        if (isOpen) return;
        Game.EventProcedure.MainQuestStart += CheckUnlock;
        Game.EventProcedure.MainQuestComplete += CheckUnlock;
    }
}
