/*
 * Checks the painted pictures from three sides: that the names used by tables and bundles are
 * known, that the pixels are sound (filled, inside their field, repeatable, distinct within a
 * set), and that sprites behave well when stretched, enlarged or dropped from the atlas.
 * GameSprites and KitSprites supply sprites with cuts and regions, Paintings answers for pictures
 * by name, and the portrait test drives the Scene atlas through Loop.Step.
 */
using System.Security.Cryptography;
using System.Text.RegularExpressions;
using Orvane.Base.Common;
using Quillmoor.Art.Bundles;
using Quillmoor.Art.Pictures;

namespace Quillmoor.Art.Tests;

public class SpriteTests
{
    [Fact]
    public void CutsLeaveSomethingToStretch() => Assert.All(KitSprites.Names, name =>
    {
        SpritePicture sprite = GameSprites.Paint(name);
        // Strictly less, so at least one pixel stays between the cuts: 10 + 10 needs a width of
        // 21.
        Assert.True(sprite.Cuts.Left + sprite.Cuts.Right < sprite.Region.Width, "too wide");
        Assert.True(sprite.Cuts.Top + sprite.Cuts.Bottom < sprite.Region.Height, "too high");
    });

    [Fact]
    public void TheTableOfSpritesNamesWhatCanBePainted() => Assert.All(GameSprites.Names, name =>
    {
        Assert.True(GameSprites.Knows(name));
        // The one name that must come out fully blank; every other needs at least one byte that
        // isn't 0.
        Assert.Equal(name == "FakeSpriteForEffect", GameSprites.Picture(name, 1).Pixels.All(value => value == 0));
    });

    /// <summary>
    /// The lantern gets twice the pixels at 1.2, four times at 3, and no more than that even at 30.
    /// The button bar keeps its own, however large it is shown. The layout width stays the same in
    /// each case, so only the sharpness changes.
    /// </summary>
    [Theory]
    [InlineData("lantern", 1, 1)]
    [InlineData("lantern", 1.2f, 2)]
    [InlineData("lantern", 3, 4)]
    [InlineData("lantern", 30, 4)]
    [InlineData("button-bar", 3, 1)]
    public void WhatIsShownLargerHasMorePixelsUnlessItStretches(string name, float times, int pixels)
    {
        SpritePicture own = GameSprites.Paint(name), shown = own.Enlarged(times);
        Assert.Equal(own.Region.Width * pixels, shown.Region.Width);
        Assert.Equal(own.Width, shown.Width);
    }

