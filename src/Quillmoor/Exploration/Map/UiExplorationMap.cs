/*
 * Stacks the lands in one tall layer and scrolls it behind the view, while background and clouds
 * follow at ratios of their own. Layout builds the layers; Init then takes the height of the view,
 * works out the scroll limits and hands each region its specs. ScrollTo moves all three layers and
 * loads the pictures that have come into view, from the queue that LoadPictures fills.
 */
using static Orvane.Base.Common.Pictures.ExplorationPlaces;

namespace Quillmoor;

/// <summary>The lands beyond the inn, one above the other. Sky and clouds move more slowly than the ground.</summary>
public sealed class UiExplorationMap : SceneComponent
{
    public const string Template = "UI2/Window/Exploration/ExplorationMap";

    private const int SkyRoom = 400, BackgroundHeight = 1500, CloudsHeight = 2100;

    private static readonly Color DuskColor = Color.Of(0x4C3F94, .6f);

    /// <summary>Each is as high as what it carries, and stands on its foot.</summary>
    public Widget BackgroundMap, RegionMap, Clouds;

    public UITexture Sky, FootOfMap, Horizon;

    /// <summary>Over all closed lands at once, so that it has no edge between them, and thins out where they begin and end.</summary>
    public Sprite Dusk;

    public List<UiExplorationRegion> RegionItems = [];

    /// <summary>From the lowest up.</summary>
    private readonly Queue<(UITexture Picture, string Name, float Foot)> unpainted = [];

    private float minY, maxY, movementRatioForBackground, movementRatioForClouds;

    public SceneObject ImmediateCompleteButtonForTutorial => RegionItems[0].SpotList[0].ImmediatelyCompleteButton;

    /// <summary>Also after a main quest has opened a region.</summary>
    public void Init(int viewHeight)
    {
        // The first call leaves maxY below 0, so 0 marks a map not yet set up. Later calls keep
        // the place the player has scrolled to.
        bool isFirst = maxY == 0;
        // How far the ground can scroll: one of 3000 in a view of 1000 leaves 2000, which puts
        // maxY at -500 and minY at -2500.
        int extra = Math.Max(RegionMap.Height - viewHeight, 0);
        maxY = -viewHeight * .5f;
        minY = maxY - extra;
        // Spreads the layer's own spare height over the ground's whole way, so that both reach
        // their ends together: 1500 in a view of 1000 has 500 to spare, and over 2000 that makes
        // .25. A ground that can't scroll gives 0 instead of a division by zero.
        movementRatioForBackground = extra == 0 ? 0 : Math.Max(0, BackgroundMap.Height - viewHeight) / (float)extra;
        movementRatioForClouds = extra == 0 ? 0 : Math.Max(0, Clouds.Height - viewHeight) / (float)extra;
        foreach ((int index, UiExplorationRegion region) in RegionItems.Index()) region.Init(Game.ExplorationSpec.GetSpecsInSameRegion(index));
        ShowDusk();
        // Only after the loop above, because ShowDusk asks regions whether they are unlocked,
        // which needs the spec that Init gives them. Set earlier, the first region's Init would
        // already ask the others.
        foreach (UiExplorationRegion region in RegionItems) region.LockShown = ShowDusk;
        if (isFirst) ScrollTo(maxY);
    }

    /// <summary>What the first look at the map shows. Pictures would hold up the inn's own while the inn isn't there.</summary>
    public void LoadPictures()
    {
        // Queued by rising foot, which LoadUpTo relies on: it stops at the first picture that is
        // still out of sight.
        unpainted.Enqueue((FootOfMap, "foot", 0));
        foreach ((int i, (UiExplorationRegion region, string land)) in RegionItems.Zip(Lands).Index())
            unpainted.Enqueue((region.Land, land, FootHeight + i * RegionHeight));
        float end = FootHeight + Lands.Length * RegionHeight;
        unpainted.Enqueue((Horizon, "horizon", end));
        // Hangs in the background layer, but shares the horizon's foot here and so loads along
        // with it.
        unpainted.Enqueue((Sky, "sky", end));
        LoadSeen();
    }

    /// <summary>For a player who comes, and may scroll.</summary>
    public void LoadAllPictures() => LoadUpTo(float.PositiveInfinity);

    public float GetMaxY() => maxY;

    public void OnDragVerticalEvent(float value) => ScrollTo(RegionMap.Owner.LocalPosition.Y + value);

    /// <summary><see cref="GetMaxY"/> shows the first region.</summary>
    public void ScrollTo(float y)
    {
        // Runs from 0 at the lowest region down to minY - maxY at the top: the layers sink as the
        // view climbs.
        float moved = Math.Clamp(y, minY, maxY) - maxY;
        RegionMap.Owner.At(0, maxY + moved);
        BackgroundMap.Owner.At(0, maxY + moved * movementRatioForBackground);
        Clouds.Owner.At(0, maxY + moved * movementRatioForClouds);
        LoadSeen();
    }

