/*
 * Builds the scene of the world map: the pictures of both worlds, clouds, flags, quest marks, the
 * invaders' camp and the toggle. Layout makes the map and its toggle first, because the later
 * steps store what they build in the fields of these two. Flags and quest marks both follow the
 * order of MapGates.Campaign, so one position means the same dungeon in each of their lists.
 */
namespace Quillmoor;

public sealed partial class UiScenarioWorldMap
{
    public const string Template = "UI2/Dungeon/ScenarioWorldMap";

    private const int Width = 800, Height = InterfaceRoot.ReferenceHeight, CloudCount = 3;

    private static readonly Vector2 TogglePlace = new(-272, 450), QuestMarkOffset = new(-60, 96);

    [Layout(Template)]
    private static SceneObject Layout()
    {
        UiScenarioWorldMap map = new();
        UiScenarioWorldMapToggleControl toggle = map.ToggleWorldControl = new() { WorldMap = map };
        toggle.ColorTweener = new()
        {
            NormalWorldTexture = new() { Width = Width, Height = Height },
            WorldMapTexture = new() { Width = Width, Height = Height },
        };
        SceneObject normalFlags = Flags("Normal", map.DungeonFlags, isHonor: false).Into(out toggle.NormalFlags);
        // The marks are children of the normal world's flags and so are shown and hidden with
        // them; the honor world has none.
        foreach (Vector2 gate in MapGates.Campaign)
        {
            Vector2 place = gate + QuestMarkOffset;
            normalFlags.Add(QuestNotiIconControl.Build("Main quest", "star", out QuestNotiIconControl mark).At(place.X, place.Y));
            map.MainQuestNotis.Add(mark);
        }

        return new("ScenarioWorldMap")
        {
            map,
            toggle,
            toggle.ColorTweener,
            new SceneObject("Normal world") { toggle.ColorTweener.NormalWorldTexture },
            new SceneObject("Honor world") { toggle.ColorTweener.WorldMapTexture },
            Kit.Group("Clouds", [.. Enumerable.Range(0, CloudCount).Select(Cloud)]),
            normalFlags,
            Flags("Honor", map.HonorDungeonFlags, isHonor: true).Into(out toggle.HonorFlags),
            Invaders(map).At(MapGates.InvadersMeadow.X, MapGates.InvadersMeadow.Y),
            UiScenarioWorldMapToggleButton.Build(toggle).At(TogglePlace.X, TogglePlace.Y),
        };

        SceneObject Cloud(int index)
        {
            // The clouds take turns with two pictures: 1, 2, 1.
            UiScenarioWorldMapCloud cloud = new() { Cloud = new() { SpriteName = $"map-cloud-{index % 2 + 1}", Pivot = Pivot.Left } };
            map.Clouds.Add(cloud);
            return new("Cloud") { cloud.Cloud, cloud };
        }
    }

    private static SceneObject Flags(string name, List<UiScenarioDungeonFlag> flags, bool isHonor)
    {
        SceneObject world = Kit.Picture(name);
        foreach ((int index, Vector2 gate) in MapGates.Campaign.Index())
        {
            // Gates count from 0 and dungeons from 1. An honor flag gets the same number, and its
            // Init adds the honor offset. Both values must be set before Build, which reads them
            // for the name and the picture.
            UiScenarioDungeonFlag flag = new() { DungeonIndex = index + 1, IsHonor = isHonor };
            flags.Add(flag);
            world.Add(flag.Build().At(gate.X, gate.Y));
        }

        return world;
    }

    /// <summary>
    /// Starts hidden and without a leader picture or name; ShowAdvent supplies these and decides
    /// whether the camp is seen.
    /// </summary>
    private static SceneObject Invaders(UiScenarioWorldMap map) => new SceneObject("Advent")
    {
        new TouchBox { Width = 200, Height = 150 },
        new Button { Clicked = UiAdventDungeonFlag.OnWorldMapFlagClicked },
        Kit.Picture("Camp", "map-camp").At(0, 24),
        Kit.Picture("Leader", width: 88).At(0, 26).Into(out map.AdventDungeonSprite),
        UiScenarioDungeonFlag.NamePlate("map-plate-invasion", out map.AdventDungeonName),
    }.Taken(out map.AdventDungeon).Hidden();
}