    /// <summary>A slip in a table would show some other thing, which nobody would miss in a list of hundreds.</summary>
    [Fact]
    public void PicturesNamedByTheTablesAreKnown()
    {
        HashSet<string> names = [];
        foreach (string table in Directory.EnumerateFiles(ContentFolder.Tables, "*.csv").Select(Path.GetFileNameWithoutExtension)!)
            names.UnionWith(ContentTables.Rows(table).SelectMany(row => row).Where(cell => IsPicture(table, cell.Key)).Select(cell => cell.Value));
        // Empty cells and None stand for no picture. The heroes' FaceIconName values are taken out
        // too, wherever else they occur.
        names.ExceptWith(["", "None", .. ContentTables.Rows("HeroSpec_Data").Select(row => row["FaceIconName"])]);
        // Guards the next check, which would pass without testing anything if the folder or the
        // column pattern yielded no names.
        Assert.True(names.Count > 400);
        Assert.Empty(names.Where(name => !Paintings.Knows(name)).ToList());

        // The names beside the icons of an advent are texts.
        static bool IsPicture(string table, string column) =>
            Regex.IsMatch(column, "(Icon|Image|IconName2?|PortraitName|SpriteName|TextureName)$") && column != "NeedNotificationIcon"
            && !(table == "AdventSpec_Data" && column.EndsWith("Name", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(BundleNames.Texture)]
    [InlineData(BundleNames.ItemIcon)]
    [InlineData(BundleNames.SkillIcon)]
    [InlineData(BundleNames.CountryFlag)]
    [InlineData(BundleNames.GuildLogo)]
    public void DownloadedPicturesAreKnown(string kind)
    {
        Bundle[] bundles = [.. GameBundles.All(ContentFolder.Tables).Where(bundle => bundle.Name.StartsWith(kind, StringComparison.Ordinal))];
        // An empty selection would let the check below pass, so a minimum is asked for first.
        Assert.True(bundles.Length >= 15);
        Assert.Empty(bundles.Select(bundle => bundle.Entries[0].Name).Where(name => !Paintings.Knows(name)).ToList());
    }

    /// <summary>To paint one takes several frames, so none may go that a scene shows or is about to show.</summary>
    [Fact]
    public void APortraitThatIsSeenOrAwaitedStaysWhileOthersComeAndGo()
    {
        // The density belongs to all sprites, so it is kept here and put back before the
        // assertion; a failed one then doesn't leave later tests with .25.
        float usual = Sprites.Density;
        Sprites.Density = .25f;
        Atlas atlas = Artwork.Atlas("Scene");
        // At least 16 different portraits are needed: three to watch and thirteen to crowd them
        // out. With fewer, the range 3..16 throws.
        string[] names =
            [.. ContentTables.Rows("StoryScriptSpec_Data").Select(line => line["LeftPortraitName"]).Where(name => name != "None").Distinct()];
        // The first page is used in every round, the second is asked for by Prepare, and the third
        // is left alone. Only the third may be released at the end.
        Texture[] pages = [.. names[..3].Select(PageOf)];
        foreach (string other in names[3..16])
        {
            Loop.Step();
            pages[0].Use();
            atlas.Prepare(names[1]);
            PageOf(other);
        }

        Sprites.Density = usual;
        Assert.Equal([false, false, true], pages.Select(page => page.IsReleased));

        Texture PageOf(string name) => atlas.Find(name)!.Region.Page;
    }

    /// <summary>Empty pictures and pictures that run over their edge are the usual slips of a new recipe.</summary>
    [Fact]
    public void IconsFillTheirFieldAndStayInside() => Assert.All(IconPictures.Shapes, name =>
    {
        Picture picture = Painting.Make(80, 80, canvas =>
        {
            using Brush brush = new(canvas);
            IconPictures.Draw(brush, name, SkiaSharp.SKRect.Create(8, 8, 64, 64));
        });
        int inside = 0, outside = 0;
        for (int i = 0; i < 80 * 80; i++)
        {
            // The fourth byte of a pixel is its alpha; anything less than half opaque is ignored,
            // so soft edges don't count.
            if (picture.Pixels[i * 4 + 3] < 128) continue;
            // i % 80 is the column and i / 80 the row: pixel 649 lies in column 9, row 8. The
            // field covers 8 to 71, and one pixel more is allowed on each side.
            if (i % 80 is >= 7 and < 73 && i / 80 is >= 7 and < 73) inside++;
            else outside++;
        }

        Assert.InRange(inside, 500, 64 * 64);
        Assert.Equal(0, outside);
    });

    /// <summary>
    /// A name without a recipe must still give the same picture each time, and names that differ
    /// only in a number or one word must give different ones.
    /// </summary>
    [Theory]
    [InlineData("sword_12", "sword_12", true)]
    [InlineData("sword_12", "sword_13", false)]
    [InlineData("skill_fire_fist", "skill_ice_fist", false)]
    [InlineData("Nobody knows this", "Nobody knows this", true)]
    public void ANameAlwaysLooksTheSame(string one, string other, bool same)
    {
        byte[] a = GameSprites.Paint(one).Region.Cut().Pixels, b = GameSprites.Paint(other).Region.Cut().Pixels;
        Assert.Equal(same, a.AsSpan().SequenceEqual(b));
    }

    [Theory]
    [InlineData("ui_countryflag_", "int kr ar br ca cl co ec id jp ph py sg us uy")]
    [InlineData("ui_guildlogo_bg_", "00 01 02 03 04")]
    [InlineData("ui_guildlogo_fg_", "00 01 02 03 04 05 06 07 08 09")]
    [InlineData("Textures/loading", "0000 0001 0002 0003 0004 0005 0006 0007 0008 0009 0010 0011 0012")]
    [InlineData("Textures/Intro/", "title_img scene_01 scene_02 scene_03 scene_04 scene_05 scene_06")]
    [InlineData("exploration_", "moor coast hills marsh")]
    [InlineData("stage_", "monday tuesday wednesday thursday friday saturday sunday mimic")]
    [InlineData("ui_img_shop_event", "_1 _2 _3 _4 _5 _6 _7 _8 _9 _10 _11 box shop")]
    public void PicturesOfASetDiffer(string start, string ends)
    {
        string[] names = [.. ends.Split(' ').Select(end => start + end)];
        // Hashes stand in for the pixels, since arrays would count as distinct even with equal
        // content. Two pictures alike make the count fall short of the names.
        Assert.Equal(names.Length, names.Select(name => Convert.ToHexString(SHA256.HashData(Paintings.Make(name).Pixels))).Distinct().Count());
    }
}
