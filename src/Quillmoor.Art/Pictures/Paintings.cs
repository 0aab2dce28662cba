/*
 * Turns the name of a picture into pixels. Make strips the folder from the name and goes through
 * Families, where each pattern is paired with a function that builds a Frame: a size and a
 * painting step, with nothing drawn yet. The first match gives the Frame, and Make opens a canvas
 * of that size and runs the step on it. Names without a match go to GameSprites. Knows asks the
 * same two places in the same order, so both must go on sharing Find and FileOf.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Orvane.Base.Common.Pictures;
using Quillmoor.Art.Maps;
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Pictures;

/// <summary>Pictures with a texture of their own, by name. Any other name shows the sprite of that name.</summary>
public static partial class Paintings
{
    private sealed record Frame(int Width, int Height, Action<Brush> Paint);

    /// <summary>From cold iron to white heat.</summary>
    private static readonly uint[] AnvilHeats = [0x9CA0BC, 0xC8645A, 0xFF6A3A, 0xFFA83A, 0xFFF0A0];

    /// <summary>
    /// Tried from top to bottom; the first match wins. What stands outside the brush lambdas runs
    /// on each lookup, even one from Knows, so it should stay cheap. What stands inside waits for
    /// Make.
    /// </summary>
    private static readonly (Regex Pattern, Func<Match, Frame> Make)[] Families =
    [
        (TitleName(), match => Title(match.Groups[1].Value)),
        (ExplorationMapName(), match => ExplorationStrip(match.Groups[1].Value)),
        (MapName(), match => new(WorldMap.Width, WorldMap.Height, brush =>
            new WorldMap(brush, match.Groups[1].Success ? MapColors.Honor : MapColors.Sunset).Paint())),
        (DungeonName(), match => new(DungeonBanners.Width, DungeonBanners.Height, brush =>
            DungeonBanners.Campaign(brush, Number(match, 2), isHonor: match.Groups[1].Success))),
        (EventDungeonName(), match => new(DungeonBanners.Width, DungeonBanners.Height, brush => DungeonBanners.Event(brush, match.Groups[1].Value))),
        (InvasionMapName(), _ => new(InvasionMap.Width, InvasionMap.Height, brush => new InvasionMap(brush).Paint())),
        (InvasionName(), match => new(DungeonBanners.Width, DungeonBanners.Height, brush => DungeonBanners.Invasion(brush, Number(match, 1)))),
        (RoadName(), match => Of(RoadArt.Find(match.Value)!)),
        (BesideName(), match => Beside(Number(match, 2), isNight: match.Groups[1].Value == "night")),
        (StudioName(), _ => new(StudioMark.Size, StudioMark.Size, StudioMark.Paint)),
        (SceneName(), match => new(720, 1280, IntroScenes.All[(Number(match, 1) + IntroScenes.All.Length - 1) % IntroScenes.All.Length])),
        (LoadingName(), match => new(Runners.Width, Runners.Height, brush => Runners.Paint(brush, match.Groups[1].Value, Number(match, 2)))),
        (FlagName(), match => new(Flags.Width, Flags.Height, brush => Flags.Paint(brush, match.Groups[1].Value))),
        (LogoFieldName(), match => new(GuildLogos.Size, GuildLogos.Size, brush => GuildLogos.Field(brush, Number(match, 1)))),
        (LogoEmblemName(), match => new(GuildLogos.Size, GuildLogos.Size, brush => GuildLogos.Emblem(brush, Number(match, 1)))),
        (SeasonName(), match => new(240, 320, brush => Banners.Season(brush, Number(match, 1), match.Groups[2].Length > 0))),
        (HallName(), match => new(Views.Width, Views.Height, brush => Halls.Paint(brush, match.Groups[1].Value))),
        (LightName(), _ => new(512, 512, Banners.Light)),
        (HurtName(), _ => new(200, 1280, Banners.Hurt)),
        (AnvilName(), match => Plain(AnvilHeats[match.Groups[1].Success ? Number(match, 1) + 1 : 0])),
    ];

    /// <summary>False if a picture that suits anything would stand in.</summary>
    public static bool Knows(string name) => Find(name) is not null || GameSprites.Knows(FileOf(name));

    public static Picture Make(string name)
    {
        if (Find(name) is not { } frame) return GameSprites.Picture(FileOf(name), 2);
        return Painting.Make(frame.Width, frame.Height, canvas =>
        {
            using Brush brush = new(canvas);
            frame.Paint(brush);
        });
    }

    /// <summary>
    /// Without a slash LastIndexOf gives -1, so the cut starts at 0 and the name stays whole.
    /// </summary>
    private static string FileOf(string name) => name[(name.LastIndexOf('/') + 1)..];

    private static Frame? Find(string name)
    {
        foreach ((Regex pattern, Func<Match, Frame> make) in Families)
            if (pattern.Match(FileOf(name)) is { Success: true } match) return make(match);
        return null;
    }

    /// <summary>
    /// The pattern keeps ui_img_ out of its group, so both spellings look up the same layer. A name
    /// without a layer gets the whole stage, not null, and so counts as known.
    /// </summary>
    private static Frame Title(string name) =>
        TitleArt.Find("title_" + name) is { } layer ? Of(layer) : new(TitleArt.Width, TitleArt.Height, TitleArt.PaintStage);

    private static Frame Of(TitleArt.Layer layer)
    {
        (int x, int y, int width, int height) = StageLayers.Places[layer.Name];
        return new(width, height, brush =>
        {
            // Layers paint in the coordinates of the whole stage. Moving back by the corner of the
            // layer's place fits them into the smaller picture: with a corner at 100, 40 the
            // stage's point 130, 50 lands on 30, 10.
            brush.Canvas.Translate(-x, -y);
            layer.Paint(brush);
        });
    }

    private static Frame ExplorationStrip(string name)
    {
        if (name == "sky") return new(ExplorationMap.Width, ExplorationPlaces.SkyHeight, ExplorationMap.Sky);
        (int top, int height) = ExplorationMap.StripOf(name);
        return new(ExplorationMap.Width, height, brush => new ExplorationMap(brush, top, height).Paint());
    }

    /// <summary>
    /// The number in the name is half the width: beside_night_300 is 600 wide.
    /// </summary>
    private static Frame Beside(int width, bool isNight) => new(width * 2, TitleArt.Height, brush => new Countryside(brush, width, isNight).Paint());

    private static Frame Plain(uint color) => new(8, 8, brush => brush.Block(0, 0, 8, 8, 0, color));

    /// <summary>
    /// Throws for a group that took no part in the match, as its value is empty; optional groups
    /// are therefore tested with Success first. Digits too large for an int throw as well.
    /// </summary>
    private static int Number(Match match, int group) => int.Parse(match.Groups[group].Value, CultureInfo.InvariantCulture);

    [GeneratedRegex("^(?:ui_img_)?title_([a-z]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex TitleName();

    [GeneratedRegex("^exploration_map_(sky|horizon|marsh|hills|coast|moor|foot)$")]
    private static partial Regex ExplorationMapName();

    [GeneratedRegex("^worldmap(_honor)?$")]
    private static partial Regex MapName();

    /// <summary>
    /// dungeon_3 passes 3 without honor, dungeon_10003 passes 3 with it: the 1000 is only a mark
    /// and no part of the number.
    /// </summary>
    [GeneratedRegex("^dungeon_(1000)?([1-4])$")]
    private static partial Regex DungeonName();

    [GeneratedRegex("^dungeon_(gorvath|lindelle|summer|guerrilla)$")]
    private static partial Regex EventDungeonName();

    [GeneratedRegex("^world_advent_1$")]
    private static partial Regex InvasionMapName();

    [GeneratedRegex("^dungeon_advent_([1-4])$")]
    private static partial Regex InvasionName();

    /// <summary>
    /// RoadArt is asked for the whole match and its answer is taken as not null, so a word added
    /// here needs a layer there and a place in StageLayers.
    /// </summary>
    [GeneratedRegex("^road_(sky|hills|way)$")]
    private static partial Regex RoadName();

    [GeneratedRegex("^beside_(evening|night)_([0-9]+)$")]
    private static partial Regex BesideName();

    /// <summary>
    /// Without _Hot_ the anvil takes colour 0; _Hot_00 to _Hot_03 take 1 to 4. The digits allowed
    /// here must fit the length of AnvilHeats.
    /// </summary>
    [GeneratedRegex("^BlacksmithRoom_01_Anvil(?:_Hot_0([0-3]))?$", RegexOptions.IgnoreCase)]
    private static partial Regex AnvilName();

    [GeneratedRegex("^studio_mark$")]
    private static partial Regex StudioName();

    /// <summary>
    /// Scenes count from 1 and wrap round: if there were 5, scene_1 would pick index 0, scene_5
    /// index 4 and scene_6 index 0 again. scene_0 picks the last one.
    /// </summary>
    [GeneratedRegex("^scene_([0-9]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex SceneName();

    /// <summary>
    /// A bare loading4 leaves the first group empty, which Runners answers with the innkeeper.
    /// </summary>
    [GeneratedRegex("^(?:([a-z]+)_)?loading([0-9]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex LoadingName();

    [GeneratedRegex("^ui_countryflag_([a-z]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex FlagName();

    [GeneratedRegex("^ui_guildlogo_bg_([0-9]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex LogoFieldName();

    [GeneratedRegex("^ui_guildlogo_fg_([0-9]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex LogoEmblemName();

    [GeneratedRegex("^ui_img_pvp_([1-5])star(_g)?$", RegexOptions.IgnoreCase)]
    private static partial Regex SeasonName();

    [GeneratedRegex("^stage_((?:mon|tues|wednes|thurs|fri|satur|sun)day|mimic)$")]
    private static partial Regex HallName();

    /// <summary>
    /// The number is matched but not read, so all these names give the same picture.
    /// </summary>
    [GeneratedRegex("^img_light[0-9]+$", RegexOptions.IgnoreCase)]
    private static partial Regex LightName();

    [GeneratedRegex("^UI_ScreenEffect_Hit$", RegexOptions.IgnoreCase)]
    private static partial Regex HurtName();
}
