using System.Globalization;
using System.Text.RegularExpressions;
using Hearth;
using Quillmoor.Art.Interface;
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Pictures;

/// <summary>Pictures with a texture of their own, by name. A name that is a sprite's shows that sprite, any other a landscape.</summary>
public static partial class Paintings
{
    private sealed record Frame(int Width, int Height, Action<Brush> Paint);

    private static readonly (Regex Pattern, Func<Match, Frame> Make)[] Families =
    [
        (TitleName(), match => Title(match.Groups[1].Value)),
        (ClosedName(), match => new(ClosedWays.Width, ClosedWays.Height, match.Groups[1].Success ? ClosedWays.Dungeon : ClosedWays.Moor)),
        (SceneName(), match => new(720, 1280, IntroScenes.All[(Number(match, 1) + IntroScenes.All.Length - 1) % IntroScenes.All.Length])),
        (LoadingName(), match => new(Runners.Width, Runners.Height, brush => Runners.Paint(brush, match.Groups[1].Value, Number(match, 2)))),
        (FlagName(), match => new(Flags.Width, Flags.Height, brush => Flags.Paint(brush, match.Groups[1].Value))),
        (LogoFieldName(), match => new(GuildLogos.Size, GuildLogos.Size, brush => GuildLogos.Field(brush, Number(match, 1)))),
        (LogoEmblemName(), match => new(GuildLogos.Size, GuildLogos.Size, brush => GuildLogos.Emblem(brush, Number(match, 1)))),
        (SeasonName(), match => new(240, 320, brush => Banners.Season(brush, Number(match, 1), match.Groups[2].Length > 0))),
        (ShopName(), match => new(640, 200, brush => Banners.Shop(brush, match.Value))),
        (PlaceName(), match => new(Views.Width, Views.Height, brush => Views.Paint(brush, match.Value))),
        (LightName(), _ => new(512, 512, Banners.Light)),
        (HurtName(), _ => new(200, 1280, Banners.Hurt)),
    ];

    public static Picture Make(string name)
    {
        string file = GameSprites.Meaning(name[(name.LastIndexOf('/') + 1)..]);
        Frame? frame = null;
        foreach ((Regex pattern, Func<Match, Frame> make) in Families)
        {
            if (pattern.Match(file) is not { Success: true } match) continue;
            frame = make(match);
            break;
        }

        if (frame is null && GameSprites.Knows(file)) return GameSprites.Picture(file, 2);
        frame ??= new(Views.Width, Views.Height, brush => Views.Paint(brush, file));
        return Painting.Make(frame.Width, frame.Height, canvas =>
        {
            using Brush brush = new(canvas);
            frame.Paint(brush);
        });
    }

    private static Frame Title(string name)
    {
        if (TitleArt.Find(name) is { } layer)
            return new(layer.Width, layer.Height, brush =>
            {
                brush.Canvas.Translate(-layer.X, -layer.Y);
                layer.Paint(brush);
            });
        return new(TitleArt.Width, TitleArt.Height, TitleArt.PaintStage);
    }

    private static int Number(Match match, int group) => int.Parse(match.Groups[group].Value, CultureInfo.InvariantCulture);

    [GeneratedRegex("^(?:ui_img_)?title_([a-z]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex TitleName();

    [GeneratedRegex("^closed_(?:(dungeon)|moor)$", RegexOptions.IgnoreCase)]
    private static partial Regex ClosedName();

    [GeneratedRegex("^scene_([0-9]+)$", RegexOptions.IgnoreCase)]
    private static partial Regex SceneName();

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

    [GeneratedRegex("^ui_img_(?:luckyshop_.+|shop_event.*|notice_[0-9]+|[a-z]+_banner)$", RegexOptions.IgnoreCase)]
    private static partial Regex ShopName();

    [GeneratedRegex("^(?:.*_)?(?:view|background|region|explor[a-z]*|stage|world|place)(?:_.*|[0-9]*)$", RegexOptions.IgnoreCase)]
    private static partial Regex PlaceName();

    [GeneratedRegex("^img_light[0-9]+$", RegexOptions.IgnoreCase)]
    private static partial Regex LightName();

    [GeneratedRegex("^UI_ScreenEffect_Hit$", RegexOptions.IgnoreCase)]
    private static partial Regex HurtName();
}