    /// <summary>
    /// Takes the index of any difficulty, as SpotOf brings it to the spot's own. The regions must
    /// have been through Init, and an index that no region has throws.
    /// </summary>
    public UiExplorationRegionSpot SpotOf(int index) =>
        RegionItems.SelectMany(region => region.SpotList).First(spot => spot.TargetSpec.UniqueIndex == ExplorationSpecManager.SpotOf(index));

    /// <summary>The map is then at the mark's region when the player comes.</summary>
    public void ShowMainQuestNotiIcon(int stageIndex)
    {
        RegionItems.ForEach(region => region.TryShowMainQuestNotiIcon(stageIndex));
        // A player who is already looking at the map isn't scrolled away.
        if (MainUiConnector.Instance.CurrentView == ScreenType.Exploration) return;
        ScrollTo(maxY - RegionItems.FindIndex(region => region.SpotList.Contains(SpotOf(stageIndex))) * RegionHeight);
    }

    public void HideMainQuestNotiIcon() => RegionItems.ForEach(region => region.HideMainQuestNotiIcon());

    [Layout(Template)]
    private static SceneObject Layout()
    {
        const int width = UiExplorationRegion.Width;
        int landHeight = FootHeight + Lands.Length * RegionHeight;
        UiExplorationMap map = new()
        {
            Sky = new() { Width = width, Height = SkyHeight },
            FootOfMap = new() { Width = width, Height = FootHeight },
            Horizon = new() { Width = width, Height = HorizonHeight },
        };
        SceneObject regions = Layer("Regions", landHeight + SkyRoom, out map.RegionMap).With(
            new SceneObject("Foot", 0, FootHeight / 2f) { map.FootOfMap },
            new SceneObject("Horizon", 0, landHeight + HorizonHeight / 2f) { map.Horizon });
        // The array is filled here and now, and Region adds each land to the layer as it runs. So
        // the lands come first among the children, then the dusk, then the regions with their
        // spots.
        SceneObject[] items = [.. Enumerable.Range(0, Lands.Length).Select(Region)];
        regions.With(Kit.Picture("Dusk", "map-dusk", width, RegionHeight, DuskColor).Into(out map.Dusk)).With(items);

        return Kit.Group("ExplorationMap",
            Layer("Background", BackgroundHeight, out map.BackgroundMap)
                .With(new SceneObject("Sky", 0, BackgroundHeight - SkyHeight / 2f) { map.Sky }),
            Layer("Clouds", CloudsHeight, out map.Clouds).With(
                Kit.Picture("Cloud", "map-cloud-1", color: Hue.Cream.WithAlpha(.55f)).At(-230, CloudsHeight - 250),
                Kit.Picture("Cloud", "map-cloud-2", color: Hue.Cream.WithAlpha(.45f)).At(250, CloudsHeight - 310)),
            regions).With(map);

        SceneObject Region(int index)
        {
            SceneObject made = UiExplorationRegion.Build(index, out UiExplorationRegion region).At(0, FootHeight + index * RegionHeight);
            regions.Add(new SceneObject("Land", 0, FootHeight + (index + .5f) * RegionHeight) { region.Land });
            map.RegionItems.Add(region);
            return made;
        }
    }

    /// <summary>
    /// Gives the height of the view's upper edge above the foot of the ground. With maxY at -500,
    /// the map at rest gives 500 + 500 = 1000, the height of the view; scrolled to -1500 it gives
    /// 2000.
    /// </summary>
    private void LoadSeen() => LoadUpTo(-maxY - RegionMap.Owner.LocalPosition.Y);

    private void LoadUpTo(float height)
    {
        // A picture leaves the queue as it is loaded, so scrolling back doesn't load it again.
        while (unpainted.TryPeek(out var next) && next.Foot < height)
        {
            unpainted.Dequeue();
            Game.TextureResourceManager.SetTexture(next.Picture, "exploration_map_" + next.Name);
        }
    }

    private void ShowDusk()
    {
        // Counts from the lowest region to the first locked one, so it takes the regions to open
        // in that order.
        int open = RegionItems.TakeWhile(region => region.IsUnlocked).Count();
        Dusk.Owner.Active = open < RegionItems.Count;
        Dusk.Height = (RegionItems.Count - open) * RegionHeight;
        // Placed by its middle. With 2 of 5 regions open it is 3 regions high and begins 2 regions
        // above the foot of the map.
        Dusk.Owner.At(0, FootHeight + open * RegionHeight + Dusk.Height / 2f);
    }

    private static SceneObject Layer(string name, int height, out Widget layer) =>
        Kit.Picture(name, width: UiExplorationRegion.Width, height: height).Into(out layer);
}
